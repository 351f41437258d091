/*
 * Finds a ranking event's bonus rows through one shared filter, which reads Rdb again on each
 * call.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Card;

/// <summary>Which series earn more points in a ranking event.</summary>
public sealed class RankingQuestEventCardBonusMstModelRepository : ZephanSingleton<RankingQuestEventCardBonusMstModelRepository>
{
    /// <summary>
    /// The filter runs lazily, on each enumeration; an event without rows gives an empty sequence.
    /// </summary>
    public IEnumerable<RankingQuestEventCardBonusMstRecord> GetByQuestEventMstId(int questEventMstId) =>
        Rdb.Instance.GetDataSync<RankingQuestEventCardBonusMstRecord>().Where(row => row.questEventMstId == questEventMstId);

    /// <summary>
    /// A series with two rows for the event appears twice.
    /// </summary>
    public List<int> GetQuestEventCardSeriesBonusMstIdList(int questEventMstId) => [.. GetByQuestEventMstId(questEventMstId).Select(static row => row.seriesMstId)];

    /// <summary>
    /// Stops at the first match.
    /// </summary>
    public bool IsSetSeriesBonus(int questEventMstId) => GetByQuestEventMstId(questEventMstId).Any();

    /// <summary>
    /// Null when no row pairs the two; among several, the first wins.
    /// </summary>
    public RankingQuestEventCardBonusMstRecord? GetByEventMstIdSeriesMstId(int questEventMstId, int seriesMstId) =>
        GetByQuestEventMstId(questEventMstId).FirstOrDefault(row => row.seriesMstId == seriesMstId);
}
