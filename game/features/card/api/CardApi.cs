/*
 * Sends the card requests and carries their results into the local store. Each call posts a
 * request, and the answer comes through the callbacks. The calls that change cards write to Store
 * only if the answer says they succeeded, and call onSuccess afterwards in either case, so callers
 * must read the flag in the answer. The two previews hand the answer straight on and leave the
 * store alone.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Deck;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.Card;

/// <summary>
/// What the server does with cards. By the time a caller hears of a success, the stored cards are as the server has them;
/// after a refusal, which comes with a message, nothing has changed.
/// </summary>
public static class CardApi
{
    public const string CardDataListUrl = "/api/card_info/get_card_data_by_user_id";
    public const string CardSellUrl = "/api/card_info/sell_card";
    public const string CardProtectUrl = "/api/card_info/set_card_protect";
    public const string CardPreEvolutionUrl = "/api/card_evo/pre_evolution";
    public const string CardEvolutionUrl = "/api/card_evo/evolution";
    public const string CardPreLimitBreakUrl = "/api/card_limit_break/pre_limit_break";
    public const string CardLimitBreakUrl = "/api/card_limit_break/limit_break";

    static Rdb Store => Rdb.Instance;

    /// <summary>
    /// Replaces the whole set instead of adding to it, so cards that the server no longer lists
    /// disappear here too.
    /// </summary>
    public static INubboAPI GetCardDataList(Action<CardDataListRes?>? onSuccess, Errors? onError, bool isWithoutMask = false) =>
        AppMsgPackDataApi.Post<CardDataListReq, CardDataListRes>(CardDataListUrl, new(), answer =>
        {
            Store.Replace(answer?.cardDataList ?? []);
            onSuccess?.Invoke(answer);
        }, onError, isWithoutMask);

    public static INubboAPI CardSell(int[] cardDataIds, Action<CardSellRes?>? onSuccess, Errors? onError) =>
        AppMsgPackDataApi.Post<CardSellReq, CardSellRes>(CardSellUrl, new() { cardDataIdList = cardDataIds }, answer =>
        {
            if (answer is { success: true })
            {
                // The answer does not name the sold cards, so the ones asked for are removed.
                Remove(cardDataIds);
                Store.UpdateKept(answer.itemDataList);
                Store.RegistrationDataAtLocalDB(answer.userData);
            }
            onSuccess?.Invoke(answer);
        }, onError);

    /// <summary>
    /// The typed lambda parameter lets the compiler infer both type arguments; the calls that use a
    /// bare new() have to name them.
    /// </summary>
    public static INubboAPI ProtectCard(int cardDataId, bool isProtect, Action<CardProtectRes?>? onSuccess, Errors? onError) =>
        AppMsgPackDataApi.Post(CardProtectUrl,
            new CardProtectReq { cardDataId = cardDataId, isProtect = isProtect }, (CardProtectRes? answer) =>
        {
            // Stores the server's record instead of setting the flag here.
            if (answer is { isSuccess: true }) Store.RegistrationDataAtLocalDB(answer.cardData);
            onSuccess?.Invoke(answer);
        }, onError);

    public static INubboAPI PreEvolution(int cardDataId, Action<CardPreEvolutionRes?>? onSuccess, Errors? onError) =>
        AppMsgPackDataApi.Post(CardPreEvolutionUrl, new CardPreEvolutionReq { baseCardDataId = cardDataId }, onSuccess, onError);

    public static INubboAPI Evolution(int cardDataId, Action<CardEvolutionRes?>? onSuccess, Errors? onError) =>
        AppMsgPackDataApi.Post<CardEvolutionReq, CardEvolutionRes>(CardEvolutionUrl, new() { baseCardDataId = cardDataId }, answer =>
        {
            if (answer is { success: true })
            {
                // All deck slots go too, not just the decks: the base card is removed, and a slot
                // could still name its id. LimitBreak keeps its base card and can spare the slots.
                Store.DeleteAll<DeckDetailDataRecord>();
                Store.DeleteAll<DeckDataRecord>();
                Remove(cardDataId);
                Store.UpdateKept(answer.itemDataList);
                Store.UpdateKept(answer.homeCardDataList);
                Store.RegistrationDataAtLocalDB(answer.userData);
                // Stored after the removal, so the card would survive even if it had kept the
                // base's id.
                Store.RegistrationDataAtLocalDB(answer.cardData);
            }
            onSuccess?.Invoke(answer);
        }, onError);

    public static INubboAPI PreLimitBreak(int cardDataId, int[] materialDataIds, Action<CardPreLimitBreakRes?>? onSuccess,
        Errors? onError) =>
        AppMsgPackDataApi.Post(CardPreLimitBreakUrl,
            new CardPreLimitBreakReq { baseCardDataId = cardDataId, materialDataIds = materialDataIds }, onSuccess, onError);

    public static INubboAPI LimitBreak(int cardDataId, int[] materialDataIds, Action<CardLimitBreakRes?>? onSuccess, Errors? onError) =>
        AppMsgPackDataApi.Post<CardLimitBreakReq, CardLimitBreakRes>(CardLimitBreakUrl,
            new() { baseCardDataId = cardDataId, materialDataIds = materialDataIds }, answer =>
        {
            if (answer is { success: true })
            {
                // the slots still hold the same cards, only the decks' strengths are others
                Store.DeleteAll<DeckDataRecord>();
                // Only the materials go; the base card stays and is brought up to date by cardData
                // below.
                Remove(materialDataIds);
                Store.UpdateKept(answer.itemDataList);
                Store.UpdateKept(answer.gvgEventCardBonusDataList);
                Store.RegistrationDataAtLocalDB(answer.userData);
                Store.RegistrationDataAtLocalDB(answer.cardData);
            }
            onSuccess?.Invoke(answer);
        }, onError);

    /// <summary>
    /// Takes one id or an array of them; an empty array removes nothing.
    /// </summary>
    static void Remove(params int[] cardDataIds)
    {
        foreach (var id in cardDataIds) Store.Delete<CardDataRecord>(id);
    }
}
