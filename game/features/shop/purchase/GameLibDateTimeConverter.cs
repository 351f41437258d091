using System.Globalization;

namespace Zephan.Purchase;

/// <summary>The payment service writes its dates as texts. One that is no date stays as it is.</summary>
public static class GameLibDateTimeConverter
{
    public static string ConvertStandardDateTime(string? text) => Write(text, "yyyy-MM-dd HH:mm");
    [Spare] public static string ConvertDateTimeYmd(string? text) => Write(text, "yyyy-MM-dd");

    public static DateTime? Read(string? text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : null;

    public static string Write(string? text, string format) => Read(text)?.ToString(format, CultureInfo.InvariantCulture) ?? text ?? "";
}
