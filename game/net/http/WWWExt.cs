using System.Globalization;

namespace Zephan.Http;

public static class WWWExt
{
    /// <summary>The number that an error text begins with, or 0.</summary>
    public static int ErrorStatusCode(this HttpTransfer transfer) =>
        transfer.Error is { } error && int.TryParse(error.Split(' ', ':')[0], NumberStyles.None, CultureInfo.InvariantCulture, out var code)
            ? code
            : 0;

    public static bool HasErrorStatusCode(this HttpTransfer transfer) => transfer.ErrorStatusCode() > 399;
}
