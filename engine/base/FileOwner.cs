using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Tells whose a file or folder is, which .NET doesn't.</summary>
public static partial class FileOwner
{
    const int FromWorkingFolder = -100, Owner = 8, SizeOfFacts = 256, PlaceOfOwner = 20;

    /// <summary>Also where there is no such file, or the machine knows no owners.</summary>
    public static bool IsMe(string path)
    {
        if (!OperatingSystem.IsLinux()) return true;
        var facts = new byte[SizeOfFacts];
        var isUnknown = statx(FromWorkingFolder, path, flags: 0, Owner, facts) != 0;
        return isUnknown || MemoryMarshal.Read<uint>(facts.AsSpan(PlaceOfOwner)) == geteuid();
    }

    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int statx(int folder, string path, int flags, int wanted, [Out] byte[] facts);

    [LibraryImport("libc")]
    private static partial uint geteuid();
}
