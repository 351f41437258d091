using System.Collections.Concurrent;
using Engine.Music;

namespace Engine;

/// <summary>Sums all that sounds into one stream. Time is what has been asked for: a device, a test or a file that pulls
/// the same number of frames hears the same.</summary>
public sealed class Mixer
{
    private const int MostSounding = 128;

    private readonly ConcurrentQueue<Playing> arrivals = new();
    private readonly Playing?[] sounding = new Playing?[MostSounding];
    private readonly Bus main = new(), hall = new(), dry = new(), send = new();
    private readonly Room room = new(seconds: 1.5f);
    private readonly Limiter limiter = new();
    private int count;
    private int read = Pcm.Block;
    private long frames;

    public const int Rate = Pcm.Rate;

    /// <summary>How many frames have been given out.</summary>
    public long Frames => Volatile.Read(ref frames);

    internal void Start(Playing playing) => arrivals.Enqueue(playing);

    /// <summary>Writes the next frames, left and right in turn.</summary>
    public void Fill(Span<float> output)
    {
        for (var i = 0; i + 1 < output.Length; i += 2)
        {
            if (read == Pcm.Block) NextBlock();
            output[i] = main.Left[read];
            output[i + 1] = main.Right[read++];
        }
        Volatile.Write(ref frames, frames + output.Length / 2);
    }

    private void NextBlock()
    {
        read = 0;
        while (arrivals.TryDequeue(out var arrival)) Admit(arrival);
        main.Clear();
        hall.Clear();
        for (var i = 0; i < count; i++)
        {
            var playing = sounding[i]!;
            playing.AddTo(main, hall, dry, send);
            if (!playing.Over) continue;
            sounding[i--] = sounding[--count];
            sounding[count] = null;
        }
        room.Render(hall, main);
        limiter.Render(main);
    }

    private void Admit(Playing arrival)
    {
        if (count == MostSounding)
        {
            arrival.End();
            return;
        }
        arrival.Open();
        sounding[count++] = arrival;
    }
}
