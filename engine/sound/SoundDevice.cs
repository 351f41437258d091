using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// Lets the sound card pull the mixer, through the desktop's sound server where there is one. A machine without either plays into
/// nothing at the same pace, so that music still moves on and whatever waits for its end goes on too.
/// </summary>
public sealed unsafe class SoundDevice : ISoundOutput, IDisposable
{
    const int FramesAtOnce = 1024;

    readonly Mixer mixer;
    readonly SoundServer server;
    readonly float[] buffer = new float[FramesAtOnce * 2];
    readonly GCHandle self;
    SDL_AudioStream* stream;
    bool mayOpen;

    public SoundDevice(Mixer mixer)
    {
        this.mixer = mixer;
        self = GCHandle.Alloc(this);
        server = new SoundServer(mixer);
        // all but the driver for sound servers. It says no when the player has chosen one in the environment
        mayOpen = SoundServer.IsKnown && SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pipewire,alsa,sndio,jack");
        if (mayOpen || !TryOpen()) server.Start();
    }

    public bool IsLive => true;

    /// <summary>The card has its own clock. Once it is clear that no sound server holds it, the main thread opens it here.</summary>
    public void Advance(double seconds)
    {
        if (!mayOpen || !server.IsMissing) return;
        mayOpen = false;
        server.Stop();
        if (!TryOpen()) server.Start();
    }

    public void Rest(bool rests)
    {
        server.Rest(rests);
        if (stream != null) _ = rests ? SDL_PauseAudioStreamDevice(stream) : SDL_ResumeAudioStreamDevice(stream);
    }

    bool TryOpen()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return false;
        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &OnPull, GCHandle.ToIntPtr(self));
        if (stream != null && SDL_ResumeAudioStreamDevice(stream)) return true;
        Close();
        return false;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void OnPull(nint self, SDL_AudioStream* stream, int wanted, int total) =>
        ((SoundDevice)GCHandle.FromIntPtr(self).Target!).Give(stream, wanted);

    void Give(SDL_AudioStream* target, int bytes)
    {
        const int frame = 2 * sizeof(float);
        for (var frames = (bytes + frame - 1) / frame; frames > 0; frames -= FramesAtOnce)
        {
            var part = buffer.AsSpan(0, 2 * Math.Min(frames, FramesAtOnce));
            mixer.Fill(part);
            fixed (float* start = part) SDL_PutAudioStreamData(target, (nint)start, part.Length * sizeof(float));
        }
    }

    void Close()
    {
        // returns only when no pull is under way
        if (stream != null) SDL_DestroyAudioStream(stream);
        stream = null;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    public void Dispose()
    {
        if (!self.IsAllocated) return;
        server.Stop();
        if (stream != null) Close();
        self.Free();
    }
}
