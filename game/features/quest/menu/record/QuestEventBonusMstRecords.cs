/*
 * Ties series to the quest events in which they earn a bonus, as pairs of questEventMstId and
 * seriesMstId.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QuestEventCardSeriesBonusMstRecord : CachedRecordBase
{
    public int questEventCardSeriesBonusMstId { get; set; }
    public int questEventMstId { get; set; }
    public int seriesMstId { get; set; }
    public DateTime createdTime { get; set; }
}

public class RankingQuestEventCardBonusMstRecord : CachedRecordBase
{
    public int rankingQuestEventCardBonusMstId { get; set; }
    public int questEventMstId { get; set; }
    public int seriesMstId { get; set; }
    /// <summary>
    /// The five ratios are separate properties and not a list, so a reader has to pick one by name.
    /// </summary>
    public int ratio0 { get; set; }
    public int ratio1 { get; set; }
    public int ratio2 { get; set; }
    public int ratio3 { get; set; }
    public int ratio4 { get; set; }
    public DateTime createdTime { get; set; }
}
