using System.Globalization;

namespace Duzoru;

/// <summary>How every screen writes a large number, whatever the machine's language.</summary>
public static class Figures
{
    /// <summary>"1,200".</summary>
    public static string Grouped(this int number) => number.ToString("N0", CultureInfo.InvariantCulture);

    public static string Grouped(this long number) => number.ToString("N0", CultureInfo.InvariantCulture);
}
