using System.IO.Compression;

namespace Engine;

/// <summary>Where the files of drawings lie: in a folder, or in an archive that is held in memory and never unpacked.</summary>
/// <param name="Read">Gives nothing for a file that isn't there.</param>
public sealed record PictureFiles(Func<IEnumerable<string>> All, Func<string, byte[]?> Read)
{
    public static PictureFiles In(string folder) => new(
        () => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/')),
        file => Path.Combine(folder, file) is var path && File.Exists(path) ? File.ReadAllBytes(path) : null);

    public static PictureFiles Packed(byte[] archive)
    {
        var zip = new ZipArchive(new MemoryStream(archive));
        return new(() => zip.Entries.Select(static entry => entry.FullName), Read);

        byte[]? Read(string file)
        {
            lock (zip)
            {
                if (zip.GetEntry(file) is not { } entry) return null;
                var content = new byte[entry.Length];
                using var stream = entry.Open();
                stream.ReadExactly(content);
                return content;
            }
        }
    }
}
