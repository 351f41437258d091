namespace Server.Lottery;

/// How often a player has drawn each offer. Ten cards are one draw.
sealed class DrawBook
{
    public Dictionary<int, int> Total { get; set; } = [];
    public Dictionary<int, DayCount> ByDay { get; set; } = [];

    /// Numbers the player's draws.
    public int LastId { get; set; }

    public int On(DateTime today, int offer) => ByDay.GetValueOrDefault(offer)?.On(today) ?? 0;

    public void Count(DateTime today, int offer)
    {
        Total[offer] = Total.GetValueOrDefault(offer) + 1;
        if (!ByDay.TryGetValue(offer, out var days)) ByDay[offer] = days = new();
        days.Add(today, 1);
    }
}
