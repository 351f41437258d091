/*
 * Lists what a ranking event gives out. A reward points to its event and, through
 * QuestRankingMstId, to the band that earns it, while ObjectType, ObjectId and Num say what is
 * given and how much. The repository picks rewards by event, and from those the pick-up reward.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>One reward of a band of a ranking event.</summary>
public sealed class QuestRankingRewardMstModel(QuestRankingRewardMstRecord record)
{
    /// <summary>
    /// The numbers are compared with the stored Type, so they must stay as the data has them. They
    /// match those of QuestRankingMstModel.QuestRankingType.
    /// </summary>
    public enum QuestRankingRewardType { Ranking = 1, Point = 2, PointLoop = 3, PickUp = 4 }

    public int QuestRankingRewardMstId => record.questRankingRewardMstId;
    public int QuestEventMstId => record.questEventMstId;
    public int QuestEventGroupMstId => record.questEventGroupMstId;
    public int QuestRankingMstId => record.questRankingMstId;
    public int Type => record.type;
    public int ObjectType => record.objectType;
    public int ObjectId => record.objectId;
    public int Num => record.num;

    public override string ToString() =>
        $"[QuestRankingRewardMstModel: QuestRankingRewardMstId={QuestRankingRewardMstId}, QuestEventMstId={QuestEventMstId}, "
        + $"QuestEventGroupMstId={QuestEventGroupMstId}, QuestRankingMstId={QuestRankingMstId}, Type={Type}, "
        + $"ObjectType={ObjectType}, ObjectId={ObjectId}, Num={Num}]";
}

public sealed class QuestRankingRewardMstModelFactory()
    : ModelFactory<QuestRankingRewardMstModelFactory, QuestRankingRewardMstRecord, QuestRankingRewardMstModel>(static row => new(row));

public sealed class QuestRankingRewardMstModelRepository()
    : ModelRepository<QuestRankingRewardMstModelRepository, QuestRankingRewardMstRecord, QuestRankingRewardMstModel>(static row => new(row))
{
    /// <summary>
    /// Rewards of all types and bands together, in the order of the list; an event without rewards
    /// gives an empty list, not null.
    /// </summary>
    public List<QuestRankingRewardMstModel> GetListByQuestEventMstId(int questEventMstId) =>
        GetAll().FindAll(reward => reward.QuestEventMstId == questEventMstId);

    /// <summary>
    /// Narrows the event's rewards to Type 4 and takes the first, so a second pick-up reward of the
    /// same event would not show. Null if the event has none.
    /// </summary>
    public QuestRankingRewardMstModel? GetPickUpRewardByQuestEventMstId(int questEventMstId) =>
        GetListByQuestEventMstId(questEventMstId)
            .Find(static reward => reward.Type == (int)QuestRankingRewardMstModel.QuestRankingRewardType.PickUp);
}
