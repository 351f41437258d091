/*
 * Reads which card stands in which place at home, from the local database or, when that has no
 * rows, from the server.
 */
using System.Collections;
using Duzoru.Data.Card;
using Duzoru.Net.Http.Profile;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Card;

/// <summary>One of the places for cards at home.</summary>
public sealed class HomeCardModel(HomeCardDataRecord record)
{
    [Spare] public int HomeCardDataId => record.homeCardDataId;

    /// <summary>0 while the place is empty.</summary>
    public int CardDataId => record.cardDataId;

    public int Index => record.index;
}

public sealed class HomeCardModelFactory() : ModelFactory<HomeCardModelFactory, HomeCardDataRecord, HomeCardModel>(static row => new(row));

public sealed class HomeCardModelRepository()
    : ModelRepository<HomeCardModelRepository, HomeCardDataRecord, HomeCardModel>(static row => new(row))
{
    /// <summary>
    /// Any stored row counts as a filled cache, and an empty table as one still to be downloaded.
    /// The answer of the server is ignored here; the list comes from GetAll, which is passed as a
    /// method so that it can be read after the download.
    /// </summary>
    public IEnumerator GetAllFromCacheOrDownload(Action<List<HomeCardModel>> callback, Errors? onError) =>
        CacheOrDownload.Get(GetAll().Count > 0, GetAll, done => ProfileApi.GetHomeCardDataList(_ => done(), onError), callback);

    [Spare] public void DeleteHomeCardDataRecord() => Rdb.Instance.DeleteAll<HomeCardDataRecord>();
}
