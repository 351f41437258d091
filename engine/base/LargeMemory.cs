using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Pictures take much memory for a short time. Unless told otherwise, the C library keeps what they leave behind, and the
/// game seems to grow with every scene.
/// </summary>
static partial class LargeMemory
{
    const int LeastReturned = -3, Bytes = 256 * 1024;

    internal static void ReturnAtOnce()
    {
        if (!OperatingSystem.IsLinux()) return;
        try { _ = mallopt(LeastReturned, Bytes); }
        catch (EntryPointNotFoundException) { } // another C library, with other habits
    }

    [LibraryImport("libc")]
    private static partial int mallopt(int what, int value);
}
