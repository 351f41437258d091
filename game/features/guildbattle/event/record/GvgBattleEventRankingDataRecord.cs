/*
 * Holds a guild's standing in an event's ranking: its places, points and battle counts.
 * GvgBattleEventRankingModel reads these values through unchanged.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.GvgBattleEvent;

public class GvgBattleEventRankingDataRecord : RecordBase
{
    public int guildDataId { get; set; }
    public int gvgWarmootMstId { get; set; }
    public int qiraMemberMstId { get; set; }
    public int ranking { get; set; }
    public int guildFavoriteMemberRanking { get; set; } // among the guilds with the same favourite
    /// <summary>
    /// Null when not set, while winPoint is 0 then.
    /// </summary>
    public string? point { get; set; } // text: it outgrows an int
    public int winPoint { get; set; }
    public int gvgNum { get; set; }
    public int gvgWin { get; set; }
    public int gvgLose { get; set; }
    public int gvgDraw { get; set; }
    public bool isDeleted { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
    public int gvgTimeType { get; set; }
    public string? guildName { get; set; }
    public bool isRealReward { get; set; }
}
