using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>A band of a ranking event: whoever is in it gets its rewards.</summary>
public sealed class QuestRankingMstModel(QuestRankingMstRecord record)
{
    public enum QuestRankingType { Ranking = 1, Point = 2, PointLoop = 3, PickUp = 4 }

    public int QuestRankingMstId => record.questRankingMstId;
    public int QuestEventMstId => record.questEventMstId;
    public int Type => record.type;

    /// <summary>By type: the band's last rank, the points that earn it, or the step of points at which it repeats.</summary>
    public int Value => record.value;

    public override string ToString() =>
        $"[QuestRankingMstModel: QuestRankingMstId={QuestRankingMstId}, QuestEventMstId={QuestEventMstId}, Type={Type}, Value={Value}]";
}

public sealed class QuestRankingMstModelFactory()
    : ModelFactory<QuestRankingMstModelFactory, QuestRankingMstRecord, QuestRankingMstModel>(static row => new(row));

public sealed class QuestRankingMstModelRepository()
    : ModelRepository<QuestRankingMstModelRepository, QuestRankingMstRecord, QuestRankingMstModel>(static row => new(row))
{
    public List<QuestRankingMstModel> GetListByQuestEventMstId(int questEventMstId) =>
        GetAll().FindAll(band => band.QuestEventMstId == questEventMstId);
}
