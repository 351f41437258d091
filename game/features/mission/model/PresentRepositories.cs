/*
 * Turns present records into models through one factory for each kind. The repositories keep no
 * list of their own: GetByRecord works only on the records it's given, and the debug methods
 * delete the stored rows through Rdb.
 */
using Duzoru.Data.PresentBox;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.PresentBox;

// Presents are shown straight from the server's answers: they expire, so stored ones can't be trusted.

public sealed class PresentBoxDataModelFactory()
    : ModelFactory<PresentBoxDataModelFactory, PresentBoxDataRecord, PresentBoxDataModel>(static row => new(row));

public sealed class PresentHistoryModelFactory()
    : ModelFactory<PresentHistoryModelFactory, PresentHistoryRecord, PresentHistoryModel>(static row => new(row));

public sealed class PresentBoxDataModelRepository : ZephanSingleton<PresentBoxDataModelRepository>
{
    /// <summary>
    /// Gives a new list in the order of the records, empty for no records. Deadlines aren't checked
    /// here, so expired presents stay in it.
    /// </summary>
    public List<PresentBoxDataModel> GetByRecord(IEnumerable<PresentBoxDataRecord> records) =>
        [.. records.Select(static row => PresentBoxDataModelFactory.Instance.Create(row))];

    /// <summary>
    /// Clears the stored rows only; lists that GetByRecord gave out keep their models.
    /// </summary>
    public void DebugDeletePresentBoxDataRecord() => Rdb.Instance.DeleteAll<PresentBoxDataRecord>();
}

public sealed class PresentHistoryModelRepository : ZephanSingleton<PresentHistoryModelRepository>
{
    public List<PresentHistoryModel> GetByRecord(IEnumerable<PresentHistoryRecord> records) =>
        [.. records.Select(static row => PresentHistoryModelFactory.Instance.Create(row))];

    [Spare] public void DebugDeletePresentReceivedHistoryInfoRecord() => Rdb.Instance.DeleteAll<PresentHistoryRecord>();
}
