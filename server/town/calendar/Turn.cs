namespace Server;

/// The days, weeks or months that something has seen. Keep one beside whatever is paid or begun anew once in such a period: each counts
/// once, in whatever order the clock brings them. Set back it pays nothing twice, and put right after it was ahead it skips nothing.
sealed class Turn
{
    /// So many are enough for whoever comes every other day.
    const int RunsKept = 60;

    /// First and last of the days that followed each other, as numbers.
    public List<int[]> Runs { get; set; } = [];

    /// Saves from before there were runs know only this.
    public DateTime Latest { set => To(value); }

    public bool IsNew => Runs.Count == 0;

    public bool Has(DateTime period) => Runs.Exists(run => run[0] <= NumberOf(period) && NumberOf(period) <= run[1]);

    /// True once for each period, as in `if (paid.To(call.Calendar.Today)) …`. Where the clock goes back to before the very first,
    /// that first one is the one it lands in.
    public bool To(DateTime period)
    {
        if (period == default || Has(period)) return false;
        var day = NumberOf(period);
        var isEarliest = !IsNew && Runs.TrueForAll(run => day < run[0]);
        if (Runs.Find(run => run[1] == day - 1) is { } run) run[1] = day;
        else Runs.Add([day, day]);
        if (Runs.Count > RunsKept) Runs.RemoveAt(0);
        return !isEarliest;
    }

    /// For who has been there on all days from one to the other.
    public void ToEach(DateTime first, DateTime last) => Runs = [[NumberOf(first), NumberOf(last)]];

    public Turn Copy() => new() { Runs = Runs.ConvertAll(run => run.ToArray()) };

    /// How many there were from one day to the other.
    public int Count(DateTime first, DateTime last) =>
        Runs.Sum(run => Math.Max(Math.Min(run[1], NumberOf(last)) - Math.Max(run[0], NumberOf(first)) + 1, 0));

    static int NumberOf(DateTime period) => DateOnly.FromDateTime(period).DayNumber;
}
