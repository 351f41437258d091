/*
 * Sends a developer's commands to a running quest battle, each as one post that the caller does
 * not wait for. What a command means is written into its address, with the fixed numbers in the
 * query string, so the request types at the end add no fields of their own. The public methods
 * pick an address and pass it through one of the private Post overloads to FeatureApi.Post. No
 * result comes back to the caller; errors alone are shown, as a popup of the current controller.
 */
using Duzoru.Controller.Common;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.QuestBattle;

/// <summary>Calls that bend a running battle. Only a server started for developers answers them; the pushes show what they did.</summary>
public static class QuestBattleDebugApi
{
    public sealed class RelationShipGetUserDataReq(int playerId) : AppReqBase
    {
        public int playerId { get; set; } = playerId;
    }

    /// <summary>
    /// The same path as the three HP addresses below, but without hp and guildDataId in the query.
    /// </summary>
    const string setHpValueUrl = "/api/quest_battle/debug_set_hp_value";
    /// <summary>
    /// The {0} takes the number of a side: 2 gives an address that ends in userSide=2.
    /// </summary>
    const string waitingAiActionUrl = "/api/quest_battle/debug_next_ai_activate_time_very_far_time?userSide={0}";
    const string allAttackUrl = "/api/quest_battle/debug_all_attack";
    const string recoverSpUrl = "/api/quest_battle/debug_recover_sp";
    /// <summary>
    /// The guildDataId selects whose HP is set: 1 here and in the next address, 2 in the enemy's.
    /// </summary>
    const string allPlayerDead = "/api/quest_battle/debug_set_hp_value?hp=0&guildDataId=1";
    const string allPlayerHp1 = "/api/quest_battle/debug_set_hp_value?hp=1&guildDataId=1";
    const string enemyHpOver = "/api/quest_battle/debug_set_hp_value?hp=100000&guildDataId=2";
    const string questClear = "/api/quest_battle/debug_quest_clear?questResult=3";
    const string questBattleEnd = "/api/quest_battle/debug_update_end_time";
    const string teamBurstGaugeMax = "/api/quest_battle/debug_team_burst_gauge_max";
    /// <summary>
    /// This address and the five after it differ only in the id, which runs from 100 to 600 in
    /// steps of 100.
    /// </summary>
    const string teamBurstEffectTeamRowan = "/api/quest_battle/debug_set_team_burst_effect?teamBurstEffectMstId=100";
    const string teamBurstEffectTeamCedar = "/api/quest_battle/debug_set_team_burst_effect?teamBurstEffectMstId=200";
    const string teamBurstEffectTeamLinden = "/api/quest_battle/debug_set_team_burst_effect?teamBurstEffectMstId=300";
    const string teamBurstEffectTeamMaple = "/api/quest_battle/debug_set_team_burst_effect?teamBurstEffectMstId=400";
    const string teamBurstEffectTeamWillow = "/api/quest_battle/debug_set_team_burst_effect?teamBurstEffectMstId=500";
    const string teamBurstEffectTeamQIRA = "/api/quest_battle/debug_set_team_burst_effect?teamBurstEffectMstId=600";

    public static void EnemyHpOneDebug() => Post<QuestBattleChangeAiModeReq, QuestBattleChangeAiModeRes>(setHpValueUrl);
    public static void EnemyHpOverDebug() => Post<QuestBattleChangeAiModeReq, QuestBattleChangeAiModeRes>(enemyHpOver);
    public static void AllAttackDebug() => Post<QuestBattleDebugAllAttackReq, QuestBattleDebugAllAttackRes>(allAttackUrl);
    public static void RecoverSpDebug() => Post<QuestBattleDebugRecoverSpReq, QuestBattleDebugRecoverSpRes>(recoverSpUrl);

    /// <summary>
    /// The caller passes the side as a plain number, cast from SideType, because it goes into the
    /// address as text.
    /// </summary>
    public static void WaitingAiActionDebug(int userSide) => Post<QuestBattleDebugWaitingAiReq, QuestBattleDebugWaitingAiRes>(
        waitingAiActionUrl.Filled(userSide));

    public static void AllPlayerDeadDebug() => Post(allPlayerDead);
    public static void AllPlayerHp1Debug() => Post(allPlayerHp1);
    public static void QuestClearDebug() => Post(questClear);
    public static void QuestBattleEnd() => Post(questBattleEnd);
    public static void TeamBurstGaugeMax() => Post(teamBurstGaugeMax);
    public static void TeamBurstEffectTeamRowan() => Post(teamBurstEffectTeamRowan);
    public static void TeamBurstEffectTeamCedar() => Post(teamBurstEffectTeamCedar);
    public static void TeamBurstEffectTeamLinden() => Post(teamBurstEffectTeamLinden);
    public static void TeamBurstEffectTeamMaple() => Post(teamBurstEffectTeamMaple);
    public static void TeamBurstEffectTeamWillow() => Post(teamBurstEffectTeamWillow);
    public static void TeamBurstEffectTeamQIRA() => Post(teamBurstEffectTeamQIRA);
    [Spare] public static void TeamBurstEffectSpeedUp() => Post(teamBurstEffectTeamMaple);

    /// <summary>
    /// For the commands that need no types of their own; the address alone tells them apart.
    /// </summary>
    static void Post(string url) => Post<QuestBattleDebugReq, QuestBattleDebugRes>(url);

    /// <summary>
    /// The new() constraint lets this method make the request itself. Nothing handles the reply, so
    /// a success passes silently. The controller is looked up when the errors arrive, not when the
    /// call is made, and without one they are dropped.
    /// </summary>
    static void Post<Req, Res>(string url) where Req : class, new() where Res : class, new() =>
        FeatureApi.Post<Req, Res>(url, new(), null, errors => BaseController.Instance?.OnShowErrorPopup(errors));
}

/// <summary>
/// Empty, but needed: the generic Post takes its request and response as types, and both must be
/// classes it can create.
/// </summary>
public sealed class QuestBattleDebugReq : AppReqBase;
public sealed class QuestBattleDebugRes : AppResBase;
public sealed class QuestBattleDebugAllAttackReq : AppReqBase;
public sealed class QuestBattleDebugAllAttackRes : AppResBase;
public sealed class QuestBattleDebugWaitingAiReq : AppReqBase;
public sealed class QuestBattleDebugWaitingAiRes : AppResBase;
public sealed class QuestBattleDebugRecoverSpReq : AppReqBase;
public sealed class QuestBattleDebugRecoverSpRes : AppResBase;
