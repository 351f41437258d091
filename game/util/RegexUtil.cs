using System.Globalization;
using System.Text.RegularExpressions;

namespace Duzoru.Util;

public static class RegexUtil
{
    public const string alphaNumericPattern = "[a-zA-Z0-9]";
    public const string numericPattern = "^[0-9]*$";
    public const string furnitureSurfaceListPattern = @"([{)\\(}])";
    public const string furnitureSurfaceRowPattern = "[:]|[,]";

    /// <summary>The escapes as they stand in a text, not real line breaks.</summary>
    public const string newLinePattern = @"\\r\\n|\\r|\\n";

    /// <summary>Holds a letter or digit anywhere.</summary>
    public static bool IsAlphaNumeric(string text) => Regex.IsMatch(text, alphaNumericPattern);

    /// <summary>Holds nothing but digits; an empty text is one too.</summary>
    public static bool IsNumeric(string text) => Regex.IsMatch(text, numericPattern);

    public static List<string> SplitToList(string text, string pattern) => [.. Regex.Split(text, pattern)];

    public static string ReplaceNewLine(string text) => Regex.Replace(text, newLinePattern, "\n");

    /// <summary>Reads rectangles of tiles such as "{(1,2:3,4)}{(5,6:7,8)}".</summary>
    [Spare]
    public static List<Pair.Tuple<TilePoint, TilePoint>> ParseFurnitureSurface(string text) =>
        [.. SplitToList(text, furnitureSurfaceListPattern).Where(IsAlphaNumeric).Select(ParseRow)];

    static Pair.Tuple<TilePoint, TilePoint> ParseRow(string row)
    {
        var numbers = SplitToList(row, furnitureSurfaceRowPattern).Where(IsNumeric)
            .Select(static part => int.Parse(part, CultureInfo.InvariantCulture)).ToList();
        return Tuple.Create(new TilePoint(numbers[0], numbers[1]), new TilePoint(numbers[2], numbers[3]));
    }
}
