using Duzoru.Data.MstVersionSummary;
using LumoCommon.Data.Mst;

namespace Server.Masters;

static class MasterCalls
{
    sealed record Held(MstVersionSummaryRecord[]? MstVersionSummaryList);

    /// Names the tables that the client lacks or holds in another version.
    [Answers("/api/mst/check_mst_version", Open = true)]
    static object Check(Call call, Held? held)
    {
        var known = (held?.MstVersionSummaryList ?? []).ToLookup(t => t.mstTableId, t => t.version);
        var current = MasterTables.ById.OrderBy(t => t.Key).Select(t => Summary(call, t.Key, t.Value)).ToArray();
        return new
        {
            mstVersionSummaryList = current.Where(t => !known[t.mstTableId].Contains(t.version)),
            lastMstVersionCreatedTime = (DateTime?)null,
            lastCreatedTime = FormattableString.Invariant($"{current.Aggregate(0, (sum, t) => unchecked(sum * 31 + t.version)):x8}"),
        };
    }

    /// Always whole tables: most rows have no key, so that a part would be added to what the client holds.
    [Answers("/api/mst/*", Open = true)]
    static object Table(Call call)
    {
        if (!MasterTables.ByPath.TryGetValue(call.Path, out var table)) throw new Refusal(40004, $"{call.Path} is no table");
        return new
        {
            isForceUpdate = true,
            mstVersionSummary = Summary(call, table.Id, table.Type),
            mstList = call.Master.Rows(table.Type),
        };
    }

    /// The one table without a file of its own: it follows from the files that clients keep.
    [Answers("/api/mst/get_resource_file_mst_list", Open = true)]
    static object Files(Call call) => new
    {
        isForceUpdate = true,
        mstVersionSummary = Summary(call, MasterTables.ResourceFiles, typeof(ResourceFileMstRecord)),
        mstList = call.Server.ResourceFiles.Rows,
    };

    static MstVersionSummaryRecord Summary(Call call, int id, Type type) => new()
    {
        mstTableId = id,
        version = id == MasterTables.ResourceFiles ? call.Server.ResourceFiles.Version : call.Master.Version(type),
    };
}
