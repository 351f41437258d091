namespace Server.Mission;

/// Where a player stands in one chain.
/// <param name="Paid">How many of its steps she has collected.</param>
/// <param name="Period">The day or week that this belongs to, for chains that begin anew.</param>
sealed record ChainProgress(int Count, int Paid, DateTime Period, DateTime Created, DateTime Updated)
{
    /// That of the day or week before, for a clock that goes back to it.
    public ChainProgress? Former { get; init; }
}

/// What a player has done towards her missions.
sealed class MissionBook
{
    /// By chain; none for one that the player hasn't begun.
    public Dictionary<int, ChainProgress> Chains { get; set; } = [];

    /// For the kinds that don't count times but tell how far the player has come, whenever that was: see `MissionCounting`.
    public Dictionary<Deed, int> Reached { get; set; } = [];

    public HashSet<int> EverFollowed { get; set; } = [];

    public Turn Visited { get; set; } = new();
}
