/*
 * Connects the buttons of a debug panel to calls that change the running battle. Nearly all
 * handlers pass straight on to QuestBattleDebugApi and keep no state; the stage's initialisation
 * goes to QuestBattleApi, and the reload runs inside the game. On creation the panel is hidden,
 * and the whole node goes unless debugging is enabled.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.QuestBattle.QuestBattleFsm;
using Duzoru.Net.Http.QuestBattle;
using Engine;
using LumoCommon.Util;

namespace Duzoru.View.QuestBattle;

/// <summary>A developer's hand in the running battle. A player's game removes it.</summary>
public sealed class QuestDebugCanvasView : Component
{
    /// <summary>
    /// Only this inner panel is shown and hidden, so the button that opens it must lie outside it.
    /// </summary>
    [Authored] Node debugPanel = null!;

    public void OnDebugMenuShowButton() => debugPanel.Active = !debugPanel.Active;

    public void OnSetEnemyhpOne() => QuestBattleDebugApi.EnemyHpOneDebug();
    public void OnSetEnemyOverHpOne() => QuestBattleDebugApi.EnemyHpOverDebug();
    /// <summary>
    /// True stands for the left side, which the players hold, and false for the right.
    /// </summary>
    public void OnAiWaiting(bool isPlayer) => QuestBattleDebugApi.WaitingAiActionDebug((int)(isPlayer ? SideType.Lhs : SideType.Rhs));
    public void OnRecoverSpMax() => QuestBattleDebugApi.RecoverSpDebug();
    public void OnAllAttack() => QuestBattleDebugApi.AllAttackDebug();
    public void OnAllPlayerDead() => QuestBattleDebugApi.AllPlayerDeadDebug();
    public void OnAllPlayerHp1() => QuestBattleDebugApi.AllPlayerHp1Debug();
    public void OnQuestClear() => QuestBattleDebugApi.QuestClearDebug();
    public void OnQuestEnd() => QuestBattleDebugApi.QuestBattleEnd();
    public void OnQuestTeamBurstFull() => QuestBattleDebugApi.TeamBurstGaugeMax();
    public void OnQuestInit() => QuestBattleApi.InitializeStageForDebug(_ => Log.Debug("InitializeStage"), null);
    /// <summary>
    /// The reload is a routine of the exit state, so that state must be in the world when the
    /// button is pressed.
    /// </summary>
    public void OnReload() => Run(World.Find<QuestBattleStageExitFsm>()!.ReloadQuestBattleController());

    /// <summary>The battle's own menu does that.</summary>
    [Spare] public void OnQuestRetire() { }

    public void OnTeamBurstEffectRowan() => QuestBattleDebugApi.TeamBurstEffectTeamRowan();
    public void OnTeamBurstEffectCedar() => QuestBattleDebugApi.TeamBurstEffectTeamCedar();
    public void OnTeamBurstEffectLinden() => QuestBattleDebugApi.TeamBurstEffectTeamLinden();
    public void OnTeamBurstEffectMaple() => QuestBattleDebugApi.TeamBurstEffectTeamMaple();
    public void OnTeamBurstEffectWillow() => QuestBattleDebugApi.TeamBurstEffectTeamWillow();
    public void OnTeamBurstEffectQIRA() => QuestBattleDebugApi.TeamBurstEffectTeamQIRA();

    protected override void OnCreated()
    {
        // Closed first, so the first press of the menu button opens it.
        debugPanel.Active = false;
        if (!PlatformUtil.IsDebugEnable()) Node.Destroy();
    }
}
