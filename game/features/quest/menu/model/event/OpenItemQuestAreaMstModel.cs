/*
 * Wraps a master row that ties a quest area to the item that opens it, how many of that item it
 * takes and for how long it opens. The model keeps no copy: each property reads the record anew,
 * so a change to the record shows at once. The repository hands out these models by the row's own
 * id or by area.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>An area that keys open for a while.</summary>
public sealed class OpenItemQuestAreaMstModel(OpenItemQuestAreaMstRecord record)
{
    [Spare] public enum QuestType { None, OpenItemQuest, OpenItemQuestCoachLevel60 }

    [Spare] public int OpenItemQuestAreaMstId => record.openItemQuestAreaMstId;
    public int QuestAreaMstId => record.questAreaMstId;
    public int ItemMstId => record.itemMstId;
    public int RequiredNum => record.requiredNum;
    public int Type => record.type;

    /// <summary>Seconds for which the area stays open.</summary>
    public int EffectTime => record.effectTime;

    public DateTime CreatedTime => record.createdTime;
}

public sealed class OpenItemQuestAreaMstModelFactory()
    : ModelFactory<OpenItemQuestAreaMstModelFactory, OpenItemQuestAreaMstRecord, OpenItemQuestAreaMstModel>(static row => new(row));

/// <summary>
/// The key is the row's own id, not the area's, so GetByQuestAreaMstId has to walk the list and
/// returns the first match.
/// </summary>
public sealed class OpenItemQuestAreaMstModelRepository()
    : MstModelRepository<OpenItemQuestAreaMstModelRepository, OpenItemQuestAreaMstRecord, OpenItemQuestAreaMstModel>(
        static row => new(row), static row => row.openItemQuestAreaMstId)
{
    [Spare] public OpenItemQuestAreaMstModel? GetByOpenItemQuestAreaMstId(int openItemQuestAreaMstId) => Find(openItemQuestAreaMstId);

    /// <returns>Nothing for an area that needs no key.</returns>
    public OpenItemQuestAreaMstModel? GetByQuestAreaMstId(int questAreaMstId) =>
        GetAll().Find(area => area.QuestAreaMstId == questAreaMstId);
}
