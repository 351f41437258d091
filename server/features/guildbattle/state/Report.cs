namespace Server.GuildBattle;

/// How a battle ended.
sealed record Report(Fixture Fixture, int Term, Tally Home, Tally Away)
{
    /// What the player was paid for it.
    public List<Reward> Earned { get; init; } = [];

    /// The rank to which it has lifted the player's guild; 0 for none.
    public int ReachedRank { get; set; }

    public Outcome Outcome => Outcomes.Of(Home.Points, Away.Points);

    public static Report Of(Meeting meeting, Referee referee) =>
        new(meeting.Fixture, meeting.Term, Tally.Of(referee.Home), Tally.Of(referee.Away));
}

/// <param name="MovedPoints">By broken statues, its own and the other's.</param>
sealed record Tally(int GuildId, string Name, int Favorite, int BonusPercent, int MovedPoints, int StatuesBroken, Share[] Shares)
{
    public int Points => Shares.Sum(share => share.Points) + MovedPoints;
    public Showing Showing =>
        new(GuildId, Points, BonusPercent, Shares.Length, Shares.Count(share => share.HasEntered)) { Favorite = Favorite };

    public Share? ShareOf(int userId) => Array.Find(Shares, share => share.UserId == userId);

    public static Tally Of(Side side) =>
        new(side.Id, side.Roster.Name, side.Roster.Favorite, side.Roster.BonusPercent, side.MovedPoints, side.StatuesBroken,
        [
            .. side.Members.Select(one =>
                new Share(one.Id, one.Name, one.IsFront, one.HasEntered, one.Points, one.Combos, one.Healed, one.LevelsGiven)),
        ]);
}

sealed record Share(int UserId, string Name, bool IsFront, bool HasEntered, int Points, int Combos, int Healed, int LevelsGiven);
