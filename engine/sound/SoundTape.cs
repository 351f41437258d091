namespace Engine;

/// <summary>Pulls the mixer by the game's own clock instead of a card's, and keeps what would have been heard as a WAV file.</summary>
public sealed class SoundTape : IDisposable
{
    private readonly Mixer mixer;
    private readonly FileStream? file;
    private readonly float[] sound = new float[2 * 1024];
    private readonly byte[] bytes = new byte[4 * 1024];
    private double owed;
    private long frames;

    /// <summary>Without a path the sound only passes.</summary>
    public SoundTape(Mixer mixer, string? path = null)
    {
        this.mixer = mixer;
        if (path is null) return;
        file = File.Create(path);
        file.Write(WavFile.Head(0));
    }

    public void Advance(double seconds)
    {
        owed += seconds * Mixer.Rate;
        while (owed >= 1)
        {
            var count = (int)Math.Min(owed, sound.Length / 2);
            mixer.Fill(sound.AsSpan(0, 2 * count));
            Write(count);
            owed -= count;
        }
    }

    private void Write(int count)
    {
        if (file is null) return;
        for (var i = 0; i < 2 * count; i++)
        {
            var value = (short)(Math.Clamp(sound[i], -1, 1) * short.MaxValue);
            (bytes[2 * i], bytes[2 * i + 1]) = ((byte)value, (byte)(value >> 8));
        }
        file.Write(bytes, 0, 4 * count);
        frames += count;
    }

    public void Dispose()
    {
        if (file is null) return;
        file.Position = 0;
        file.Write(WavFile.Head(frames));
        file.Dispose();
    }
}
