/*
 * Packs named files into a zip in memory and unpacks them again, with file names as keys both
 * ways.
 */
using System.IO.Compression;

namespace Server.Download;

static class Zip
{
    /// The same files always make the same bytes.
    public static byte[] Pack(Dictionary<string, byte[]> files, CompressionLevel level)
    {
        using var packed = new MemoryStream();
        // The zip writes its directory when disposed, so this block must end before ToArray, and
        // leaveOpen keeps the stream usable until then.
        using (var zip = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var (name, content) in files.OrderBy(file => file.Key, StringComparer.Ordinal))
            {
                var entry = zip.CreateEntry(name, level);
                // A new entry would otherwise carry the current time, and the bytes would differ
                // with each call.
                entry.LastWriteTime = new DateTimeOffset(1980, 1, 1, 0, 0, 0, TimeSpan.Zero);
                using var stream = entry.Open();
                stream.Write(content);
            }
        }
        return packed.ToArray();
    }

    public static Dictionary<string, byte[]> Unpack(byte[] packed)
    {
        using var zip = new ZipArchive(new MemoryStream(packed));
        // Two entries of the same name throw here.
        return zip.Entries.ToDictionary(entry => entry.FullName, entry =>
        {
            var content = new byte[entry.Length];
            using var stream = entry.Open();
            // A single Read may return less than the whole entry.
            stream.ReadExactly(content);
            return content;
        });
    }
}
