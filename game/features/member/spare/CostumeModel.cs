/*
 * Joins the costumes that a player has with their master data. GetCostumeModelList looks each of
 * them up in CostumeMstModelRepository, while one overload of GetCostumeModelById searches a list
 * that the caller brings. A costume without master data is kept with a null costumeMstModel, which
 * callers have to expect.
 */
using Zephan;

namespace Duzoru.Model.Costume;

/// <summary>A costume of the player's with what it looks like.</summary>
/// <param name="costumeMstModel">Nothing for a costume that the game doesn't know.</param>
public sealed record CostumeModel(CostumeMstModel? costumeMstModel, CostumeDataModel costumeDataModel);

public sealed class CostumeModelFactory : ZephanSingleton<CostumeModelFactory>
{
    public CostumeModel Create(CostumeMstModel? costumeMstModel, CostumeDataModel owned) => new(costumeMstModel, owned);
}

public sealed class CostumeModelRepository : ZephanSingleton<CostumeModelRepository>
{
    public CostumeMstModel? GetCostumeMstModel(int costumeMstId, IEnumerable<CostumeMstModel> costumeMstModelList) =>
        costumeMstModelList.FirstOrDefault(costume => costume.CostumeMstId == costumeMstId);

    /// <summary>
    /// Looks up costumeMstId and doesn't compare it with the costume in owned, so the caller has to
    /// pass two that belong together.
    /// </summary>
    public CostumeModel GetCostumeModelById(int costumeMstId, IEnumerable<CostumeMstModel> costumeMstModelList, CostumeDataModel owned) =>
        CostumeModelFactory.Instance.Create(GetCostumeMstModel(costumeMstId, costumeMstModelList), owned);

    public CostumeModel GetCostumeModelById(int costumeMstId, CostumeDataModel owned) =>
        CostumeModelFactory.Instance.Create(CostumeMstModelRepository.Instance.GetByCostumeId(costumeMstId), owned);

    /// <summary>
    /// One entry for each owned costume in the same order, unknown ones included.
    /// </summary>
    public List<CostumeModel> GetCostumeModelList(IEnumerable<CostumeDataModel> costumeDataModelList) =>
        [.. costumeDataModelList.Select(owned => GetCostumeModelById(owned.CostumeMstId, owned))];
}
