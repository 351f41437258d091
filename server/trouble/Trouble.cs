using System.Globalization;

namespace Server;

public enum RelayTrouble
{
    None,
    /// every line is cut, and none is taken
    Cut,
    /// lines stay open, but nothing passes
    Silent,
}

/// A bad line, switched on for tests and for players who want to know how the game bears it.
public sealed record Trouble
{
    /// These paths name their own mishap, "/api/test/502" for one, so that each can be tried without switching anything.
    const string Samples = "/api/test/";

    readonly Random random = new(19);

    public TimeSpan Delay { get; init; }

    /// The share of calls, 0 to 1, that get lost, half of them on the way back.
    public double Loss { get; init; }

    public RelayTrouble Relay { get; init; }

    /// What befalls the calls of a path, or of a folder such as "/assetbundle/*".
    public IReadOnlyDictionary<string, Mishap> Paths { get; init; } = new Dictionary<string, Mishap>();

    /// Reads for example "delay=200ms loss=5% relay=cut /api/x=30000 /api/y=502 /api/z=lost".
    public static Trouble Parse(string text)
    {
        var trouble = new Trouble();
        var paths = new Dictionary<string, Mishap>();
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var (name, value) = word.Split('=', 2) is [var n, var v] ? (n, v) : (word, "");
            trouble = name switch
            {
                "delay" when TryTime(value, out var delay) => trouble with { Delay = delay },
                "loss" when value.EndsWith('%') && TryNumber(value[..^1], out var share) => trouble with { Loss = share / 100 },
                "relay" when Enum.TryParse<RelayTrouble>(value, ignoreCase: true, out var relay) => trouble with { Relay = relay },
                ['/', ..] when Mishap.TryParse(value, out var mishap) && paths.TryAdd(name, mishap) => trouble,
                _ => throw new FormatException(
                    $"\"{word}\" is no trouble. Try delay=200ms loss=5% relay=cut /api/x=30000 /api/y=502 /api/z=cut"),
            };
        }
        return trouble with { Paths = paths };
    }

    internal Mishap? For(string path)
    {
        foreach (var place in CallBook.Climb(path))
        {
            if (Paths.TryGetValue(place, out var known)) return known;
        }
        if (path.StartsWith(Samples, StringComparison.Ordinal) && Mishap.TryParse(path[Samples.Length..], out var mishap)) return mishap;
        if (Loss == 0) return null;
        lock (random) return random.NextDouble() >= Loss ? null : new(random.Next(2) == 0 ? MishapKind.Cut : MishapKind.Lost);
    }

    static bool TryTime(string text, out TimeSpan time)
    {
        var inMilliseconds = text.EndsWith("ms", StringComparison.Ordinal);
        var read = TryNumber(text.TrimEnd('m', 's'), out var number);
        time = inMilliseconds ? TimeSpan.FromMilliseconds(number) : TimeSpan.FromSeconds(number);
        return read && text.EndsWith('s');
    }

    static bool TryNumber(string text, out double number) =>
        double.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out number);
}
