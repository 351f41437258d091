using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Util;

public static class QiraMemberUtil
{
    /// <summary>The members still in the group, and 0 for whatever has to do with no member.</summary>
    public static List<int> getWithoutGraduatedQiraMemberMstIdList() =>
        [.. Rdb.Instance.GetDataSync<QiraMemberMstRecord>().Where(member => !member.isDeleted).Select(member => member.qiraMemberMstId), 0];
}
