namespace Server.Members;

/// What a player has earned in all awards, and which reports she has heard.
sealed class AwardBook
{
    public Dictionary<int, AwardEntry> Entries { get; set; } = [];

    /// The Monday of the last weekly report that she has seen.
    public Turn WeeklySeen { get; set; } = new();

    /// The reports that she was offered since the login. One that fails to open must not come again at once.
    public List<string> Offered { get; set; } = [];
}

/// Her one entry in one award.
sealed class AwardEntry
{
    /// Her first favourite when the last points came.
    public int Member { get; set; }

    public int Points { get; set; }
    public DateTime FirstGain { get; set; }
    public DateTime LastGain { get; set; }

    /// What she had at the last count before `LastGain`.
    public int Counted { get; set; }

    public DateTime? GoldReached { get; set; }
    public bool IsResultSeen { get; set; }

    public int PointsAt(DateTime count) => LastGain < count ? Points : Counted;

    public void Gain(int points, int member, DateTime now)
    {
        if (Points == 0) FirstGain = now;
        Counted = PointsAt(new Calendar(now).Last(AwardRanks.CountedAt));
        (Points, Member, LastGain) = (Points + points, member, now > LastGain ? now : LastGain);
        if (Medal.Of(Points) == Medal.Gold) GoldReached ??= now;
    }
}
