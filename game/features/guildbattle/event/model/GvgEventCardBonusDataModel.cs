using System.Collections;
using Duzoru.Data.GvgEvent;
using Duzoru.Net.Http.GvgEvent;
using LumoCommon.Core.Local;
using Zephan;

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

    /// <summary>For a screen that is going to show decks: asks the server unless it has told of this event before.</summary>
    public IEnumerator Download(int gvgEventMstId, Errors? onError) => GetByGvgEventMstId(gvgEventMstId).Count > 0
        ? ZephanCoroutine.Empty()
        : GvgEventApi.GetGvgEventCardBonusDataList(null, onError);

    /// <summary>As it is stored, after a <see cref="Download"/>. A deck that isn't has a bonus of 0.</summary>
    public IEnumerator GetGvgEventCardBonusDataModel(int deckDataId, int gvgEventMstId, Action<GvgEventCardBonusDataModel> callback)
    {
        callback(new(GetByDeckDataId(deckDataId, gvgEventMstId) ?? new() { deckDataId = deckDataId, gvgEventMstId = gvgEventMstId }));
        return ZephanCoroutine.Empty();
    }
}
