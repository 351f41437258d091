/*
 * Stores, for an event and a ranking type, how many guilds take part and the highest page number.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.GvgBattleEvent;

public class GvgBattleEventRankingManagementDataValue : StoredValueBase
{
    public int gvgWarmootMstId { get; set; }
    public int rankingType { get; set; }
    public int participationGuildNum { get; set; }
    public int maxPageNo { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
