using Engine;
using LumoCommon.Util;
using Zephan.Http.Util;

namespace Duzoru.View.Common;

/// <summary>Counts down to a moment of the server's clock. Its object is only there while there is something to count.</summary>
public sealed class RemainingTime : Component
{
    DateTime end;
    Func<TimeSpan, string> words = SpanWords.Left.Of;
    Action? ended;
    long shownStep;

    [Authored] Text text = null!;

    /// <summary>Seconds from one writing of the text to the next.</summary>
    public float Interval { get; set; } = 1;

    /// <param name="ended">Called once, when the moment passes while this is shown.</param>
    public void Show(DateTime end, SpanWords? words = null, Action? ended = null) => ShowAs(end, (words ?? SpanWords.Left).Of, ended);

    /// <summary>For a countdown with a rounding of its own.</summary>
    public void ShowAs(DateTime end, Func<TimeSpan, string> words, Action? ended = null)
    {
        this.end = end;
        this.words = words;
        this.ended = ended;
        shownStep = -1;
        Node.Active = end > ServerTime.Now && !DateUtil.IsInfinite(end);
        Write(end - ServerTime.Now);
    }

    protected override void OnFrame()
    {
        if (end == default) return;
        var left = end - ServerTime.Now;
        if (left > TimeSpan.Zero) Write(left);
        else
        {
            Node.Active = false;
            ended?.Invoke();
        }
    }

    void Write(TimeSpan left)
    {
        var step = (long)(left.TotalSeconds / Interval);
        if (shownStep == step) return;
        shownStep = step;
        text.Content = words(left);
    }
}
