/*
 * Tells which cards the series show off, from two tables: the data rows say which pickups are on
 * show, and the master rows say what they are. GetAll goes through the data rows and looks up the
 * master row of each by its id.
 */
using Duzoru.Data.Gacha;
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Gacha;

/// <summary>A card that a series shows off.</summary>
public sealed class GachaPickupModel(GachaPickupMstRecord pickup)
{
    [Spare] public int GachaPickupMstId => pickup.gachaPickupMstId;
    public int GachaSeriesMstId => pickup.gachaSeriesMstId;
    /// <summary>
    /// Stays a plain number here, while the log models cast theirs to the enum.
    /// </summary>
    public int ObjectType => pickup.objectType;
    public int ObjectId => pickup.objectId;
    /// <summary>
    /// GetAll doesn't sort by this.
    /// </summary>
    public int Priority => pickup.priority;
    public string PickupBgResourceName => pickup.pickupBgResourceName ?? "";
    public string PickupBgAssetBundleName => pickup.pickupBgAssetBundleName ?? "";
}

public sealed class GachaPickupModelFactory()
    : ModelFactory<GachaPickupModelFactory, GachaPickupMstRecord, GachaPickupModel>(static row => new(row));

public sealed class GachaPickupModelRepository : ZephanSingleton<GachaPickupModelRepository>
{
    /// <summary>Those that are on show, in the server's order.</summary>
    public List<GachaPickupModel> GetAll() => [.. Rdb.Instance.GetDataSync<GachaPickupDataRecord>()
        .Select(row => GetByGachaPickupMstId(row.gachaPickupMstId)).OfType<GachaPickupModel>()];

    /// <summary>
    /// Without a matching row, Create is handed null; GetAll drops null results through OfType.
    /// </summary>
    public GachaPickupModel? GetByGachaPickupMstId(int gachaPickupMstId) => GachaPickupModelFactory.Instance.Create(
        Rdb.Instance.GetDataSync<GachaPickupMstRecord>(row => row.gachaPickupMstId == gachaPickupMstId).FirstOrDefault());

    [Spare] public void DebugDeleteGachaPickupMstRecord() => Rdb.Instance.DeleteAll<GachaPickupMstRecord>();
}
