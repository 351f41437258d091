using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Pictures take much memory for a short time. Unless told otherwise, the C library keeps what they leave behind, and the
/// game seems to grow with every scene. What a frame needs again and again must stay, though: fresh pages are slow.
/// </summary>
public static partial class LargeMemory
{
    const int MostKeptFree = -1, LeastReturned = -3, MostHeaps = -8;

    // a whole card's picture is larger than the first, the corners of ten thousand sprites are smaller
    const int PictureBytes = 1536 * 1024, FrameBytes = 8 * 1024 * 1024;

    // each thread would get a heap of its own, and each heap would keep a frame's bytes free: 40 MB after ten battles
    const int Heaps = 2;

    /// <summary>Before other threads begin. A run that is soon over is faster without it, and keeps what it has.</summary>
    public static void ReturnAtOnce() =>
        Tell(static () => mallopt(LeastReturned, PictureBytes) + mallopt(MostKeptFree, FrameBytes) + mallopt(MostHeaps, Heaps));

    /// <summary>Gives back the gaps that smaller things have left.</summary>
    internal static void ReturnGaps() => Tell(static () => malloc_trim(0));

    static void Tell(Func<int> library)
    {
        if (!OperatingSystem.IsLinux()) return;
        try { _ = library(); }
        catch (EntryPointNotFoundException) { } // another C library, with other habits
    }

    [LibraryImport("libc")]
    private static partial int mallopt(int what, int value);

    [LibraryImport("libc")]
    private static partial int malloc_trim(nuint kept);
}
