/*
 * Sends card merges to the server and brings the local store in line with the result. PreMerge
 * asks for a preview and leaves the store alone. Merge changes it on success, then passes the
 * answer on, so the caller's callback can read the new state straight away.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Deck;
using Duzoru.Data.Item;
using Duzoru.Data.User;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.CardMerge;

/// <summary>Feeds cards into another. A caller that hears of a success finds the store up to date; nothing else changes it.</summary>
public static class CardMergeApi
{
    public const string CardPreMergeUrl = "/api/card_merge/pre_merge", CardMergeUrl = "/api/card_merge/merge";

    public static INubboAPI PreMerge(int baseCardDataId, int[] materialDataIds, Action<CardPreMergeRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post(CardPreMergeUrl,
            new CardPreMergeReq { baseCardDataId = baseCardDataId, materialDataIds = materialDataIds }, callback, onError);

    public static INubboAPI Merge(int baseCardDataId, int[] materialDataIds, Action<CardMergeRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<CardMergeReq, CardMergeRes>(CardMergeUrl,
            new() { baseCardDataId = baseCardDataId, materialDataIds = materialDataIds }, answer =>
        {
            // A null answer or one without success leaves the store untouched.
            if (answer is { success: true })
            {
                var store = Rdb.Instance;
                // The materials are used up by the merge, and their ids are known from the
                // request.
                foreach (var id in materialDataIds) store.Delete<CardDataRecord>(id);
                // All decks go, not just those that held a material, so none is left pointing at a
                // deleted card.
                store.DeleteAll<DeckDetailDataRecord>();
                store.DeleteAll<DeckDataRecord>();
                store.UpdateKept(answer.itemDataList);
                store.RegistrationDataAtLocalDB(answer.cardData);
                store.RegistrationDataAtLocalDB(answer.userData);
            }
            // Runs for failures and null answers too, so callers must check success themselves.
            callback?.Invoke(answer);
        }, onError);
}

public sealed class CardPreMergeReq : AppReqBase
{
    public int[]? materialDataIds { get; set; }
    public int baseCardDataId { get; set; }
}

public sealed class CardPreMergeRes : AppResBase
{
    public CardDataRecord? baseCardData { get; set; }
    public bool canMerge { get; set; }
    /// <summary>
    /// Travels in the answer itself, apart from the onError path.
    /// </summary>
    public string? errorMessage { get; set; }
    public CardPreMergeData? preMergeData { get; set; }
}

public sealed class CardMergeReq : AppReqBase
{
    public int[]? materialDataIds { get; set; }
    public int baseCardDataId { get; set; }
}

public sealed class CardMergeRes : AppResBase
{
    public bool success { get; set; }
    public string? message { get; set; }
    public CardMergeLogData? mergeLogData { get; set; }
    public CardDataRecord? cardData { get; set; }
    public UserDataRecord? userData { get; set; }
    public ItemDataRecord[]? itemDataList { get; set; }
}
