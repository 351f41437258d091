using Zephan.Http.Util;

namespace Duzoru.View.Common;

/// <summary>Tells a span of time in its largest whole unit. Without words for seconds, less than a minute is 0 minutes.</summary>
/// <param name="MostDays">Longer spans are told as this many.</param>
public sealed record SpanWords(string Days, string Hours, string Minutes, string? Seconds = null, int MostDays = int.MaxValue)
{
    public static readonly SpanWords Left = new("あと{0}日", "あと{0}時間", "あと{0}分", "あと{0}秒");
    public static readonly SpanWords LeftInMinutes = Left with { Seconds = null };
    public static readonly SpanWords Remaining = new("残り{0}日", "残り{0}時間", "残り{0}分");
    public static readonly SpanWords Ago = new("{0}日前", "{0}時間前", "{0}分前", "{0}秒前");
    public static readonly SpanWords LastAccess = Ago with { Seconds = "ログイン中", MostDays = 99 };

    /// <summary>Less than nothing counts as nothing: two clocks never quite agree.</summary>
    public string Of(TimeSpan span)
    {
        var (format, count) = span switch
        {
            { Days: > 0 } => (Days, Math.Min(span.Days, MostDays)),
            { Hours: > 0 } => (Hours, span.Hours),
            _ when span.Minutes > 0 || Seconds == null => (Minutes, span.Minutes),
            _ => (Seconds, span.Seconds),
        };
        return format.Filled(Math.Max(count, 0));
    }

    public string Until(DateTime end) => Of(end - ServerTime.Now);
    public string Since(DateTime start) => Of(ServerTime.Now - start);
}
