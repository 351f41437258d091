/*
 * Looks up which version of a master table is stored locally. GetByMstTableId reads the matching
 * rows through the repository's base class, which has the factory wrap each one. Since mstTableId
 * is the key, at most one row fits.
 */
using Duzoru.Data.MstVersionSummary;
using LumoCommon.Core.Local;

namespace Duzoru.Model.MstVersionSummary;

/// <summary>Which version of a master table the client holds.</summary>
public sealed class MstVersionSummaryModel(MstVersionSummaryRecord mstVersionSummaryRecord)
{
    public int MstTableId => mstVersionSummaryRecord.mstTableId;
    /// <summary>
    /// Read from the wrapped record at each call; the model keeps no copy.
    /// </summary>
    public int Version => mstVersionSummaryRecord.version;
}

public sealed class MstVersionSummaryModelFactory()
    : ModelFactory<MstVersionSummaryModelFactory, MstVersionSummaryRecord, MstVersionSummaryModel>(static row => new(row));

/// <summary>
/// Wrapping goes through the factory's shared instance, and the inherited GetAll gives the versions
/// of all stored tables.
/// </summary>
public sealed class MstVersionSummaryModelRepository()
    : ModelRepository<MstVersionSummaryModelRepository, MstVersionSummaryRecord, MstVersionSummaryModel>(
        static row => MstVersionSummaryModelFactory.Instance.Create(row))
{
    /// <returns>Nothing when the client lacks the table.</returns>
    public MstVersionSummaryModel? GetByMstTableId(int mstTableId) => Read(row => row.mstTableId == mstTableId).FirstOrDefault();
}
