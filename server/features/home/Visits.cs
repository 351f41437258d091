namespace Server.Home;

/// What a player has been greeted with at home.
sealed class Visits
{
    /// The last day on which the player came and was paid.
    public Turn Day { get; set; } = new();

    /// By `loginBonusMstId`.
    public Dictionary<int, BonusDay> Bonuses { get; set; } = [];

    /// The days on which each festival's sheet was paid, by `loginBonusMstId`. A clock that was ahead may have begun the next festival's
    /// before this one's is full.
    public Dictionary<int, Turn> Festivals { get; set; } = [];

    /// The last day on which the player's packs were paid. A pack that is bought later on that day still pays for it.
    public Dictionary<string, Turn> Packs { get; set; } = [];

    /// The last of the days after the tutorial whose poster for the pack the player has seen.
    public int PackPoster { get; set; }

    public DateTime Reminded { get; set; }
    public bool IsFreshFromLogin { get; set; }

    /// Those whom the favourite has told the player of.
    public HashSet<int> Followers { get; set; } = [];
}

/// The day that a bonus has reached.
sealed record BonusDay(int Count);
