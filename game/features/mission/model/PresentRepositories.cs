using Duzoru.Data.PresentBox;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.PresentBox;

// Presents are shown straight from the server's answers: they expire, so stored ones can't be trusted.

public sealed class PresentBoxDataModelFactory : ZephanSingleton<PresentBoxDataModelFactory>
{
    public PresentBoxDataModel Create(PresentBoxDataRecord record) => new(record);
}

public sealed class PresentHistoryModelFactory : ZephanSingleton<PresentHistoryModelFactory>
{
    public PresentHistoryModel Create(PresentHistoryRecord record) => new(record);
}

public sealed class PresentBoxDataModelRepository : ZephanSingleton<PresentBoxDataModelRepository>
{
    public List<PresentBoxDataModel> GetByRecord(IEnumerable<PresentBoxDataRecord> records) =>
        [.. records.Select(PresentBoxDataModelFactory.Instance.Create)];

    public void DebugDeletePresentBoxDataRecord() => Rdb.Instance.DeleteAll<PresentBoxDataRecord>();
}

public sealed class PresentHistoryModelRepository : ZephanSingleton<PresentHistoryModelRepository>
{
    public List<PresentHistoryModel> GetByRecord(IEnumerable<PresentHistoryRecord> records) =>
        [.. records.Select(PresentHistoryModelFactory.Instance.Create)];

    public void DebugDeletePresentReceivedHistoryInfoRecord() => Rdb.Instance.DeleteAll<PresentHistoryRecord>();
}
