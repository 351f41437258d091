/*
 * Collects lines in memory and appends them to one file when the first of them has waited
 * DispatchPeriod seconds, or on quitting. Later lines don't put that moment off.
 */
using Engine;
using LumoCommon.Util;

namespace Zephan.Services;

/// <summary>The one file in which analytics and attribution end. Lines wait, and are written together.</summary>
public sealed class Journal : RootSingleton<Journal>
{
    public const string Name = "journal.txt";

    const int LargestSize = 1 << 20;

    readonly List<string> waiting = [];
    double due;

    /// <summary>Seconds for which a line waits for others.</summary>
    public int DispatchPeriod { get; set; } = 5;

    public void Add(string line)
    {
        if (waiting.Count == 0) due = World.Now + DispatchPeriod;
        waiting.Add(FormattableString.Invariant($"{DeviceClock.Now:yyyy-MM-dd HH:mm:ss} {line.ReplaceLineEndings(" ")}"));
    }

    public void Dispatch()
    {
        if (waiting.Count == 0) return;
        var path = DeviceFiles.PathOf(Name);
        DeviceFiles.Try(() =>
        {
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
            File.AppendAllLines(path, waiting);
            if (new FileInfo(path).Length <= LargestSize) return;
            var newerHalf = File.ReadAllBytes(path).AsSpan()[^(LargestSize / 2)..];
            // Past 1,048,576 bytes only the last 524,288 are kept, from after their first line
            // break, so the file begins with a whole line. If there is no break, IndexOf gives -1
            // and the cut starts at 0.
            WholeFile.Write(path, newerHalf[(newerHalf.IndexOf((byte)'\n') + 1)..]);
        });
        // Cleared after a failed write too, so the list can't grow while the file is out of reach.
        waiting.Clear();
    }

    protected override void OnFrame()
    {
        if (World.Now >= due) Dispatch();
    }

    protected override void OnQuit() => Dispatch();
}
