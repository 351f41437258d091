/*
 * Answers which series have a bonus in an event, by scanning the whole table on each call, since
 * the repository's key is the bonus row's own id.
 */
using LumoCommon.Core.Local;
using Bonus = Duzoru.Model.Card.RankingQuestEventCardBonusMstModel;
using Row = Duzoru.Data.Mst.RankingQuestEventCardBonusMstRecord;

namespace Duzoru.Model.Card;

/// <summary>Which series earn more points in a ranking event.</summary>
public sealed partial class RankingQuestEventCardBonusMstModelRepository()
    : MstModelRepository<RankingQuestEventCardBonusMstModelRepository, Row, Bonus>(
        static row => RankingQuestEventCardBonusMstModelFactory.Instance.Create(row), static row => row.rankingQuestEventCardBonusMstId)
{
    public List<Bonus> GetByQuestEventMstId(int questEventMstId) => GetAll().FindAll(bonus => bonus.QuestEventMstId == questEventMstId);

    /// <summary>
    /// Keeps the order of the rows, and repeats a series that has two rows for the event.
    /// </summary>
    public List<int> GetQuestEventCardSeriesBonusMstIdList(int questEventMstId) =>
        GetByQuestEventMstId(questEventMstId).ConvertAll(static bonus => bonus.SeriesMstId);

    /// <summary>
    /// Gives the first matching row itself, not a model, or null when the series has no bonus.
    /// </summary>
    public Row? GetByEventMstIdSeriesMstId(int questEventMstId, int seriesMstId) =>
        Rdb.Instance.GetDataSync<Row>().Find(row => row.questEventMstId == questEventMstId && row.seriesMstId == seriesMstId);
}
