using Duzoru.Data.Mst;

namespace Server.GuildBattle;

enum ArtEffect { Damage, Heal, Weaken, Lasting }

/// A row of art_move.csv.
sealed record ArtMoveMstRecord(int ArtUniqueId, ArtEffect Effect, int Percent, bool OnOwn, bool OnEnemy);

/// An art that has been called.
sealed class Art(ArtMstRecord row, Member caller, int starts)
{
    public ArtMstRecord Row => row;
    public Member Caller => caller;
    public int Starts { get; set; } = starts;
    public int Ends => Starts + row.duration;

    /// Null while it is being prepared.
    public Act? Announced { get; set; }
}
