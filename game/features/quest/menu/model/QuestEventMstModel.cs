/*
 * Wraps an event's row and finds the event that is running by the server's time.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan.Http.Util;

namespace Duzoru.Model.QuestEvent;

public sealed partial class QuestEventMstModel(QuestEventMstRecord questEventMstRecord)
{
    public int QuestEventMstId => questEventMstRecord.questEventMstId;
    public string Name => questEventMstRecord.name ?? "";

    /// <summary>
    /// The start belongs to the event, the end doesn't: at endTime itself it is closed.
    /// </summary>
    public bool IsOpen => questEventMstRecord.startTime <= ServerTime.Now && ServerTime.Now < questEventMstRecord.endTime;
}

public sealed partial class QuestEventMstModelRepository()
    : ModelRepository<QuestEventMstModelRepository, QuestEventMstRecord, QuestEventMstModel>(static row => new(row))
{
    /// <summary>
    /// The first open one in the repository's order, or null.
    /// </summary>
    public QuestEventMstModel? GetOpenEvent() => GetAll().Find(static quest => quest.IsOpen);
}
