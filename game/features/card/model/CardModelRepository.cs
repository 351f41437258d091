/*
 * Turns rows into CardModels: the local database gives the player's records, the indexes give the
 * describing rows by id, and Join brings both together through CardModelFactory. A lookup that
 * finds the card's row ends in Join, with a null record if no owned copy is meant; one that
 * doesn't logs a warning and gives null. Downloads lead back to the local table too, which is read
 * again once CardApi has answered.
 */
using System.Collections;
using Duzoru.Data.Card;
using Duzoru.Data.Collection;
using Duzoru.Data.Mst;
using Duzoru.Net.Http.Card;
using Engine;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Card;

/// <summary>Joins the player's cards with the rows that describe them.</summary>
public sealed partial class CardModelRepository : ZephanSingleton<CardModelRepository>
{
    readonly RowIndex<CardMstRecord> cards = new(static row => row.id);
    readonly RowIndex<QiraMemberMstRecord> members = new(static row => row.qiraMemberMstId);
    readonly RowIndex<QiraTeamMstRecord> teams = new(static row => row.teamId);
    readonly RowIndex<SeriesMstRecord> series = new(static row => row.seriesMstId);
    readonly RowIndex<SkillMstRecord> skills = new(static row => row.skillMstId);

    public List<CardModel> GetAllFromCache() => GetCardModelList(Rdb.Instance.GetDataSync<CardDataRecord>());

    /// <param name="isBlock">Keep the player from pressing anything meanwhile.</param>
    public IEnumerator GetAllFromCacheOrDownload(Action<List<CardModel>> callback, Errors? onError, bool isBlock) =>
        CacheOrDownload.Get(Rdb.Instance.GetDataSync<CardDataRecord>().Count > 0, GetAllFromCache,
            done => CardApi.GetCardDataList(_ => done(), onError, isWithoutMask: !isBlock), callback);

    /// <summary>
    /// Asks the server without looking for local records first. The answer itself is ignored and
    /// the table read instead, so CardApi must have stored the cards before it calls back.
    /// </summary>
    public IEnumerator GetAllFromDownload(Action<List<CardModel>> callback, Errors? onError, bool isBlock) =>
        CardApi.GetCardDataList(_ => callback(GetAllFromCache()), onError, isWithoutMask: !isBlock);

    /// <summary>In the order of the records. A card that the game doesn't know is left out.</summary>
    public List<CardModel> GetCardModelList(IEnumerable<CardDataRecord?> cardDataRecordList) =>
        [.. cardDataRecordList.Select(GetCardModel).OfType<CardModel>()];

    /// <summary>Cards of a collection, which the player may not own any more.</summary>
    public List<CardModel> GetCardModelList(IEnumerable<CollectionDataRecord> collection) =>
        [.. collection.Select(entry => GetCardModel(entry.objectId)).OfType<CardModel>()];

    /// <summary>A card that nobody has to own.</summary>
    public CardModel? GetCardModel(int cardMstId) => Find(cardMstId) is { } card ? GetCardModel(card) : null;

    public CardModel GetCardModel(CardMstRecord cardMstRecord) => Join(cardMstRecord, null);

    /// <summary>
    /// Null has two causes: no record, which is logged here, or a record whose card has no row,
    /// which Find logs. The list overload drops both, so its result can be shorter than its input.
    /// </summary>
    public CardModel? GetCardModel(CardDataRecord? cardDataRecord)
    {
        if (cardDataRecord != null) return Find(cardDataRecord.cardMstId) is { } card ? Join(card, cardDataRecord) : null;
        Log.Warning("card data record is null. this deck loss some card.");
        return null;
    }

    public CardModel? GetByCardDataId(int cardDataId)
    {
        // Takes the first match and ignores further ones. The result can still be null if the
        // card's row is missing.
        if (Rdb.Instance.GetDataSync<CardDataRecord>(row => row.cardDataId == cardDataId) is [var found, ..])
            return GetCardModel(found);
        Log.Warning("no card data in local");
        return null;
    }

    CardMstRecord? Find(int cardMstId)
    {
        var card = cards.Find(cardMstId);
        if (card == null) Log.Warning($"There is no card {cardMstId}");
        return card;
    }

    /// <summary>
    /// Passes the lookups on as functions, so the static overload needs no field of the repository.
    /// </summary>
    CardModel Join(CardMstRecord card, CardDataRecord? data) => Join(card, data, members.Find, teams.Find, series.Find, skills.Find);

    static CardModel Join(CardMstRecord card, CardDataRecord? data, Func<int, QiraMemberMstRecord?> memberOf,
        Func<int, QiraTeamMstRecord?> teamOf, Func<int, SeriesMstRecord?> seriesOf, Func<int, SkillMstRecord?> skillOf)
    {
        var member = memberOf(card.qira);
        // The team is reached only through the member. A card without a member therefore has no
        // team either: its TeamId is 0 and BreakTeam gives "-".
        var team = member == null ? null : teamOf(member.teamId);
        // The four skills share one type, so the compiler wouldn't notice a swap: keep the order
        // front, back, auto, quest.
        return CardModelFactory.Instance.Create(data, card, member, team, seriesOf(card.series),
            skillOf(card.front), skillOf(card.back), skillOf(card.auto), skillOf(card.quest));
    }
}
