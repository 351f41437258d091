using System.Collections.Frozen;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Engine;

namespace Server.Download;

/// All bundles as clients fetch them, by their path below the platform's folder. A bundle lists pictures in words; one of them,
/// which all others need, holds the drawings that the words speak of.
sealed class Bundles(string content, Master master)
{
    const string Drawings = "drawings";

    readonly Lazy<FrozenDictionary<string, byte[]>> files = new(() => Make(content, master));

    public byte[]? Find(string path) => files.Value.GetValueOrDefault(path);

    static FrozenDictionary<string, byte[]> Make(string content, Master master)
    {
        var bundles = BundleContents.All(master).GroupBy(piece => piece.Bundle).ToDictionary(
            bundle => bundle.Key, bundle => Lines(bundle.DistinctBy(piece => piece.Asset).Select(piece =>
                $"{piece.Asset}\t{piece.Picture}")));
        bundles[$"Common/{Drawings}"] = Pack(Path.Combine(content, "pictures"));

        var lists = new Dictionary<string, byte[]>();
        foreach (var (folder, manifest) in new[] { ("Common", "Common/Common"), ("Card", "Card/Card001") })
        {
            var mine = bundles.Where(bundle => bundle.Key.Split('/')[0] == folder)
                .Select(bundle => (Name: bundle.Key.Split('/')[1], Content: bundle.Value)).ToArray();
            lists[$"{folder}/crcList.txt"] = Lines(mine.Select(bundle => $"{bundle.Name}:{Checksum.Of(bundle.Content)}"));
            lists[manifest] = Lines(mine.Select(bundle => ManifestLine(bundle.Name, bundle.Content)));
        }
        return bundles.Concat(lists).ToFrozenDictionary();
    }

    /// A bundle's name and hash, and the one bundle that it needs.
    static string ManifestLine(string name, byte[] content) =>
        $"{name} {Convert.ToHexStringLower(MD5.HashData(content))}{(name == Drawings ? "" : " " + Drawings)}";

    /// The same files always make the same bytes. They don't leave the machine, so squeezing them would only slow each start.
    static byte[] Pack(string folder)
    {
        using var packed = new MemoryStream();
        using (var zip = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            {
                var entry = zip.CreateEntry(Path.GetRelativePath(folder, file).Replace('\\', '/'), CompressionLevel.NoCompression);
                entry.LastWriteTime = new DateTimeOffset(1980, 1, 1, 0, 0, 0, TimeSpan.Zero);
                using var stream = entry.Open();
                stream.Write(File.ReadAllBytes(file));
            }
        }
        return packed.ToArray();
    }

    static byte[] Lines(IEnumerable<string> lines) => Encoding.UTF8.GetBytes(string.Join('\n', lines));
}
