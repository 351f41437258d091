/*
 * Describes the rankings of quest events and the rewards for them. A reward finds its ranking by
 * questRankingMstId and carries the event's id as well.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QuestRankingMstRecord : CachedRecordBase
{
    public int questRankingMstId { get; set; }
    public int questEventMstId { get; set; }
    public int type { get; set; }
    public int value { get; set; }
    public DateTime createdTime { get; set; }
}

public class QuestRankingRewardMstRecord : CachedRecordBase
{
    public int questRankingRewardMstId { get; set; }
    public int questEventMstId { get; set; }
    public int questEventGroupMstId { get; set; }
    public int questRankingMstId { get; set; }
    public int type { get; set; }
    public int objectType { get; set; }
    /// <summary>
    /// Identifies the reward only together with objectType.
    /// </summary>
    public int objectId { get; set; }
    public int num { get; set; }
    public DateTime createdTime { get; set; }
}
