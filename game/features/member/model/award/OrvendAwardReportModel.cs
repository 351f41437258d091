using Duzoru.Config.OrvendAward;
using Duzoru.Data.Mst;
using Duzoru.Data.OrvendAward;
using LumoCommon.Core.Local;
using Zephan;
using Zephan.Http.Util;

namespace Duzoru.Model.OrvendAward;

/// <summary>What a member has to tell the player about an award: how the week went, or that gold is reached.</summary>
public sealed class OrvendAwardReportModel(OrvendMyPageDataRecord report, OrvendMstRecord award)
{
    public int OrvendQiraMemberMstId => report.orvendQiraMemberMstId;
    public int QiraMemberMstId => report.qiraMemberMstId;
    public OrvendType OrvendType => (OrvendType)report.orvendType;
    public float Progress => report.maxPoint < 1 ? 1 : (float)report.viewPoint / report.maxPoint;
    public bool IsComplete => OrvendType == OrvendType.Gold;

    public int Year => award.year;
    public string Title => award.name ?? "";
    public DateTime StartTime => award.startTime;
    public DateTime EndTime => award.endTime;
}

public sealed class OrvendAwardReportModelFactory : ZephanSingleton<OrvendAwardReportModelFactory>
{
    readonly RowIndex<OrvendMstRecord> awards = new(static row => row.orvendMstId);

    /// <summary>Nothing for an award that isn't known here.</summary>
    public OrvendAwardReportModel? Create(OrvendMyPageDataRecord? record) =>
        record != null && awards.Find(record.orvendMstId) is { } award ? new(record, award) : null;
}

public sealed class OrvendAwardReportModelRepository : ZephanSingleton<OrvendAwardReportModelRepository>
{
    /// <summary>The one that came with the home's data, as long as its time lasts.</summary>
    public OrvendAwardReportModel? FindCurrent() => OrvendAwardReportModelFactory.Instance.Create(
        Rdb.Instance.GetDataSync<OrvendMyPageDataRecord>().Find(static row => row.startTime <= ServerTime.Now
            && ServerTime.Now < row.endTime));
}
