/*
 * Tells which key areas the player has opened and from when to when. Models read straight through
 * to their record, and the repository finds one by its area. It doesn't look at the clock, so an
 * opening whose EndDate has passed is still returned while its row exists, and callers compare the
 * dates themselves.
 */
using Duzoru.Data.QuestOutBattle;
using LumoCommon.Core.Local;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>A key quest that the player has opened, as the server last told it.</summary>
public sealed class OpenItemQuestListModel(OpenItemQuestListRecord record)
{
    public int UserId => record.userId;
    public int QuestAreaMstId => record.questAreaMstId;
    public int ItemMstId => record.itemMstId;
    [Spare] public int UsedNum => record.usedNum;
    public DateTime StartDate => record.startDate;
    public DateTime EndDate => record.endDate;
    public DateTime CreatedTime => record.createdTime;
    public DateTime UpdatedTime => record.updatedTime;
}

public sealed class OpenItemQuestListModelFactory()
    : ModelFactory<OpenItemQuestListModelFactory, OpenItemQuestListRecord, OpenItemQuestListModel>(static row => new(row));

public sealed class OpenItemQuestListModelRepository()
    : ModelRepository<OpenItemQuestListModelRepository, OpenItemQuestListRecord, OpenItemQuestListModel>(static row => new(row))
{
    /// <summary>
    /// The filter runs on records, not on models. The area is the record's primary key, so at most
    /// one row can match; null means that no opening is stored for the area.
    /// </summary>
    public OpenItemQuestListModel? GetByQuestAreaMstId(int questAreaMstId) =>
        Read(row => row.questAreaMstId == questAreaMstId).FirstOrDefault();
}
