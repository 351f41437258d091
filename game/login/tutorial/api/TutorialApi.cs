/*
 * Sends the tutorial's requests and brings local data into line with the answers before calling
 * back. Agreement, name and favourite replace the stored player and pass the next step to
 * TutorialManager. Drawing cards, fetching the result or receiving the favourite's card deletes
 * the stored cards, items and decks instead. Reporting a step leaves the step itself to the
 * caller's callback, which in TutorialManager stores it. The plain queries for the step, the
 * missions and the gacha rates only hand their answer on.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Deck;
using Duzoru.Data.Gacha;
using Duzoru.Data.Item;
using Duzoru.Data.User;
using Duzoru.Manager.Tutorial;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Gacha;
using LumoCommon.Core.Local;
using Zephan.Http;
using TutorialType = Duzoru.Manager.Tutorial.TutorialManager.TutorialType;

namespace Duzoru.Net.Http.Tutorial;

/// <summary>
/// The server's part in the tutorial. By the time a caller hears of a success, the stored player and the step are as the
/// server has them; after a refusal, which comes with a message, nothing has changed.
/// </summary>
public static partial class TutorialApi
{
    static Rdb Store => Rdb.Instance;

    /// <summary>Where the player stands.</summary>
    public static INubboAPI GetNextTutorialMstId(Action<GetNextTutorialMstIdRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post("/api/tutorial/get_next_tutorial_mst_id", callback, onError, isWithoutMask: true);

    /// <summary>Reports a step as done. After the last one, the player is somebody else to the server, and is asked for anew.</summary>
    public static INubboAPI GetNextTutorialMstId(int currentTutorialMstId, Action<GetNextTutorialMstIdRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<GetNextTutorialMstIdReq, GetNextTutorialMstIdRes>("/api/tutorial/get_next_tutorial_mst_id",
            new() { currentTutorialMstId = currentTutorialMstId }, answer =>
            {
                // When the answer is 99, Finish, the stored player is out of date. It has to go
                // before the callback, since that lets TutorialManager continue and load the
                // player again; deleting later could remove the fresh data.
                if (answer?.nextTutorialMstId == (int)TutorialType.Finish) Store.DeleteAll<UserDataRecord>();
                callback?.Invoke(answer);
            }, onError);

    /// <summary>Which card the favourite gives. It's in the player's deck at once.</summary>
    public static INubboAPI GetTutorialCardMstId(Action<GetTutorialCardInfoRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<GetTutorialCardInfoRes>("/api/tutorial/get_tutorial_card_info", answer =>
        {
            // The deck and cards stored so far lack the new card, so they are dropped before the
            // caller can read them.
            ForgetBelongings();
            callback?.Invoke(answer);
        }, onError);

    public static INubboAPI GetMissionInfo(Action<GetMissionInfoRes?> callback, Errors? onError) =>
        AppMsgPackDataApi.Post("/api/tutorial/get_tutorial_mission_info", callback, onError);

    public static INubboAPI AgreeLegalDocument(Action<AgreeLegalDocumentRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<AgreeLegalDocumentRes>("/api/tutorial/agree_legal_document", answer =>
        {
            // Replace stores the player as part of the condition, and runs only after success is
            // known. An answer without a player returns false and leaves the step alone, so the
            // step never moves on without the player data that belong to it.
            if (answer is { success: true } && Replace(answer.userData))
                TutorialManager.Instance?.AgreeLegalDocument((TutorialType)answer.nextTutorialMstId);
            callback?.Invoke(answer);
        }, onError);

    public static INubboAPI SetUserName(string userName, Action<SetUserNameRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<SetUserNameReq, SetUserNameRes>("/api/tutorial/set_user_name", new() { userName = userName }, answer =>
        {
            // Same rule as for the agreement: success, then the player, then the step. The
            // callback runs in either case and must check success itself.
            if (answer is { success: true } && Replace(answer.userData))
                TutorialManager.Instance?.SetUserName((TutorialType)answer.nextTutorialMstId);
            callback?.Invoke(answer);
        }, onError);

    public static INubboAPI SetFavoriteMember(int qiraMemberMstId, Action<SetFavoriteMemberRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<SetFavoriteMemberReq, SetFavoriteMemberRes>("/api/tutorial/set_favorite_member",
            new() { qiraMemberMstId = qiraMemberMstId }, answer =>
            {
                // The step is read from tutorialMstId here, not from nextTutorialMstId as in the
                // other answers.
                if (answer is { success: true } && Replace(answer.userData))
                    TutorialManager.Instance?.SetFavoriteMember((TutorialType)answer.tutorialMstId);
                callback?.Invoke(answer);
            }, onError);

    public static INubboAPI GetTutorialGacha(Action<GetGachaTopRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<GetGachaTopRes>("/api/tutorial/get_tutorial_gacha", answer =>
        {
            // The old offers go first, so that those of this answer are not stored beside them or
            // deleted with them.
            GachaApi.ForgetOffers();
            Store.RegistrationDataAtLocalDB(answer);
            callback?.Invoke(answer);
        }, onError);

    [Spare]
    public static INubboAPI GetTutorialGachaRate(Action<GetGachaRateRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post("/api/tutorial/get_tutorial_gacha_rate", callback, onError);

    public static INubboAPI GachaExec(Action<TutorialGachaExecRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<TutorialGachaExecRes>("/api/tutorial/tutorial_gacha_exec", answer =>
        {
            // No success flag is asked for here: any answer drops the belongings, and one that
            // isn't null also sets the step.
            ForgetBelongings();
            if (answer != null) TutorialManager.Instance?.GachaExec((TutorialType)answer.nextTutorialMstId);
            callback?.Invoke(answer);
        }, onError);

    public static INubboAPI GetGachaResult(Action<TutorialGachaResultRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<TutorialGachaResultRes>("/api/tutorial/get_tutorial_gacha_result", answer =>
        {
            // Series and gacha records are cleared before the registration below fills in those of
            // the answer. The other way round, the new ones would be deleted at once.
            Store.DeleteAll<GachaSeriesDataRecord>();
            Store.DeleteAll<GachaDataRecord>();
            ForgetBelongings();
            Store.RegistrationDataAtLocalDB(answer?.gachaTopRes);
            callback?.Invoke(answer);
        }, onError);

    /// <summary>They are fetched again when they are needed next.</summary>
    static void ForgetBelongings()
    {
        // The four go together, so that no deck is left pointing at cards that are no longer
        // stored.
        Store.DeleteAll<CardDataRecord>();
        Store.DeleteAll<ItemDataRecord>();
        Store.DeleteAll<DeckDataRecord>();
        Store.DeleteAll<DeckDetailDataRecord>();
    }

    static bool Replace(UserDataRecord? user)
    {
        // Tells the caller whether there was a player to store; null changes nothing and gives
        // false.
        if (user != null) Store.Replace([user]);
        return user != null;
    }
}
