/*
 * Turns typed text into the boxed values that reflection needs, with one table that holds both the
 * hint and the reader for each supported type.
 */
using System.Globalization;
using Duzoru.Data.Chat;

namespace Duzoru.Test.Api;

/// <summary>Makes an argument of what a developer has typed.</summary>
public static class TypedArgument
{
    /// <summary>
    /// A parameter type without an entry makes FormOf throw as soon as its method is chosen, so add
    /// the type here first.
    /// </summary>
    static readonly Dictionary<Type, (string Form, Func<string, object> Read)> kinds = new()
    {
        [typeof(string)] = ("文字", static text => text),
        [typeof(int)] = ("整数", static text => Number(text)),
        [typeof(float)] = ("数", static text => float.Parse(text, CultureInfo.InvariantCulture)),
        [typeof(bool)] = ("true / false", static text => bool.Parse(text)),
        [typeof(int[])] = ("1,2,3", static text => Array.ConvertAll(Entries(text), Number)),
        [typeof(FixedMessage[])] = ("id:text,id:text", static text => Array.ConvertAll(Entries(text), Phrase)),
    };

    /// <summary>How it is written, as a hint.</summary>
    public static string FormOf(Type type) => kinds[type].Form;

    /// <returns>Nothing when the text is no such value.</returns>
    public static object? Read(Type type, string text)
    {
        // Only malformed or too large input becomes null; 3000000000 overflows an int and is
        // refused like "abc".
        try { return kinds[type].Read(text); }
        catch (Exception problem) when (problem is FormatException or OverflowException) { return null; }
    }

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>
    /// "1, ,2" gives "1" and "2"; empty text gives an empty array.
    /// </summary>
    static string[] Entries(string text) => text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// Splits at the first colon only: "3:a:b" is id 3 with the text "a:b".
    /// </summary>
    static FixedMessage Phrase(string pair) =>
        pair.Split(':', 2) is [var id, var words] ? new(Number(id), words) : throw new FormatException("A phrase needs its id");
}
