/*
 * Builds the list of running medal trade offers from the local tables and the player's records of
 * use. GetAll filters the offers by deletion, period and member, looks up the rows they name in
 * the four indexes and has the factory join them. Offers that are used up stay in the list, so
 * callers who don't want them check IsValid.
 */
using Duzoru.Config;
using Duzoru.Data.MedalTrade;
using Duzoru.Data.Mst;
using Duzoru.Util;
using LumoCommon.Core.Local;
using Zephan;
using Zephan.Http.Util;

namespace Duzoru.Model.MedalTrade;

/// <summary>Joins the offers with the rows that they name, by index.</summary>
public sealed class MedalTradeModelRepository : ZephanSingleton<MedalTradeModelRepository>
{
    readonly RowIndex<CardMstRecord> cards = new(static row => row.id);
    /// <summary>
    /// Reached by way of the card, whose qira column holds the key.
    /// </summary>
    readonly RowIndex<QiraMemberMstRecord> members = new(static row => row.qiraMemberMstId);
    readonly RowIndex<CostumeMstRecord> costumes = new(static row => row.costumeMstId);
    readonly RowIndex<ItemMstRecord> items = new(static row => row.itemMstId);

    /// <summary>The offers that are on now. Cards of members who have left are never offered.</summary>
    public List<MedalTradeModel> GetAll(IEnumerable<MedalTradeDataRecord> medalTradeDataRecords)
    {
        // Taken once, so that each offer is measured against the same moment.
        var now = ServerTime.Now;
        // An offer without a record of use yields an empty group and so a null; of several records
        // the first counts.
        var uses = medalTradeDataRecords.ToLookup(static used => used.medalTradeMstId);
        var staying = QiraMemberUtil.getWithoutGraduatedQiraMemberMstIdList().ToHashSet();
        // The object's id has a meaning only together with its type, so cards are looked up just
        // for the two card types; otherwise an item with id 7 would pick up card 7. A null card
        // passes the member filter.
        return
        [
            .. from offer in Rdb.Instance.GetDataSync<MedalTradeMstRecord>()
               where !offer.isDeleted && offer.startTime <= now && now <= offer.endTime
               let card = (ObjectType)offer.objectType is ObjectType.Card or ObjectType.RareCard ? cards.Find(offer.objectId) : null
               where card == null || staying.Contains(card.qira)
               select MedalTradeModelFactory.Instance.Create(offer, uses[offer.medalTradeMstId].FirstOrDefault(), card,
                   card == null ? null : members.Find(card.qira), costumes.Find(offer.objectId), items.Find(offer.itemMstId)),
        ];
    }

    [Spare]
    public List<MedalTradeModel> GetByMedalAndSeriesMstId(
        IEnumerable<MedalTradeDataRecord> medalTradeDataRecords, int medalItemMstId, int seriesMstId) =>
        GetAll(medalTradeDataRecords).FindAll(offer => offer.MedalId == medalItemMstId && offer.SeriesMstId == seriesMstId);

    [Spare] public void DebugDeleteMedalTradeMstRecord() => Rdb.Instance.DeleteAll<MedalTradeMstRecord>();
}
