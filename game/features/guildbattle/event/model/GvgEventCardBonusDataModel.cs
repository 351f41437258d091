using System.Collections;
using Duzoru.Data.GvgEvent;
using Duzoru.Net.Http.GvgEvent;
using LumoCommon.Core.Local;

namespace Duzoru.Model.GvgEvent;

/// <summary>How much more a whole deck brings in an event, as the server has worked it out.</summary>
public sealed class GvgEventCardBonusDataModel(GvgEventCardBonusDataRecord gvgEventCardBonusDataRecord)
{
    public int DeckDataId => gvgEventCardBonusDataRecord.deckDataId;
    public int GvgEventMstId => gvgEventCardBonusDataRecord.gvgEventMstId;
    public float Bonus => gvgEventCardBonusDataRecord.bonus;
}

public sealed class GvgEventCardBonusDataModelFactory()
    : ModelFactory<GvgEventCardBonusDataModelFactory, GvgEventCardBonusDataRecord, GvgEventCardBonusDataModel>(static row => new(row));

public sealed class GvgEventCardBonusDataModelRepository()
    : ModelRepository<GvgEventCardBonusDataModelRepository, GvgEventCardBonusDataRecord, GvgEventCardBonusDataModel>(static row => new(row))
{
    public GvgEventCardBonusDataRecord? GetByDeckDataId(int deckDataId, int gvgEventMstId) =>
        Rdb.Instance.GetDataSync<GvgEventCardBonusDataRecord>()
            .Find(row => row.deckDataId == deckDataId && row.gvgEventMstId == gvgEventMstId);

    public List<GvgEventCardBonusDataModel> GetByGvgEventMstId(int gvgEventMstId) => Read(row => row.gvgEventMstId == gvgEventMstId);

    /// <summary>Asks the server only for a deck that isn't stored. If that fails, or the server has none either, the bonus is 0.</summary>
    public IEnumerator GetGvgEventCardBonusDataModel(int deckDataId, int gvgEventMstId, Action<GvgEventCardBonusDataModel> callback)
    {
        if (GetByDeckDataId(deckDataId, gvgEventMstId) == null) yield return GvgEventApi.GetGvgEventCardBonusDataList(null, null);
        callback(new(GetByDeckDataId(deckDataId, gvgEventMstId) ?? new() { deckDataId = deckDataId, gvgEventMstId = gvgEventMstId }));
    }
}
