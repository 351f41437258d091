namespace Server;

sealed record FellowLineMstRecord(string Text, string Occasion);

/// What fellows say. Features add rows to fellow_line.csv, under occasions of their own.
static class FellowLines
{
    public static IReadOnlyList<string> Lines(this Master master, string occasion) =>
        master.Derived(ByOccasion).GetValueOrDefault(occasion)
        ?? throw new InvalidOperationException($"No fellow has a line for {occasion}");

    /// The same fellow says the same on the same occasion with the same number.
    public static string Line(this Fellow fellow, Call call, string occasion, long number = 0)
    {
        var lines = call.Master.Lines(occasion);
        return lines[(int)(call.Luck(occasion, fellow.Id, number) * lines.Count)];
    }

    static Dictionary<string, string[]> ByOccasion(Master master) => master.Rows<FellowLineMstRecord>()
        .GroupBy(line => line.Occasion, line => line.Text).ToDictionary(lines => lines.Key, lines => lines.ToArray());
}
