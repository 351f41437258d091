using System.Security.Cryptography;
using Engine;
using Zephan.FileManager;

namespace LumoCommon.AssetBundles;

/// <summary>Where bundles lie on this machine, each under its version, with the pixels of its pictures beside it.</summary>
static class BundleFolder
{
    public static string PathOf(string name, UInt128 version) => FileManager.GetCachePath($"bundles/{name}/{version:x32}.zip");

    public static bool IsVersionCached(string name, UInt128 version) => version != 0 && File.Exists(PathOf(name, version));

    /// <summary>By the number that the server gives for it or, without one, by its version, which is the MD5 of a bundle.</summary>
    public static bool IsRight(string file, uint crc, UInt128 version)
    {
        if (crc == 0 && version == 0) return true;
        var content = File.ReadAllBytes(file);
        return crc != 0 ? Checksum.Of(content) == crc : Convert.ToHexStringLower(MD5.HashData(content)) == $"{version:x32}";
    }

    /// <summary>Throws away the versions before this one, and what a game that was killed has left.</summary>
    public static void KeepOnly(string path)
    {
        var folder = new DirectoryInfo(Path.GetDirectoryName(path)!);
        foreach (var file in folder.EnumerateFiles())
            if (file.FullName != path) file.Delete();
        foreach (var pictures in folder.EnumerateDirectories())
            if (pictures.FullName != Path.ChangeExtension(path, null)) pictures.Delete(recursive: true);
    }
}
