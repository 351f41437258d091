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
        var current = Current(call);
        return new
        {
            mstVersionSummaryList = current.Where(t => !known[t.mstTableId].Contains(t.version)),
            lastMstVersionCreatedTime = (DateTime?)null,
            lastCreatedTime = Stamp(current),
        };
    }

    /// <param name="held">The stamp that the client got with its tables. Without one it has yet to ask for them.</param>
    public static void RequireCurrent(Call call, string? held)
    {
        if (!string.IsNullOrEmpty(held) && held != Stamp(Current(call))) throw new Refusal(2003, "マスタデータが更新されました");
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

    static MstVersionSummaryRecord[] Current(Call call) =>
        [.. MasterTables.ById.OrderBy(t => t.Key).Select(t => Summary(call, t.Key, t.Value))];

    /// Names the state of all tables together.
    static string Stamp(MstVersionSummaryRecord[] tables) =>
        FormattableString.Invariant($"{tables.Aggregate(0, (sum, t) => unchecked(sum * 31 + t.version)):x8}");

    static MstVersionSummaryRecord Summary(Call call, int id, Type type) => new()
    {
        mstTableId = id,
        version = id == MasterTables.ResourceFiles ? call.Server.ResourceFiles.Version : call.Master.Version(type),
    };
}
