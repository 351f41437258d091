/*
 * Carries what a guild's art does, one entry per influence. GvgBattleArtRecord.LoadInfluence takes
 * the art's id, name and times from it, and actionUserId as the initiator.
 */
namespace Duzoru.Data.GvgBattle;

[Dump]
public class GvgBattleArtInfluenceData
{
    public int artMstId { get; set; }
    /// <summary>
    /// LoadInfluence ignores the entry unless this is the record's own guild.
    /// </summary>
    public int guildDataId { get; set; }
    public int artActionFlag { get; set; } // ArtActionFlag
    public string? name { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public int gvgHistoryId { get; set; }
    public int actionUserId { get; set; }
    public int receivedGuildDataId { get; set; }
    public int receivedUserId { get; set; } // 0 with damage: the siege target
    public int actionFlag { get; set; }
    public int actionValue { get; set; }
}

[Dump]
public class GvgBattleStartArtData
{
    public GvgBattleArtInfluenceData[]? artInfluence { get; set; }
}
