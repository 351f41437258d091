using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// Plays through the desktop's sound server (PulseAudio, or PipeWire in its place), on a thread of its own. While the server has
/// no device or is gone, the mixer moves on into nothing, and is heard again when the server is back. SDL has a driver for these
/// servers too, but it ends the game when the last device goes.
/// </summary>
sealed partial class SoundServer(Mixer mixer)
{
    const string Library = "libpulse-simple.so.0";
    const int Playback = 1, Float = 5, NoDevice = 5, NoAnswer = 8;
    const int FramesAtOnce = 1024, FramesAhead = 3 * FramesAtOnce, FramesBetweenTries = 2 * Mixer.Rate;
    const uint Any = uint.MaxValue;

    record struct Form(int Sample, int Rate, byte Channels);

    /// <summary>In bytes.</summary>
    record struct Ahead(uint Most, uint Wanted, uint ToBegin, uint LeastAsked, uint Recorded);

    readonly float[] buffer = new float[2 * FramesAtOnce];
    readonly ManualResetEvent going = new(true), ended = new(false);
    Thread? thread;
    bool wasThere;
    volatile bool isMissing;
    volatile nint line;

    /// <summary>Whether the servers' own library is there.</summary>
    public static bool IsKnown { get; } = NativeLibrary.TryLoad(Library, out _);

    /// <summary>It was looked for, and there has never been one, with or without a device.</summary>
    public bool IsMissing => isMissing;

    void Connect()
    {
        var form = new Form(Float, Mixer.Rate, 2);
        var ahead = new Ahead(Any, FramesAhead * 2 * sizeof(float), Any, Any, Any);
        var name = SDL_GetAppMetadataProperty(SDL_PROP_APP_METADATA_NAME_STRING) ?? "";
        line = pa_simple_new(null, name, Playback, null, name, form, 0, ahead, out var problem);
        wasThere |= line != 0 || problem is NoDevice or NoAnswer;
        isMissing = !wasThere;
    }

    public void Start()
    {
        ended.Reset();
        thread = new Thread(Play) { IsBackground = true, Name = "Sound" };
        thread.Start();
    }

    public void Rest(bool rests) => _ = rests ? going.Reset() : going.Set();

    void Play()
    {
        SDL_SetCurrentThreadPriority(SDL_ThreadPriority.SDL_THREAD_PRIORITY_TIME_CRITICAL);
        var silent = FramesBetweenTries;
        var connecting = Task.CompletedTask;
        while (!ended.WaitOne(line == 0 ? 1000 * FramesAtOnce / Mixer.Rate : 0))
        {
            going.WaitOne();
            if (line != 0)
            {
                mixer.Fill(buffer);
                if (pa_simple_write(line, buffer, buffer.Length * sizeof(float), out _) < 0) Close();
                continue;
            }
            mixer.Skip(FramesAtOnce);
            silent += FramesAtOnce;
            if (!IsKnown || silent < FramesBetweenTries || !connecting.IsCompleted) continue;
            silent = 0;
            // a server that hangs is given up after half a minute, and the music moves on meanwhile
            connecting = Task.Run(Connect);
        }
        Close();
    }

    void Close()
    {
        if (line != 0) pa_simple_free(line);
        line = 0;
    }

    public void Stop()
    {
        ended.Set();
        going.Set();
        // a server that hangs must not keep the window open
        thread?.Join(TimeSpan.FromSeconds(1));
    }

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint pa_simple_new(string? server, string name, int direction, string? device, string stream,
        in Form form, nint channels, in Ahead ahead, out int problem);

    [LibraryImport(Library)]
    private static partial int pa_simple_write(nint line, float[] data, nint bytes, out int problem);

    [LibraryImport(Library)]
    private static partial void pa_simple_free(nint line);
}
