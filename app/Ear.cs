using Engine;

namespace App;

/// <summary>Where sound goes: into a file when one is wanted, else to the sound card.</summary>
static class Ear
{
    public static IDisposable Open(Sounds sounds, Options options)
    {
        if (options.Wav is { } file)
        {
            var tape = new SoundTape(sounds.Mixer, file);
            sounds.Output = tape;
            return tape;
        }
        var device = new SoundDevice(sounds.Mixer);
        sounds.Output = device;
        return device;
    }
}
