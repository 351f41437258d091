/*
 * Carries a battle's rankings in four lists, for guild points, combos, recovery and buffs.
 */
namespace Duzoru.Data.GvgOutBattle;

public class GvgMvpRankRecord
{
    public GvgMvpRankDetail[]? guildPoint { get; set; }
    public GvgMvpRankDetail[]? comboCount { get; set; }
    public GvgMvpRankDetail[]? hpRecover { get; set; }
    public GvgMvpRankDetail[]? buffTotal { get; set; }
}

// The same rank in both guilds.
public class GvgMvpRankDetail
{
    public int rank { get; set; }
    /// <summary>
    /// The letters pair the values: valueA, userIdA and nameA tell of one player, those with B of
    /// the other.
    /// </summary>
    public int valueA { get; set; }
    public int valueB { get; set; }
    public int userIdA { get; set; }
    public int userIdB { get; set; }
    public string? nameA { get; set; }
    public string? nameB { get; set; }
}
