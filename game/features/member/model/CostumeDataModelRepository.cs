using System.Collections;
using Duzoru.Data.Costume;
using Duzoru.Net.Http.Costume;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Model.Costume;

/// <summary>The costumes that the player owns.</summary>
public sealed class CostumeDataModelRepository()
    : ModelRepository<CostumeDataModelRepository, CostumeDataRecord, CostumeDataModel>(static row => new(row))
{
    public CostumeDataModel? GetByCostumeMstId(int costumeMstId) => Read(row => row.costumeMstId == costumeMstId).FirstOrDefault();

    public IEnumerator GetAllCostumeDataModel(Action<List<CostumeDataModel>> callback, Action<IEnumerable<NubboResError>>? onError) =>
        CacheOrDownload.Get(GetAll().Count > 0, GetAll, done => CostumeApi.GetCostumeDataList(_ => done(), onError), callback);

    /// <param name="callback">Receives nothing when the player doesn't own it.</param>
    public IEnumerator GetCostumeDataModel(int costumeMstId, Action<CostumeDataModel?> callback, Action<IEnumerable<NubboResError>>? onError) =>
        CacheOrDownload.Get(GetByCostumeMstId(costumeMstId) != null, () => GetByCostumeMstId(costumeMstId), done => CostumeApi.GetCostumeDataList(_ => done(), onError), callback);
}
