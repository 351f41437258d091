using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Tells whose a file or folder is and who may use it, which .NET doesn't.</summary>
public static partial class FileOwner
{
    const int FromWorkingFolder = -100, Owner = 8, SizeOfFacts = 256, PlaceOfOwner = 20, ToRead = 4, ToWrite = 2, Forbidden = 13;

    /// <summary>Also where there is no such file, or the machine or the disk knows no owners.</summary>
    public static bool IsMe(string path) => OwnerOf(path) is not { } owner || owner == geteuid() || owner == OwnerOfNewIn(path);

    /// <summary>Off where its permissions keep this user from reading or writing it, and for no other reason.</summary>
    public static bool LetsMeIn(string path) =>
        !OperatingSystem.IsLinux() || access(path, ToRead | ToWrite) == 0 || Marshal.GetLastPInvokeError() != Forbidden;

    static uint? OwnerOf(string path)
    {
        if (!OperatingSystem.IsLinux()) return null;
        var facts = new byte[SizeOfFacts];
        return statx(FromWorkingFolder, path, flags: 0, Owner, facts) == 0 ? MemoryMarshal.Read<uint>(facts.AsSpan(PlaceOfOwner)) : null;
    }

    /// <summary>A disk of another system gives whatever is made there to one user, whoever makes it.</summary>
    static uint? OwnerOfNewIn(string folder)
    {
        var path = Path.Combine(folder, $"owner.{Guid.NewGuid():N}.part");
        try
        {
            using var file = new FileStream(path, FileMode.CreateNew, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose);
            return OwnerOf(path);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException) { return null; }
    }

    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8, SetLastError = true)]
    private static partial int access(string path, int how);

    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int statx(int folder, string path, int flags, int wanted, [Out] byte[] facts);

    [LibraryImport("libc")]
    private static partial uint geteuid();
}
