namespace Server;

/// How much of something each day has had. Keep one for whatever has a limit a day: a clock that goes to and fro finds each day as it was.
sealed class DayCount
{
    const int DaysKept = 60;

    public Dictionary<DateTime, int> Days { get; set; } = [];

    public int On(DateTime day) => Days.GetValueOrDefault(day);

    public void Add(DateTime day, int number)
    {
        if (!Days.ContainsKey(day) && Days.Count == DaysKept) Days.Remove(Days.Keys.Min());
        Days[day] = On(day) + number;
    }
}
