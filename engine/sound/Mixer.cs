using System.Collections.Concurrent;
using Engine.Music;

namespace Engine;

/// <summary>
/// Sums all that sounds into one stream. Time is what has been asked for: a device, a test or a file that pulls
/// the same number of frames hears the same.
/// </summary>
public sealed class Mixer
{
    const int MostSounding = 128;

    readonly ConcurrentQueue<Playing> arrivals = new();
    readonly Playing?[] sounding = new Playing?[MostSounding];
    readonly Bus main = new(), hall = new(), dry = new(), send = new();
    readonly Room room = new(seconds: 1.5f);
    readonly Limiter limiter = new();
    int count;
    int read = Pcm.Block;
    int unheard;
    long frames;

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

    /// <summary>Lets time go by without computing what nobody hears.</summary>
    public void Skip(int length)
    {
        for (unheard += length; unheard >= Pcm.Block; unheard -= Pcm.Block)
        {
            AdmitAll();
            for (var i = 0; i < count; i++) sounding[i]!.Skip();
            DropEnded();
        }
        Volatile.Write(ref frames, frames + length);
    }

    void NextBlock()
    {
        read = 0;
        AdmitAll();
        main.Clear();
        hall.Clear();
        for (var i = 0; i < count; i++) sounding[i]!.AddTo(main, hall, dry, send);
        DropEnded();
        room.Render(hall, main);
        limiter.Render(main);
    }

    void DropEnded()
    {
        for (var i = count - 1; i >= 0; i--)
        {
            if (!sounding[i]!.Over) continue;
            sounding[i] = sounding[--count];
            sounding[count] = null;
        }
    }

    void AdmitAll()
    {
        while (arrivals.TryDequeue(out var arrival)) Admit(arrival);
    }

    void Admit(Playing arrival)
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
