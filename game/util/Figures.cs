using System.Globalization;

namespace Duzoru;

/// <summary>How every screen writes its numbers, whatever the machine's language.</summary>
public static class Figures
{
    /// <summary>"1,200".</summary>
    public static string Grouped(this int number) => number.ToString("N0", CultureInfo.InvariantCulture);

    public static string Grouped(this long number) => number.ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>Puts the values in for {0}, {1} and so on.</summary>
    public static string Filled(this string format, params ReadOnlySpan<object?> values) =>
        string.Format(CultureInfo.InvariantCulture, format, values);
}
