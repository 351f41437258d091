/*
 * Sends the guild battle's requests through FeatureApi.Post, one method for each address. Where an
 * answer matters to the running battle, the method also passes a step that keeps part of it in
 * GvgBattleDataManager or Kvs; the rest of the answer reaches only the caller's callback. Calls
 * made with isWithoutMask leave the screen uncovered, and the returned INubboAPI belongs to the
 * caller.
 */
using Duzoru.Data.Deck;
using Duzoru.Manager.GvgBattle;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.GvgBattle;

/// <summary>The calls of a guild battle. By the time a caller hears of a success, the holder has what the answer told.</summary>
public static class GvgBattleApi
{
    public const string ChangeAiModeUrl = "/api/gvg/change_ai_mode";
    public const string ChangeDeckPlayerUrl = "/api/gvg/change_deck_player";
    public const string GetArtListUrl = "/api/gvg/get_art_list";
    public const string GetBattleHistoryUrl = "/api/gvg/get_battle_history";
    public const string GetCurrentDeckDataUrl = "/api/gvg/get_current_deck_data";
    public const string GetPartySequenceChangeMemberListUrl = "/api/gvg/get_party_sequence_change_member_list";
    public const string GetInfoUrl = "/api/gvg/get_info";
    public const string ReloadDeckUrl = "/api/gvg/reload_deck";
    public const string SendNotificationToGuildMemberUrl = "/api/gvg/send_notification_to_guild_member";

    /// <summary>
    /// Looked up at each use, so an answer is stored in the instance that exists when it arrives
    /// and not in the one from the time of the request.
    /// </summary>
    static GvgBattleDataManager Held => GvgBattleDataManager.Instance;

    // These cover the screen while they run.

    /// <summary>Whether the player may enter a battle now, and how it stands.</summary>
    public static INubboAPI GetInfo(Action<GvgBattleGetInfoRes>? callback, Errors? onError) =>
        Post(GetInfoUrl, new GvgBattleGetInfoReq(), callback, onError, answer => Held.Refill(answer.battleContextRes?.FirstOrDefault()));

    public static INubboAPI ChangeDeckPlayer(int deckDataId, Action<GvgBattleChangeDeckPlayerRes>? callback, Errors? onError) =>
        Post(ChangeDeckPlayerUrl, new GvgBattleChangeDeckPlayerReq { deckDataId = deckDataId }, callback, onError, answer =>
        {
            // Replaces the held cards as a whole, even when the answer brings null.
            Held.gvgBattleCard = answer.card;
            // The server's word goes before the request: asking for deck 5 and being told 7 stores
            // 7, while an answer without deckChangeInfo stores 5.
            Kvs.Instance.SetData(new GvgDeckValue { deckDataId = answer.deckChangeInfo?.currentDeckDataId ?? deckDataId });
        });

    /// <summary>
    /// The new history takes the place of the held one; nothing is appended.
    /// </summary>
    public static INubboAPI GetBattleHistory(Action<GvgBattleGetBattleHistoryRes>? callback, Errors? onError) =>
        Post(GetBattleHistoryUrl, new GvgBattleGetBattleHistoryReq(), callback, onError, answer => Held.gvgBattleHistory = answer.history);

    /// <summary>
    /// Has no storing step, so the callback is the only way to the member list.
    /// </summary>
    public static INubboAPI GetPartySequenceChangeMemberList(
        Action<GvgBattleGetPartySequenceChangeMemberListRes>? callback, Errors? onError) =>
        Post(GetPartySequenceChangeMemberListUrl, new GvgBattleGetPartySequenceChangeMemberListReq(), callback, onError);

    // These run behind the battle.

    public static INubboAPI ChangeAiMode(bool isAi, Action<GvgBattleChangeAiModeRes>? callback, Errors? onError) =>
        Post(ChangeAiModeUrl, new GvgBattleChangeAiModeReq { isAi = isAi ? 1 : 0 }, callback, onError, isWithoutMask: true);

    /// <summary>
    /// Only userArt is kept. A caller that needs useArtInfo has to take it from the answer.
    /// </summary>
    public static INubboAPI GetArtList(Action<GvgBattleGetArtListRes>? callback, Errors? onError) => Post(
        GetArtListUrl, new GvgBattleGetArtListReq(), callback, onError,
        answer => Held.gvgBattleUserArt = answer.userArt, isWithoutMask: true);

    /// <summary>
    /// Writes the same held cards as ReloadDeck and ChangeDeckPlayer, so whichever of the three is
    /// answered last decides what the battle sees.
    /// </summary>
    public static INubboAPI GetCurrentDeckData(Action<GvgBattleGetCurrentDeckDataRes>? callback, Errors? onError) => Post(
        GetCurrentDeckDataUrl, new GvgBattleGetCurrentDeckDataReq(), callback, onError,
        answer => Held.gvgBattleCard = answer.card, isWithoutMask: true);

    /// <summary>
    /// The cards are kept but reloadDeckInfo is not, so it has to be read in the callback.
    /// </summary>
    public static INubboAPI ReloadDeck(Action<GvgBattleReloadDeckRes>? callback, Errors? onError) => Post(
        ReloadDeckUrl, new GvgBattleReloadDeckReq(), callback, onError,
        answer => Held.gvgBattleCard = answer.card, isWithoutMask: true);

    /// <summary>
    /// The request declares no fields of its own, so a caller chooses neither the wording nor the
    /// receivers here.
    /// </summary>
    public static INubboAPI SendNotification(Action<GvgBattleSendNotificationRes>? callback, Errors? onError) =>
        Post(SendNotificationToGuildMemberUrl, new GvgBattleSendNotificationReq(), callback, onError, isWithoutMask: true);
}
