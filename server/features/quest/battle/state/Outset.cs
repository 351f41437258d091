namespace Server.QuestBattle;

/// The terms on which the player set off. Nothing that she does or that ends meanwhile changes them, but a continue may put off the end.
sealed record Outset(int StageId, DateTime Began, DateTime End)
{
    /// Whose room the player has joined; 0 in her own.
    public int HostId { get; init; }
    public bool IsHost => HostId == 0;
    public int FirstWave { get; init; } = 1;

    /// Which of the tutorial's three battles it is; 0 for any other.
    public int Lesson { get; init; }

    /// 0 outside events.
    public int EventId { get; init; }
    public int RingId { get; init; }
    public int[] BoostItems { get; init; } = [];

    /// In percent more love, for the player's favourites in the deck.
    public int LoveBonus { get; init; }
    public Rates Rates { get; init; } = new();
}

/// What campaign and boosts make of a quest, in percent.
sealed record Rates(int Exp = 100, int RingExp = 100, int Gold = 100, int ChestChance = 100, int ChestCount = 100, int RareChance = 100);
