/*
 * Builds addresses as text, without parsing or checking them. Join puts a base, a relative part
 * and an already encoded query together; Create appends a dictionary, which it encodes itself. The
 * overload with two address parts runs Join first and then Create.
 */
using System.Collections;
using System.Globalization;
using System.Text;

namespace Zephan.Http.Util.EncodingUtility;

/// <summary>Joins addresses and their parameters with exactly one separator between the parts.</summary>
public static class UrlString
{
    static readonly char[] separators = ['?', '&'];

    /// <summary>
    /// Null counts as empty, but base and relative part must not both be empty.
    /// </summary>
    public static string Join(string? baseUrlString, string? relUrlString, string? encodedParam)
    {
        var from = baseUrlString ?? "";
        var to = relUrlString ?? "";
        var parameters = encodedParam ?? "";
        if (from.Length + to.Length == 0) throw new ArgumentException("either baseString or relString should be set");

        string url;
        if (from.Length == 0 || to.Length == 0) url = from + to;
        else if (from.EndsWith('/') && to.StartsWith('/')) url = from.TrimEnd('/') + to;
        else url = from.EndsWith('/') || to.StartsWith('/') ? from + to : $"{from}/{to}";
        if (parameters.Length == 0) return url;

        // The query may bring its own separator, which is kept, dropped or swapped to suit the
        // url. "u" with "&a=1" gives "u?a=1", and "u?x=1" with "?a=1" gives "u?x=1&a=1".
        var first = parameters[0];
        var bare = first is '?' or '&' ? parameters.TrimStart(separators) : parameters;
        if (url.EndsWith('?')) return url + (first == '?' ? bare : parameters);
        if (!url.Contains('?')) return first == '?' ? url + parameters : $"{url}?{bare}";
        if (url.EndsWith('&')) return url + bare;
        return first == '&' ? url + parameters : $"{url}&{bare}";
    }

    public static string Create(string urlString, IDictionary? parameters)
    {
        if (string.IsNullOrEmpty(urlString)) throw new ArgumentException("uriString should not be empty");
        if (parameters is not { Count: > 0 }) return urlString;

        var url = new StringBuilder(urlString);
        // A separator is added only where the url doesn't end in one: "u?x=1" gets "&", "u?" gets
        // nothing.
        if (!urlString.EndsWith('?'))
        {
            if (!urlString.Contains('?')) url.Append('?');
            else if (!urlString.EndsWith('&')) url.Append('&');
        }
        // Counts the pairs so that "&" goes before all but the first; their order is that of the
        // dictionary.
        var written = 0;
        foreach (DictionaryEntry entry in parameters)
            url.Append(written++ > 0 ? "&" : "").Append(Escape(entry.Key)).Append('=').Append(Escape(entry.Value));
        return url.ToString();
    }

    public static string Create(string baseUrlString, string relUrlString, IDictionary? parameters) =>
        Create(Join(baseUrlString, relUrlString, ""), parameters);

    /// <summary>
    /// The invariant culture writes 1.5 with a point on any machine. Escaping turns "&amp;" into
    /// "%26", so a value can't split its pair; null becomes empty.
    /// </summary>
    static string Escape(object? value) => Uri.EscapeDataString(Convert.ToString(value, CultureInfo.InvariantCulture) ?? "");
}
