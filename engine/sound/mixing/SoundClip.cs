using System.Runtime.InteropServices;

namespace Engine.Music;

/// Sound that is computed or read once and then only copied. Kept in 16 bits, half the size of floats.
internal sealed class SoundClip(short[] samples, float scale, float room)
{
    private const int LongestSeconds = 20;
    private static readonly Category Silent = new("", 0);

    public int Frames => samples.Length / 2;

    /// The share that goes to the common room.
    public float Room => room;

    public static SoundClip Render(Tune tune)
    {
        var player = new ScorePlayer(tune, mostVoices: 24) { Category = Silent };
        var (dry, send) = (new Bus(), new Bus());
        var sound = new List<float>((int)tune.Length * 3);
        double loud = 0, roomy = 0;
        bool more;
        do
        {
            dry.Clear();
            send.Clear();
            more = player.Render(dry, send);
            for (var i = 0; i < Pcm.Block; i++)
            {
                sound.Add(dry.Left[i]);
                sound.Add(dry.Right[i]);
                loud += dry.Left[i] * dry.Left[i] + dry.Right[i] * dry.Right[i];
                roomy += send.Left[i] * send.Left[i] + send.Right[i] * send.Right[i];
            }
        }
        while (more && sound.Count < LongestSeconds * Pcm.Rate * 2);
        return From(CollectionsMarshal.AsSpan(sound), loud > 0 ? (float)Math.Sqrt(roomy / loud) : 0);
    }

    public static SoundClip From(ReadOnlySpan<float> sound, float room)
    {
        var peak = 1e-6f;
        foreach (var value in sound) peak = Math.Max(peak, MathF.Abs(value));
        var samples = new short[sound.Length];
        for (var i = 0; i < samples.Length; i++) samples[i] = (short)(sound[i] / peak * short.MaxValue);
        return new(samples, peak / short.MaxValue, room);
    }

    /// Adds a block from the given frame on; before the beginning and past the end there is silence.
    public void Copy(long from, Bus to)
    {
        var count = (int)Math.Clamp(Frames - from, 0, Pcm.Block);
        for (var i = (int)Math.Max(0, -from); i < count; i++)
        {
            to.Left[i] += samples[(from + i) * 2] * scale;
            to.Right[i] += samples[(from + i) * 2 + 1] * scale;
        }
    }
}
