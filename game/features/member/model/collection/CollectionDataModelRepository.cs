/*
 * Fetches the collection, for one member or as a whole, and turns the records of the answer into
 * models. Both requests pass through GetByRecordList, which makes null of a missing answer, a
 * missing list and an empty one alike. The lookups by card ask no server and find only what Rdb
 * has stored.
 */
using System.Collections;
using Duzoru.Data.Collection;
using Duzoru.Net.Http.Collection;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Collection;

/// <summary>Asks the server every time. A collection without cards is no list at all.</summary>
public sealed class CollectionDataModelRepository : ZephanSingleton<CollectionDataModelRepository>
{
    static List<CollectionDataRecord> Stored => Rdb.Instance.GetDataSync<CollectionDataRecord>();

    public IEnumerator GetByQiraMemberMstId(
        int qiraMemberMstId, Action<List<CollectionDataModel>?> callback, Errors? onError) =>
        CollectionApi.GetCollectionData(qiraMemberMstId, answer => callback(GetByRecordList(answer?.collectionDataList?.ToList())),
            onError);

    public IEnumerator GetAll(Action<List<CollectionDataModel>?> callback, Errors? onError) =>
        CollectionApi.GetCollectionData(answer => callback(GetByRecordList(answer?.collectionDataList?.ToList())), onError);

    public List<CollectionDataModel>? GetByRecordList(List<CollectionDataRecord>? records) =>
        records is { Count: > 0 } ? records.ConvertAll(CollectionDataModelFactory.Instance.Create) : null;

    /// <summary>
    /// A card that isn't stored gives a model without a record, whose CardMstId is 0, and not null.
    /// </summary>
    [Spare]
    public CollectionDataModel GetByCardId(int cardMstId) =>
        CollectionDataModelFactory.Instance.Create(Stored.Find(row => row.objectId == cardMstId));

    /// <summary>
    /// No match gives an empty list here, not null. Ids without a stored record are left out, and
    /// the order is that of the storage, not of cardMstIdList.
    /// </summary>
    [Spare]
    public List<CollectionDataModel> GetByCardIdList(List<int> cardMstIdList) =>
        GetByRecordList(Stored.FindAll(row => cardMstIdList.Contains(row.objectId))) ?? [];

    [Spare] public void DebugDeleteCollectionDataRecord() => Rdb.Instance.DeleteAll<CollectionDataRecord>();
}
