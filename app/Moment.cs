using System.Globalization;

namespace App;

/// <summary>Dates and spans as options and steps write them. All times are Japan's.</summary>
static class Moment
{
    static readonly TimeSpan Japan = TimeSpan.FromHours(9);
    static readonly string[] Times = ["H:mm", "H:mm:ss.FFFFFFF"];
    static readonly string[] Dates = [.. Times.Select(static time => $"yyyy-MM-dd {time}")];

    /// <summary>Where runs without a window begin: a Wednesday afternoon.</summary>
    public static DateTimeOffset Usual { get; } = new(2030, 1, 16, 15, 0, 0, Japan);

    /// <summary>"2030-01-16 20:59", or "20:59" on the day of <paramref name="today"/>.</summary>
    public static DateTimeOffset Read(string text, DateTimeOffset today)
    {
        if (DateTime.TryParseExact(text, Dates, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)) return new(date, Japan);
        return TimeOfDay(text) is { } time
            ? new(today.ToOffset(Japan).Date + time, Japan)
            : throw new FormatException($"\"{text}\" is no time; write \"2030-01-16 20:59\" or 20:59.");
    }

    /// <summary>The same, but a time of day that is over means tomorrow's.</summary>
    public static DateTimeOffset Next(string text, DateTimeOffset now) =>
        Read(text, now) is var moment && moment < now && TimeOfDay(text) != null ? moment.AddDays(1) : moment;

    public static string Write(DateTimeOffset moment) => moment.ToOffset(Japan).ToString(Dates[^1], CultureInfo.InvariantCulture);

    /// <summary>"90s", "5m", "3h" or "2d".</summary>
    public static TimeSpan Span(string text)
    {
        var unit = text switch { [.., 's'] => 1, [.., 'm'] => 60, [.., 'h'] => 60 * 60, [.., 'd'] => 24 * 60 * 60, _ => 0 };
        return unit > 0 && double.TryParse(text[..^1], NumberStyles.Float, CultureInfo.InvariantCulture, out var count)
            ? TimeSpan.FromSeconds(count * unit)
            : throw new FormatException($"\"{text}\" is no length of time; write 90s, 5m, 3h or 2d.");
    }

    static TimeSpan? TimeOfDay(string text) =>
        TimeOnly.TryParseExact(text, Times, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time.ToTimeSpan() : null;
}
