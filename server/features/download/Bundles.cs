using System.Collections.Frozen;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Engine;

namespace Server.Download;

/// All bundles as clients fetch them, by their path below the platform's folder. Packing takes a second or two, so it happens
/// once for a state of the content, when the first client asks.
sealed class Bundles(ServerOptions options, Master master)
{
    static readonly string[] folders = ["Common", "Card"];

    readonly Lazy<Task<FrozenDictionary<string, byte[]>>> files = new(() => Task.Run(() => Load(options, master)));

    public async Task<byte[]?> Find(string path) => (await files.Value).GetValueOrDefault(path);

    static FrozenDictionary<string, byte[]> Load(ServerOptions options, Master master)
    {
        var store = Path.Combine(options.Packs ?? options.Data, $"bundles-{StateOf(options.Content)}.zip");
        if (!File.Exists(store))
        {
            WholeFile.Write(store, Zip.Pack(Make(options, master), CompressionLevel.NoCompression));
            var today = File.GetLastWriteTimeUtc(store).AddDays(-1);
            foreach (var old in Directory.EnumerateFiles(Path.GetDirectoryName(store)!, "bundles-*.zip").Where(file => File.GetLastWriteTimeUtc(file) < today)) File.Delete(old);
        }
        return Zip.Unpack(File.ReadAllBytes(store)).ToFrozenDictionary();
    }

    static Dictionary<string, byte[]> Make(ServerOptions options, Master master)
    {
        var log = new Lock();
        var pictures = new PictureStore(Path.Combine(options.Content, "pictures"), problem => { lock (log) options.Log(problem); });
        var bundles = BundleContents.All(master).DistinctBy(piece => (piece.Bundle, piece.Asset)).GroupBy(piece => piece.Bundle)
            .AsParallel().Select(bundle => (Name: bundle.Key, Content: Pack(bundle, pictures))).OrderBy(bundle => bundle.Name, StringComparer.Ordinal).ToArray();

        var all = bundles.ToDictionary(bundle => bundle.Name, bundle => bundle.Content);
        foreach (var folder in folders)
        {
            var mine = bundles.Where(bundle => bundle.Name.StartsWith(folder + "/", StringComparison.Ordinal)).Select(bundle => (Name: bundle.Name[(folder.Length + 1)..], bundle.Content)).ToArray();
            all[$"{folder}/crcList.txt"] = Lines(mine.Select(bundle => $"{bundle.Name}:{Checksum.Of(bundle.Content)}"));
            all[folder == "Card" ? "Card/Card001" : "Common/Common"] = Zip.Pack(new()
            {
                ["AssetBundleManifest"] = Lines(mine.Select(bundle => $"{bundle.Name} {Convert.ToHexStringLower(MD5.HashData(bundle.Content))}")),
            }, CompressionLevel.Fastest);
        }
        return all;
    }

    static byte[] Pack(IEnumerable<Piece> bundle, PictureStore pictures) => Zip.Pack(
        (from piece in bundle
         let drawing = pictures.Text(piece.Picture)
         where drawing != null
         select (piece.Asset, Text: piece.Frame?.Put(drawing) ?? drawing)).ToDictionary(piece => piece.Asset + ".svg", piece => Encoding.UTF8.GetBytes(piece.Text)),
        CompressionLevel.Optimal);

    static byte[] Lines(IEnumerable<string> lines) => Encoding.UTF8.GetBytes(string.Join('\n', lines));

    /// Changes with the pictures, the rows and this program.
    static string StateOf(string content)
    {
        var files = new[] { "pictures", "master" }.Select(name => new DirectoryInfo(Path.Combine(content, name))).Where(folder => folder.Exists)
            .SelectMany(folder => folder.EnumerateFiles("*", SearchOption.AllDirectories))
            .Select(file => FormattableString.Invariant($"{file.FullName} {file.Length} {file.LastWriteTimeUtc.Ticks}")).Order(StringComparer.Ordinal);
        return Convert.ToHexStringLower(SHA1.HashData(Lines([typeof(Bundles).Module.ModuleVersionId.ToString(), .. files])));
    }
}
