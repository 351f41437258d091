/*
 * Sends the quest battle calls and files their answers. Each method posts a request through
 * FeatureApi.Post; where an answer must outlast the callback, a store step puts it into the battle
 * snapshot, the local database or both. Starting or joining a stage also moves the quest mark
 * between decks and goes through Begin, which refills the snapshot. Calls made during the battle
 * run without the mask and replace single values at most.
 */
using Duzoru.Manager.Common;
using Duzoru.Model.Deck;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.QuestBattle;

/// <summary>The calls of a quest battle. By the time a caller hears of a success, the snapshot holds what the answer told.</summary>
public static class QuestBattleApi
{
    public const string ChangeAiModeUrl = "/api/quest_battle/change_ai_mode";
    public const string ChangeTutorialAiModeUrl = "/api/quest_battle/change_tutorial_ai_mode";
    public const string GetCurrentDeckDataUrl = "/api/quest_battle/get_current_deck_data";
    public const string GetInfoUrl = "/api/quest_battle/get_info";
    public const string GetPlayerMemberInfoUrl = "/api/quest_battle/get_player_member_info";
    public const string InitializeStageUrl = "/api/quest_battle/initialize_stage";
    public const string JoinStageUrl = "/api/quest_battle/join_stage";
    public const string ReloadDeckUrl = "/api/quest_battle/reload_deck";
    public const string WaveStartUrl = "/api/quest_battle/wave_start";
    public const string WaveClearUrl = "/api/quest_battle/wave_clear";
    public const string FinalizeStageForUserUrl = "/api/quest_battle/finalize_stage_for_user";
    public const string TeamBurstGaugeMaxUrl = "/api/quest_battle/update_tutorial_team_burst_gauge_to_max";

    /// <summary>
    /// Looked up on each use, so no call holds on to an older instance.
    /// </summary>
    static QuestBattleDataManager Snapshot => QuestBattleDataManager.Instance;

    // These cover the screen while they run.

    public static void InitializeStageForQuestMenu(
        int questStageMstId, int useDeckId, int joinStatus, Action<QuestBattleInitializeStageRes>? onSuccess, Errors? onError)
    {
        // The deck is chosen here by its id; which deck carries the quest mark afterwards is told
        // by the answer.
        var request = new QuestBattleInitializeStageReq
        {
            questStageMstId = questStageMstId, joinStatus = joinStatus,
            deckDataId = useDeckId
        };
        Post(InitializeStageUrl, request, onSuccess, onError, store: answer =>
        {
            // the deck in the answer brings the mark along
            MarkQuestDeck(null);
            // Has to follow the unmarking: the other way round, the mark that has just arrived
            // would be the one taken off.
            Rdb.Instance.RegistrationDataAtLocalDB(answer.deckData);
            Rdb.Instance.RegistrationDataAtLocalDB(answer.userData);
            Begin(answer.getInfoRes);
            // Set after Begin, because a refill there starts by clearing the snapshot.
            Snapshot.QuestBattleRoom = answer.questRoomData;
        });
    }

    /// <summary>
    /// Always asks for stage 1 with join status 1 and names no deck. Only the room is stored:
    /// decks, user data and the rest of the snapshot stay as they were.
    /// </summary>
    public static void InitializeStageForDebug(Action<QuestBattleInitializeStageRes>? onSuccess, Errors? onError) =>
        Post(InitializeStageUrl, new QuestBattleInitializeStageReq { questStageMstId = 1, joinStatus = 1 }, onSuccess, onError,
            store: answer => Snapshot.QuestBattleRoom = answer.questRoomData);

    /// <summary>
    /// Joins a battle that already exists, named by its number and quest data id. Unlike
    /// InitializeStageForQuestMenu, it stores no room.
    /// </summary>
    public static void JoinStageForQuestMenu(int battleNum, int questDataId, int useDeckId, Action<QuestBattleJoinStageRes>? onSuccess,
        Errors? onError)
    {
        var request = new QuestBattleJoinStageReq { battleNum = battleNum, questDataId = questDataId, deckDataId = useDeckId };
        Post(JoinStageUrl, request, onSuccess, onError, store: answer =>
        {
            // No deck is registered from this answer, so the mark is moved locally to the deck
            // that was sent.
            MarkQuestDeck(useDeckId);
            Rdb.Instance.RegistrationDataAtLocalDB(answer.userData);
            Begin(answer.getInfoRes);
        });
    }

    /// <summary>
    /// Replaces the whole snapshot as joining does, but leaves the decks, the local database and
    /// the notifications alone.
    /// </summary>
    public static void GetInfo(Action<QuestBattleGetInfoRes>? onSuccess, Errors? onError) =>
        Post(GetInfoUrl, new QuestBattleGetInfoReq(), onSuccess, onError, store: Refill);

    // These run behind the battle.

    public static void ChangeAiMode(int isAi, Action<QuestBattleChangeAiModeRes>? onSuccess, Errors? onError) =>
        Post(ChangeAiModeUrl, new QuestBattleChangeAiModeReq { isAi = isAi }, onSuccess, onError, isWithoutMask: true);

    /// <summary>
    /// Only the cards change; the rest of the snapshot stays.
    /// </summary>
    public static void GetCurrentDeckData(Action<QuestBattleGetCurrentDeckDataRes>? onSuccess, Errors? onError) =>
        Post(GetCurrentDeckDataUrl, new QuestBattleGetCurrentDeckDataReq(), onSuccess, onError, answer =>
            Snapshot.QuestBattleCard = answer.card, isWithoutMask: true);

    /// <summary>
    /// The members are not put into the snapshot, so onSuccess is the only place to get them.
    /// </summary>
    public static void GetPlayerMemberInfo(Action<QuestBattleGetPlayerMemberInfoRes>? onSuccess, Errors? onError) =>
        Post(GetPlayerMemberInfoUrl, new QuestBattleGetPlayerMemberInfoReq(), onSuccess, onError, isWithoutMask: true);

    /// <summary>
    /// Stores the cards alone; a caller who needs the reload details must take them from the
    /// answer.
    /// </summary>
    public static void ReloadDeck(Action<QuestBattleReloadDeckRes>? onSuccess, Errors? onError) =>
        Post(ReloadDeckUrl, new QuestBattleReloadDeckReq(), onSuccess, onError, answer =>
            Snapshot.QuestBattleCard = answer.card, isWithoutMask: true);

    /// <summary>
    /// The end time is written into the general record already held. If there is none, the
    /// assignment is skipped and the time reaches only onSuccess.
    /// </summary>
    public static void WaveStart(int waveMstId, Action<QuestBattleWaveStartRes>? onSuccess, Errors? onError) =>
        Post(WaveStartUrl, new QuestBattleWaveStartReq { currentQuestWaveMstId = waveMstId }, onSuccess, onError,
            answer => Snapshot.QuestBattleGeneral?.endTime = answer.endTime, isWithoutMask: true);

    /// <summary>
    /// Nothing is stored, so the snapshot still holds the end time of the wave that was cleared.
    /// </summary>
    public static void WaveClear(int waveMstId, Action<QuestBattleWaveClearRes>? onSuccess, Errors? onError) =>
        Post(WaveClearUrl, new QuestBattleWaveClearReq { currentQuestWaveMstId = waveMstId }, onSuccess, onError, isWithoutMask: true);

    /// <summary>
    /// Leaves the snapshot as it is: the battle's data can still be read after the stage is
    /// finalized.
    /// </summary>
    public static void FinalizeStageForUser(Action<QuestBattleFinalizeStageForUserRes>? onSuccess, Errors? onError) =>
        Post(FinalizeStageForUserUrl, new QuestBattleFinalizeStageForUserReq(), onSuccess, onError, isWithoutMask: true);

    /// <summary>
    /// The answer carries no gauge value, and the snapshot's team burst is not touched; showing a
    /// full gauge is up to the caller.
    /// </summary>
    public static void TeamBurstGaugeMax(Action<QuestBattleTeamBurstGaugeMaxRes>? onSuccess, Errors? onError) =>
        Post(TeamBurstGaugeMaxUrl, new QuestBattleTeamBurstGaugeMaxReq(), onSuccess, onError, isWithoutMask: true);

    /// <summary>
    /// Moves the quest mark to the given deck; null only takes it away.
    /// </summary>
    static void MarkQuestDeck(int? deckDataId)
    {
        var decks = DeckModelRepository.Instance;
        // The old mark goes first, as GetByIsQuest might otherwise find the new deck. If both are
        // the same deck, it is unmarked, then marked again, and ends up right.
        Mark(decks.GetByIsQuest(), false);
        if (deckDataId is { } id) Mark(decks.GetByDeckDataId(id), true);

        void Mark(DeckModel? deck, bool isQuest)
        {
            // No deck may be marked yet, or the id may be unknown here; either way there is
            // nothing to update.
            if (deck == null) return;
            deck.IsQuest = isQuest;
            decks.UpdateModel(deck);
        }
    }

    /// <summary>
    /// What initializing and joining have in common once the answer is there.
    /// </summary>
    static void Begin(QuestBattleGetInfoRes? info)
    {
        // Runs even when the answer brings no info, and is skipped when there is no push manager.
        LocalPushManager.Instance?.AddApFullRecoverLocalNotifications();
        // Without info the snapshot is not cleared either, so it keeps what it held.
        if (info != null) Refill(info);
    }

    static void Refill(QuestBattleGetInfoRes info)
    {
        // Clearing comes first, so that nothing of an earlier battle is left among the new values.
        Snapshot.Clear();
        Snapshot.QuestBattleCard = info.card;
        // Missing lists become empty ones and a missing team burst a new one, so readers can go
        // through them without a null check. Card, general, guild and quest data are passed on as
        // they come and may be null.
        Snapshot.QuestBattleEnemyReward = info.enemyReward ?? [];
        Snapshot.QuestBattleGeneral = info.general;
        Snapshot.QuestBattleGuild = info.guild;
        // Spread into a new collection, so adding or removing members later leaves the answer's
        // own alone.
        Snapshot.QuestBattleGuildMember = [.. info.member ?? []];
        Snapshot.QuestBattle = info.questData;
        Snapshot.QuestBattleAutoWord = info.autoWord ?? [];
        Snapshot.QuestBattleBoostItem = info.boostItemList ?? [];
        Snapshot.QuestBattleTeamBurst = info.teamBurst ?? new();
    }
}
