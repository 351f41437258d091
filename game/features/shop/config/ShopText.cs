using System.Globalization;

namespace Duzoru.Config.Shop;

static class ShopText
{
    /// <summary>Fills one of the shop's texts, whatever the machine's language.</summary>
    public static string Filled(this string format, params ReadOnlySpan<object?> values) =>
        string.Format(CultureInfo.InvariantCulture, format, values);
}
