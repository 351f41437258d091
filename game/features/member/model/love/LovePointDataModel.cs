/*
 * Wraps a love point record without copying it, so the level follows the record, and offers a
 * factory that also serves members who have no stored row.
 */
using Duzoru.Data.LovePoint;
using LumoCommon.Core.Local;

namespace Duzoru.Model.LovePoint;

/// <summary>How close the player and a member are.</summary>
public sealed class LovePointDataModel(LovePointDataRecord record)
{
    public LovePointDataRecord lovePointDataRecord => record;
    public int QiraMemberMstId => record.qiraMemberMstId;
    public int Level => record.level;
}

public sealed class LovePointDataModelFactory()
    : ModelFactory<LovePointDataModelFactory, LovePointDataRecord, LovePointDataModel>(static row => new(row));
