using System.Security.Cryptography;
using Engine;
using Zephan;
using Zephan.FileManager;

namespace LumoCommon.AssetBundles;

/// <summary>Where bundles lie on this machine, each under its version, and what was drawn from them.</summary>
static class BundleFolder
{
    /// <summary>Drawn pictures, by what is drawn.</summary>
    public static string Pixels => FileManager.GetCachePath("pictures");

    static HashSet<string> Checked => RunningGame.Owns<HashSet<string>>();

    public static string PathOf(string name, UInt128 version) => FileManager.GetCachePath($"bundles/{name}/{version:x32}.bundle");

    /// <summary>What is open stays so until it is let go of.</summary>
    public static void Clear()
    {
        if (Directory.Exists(FileManager.GetCachePath("bundles"))) Directory.Delete(FileManager.GetCachePath("bundles"), recursive: true);
    }

    /// <summary>Each file is checked once a game. One that is damaged or locked counts as absent, and so comes again.</summary>
    public static bool IsVersionCached(string name, UInt128 version)
    {
        var path = PathOf(name, version);
        if (version == 0 || !File.Exists(path)) return false;
        if (Checked.Add(path) && !(FileOwner.LetsMeIn(path) && IsRight(path, 0, version))) File.Delete(path);
        return File.Exists(path);
    }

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
        foreach (var file in folder.EnumerateFiles().Where(file => IsOwn(file) && file.FullName != path)) file.Delete();
        foreach (var unpacked in folder.EnumerateDirectories().Where(IsOwn)) unpacked.Delete(recursive: true);

        static bool IsOwn(FileSystemInfo entry) => HashedName.Is(entry.Name, digits: 32);
    }

    /// <summary>What was drawn a month ago may be drawn again, if anybody still wants it.</summary>
    public static void DropOldPixels()
    {
#pragma warning disable RS0030 // files are dated by the machine's clock, whatever day it is in the game
        var folder = new DirectoryInfo(Pixels);
        var monthAgo = TimeProvider.System.GetUtcNow().UtcDateTime.AddMonths(-1);
#pragma warning restore RS0030
        if (!folder.Exists) return;
        World.Current.Outside.Run("dropping old pictures", () =>
        {
            foreach (var file in folder.EnumerateFiles("*.png"))
                if (HashedName.Is(file.Name, digits: 40) && file.LastWriteTimeUtc < monthAgo) file.Delete();
        });
    }
}
