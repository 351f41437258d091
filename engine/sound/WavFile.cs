/*
 * Reads 16-bit WAV files into stereo floats and makes the header for those that SoundTape writes.
 * Seconds and Read both load the whole file and let Find walk its chunks to the samples. Head
 * stands apart from them and describes stereo at the mixer's rate.
 */
using System.Buffers.Binary;
using System.Text;
using Engine.Music;

namespace Engine;

/// <summary>WAV files with 16-bit samples, the form that every editor writes.</summary>
internal static class WavFile
{
    readonly record struct Header(int Channels, int Rate, int Start, int Length)
    {
        public int Frames => Length / (2 * Channels);
    }

    public static double Seconds(string path)
    {
        var header = Find(File.ReadAllBytes(path), path);
        return (double)header.Frames / header.Rate;
    }

    public static (float[] Stereo, int Rate) Read(string path)
    {
        var bytes = File.ReadAllBytes(path);
        var header = Find(bytes, path);
        var sound = new float[header.Frames * 2];
        for (var i = 0; i < sound.Length; i++)
        {
            var channel = header.Channels > 1 ? i % 2 : 0;
            // Mono is read twice, once for each side. For i = 5, stereo reads 10 bytes past Start,
            // mono 4.
            var at = header.Start + 2 * (i / 2 * header.Channels + channel);
            sound[i] = BinaryPrimitives.ReadInt16LittleEndian(bytes.AsSpan(at)) / 32768f;
        }
        return (sound, header.Rate);
    }

    static Header Find(byte[] bytes, string path)
    {
        var (channels, rate) = (0, 0);
        // The first 12 bytes, the RIFF head, are stepped over.
        for (var at = 12; at + 8 <= bytes.Length;)
        {
            var name = Encoding.ASCII.GetString(bytes, at, 4);
            // A chunk that claims more than the file holds is cut to what is there, so the slice
            // below stays within the array.
            var length = (int)Math.Min(BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(at + 4)), (uint)(bytes.Length - at - 8));
            var body = bytes.AsSpan(at + 8, length);
            if (name == "fmt " && length >= 16)
            {
                channels = BinaryPrimitives.ReadInt16LittleEndian(body[2..]);
                rate = BinaryPrimitives.ReadInt32LittleEndian(body[4..]);
                if (BinaryPrimitives.ReadInt16LittleEndian(body[14..]) != 16) break;
            }
            // Samples count only after a format has been found, since their layout comes from it.
            if (name == "data" && channels > 0 && rate > 0) return new(channels, rate, at + 8, length);
            // Chunks are padded to an even length: one of 5 bytes takes 8 + 5 + 1 = 14.
            at += 8 + length + (length & 1);
        }
        throw new InvalidDataException($"{path} is no WAV file with 16-bit samples");
    }

    /// <summary>The 44 bytes before stereo samples of the mixer.</summary>
    public static byte[] Head(long frames)
    {
        var head = new byte[44];
        // Two channels of two bytes make 4 bytes a frame.
        var size = (uint)(frames * 4);
        "RIFF"u8.CopyTo(head);
        // RIFF counts what follows its first 8 bytes: the other 36 of the head, and the samples.
        BinaryPrimitives.WriteUInt32LittleEndian(head.AsSpan(4), 36 + size);
        "WAVEfmt "u8.CopyTo(head.AsSpan(8));
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(16), 16);
        BinaryPrimitives.WriteInt16LittleEndian(head.AsSpan(20), 1);
        BinaryPrimitives.WriteInt16LittleEndian(head.AsSpan(22), 2);
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(24), Pcm.Rate);
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(28), Pcm.Rate * 4);
        BinaryPrimitives.WriteInt16LittleEndian(head.AsSpan(32), 4);
        BinaryPrimitives.WriteInt16LittleEndian(head.AsSpan(34), 16);
        "data"u8.CopyTo(head.AsSpan(36));
        BinaryPrimitives.WriteUInt32LittleEndian(head.AsSpan(40), size);
        return head;
    }
}
