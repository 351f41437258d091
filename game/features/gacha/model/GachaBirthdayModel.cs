/*
 * Serves the stored birthday rows as read-only models. The factory wraps a row, and the repository
 * passes the factory's Create to its base and finds rows by member.
 */
using Duzoru.Data.Gacha;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Gacha;

/// <summary>How far the player has come in celebrating one member.</summary>
public sealed class GachaBirthdayModel(GachaBirthdayDataRecord birthday)
{
    public int GachaSeriesMstId => birthday.gachaSeriesMstId;
    public int ObjectId => birthday.objectId;
    public int NextObjectId => birthday.nextObjectId;
    public int QiraMemberMstId => birthday.qiraMemberMstId;
    public int Count => birthday.count;
    public int MinCount => birthday.minCount;
    public int MaxCount => birthday.maxCount;
    public int Level => birthday.level;
    public int MaxLevel => birthday.maxLevel;
    /// <summary>
    /// A missing name becomes an empty string, so readers needn't check for null.
    /// </summary>
    public string ResourceName => birthday.resourceName ?? "";
    public string AssetBundleName => birthday.assetBundleName ?? "";

    /// <summary>
    /// Past the top counts as well: 4 of 4 and 5 of 4 are true, 3 of 4 is false.
    /// </summary>
    public bool IsMaxLevel() => Level >= MaxLevel;
}

public sealed class GachaBirthdayModelFactory()
    : ModelFactory<GachaBirthdayModelFactory, GachaBirthdayDataRecord, GachaBirthdayModel>(static row => new(row));

public sealed class GachaBirthdayModelRepository()
    : ModelRepository<GachaBirthdayModelRepository, GachaBirthdayDataRecord, GachaBirthdayModel>(GachaBirthdayModelFactory.Instance.Create!)
{
    /// <summary>
    /// Only the first row of the member is returned, or null if she has none.
    /// </summary>
    public GachaBirthdayModel? GetByQiraMemberMstId(int qiraMemberMstId) =>
        Read(row => row.qiraMemberMstId == qiraMemberMstId).FirstOrDefault();

    /// <summary>
    /// Empties the whole table, not the row of one series.
    /// </summary>
    public void DebugDeleteGachaSeriesMstRecord() => Rdb.Instance.DeleteAll<GachaBirthdayDataRecord>();
}
