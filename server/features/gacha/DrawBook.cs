namespace Server.Lottery;

/// How often a player has drawn each offer. Ten cards are one draw.
sealed class DrawBook
{
    public Dictionary<int, int> Total { get; set; } = [];
    public Dictionary<int, int> Daily { get; set; } = [];

    /// The day that `Daily` counts.
    public Turn Day { get; set; } = new();

    /// Numbers the player's draws.
    public int LastId { get; set; }

    public int On(DateTime today, int offer) => Day.Has(today) ? Daily.GetValueOrDefault(offer) : 0;

    public void Count(DateTime today, int offer)
    {
        if (Day.To(today)) Daily.Clear();
        Total[offer] = Total.GetValueOrDefault(offer) + 1;
        Daily[offer] = Daily.GetValueOrDefault(offer) + 1;
    }
}
