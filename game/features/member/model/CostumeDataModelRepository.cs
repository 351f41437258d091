/*
 * Reads the player's costumes from the local store and downloads them when they're missing there.
 * The getters that take a callback go through CacheOrDownload, with Download as the shared
 * request; the plain ones only look at the store.
 */
using System.Collections;
using Duzoru.Data.Costume;
using Duzoru.Net.Http.Costume;
using Engine;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Costume;

/// <summary>The costumes that the player owns.</summary>
public sealed class CostumeDataModelRepository() : ModelRepository<CostumeDataModelRepository, CostumeDataRecord, CostumeDataModel>(
    static row => CostumeDataModelFactory.Instance.Create(row))
{
    /// <summary>
    /// Null when the player doesn't own it; with several rows of the same costume the first one
    /// counts.
    /// </summary>
    public CostumeDataModel? GetByCostumeMstId(int costumeMstId) => Read(row => row.costumeMstId == costumeMstId).FirstOrDefault();

    public CostumeDataModel GetByRecord(CostumeDataRecord costumeDataRecord) => CostumeDataModelFactory.Instance.Create(costumeDataRecord);

    /// <summary>
    /// A single stored row is enough to skip the download, while an empty store asks the server
    /// each time. GetAll is passed as a function, so it can be read again after the download.
    /// </summary>
    public IEnumerator AsyncGetAllCostumeDataModel(Action<List<CostumeDataModel>> callback, Errors? onError) =>
        CacheOrDownload.Get(GetAll().Count > 0, GetAll, Download(onError), callback);

    /// <summary>The same for a caller that has no routine to run it in.</summary>
    public Routine GetAllCostumeDataModel(Action<List<CostumeDataModel>> callback, Errors? onError) =>
        ZephanCoroutine.Process(AsyncGetAllCostumeDataModel(callback, onError));

    /// <param name="callback">Receives nothing when the player doesn't own it.</param>
    [Spare]
    public IEnumerator GetCostumeDataModel(int costumeMstId, Action<CostumeDataModel?> callback, Errors? onError) =>
        CacheOrDownload.Get(GetByCostumeMstId(costumeMstId) != null, () => GetByCostumeMstId(costumeMstId), Download(onError), callback);

    [Spare] public void DebugDeleteCostumeDataRecord() => Rdb.Instance.DeleteAll<CostumeDataRecord>();

    /// <summary>
    /// Ignores the answer itself and only reports that it came; the rows must be in the store by
    /// then. A failure goes to onError.
    /// </summary>
    static Func<Action, IEnumerator> Download(Errors? onError) => done => CostumeApi.GetCostumeDataList(_ => done(), onError);
}
