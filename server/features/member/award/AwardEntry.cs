namespace Server.Members;

/// The player's one entry in one award.
sealed class AwardEntry
{
    /// The first favourite when the last points came.
    public int Member { get; set; }

    public int Points { get; set; }
    public DateTime FirstGain { get; set; }
    public DateTime LastGain { get; set; }

    /// What the player had at the last count before `LastGain`.
    public int Counted { get; set; }

    public DateTime? GoldReached { get; set; }
    public bool IsResultSeen { get; set; }

    public int PointsAt(DateTime count) => LastGain < count ? Points : Counted;

    public void Gain(int points, int member, DateTime now)
    {
        if (Points == 0) FirstGain = now;
        Counted = PointsAt(new Calendar(now).Last(AwardRanks.CountedAt));
        Points += points;
        Member = member;
        LastGain = now > LastGain ? now : LastGain;
        if (Medal.Of(Points) == Medal.Gold) GoldReached ??= now;
    }
}
