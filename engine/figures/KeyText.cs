/*
 * Turns a row of keys into Keys<T> for a value of whatever type. Read cuts the text at white space
 * and then at colons, so a value can hold neither; it leaves the value to the caller's function
 * and the time to Number.
 */
using System.Globalization;

namespace Engine;

/// <summary>Reads keys written in a row: <c>0:10 0.2:-30:OutBack 0.5:10</c> are times, values and how each is reached.</summary>
static class KeyText
{
    public static Keys<T> Read<T>(string text, Ease ease, Func<string, T> value)
    {
        var keys = new List<Key<T>>();
        foreach (var word in text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = word.Split(':');
            if (parts.Length is not (2 or 3)) throw new FormatException($"\"{word}\" is no key: write time:value or time:value:ease.");
            // Stands unless a third part names an ease.
            var own = ease;
            if (parts.Length == 3 && !Enum.TryParse(parts[2], ignoreCase: true, out own))
                throw new FormatException($"\"{parts[2]}\" is no ease.{NearMiss.Hint(parts[2], Enum.GetNames<Ease>())}");
            keys.Add(new Key<T>(Number(parts[0]), value(parts[1]), own));
        }
        return new Keys<T>(keys);
    }

    /// <summary>
    /// The invariant culture makes the point the decimal sign in whatever language the machine
    /// runs.
    /// </summary>
    public static float Number(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"\"{text}\" is no number.");
}
