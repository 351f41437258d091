using Engine;

namespace Duzoru.Development.View;

/// <summary>The console's second tab. The newest line stands on top, where nobody has to scroll for it.</summary>
public sealed class DebugLogView : Component
{
    /// <summary>Of a stack trace, the beginning tells enough.</summary>
    const int LongestLine = 400;

    readonly Queue<Node> shown = new();
    long newest;

    [Authored] Node lines = null!, line = null!;
    [Authored] Color warningColor, errorColor;

    protected override void OnFrame()
    {
        foreach (var (number, level, words) in DebugConsole.Current?.Tail.After(newest) ?? [])
        {
            newest = number;
            var text = line.Copy(lines).Get<Text>()!;
            text.Node.Index = 0;
            text.Content = words.Length > LongestLine ? words[..LongestLine] + "…" : words;
            if (level >= LogLevel.Warning) text.Color = level == LogLevel.Error ? errorColor : warningColor;
            shown.Enqueue(text.Node);
            if (shown.Count > LogTail.Length) shown.Dequeue().Destroy();
        }
    }
}
