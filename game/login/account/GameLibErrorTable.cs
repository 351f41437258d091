using System.Globalization;

namespace Zephan.GameLib;

/// <summary>What is known of each of the SDK's codes. The texts lie in a file beside this one.</summary>
static class GameLibErrorTable
{
    /// <param name="PlayerText">Only where the player can do something about it.</param>
    public sealed record Entry(GameLibErrorCategory Category, string Reason, string? PlayerText);

    static readonly Lazy<Dictionary<int, Entry>> entries = new(Read);

    public static Entry? Find(int code) => entries.Value.GetValueOrDefault(code);

    static Dictionary<int, Entry> Read()
    {
        using var file = new StreamReader(typeof(GameLibErrorTable).Assembly.GetManifestResourceStream("gamelib-errors.txt")!);
        return file.ReadToEnd().Split('\n').Where(static line => line is not ("" or ['#', ..])).Select(static line => line.Split('\t'))
            .ToDictionary(static row => int.Parse(row[0], CultureInfo.InvariantCulture),
                static row => new Entry(Enum.Parse<GameLibErrorCategory>(row[1]), row[2], row.ElementAtOrDefault(3)));
    }
}
