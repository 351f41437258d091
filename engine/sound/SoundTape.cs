namespace Engine;

/// <summary>Pulls the mixer by the game's own clock instead of a card's, and keeps what would have been heard as a WAV file.</summary>
public sealed class SoundTape : ISoundOutput, IDisposable
{
    readonly Mixer mixer;
    readonly FileStream? file;
    readonly float[] sound = new float[2 * 1024];
    readonly byte[] bytes = new byte[4 * 1024];
    double owed;
    long frames;

    /// <summary>Without a path the sound passes unheard, which costs next to nothing.</summary>
    public SoundTape(Mixer mixer, string? path = null)
    {
        this.mixer = mixer;
        if (path is null) return;
        file = File.Create(path);
        file.Write(WavFile.Head(0));
    }

    public bool IsLive => false;

    public void Advance(double seconds)
    {
        owed += seconds * Mixer.Rate;
        while (owed >= 1)
        {
            var count = (int)Math.Min(owed, sound.Length / 2);
            if (file is null) mixer.Skip(count);
            else Write(file, count);
            owed -= count;
        }
    }

    void Write(FileStream file, int count)
    {
        mixer.Fill(sound.AsSpan(0, 2 * count));
        for (var i = 0; i < 2 * count; i++)
        {
            var value = (short)(Math.Clamp(sound[i], -1, 1) * short.MaxValue);
            bytes[2 * i] = (byte)value;
            bytes[2 * i + 1] = (byte)(value >> 8);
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
