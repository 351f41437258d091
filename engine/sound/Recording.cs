/*
 * Makes a clip at the mixer's rate from a file, which is taken as Ogg or WAV by its ending. The
 * length is worked out once, when the object is made, while each Read decodes the samples again
 * and passes them through Stretch.
 */
using Engine.Music;

namespace Engine;

/// <summary>A recorded Ogg or WAV file that a cue names.</summary>
internal sealed class Recording(string path, bool loops)
{
    public bool Loops => loops;

    public int Milliseconds { get; } = (int)(IsOgg(path) ? OggFile.Seconds(path) * 1000 : WavFile.Seconds(path) * 1000);

    public SoundClip Read()
    {
        var (sound, rate) = IsOgg(path) ? OggFile.Read(path) : WavFile.Read(path);
        return SoundClip.From(Stretch(sound, rate));
    }

    static bool IsOgg(string path) => path.EndsWith(".ogg", StringComparison.OrdinalIgnoreCase);

    /// <summary>Brings stereo sound to the mixer's rate.</summary>
    static float[] Stretch(float[] sound, int rate)
    {
        if (rate == Pcm.Rate) return sound;
        var frames = sound.Length / 2;
        var result = new float[(long)frames * Pcm.Rate / rate * 2];
        for (var i = 0; i < result.Length / 2; i++)
        {
            // Blends two neighbouring frames: in a file at half the mixer's rate, i = 3 falls at
            // 1.5, halfway between frames 1 and 2.
            var at = (double)i * rate / Pcm.Rate;
            var near = Math.Min((int)at, frames - 1);
            // The last frame has no successor and is blended with itself.
            var far = Math.Min(near + 1, frames - 1);
            var part = (float)(at - near);
            result[2 * i] = sound[2 * near] + (sound[2 * far] - sound[2 * near]) * part;
            result[2 * i + 1] = sound[2 * near + 1] + (sound[2 * far + 1] - sound[2 * near + 1]) * part;
        }
        return result;
    }
}
