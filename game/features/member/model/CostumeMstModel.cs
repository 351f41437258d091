using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Costume;

public partial class CostumeMstModel(CostumeMstRecord costumeMstRecord)
{
    public int CostumeMstId => costumeMstRecord.costumeMstId;
    public string? Name => costumeMstRecord.name;

    /// <summary>The number of a skin colour follows these.</summary>
    public string? LeftResourceName => costumeMstRecord.leftResourceName;
    public string? RightResourceName => costumeMstRecord.rightResourceName;

    public string? ResourceName => costumeMstRecord.resourceName;
    public string? AssetBundleName => costumeMstRecord.assetBundleName;
}

public partial class CostumeMstModelRepository()
    : ModelRepository<CostumeMstModelRepository, CostumeMstRecord, CostumeMstModel>(row => new(row))
{
    public CostumeMstModel? GetByCostumeId(int costumeMstId) => GetAll().Find(costume => costume.CostumeMstId == costumeMstId);
}
