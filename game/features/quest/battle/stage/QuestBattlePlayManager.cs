using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Duzoru.View.QuestBattle;
using Engine;
using LumoCommon;
using static Duzoru.Config.QuestBattle.ActionDetailFlag;

namespace Duzoru.Manager.QuestBattle;

/// <summary>Turns what the server says has happened into acts for the figures. It changes no model.</summary>
public sealed class QuestBattlePlayManager : SceneSingleton<QuestBattlePlayManager>
{
    const float StopFadeTime = 0.5f;

    [Authored] Node enemySkeletonContainer = null!;

    public void OnUserAct(QuestBattleUserActRes userActRes)
    {
        if (userActRes.influence.Length == 0) return;
        QuestBattleUiManager.Instance!.SetCurrentComboCount(userActRes.comboCount);
        var acts = userActRes.influence.GroupBy(record => record.questHistoryId).Select(BuildActionData).OfType<ActionData>().ToList();
        foreach (var act in acts) QuestBattleActionBehaviour.Instance?.InterpretUserAct(act);
    }

    /// <summary>Folds the records of one act: each receiver gets at most one hit, one heal and one change of levels.</summary>
    public ActionData? BuildActionData(IEnumerable<QuestBattleUserActInfluenceData>? group)
    {
        if (group?.FirstOrDefault() is not { } first) return null;
        var act = new ActionData
        {
            QuestHistoryId = first.questHistoryId,
            ActionUserId = first.actionUserId,
            ActionUserSide = (SideType)first.actionGuildDataId,
            CardMstId = first.cardMstId,
            SkillMstId = first.skillMstId,
        };
        foreach (var record in group) Fold(act, record);
        foreach (var detail in act.ActionDetailDataList)
        {
            if (detail.ActionDetailFlag == AttackBuff)
            {
                detail.ActionDetailFlag = KindOfChange(detail);
                detail.Killed = false;
            }
            // the victim falls when this blow is seen to land, not when the next push tells of it
            else if (detail is { ActionDetailFlag: Damage, Killed: true })
                QuestBattleCharacterManager.Instance?.GetTarget(detail)?.SetSlayerUserId(act.ActionUserId);
        }
        return act;
    }

    /// <summary>The shadows turn to stone, and stand still once they have.</summary>
    public void PlayEnemyStopEffect() => TurnShadows(stopped: true);

    public void StopEnemyStopEffect() => TurnShadows(stopped: false);

    protected override void OnStarted() => QuestBattleCharacterManager.Instance!.Setup();

    static void Fold(ActionData act, QuestBattleUserActInfluenceData record)
    {
        var side = (SideType)record.receivedGuildDataId;
        var kind = (ActionFlag)record.actionFlag;
        // both kinds of level gather in one detail, which gets its own flag when all are in
        var flag = kind switch
        {
            ActionFlag.Damage => Damage,
            ActionFlag.Recovery => Recovery,
            ActionFlag.AttackBuff or ActionFlag.DefenceBuff => AttackBuff,
            _ => None,
        };
        if (flag == None) return;
        var detail = act.ActionDetailDataList.Find(known =>
            known.TargetSide == side && known.TargetUserId == record.receivedUserId && known.ActionDetailFlag == flag);
        if (detail != null && flag == Recovery) return;

        detail ??= act.AddActionDetailData(side, record.receivedUserId, flag, 0, record.beforeHp, record.killed);
        if (kind == ActionFlag.DefenceBuff) detail.SubActionValue += record.actionValue;
        else detail.ActionValue += record.actionValue;
    }

    static ActionDetailFlag KindOfChange(ActionDetailData detail) => (detail.ActionValue, detail.SubActionValue) switch
    {
        ( > 0, > 0) => AttackBuffDefenceBuff,
        ( > 0, < 0) => AttackBuffDefenceDebuff,
        ( < 0, > 0) => AttackDebuffDefenceBuff,
        ( < 0, < 0) => AttackDebuffDefenceDebuff,
        (_, > 0) => DefenceBuff,
        (_, < 0) => DefenceDebuff,
        ( < 0, _) => AttackDebuff,
        _ => AttackBuff,
    };

    void TurnShadows(bool stopped)
    {
        foreach (var shadow in enemySkeletonContainer.FindAllDown<SkeletonEnemy>())
            shadow.TurnToStone(stopped ? 1 : 0, StopFadeTime).OnComplete(stopped ? shadow.PauseMotion : shadow.ResumeMotion);
    }
}
