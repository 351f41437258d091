/*
 * Makes bundles look downloaded: Put writes a list of picture names as the bundle's file and
 * enters its hash and its dependency in BundleTables. The pictures come from one shared archive of
 * drawings, which is written when the first bundle needs it.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.Security.Cryptography;
using LumoCommon.AssetBundles;

namespace Tests;

/// <summary>Bundles that lie on this machine already, with white squares for pictures and their masks.</summary>
static class Downloaded
{
    const string Drawings = "Common/drawings";

    public static void Put(string bundle, params string[] pictures)
    {
        const string square =
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><rect width="8" height="8" fill="#fff"/></svg>""";
        if (!AssetBundleManager.IsKnown(Drawings)) Write(Drawings, Pack(square));
        BundleTables.Instance.Dependencies[bundle] = [Drawings];
        // Each name gives two lines, so Drink becomes a line for Drink and one for DrinkMask, both
        // drawn by white. A letter is cut to one byte, so names have to be plain ASCII.
        Write(bundle, string.Join('\n', pictures.SelectMany(static name => new[] { $"{name}\twhite", $"{name}Mask\twhite" }))
            .Select(static letter => (byte)letter).ToArray());
    }

    static void Write(string bundle, byte[] content)
    {
        // a bundle that doesn't hash to its version is thrown away as damaged
        var version = BundleTables.Instance.Hashes[bundle] = BinaryPrimitives.ReadUInt128BigEndian(MD5.HashData(content));
        Engine.WholeFile.Write(BundleFolder.PathOf(bundle, version), content);
    }

    static byte[] Pack(string drawing)
    {
        using var packed = new MemoryStream();
        // The archive writes its directory when it is disposed, so the bytes may be taken only
        // after this block.
        using (var zip = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
        using (var text = new StreamWriter(zip.CreateEntry("white.svg").Open())) text.Write(drawing);
        return packed.ToArray();
    }
}
