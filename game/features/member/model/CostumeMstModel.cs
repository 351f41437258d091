/*
 * Gives read access to the master data of costumes, whether the player owns them or not. The
 * repository makes the models through the factory and finds them by costumeMstId.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Costume;

public sealed class CostumeMstModel(CostumeMstRecord costumeMstRecord)
{
    public int CostumeMstId => costumeMstRecord.costumeMstId;
    public string? Name => costumeMstRecord.name;

    /// <summary>The number of a skin colour follows these.</summary>
    public string? LeftResourceName => costumeMstRecord.leftResourceName;
    /// <summary>
    /// Completed by a skin colour number like the left one; a member's number is in
    /// QiraMemberMstModel.SkinColorType.
    /// </summary>
    public string? RightResourceName => costumeMstRecord.rightResourceName;

    public string? ResourceName => costumeMstRecord.resourceName;
    public string? AssetBundleName => costumeMstRecord.assetBundleName;
}

public sealed class CostumeMstModelFactory()
    : ModelFactory<CostumeMstModelFactory, CostumeMstRecord, CostumeMstModel>(static row => new(row));

/// <summary>
/// The second function names the key that Find looks up, so it must return the id that callers pass
/// in.
/// </summary>
public sealed class CostumeMstModelRepository() : MstModelRepository<CostumeMstModelRepository, CostumeMstRecord, CostumeMstModel>(
    static row => CostumeMstModelFactory.Instance.Create(row), static row => row.costumeMstId)
{
    /// <summary>
    /// Null for an unknown id, so callers have to check.
    /// </summary>
    public CostumeMstModel? GetByCostumeId(int costumeMstId) => Find(costumeMstId);
    public List<CostumeMstModel?> GetByCostumeIdList(IEnumerable<int> costumeMstIdList) => Find(costumeMstIdList);
    [Spare] public void DebugDeleteCostumeMstRecord() => Rdb.Instance.DeleteAll<CostumeMstRecord>();
}
