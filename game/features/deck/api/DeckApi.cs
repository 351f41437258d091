/*
 * Sends the deck requests and keeps the local tables in step with the answers. Most methods only
 * name an address, a request, the tables that the change outdates and what to store from the
 * answer; Post and AfterStoring do the rest. On success the outdated tables are emptied, then the
 * answer is stored, then the caller's onSuccess runs and can read the new state. Requests that
 * only suggest cards touch no table.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Deck;
using Duzoru.Data.GvgEvent;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.Deck;

/// <summary>
/// What the server does with decks. Each success empties the tables that it has outdated and stores what came in their place;
/// the next reader downloads the rest. A refusal is an error and changes nothing.
/// </summary>
public static class DeckApi
{
    public const string DeckDataListUrl = "/api/deck/get_deck_data_list";
    public const string DeckDetailDataUrl = "/api/deck/get_deck_detail_data";
    public const string UpdateDeckCardDataUrl = "/api/deck/update_deck_card_data";
    public const string UpdateSubDeckCardDataUrl = "/api/deck/update_sub_deck_card_data";
    public const string UpdateIsGvgDeckUrl = "/api/deck/update_is_gvg_deck_fact";
    public const string DeckCopyUrl = "/api/deck/deck_copy_fact";
    public const string DeckDeleteUrl = "/api/deck/deck_delete_fact";
    public const string DeckRenameUrl = "/api/deck/deck_rename_fact";
    public const string DeckCreateUrl = "/api/deck/create_deck_card_fact";
    public const string DeckRecommendUrl = "/api/deck/get_recommend_deck_data";
    public const string SetRecommendAllSubDeckUrl = "/api/deck/set_recommend_all_sub_deck";
    public const string GetRecommendSubDeckUrl = "/api/deck/get_recommend_sub_deck";
    public const string ResetSubDeckUrl = "/api/deck/reset_sub_deck";

    /// <summary>
    /// Each list names the tables to empty after a success. Too short a list leaves old rows in
    /// use; too long a one costs a further download.
    /// </summary>
    static readonly Type[] Nothing = [], Decks = [typeof(DeckDataRecord)], Slots = [typeof(DeckDetailDataRecord)];
    /// <summary>
    /// Static fields are set from top to bottom, so this must stay below Decks and Slots, and
    /// WithCards below this. Spreading a list that is still null would throw.
    /// </summary>
    static readonly Type[] DecksAndSlots = [.. Decks, .. Slots];

    /// <summary>A card knows whether it stands in a deck.</summary>
    internal static readonly Type[] WithCards = [.. DecksAndSlots, typeof(CardDataRecord)];

    public static INubboAPI GetDeckDataList(Action<DeckDataListRes?>? onSuccess, Errors? onError) =>
        Post(DeckDataListUrl, new DeckDataListReq(), Decks, static answer =>
        {
            // The guild battle's deck data goes into the key-value store, apart from the tables
            // that StoreAll fills.
            Kvs.Instance.SetDataRecursive(answer.gvgDeckData);
            StoreAll(answer);
        }, onSuccess, onError);

    /// <summary>
    /// Calls AppMsgPackDataApi directly, since the Post below has no isWithoutMask and wants a
    /// request body. AfterStoring still applies, so the slots are replaced like any other table.
    /// </summary>
    public static INubboAPI GetDeckDetailDataList(Action<DeckDetailDataListRes?>? onSuccess, Errors? onError, bool isWithoutMask = false) =>
        AppMsgPackDataApi.Post(DeckDetailDataUrl, AfterStoring(Slots, StoreAll, onSuccess), onError, isWithoutMask);

    /// <summary>
    /// Empties decks, slots and cards but stores only the bonus, so the three tables are downloaded
    /// again when they are next read.
    /// </summary>
    public static INubboAPI UpdateDeckCardData(int deckDataId, List<int> cardDataIdList,
        Action<UpdateDeckCardDataRes?>? onSuccess, Errors? onError) =>
        Post(UpdateDeckCardDataUrl, new UpdateDeckCardDataReq { deckDataId = deckDataId, cardDataIds = [.. cardDataIdList] },
            WithCards, static answer => StoreBonus(answer.gvgEventCardBonusData), onSuccess, onError);

    /// <summary>
    /// Changes one team's cards within the deck. Unlike UpdateDeckCardData it stores the whole
    /// answer.
    /// </summary>
    public static INubboAPI UpdateSubDeckCardData(int deckDataId, List<int> cardDataIdList, int teamId,
        Action<UpdateSubDeckCardDataRes?>? onSuccess, Errors? onError) =>
        Post(UpdateSubDeckCardDataUrl,
            new UpdateSubDeckCardDataReq { deckDataId = deckDataId, cardDataIds = [.. cardDataIdList], teamId = teamId },
            WithCards, StoreAll, onSuccess, onError);

    /// <summary>
    /// Only the deck rows carry this mark, so slots and cards stay. Nothing is stored, and the next
    /// reader fetches the decks.
    /// </summary>
    public static INubboAPI UpdateIsGvgDeck(int deckDataId, Action<UpdateIsGvgDeckRes?>? onSuccess, Errors? onError) =>
        Post(UpdateIsGvgDeckUrl, new UpdateIsGvgDeckReq { deckDataId = deckDataId }, Decks, null, onSuccess, onError);

    /// <summary>
    /// The bonus in the answer is stored at once, while the deck rows and slots, the copy's among
    /// them, come with the next download.
    /// </summary>
    public static INubboAPI CopyDeck(int deckDataId, Action<DeckCopyRes?>? onSuccess, Errors? onError) =>
        Post(DeckCopyUrl, new DeckCopyReq { deckDataId = deckDataId },
            DecksAndSlots, static answer => StoreBonus(answer.gvgEventCardBonusData), onSuccess, onError);

    /// <summary>The caller stores the answer's cards.</summary>
    public static INubboAPI DeleteDeck(int deckDataId, Action<DeckDeleteRes?>? onSuccess, Errors? onError) =>
        Post(DeckDeleteUrl, new DeckDeleteReq { deckDataId = deckDataId }, DecksAndSlots, _ => DeleteBonus(deckDataId), onSuccess, onError);

    /// <summary>
    /// A name touches no slots or cards, so emptying the deck table is enough.
    /// </summary>
    public static INubboAPI RenameDeck(int deckDataId, string deckName, Action<DeckRenameRes?>? onSuccess, Errors? onError) =>
        Post(DeckRenameUrl, new DeckRenameReq { deckDataId = deckDataId, deckName = deckName }, Decks, null, onSuccess, onError);

    /// <summary>The caller stores the answer's cards.</summary>
    public static INubboAPI CreateDeck(int[] cardDataIds, Action<DeckCreateRes?>? onSuccess, Errors? onError) =>
        Post(DeckCreateUrl, new DeckCreateReq { cardDataIds = cardDataIds },
            DecksAndSlots, static answer => StoreBonus(answer.gvgEventCardBonusData), onSuccess, onError);

    /// <summary>
    /// Only a suggestion: nothing is emptied or stored, and the caller gets the cards through
    /// onSuccess.
    /// </summary>
    public static INubboAPI GetRecommendDeckData(int recommendType, Action<DeckRecommendRes?>? onSuccess, Errors? onError) =>
        Post(DeckRecommendUrl, new DeckRecommendReq { recommendType = recommendType }, Nothing, null, onSuccess, onError);

    /// <summary>
    /// Changes the deck itself, unlike the two requests that only fetch a recommendation, so decks,
    /// slots and cards are all replaced.
    /// </summary>
    public static INubboAPI SetRecommendAllSubDeck(int deckDataId, Action<SetRecommendAllSubDeckRes?>? onSuccess, Errors? onError) =>
        Post(SetRecommendAllSubDeckUrl, new SetRecommendAllSubDeckReq { deckDataId = deckDataId }, WithCards, StoreAll, onSuccess, onError);

    /// <summary>
    /// Suggests cards for one team and saves nothing; keeping them takes a call to
    /// UpdateSubDeckCardData.
    /// </summary>
    public static INubboAPI GetRecommendSubDeck(int deckDataId, int teamId, Action<GetRecommendSubDeckRes?>? onSuccess, Errors? onError) =>
        Post(GetRecommendSubDeckUrl, new GetRecommendSubDeckReq { deckDataId = deckDataId, teamId = teamId },
            Nothing, null, onSuccess, onError);

    /// <summary>
    /// Emptying the sub-deck also changes which cards stand in a deck, so the card table goes too.
    /// </summary>
    public static INubboAPI ResetSubDeck(int deckDataId, Action<ResetSubDeckRes?>? onSuccess, Errors? onError) =>
        Post(ResetSubDeckUrl, new ResetSubDeckReq { deckDataId = deckDataId }, WithCards, StoreAll, onSuccess, onError);

    /// <summary>
    /// A null store means that the answer holds nothing to keep. onError goes on unchanged, so a
    /// failure never reaches AfterStoring and the tables stay as they were.
    /// </summary>
    static INubboAPI Post<TReq, TRes>(string url, TReq request, Type[] outdated, Action<TRes>? store,
        Action<TRes?>? onSuccess, Errors? onError) where TRes : class =>
        AppMsgPackDataApi.Post(url, request, AfterStoring(outdated, store, onSuccess), onError);

    /// <summary>
    /// Builds the success callback, and nothing in it runs until the answer comes.
    /// </summary>
    internal static Action<TRes?> AfterStoring<TRes>(Type[] outdated, Action<TRes>? store, Action<TRes?>? onSuccess) where TRes : class =>
        answer =>
        {
            // Must come before the storing, or it would wipe the rows just stored. It also runs
            // for a null answer, because the server has made the change all the same.
            foreach (var table in outdated) Rdb.Instance.DeleteAll(table, isCacheClearAll: false);
            if (answer != null) store?.Invoke(answer);
            // Comes last so that the caller finds the new rows, and gets the answer even when it
            // is null.
            onSuccess?.Invoke(answer);
        };

    /// <summary>
    /// Takes a plain object so that the same method fits as the store step for every type of
    /// answer.
    /// </summary>
    internal static void StoreAll(object answer) => Rdb.Instance.RegistrationDataAtLocalDB(answer);

    /// <summary>
    /// The bonus table is in none of the lists above, so its rows are changed singly, here and in
    /// DeleteBonus. An answer without a bonus passes null, not an array with a null in it.
    /// </summary>
    static void StoreBonus(GvgEventCardBonusDataRecord? bonus) => Rdb.Instance.UpdateKept(bonus == null ? null : new[] { bonus });

    static void DeleteBonus(int deckDataId)
    {
        // Deletes by the deck's id, and only if bonus rows are held at all.
        if (Rdb.Instance.GetDataSync<GvgEventCardBonusDataRecord>().Count > 0) Rdb.Instance.Delete<GvgEventCardBonusDataRecord>(deckDataId);
    }
}
