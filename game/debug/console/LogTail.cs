/*
 * Keeps the newest 200 log lines, numbered from 1, so that a reader who passes the last number it
 * saw gets only later ones.
 */
using Engine;

namespace Duzoru.Development.View;

/// <summary>The last lines of the log, from whatever thread.</summary>
public sealed class LogTail
{
    public const int Length = 200;

    public sealed record Line(long Number, LogLevel Level, string Text);

    readonly Queue<Line> lines = new();
    long written;

    public void Add(LogLevel level, string text)
    {
        lock (lines)
        {
            lines.Enqueue(new(++written, level, text));
            if (lines.Count > Length) lines.Dequeue();
        }
    }

    /// <summary>The oldest first.</summary>
    public List<Line> After(long number)
    {
        // Copied under the lock, so the reader can walk the list while other threads add.
        lock (lines) return [.. lines.Where(line => line.Number > number)];
    }
}
