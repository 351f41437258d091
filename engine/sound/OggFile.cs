/*
 * Decodes Ogg Vorbis files through NVorbis, with a reader opened for each call: Seconds asks for
 * the length alone, Read gathers the whole sound as stereo.
 */
using NVorbis;

namespace Engine;

internal static class OggFile
{
    public static double Seconds(string path)
    {
        using var reader = new VorbisReader(path);
        return reader.TotalTime.TotalSeconds;
    }

    public static (float[] Stereo, int Rate) Read(string path)
    {
        using var reader = new VorbisReader(path);
        var sound = new List<float>((int)reader.TotalSamples * 2);
        var buffer = new float[4096 * reader.Channels];
        while (reader.ReadSamples(buffer, 0, buffer.Length) is > 0 and var count)
        {
            for (var i = 0; i < count; i += reader.Channels)
            {
                sound.Add(buffer[i]);
                // A mono sample goes to both sides; of more than two channels the first two are
                // kept.
                sound.Add(buffer[i + (reader.Channels > 1 ? 1 : 0)]);
            }
        }
        return ([.. sound], reader.SampleRate);
    }
}
