/*
 * Serves the stored rows that name a member's cards in a series. The model doesn't carry the
 * member's id, so whoever asks has to remember for whom.
 */
using Duzoru.Data.Gacha;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Gacha;

/// <summary>A card of the favourite, which comes more often in her series.</summary>
public sealed class GachaPickupCardModel(GachaPickupCardRecord card)
{
    public int GachaSeriesMstId => card.gachaSeriesMstId;
    public int ObjectId => card.objectId;
}

public sealed class GachaPickupCardModelFactory()
    : ModelFactory<GachaPickupCardModelFactory, GachaPickupCardRecord, GachaPickupCardModel>(static row => new(row));

public sealed class GachaPickupCardModelRepository()
    : ModelRepository<GachaPickupCardModelRepository, GachaPickupCardRecord, GachaPickupCardModel>(
        GachaPickupCardModelFactory.Instance.Create!)
{
    /// <summary>
    /// Both ids have to match, so cards of another member in the same series are left out.
    /// </summary>
    public List<GachaPickupCardModel> GetGachaPickupCardModel(int gachaSeriesMstId, int qiraMemberMstId) =>
        Read(row => row.gachaSeriesMstId == gachaSeriesMstId && row.qiraMemberMstId == qiraMemberMstId);

    /// <summary>
    /// Empties the whole table, for all series and members.
    /// </summary>
    [Spare] public void DebugDeleteGachaPickuoFavoriteDataRecord() => Rdb.Instance.DeleteAll<GachaPickupCardRecord>();
}
