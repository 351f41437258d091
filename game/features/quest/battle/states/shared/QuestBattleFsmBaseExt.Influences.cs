/*
 * Applies what the server reports to the members' data, and queues the matching falls, revivals
 * and burst effects for the stage. The two are separate steps: influence records change the data,
 * while a figure falls or rises only when a dead or recovery call queues it on
 * Controller.ActionBehaviour. The slayer kept by a figure decides whether its death waits for a
 * blow still to be shown. Lasting burst effects are compared with the HUD's flags, so a repeated
 * push doesn't start them again.
 */
using System.Collections;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Duzoru.View.QuestBattle;
using Engine;
using static Duzoru.Controller.QuestBattle.QuestBattleFsm.QuestBattleFsmBase;
using static Duzoru.View.QuestBattle.QuestBattleActionBehaviour.QuestActionType;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

// Keeps snapshot and stage in step with the server: hit points, who stands, and the gifts of a burst.
public static partial class QuestBattleFsmBaseExt
{
    /// <summary>In place of an attacker: a push has told of the death, not a blow.</summary>
    public const int NoAttacker = -1;

    /// <summary>
    /// Records with the same questHistoryId form one act, and acts are applied in the order their
    /// ids first appear: 7, 7, 8 gives an act of two records, then an act of one.
    /// </summary>
    public static void UpdateByInfluence(this QuestBattleFsmBase fsm, IEnumerable<QuestBattleUserActInfluenceData> influences)
    {
        foreach (var act in influences.GroupBy(record => record.questHistoryId)) UpdateByInfluenceEachAction(act);
    }

    /// <summary>
    /// The first record names the actor for the whole act, so the records passed in must share one.
    /// An empty act changes nothing, and an unknown actor drops all of it, whereas an unknown
    /// receiver costs only that record.
    /// </summary>
    public static void UpdateByInfluenceEachAction(IEnumerable<QuestBattleUserActInfluenceData> act)
    {
        if (act.FirstOrDefault() is not { } first) return;
        if (Members.FindByUserIdAndSide(first.actionUserId, (SideType)first.actionGuildDataId) is not { } actor)
        {
            Log.Warning("actor is nothing warning");
            return;
        }
        foreach (var record in act)
        {
            var receiver = Members.FindByUserIdAndSide(record.receivedUserId, (SideType)record.receivedGuildDataId);
            switch ((ActionFlag)record.actionFlag)
            {
                // Must stay first, because the later arms use the receiver without a null check. A
                // flag that no arm names changes nothing.
                case var _ when receiver == null: Log.Warning($"receiver => {record.receivedUserId} does not exist"); break;
                case ActionFlag.Damage: actor.AttackMember(receiver, record.actionValue); break;
                case ActionFlag.Recovery: actor.RecoveryMember(receiver, record.actionValue); break;
                case ActionFlag.AttackBuff: actor.AttackBuff(receiver, record.actionValue); break;
                case ActionFlag.DefenceBuff: actor.DefenceBuff(receiver, record.actionValue); break;
            }
        }
    }

    /// <summary>Lets a coach fall, unless the blow that fells her is still to be seen, or she is busy: the next push asks again.</summary>
    public static void PlayerDeadProcess(this QuestBattleFsmBase fsm, int userId)
    {
        if (Characters.GetCharacterBySideAndUserId(SideType.Lhs, userId) is not QuestBattleCharacterPlayer coach) return;
        // A figure that already lies there has no fall left to play, so only its slayer is
        // forgotten.
        if (coach.IsDeadStatus()) coach.ResetSlayerUserId();
        else if (coach.CompSlayerUser(NoAttacker) != 0 && coach.IsDeadMotionModifiableState(isDead: true))
            Controller.ActionBehaviour.Enqueue(ActionPlayerDead, SideType.Lhs, userId);
    }

    /// <summary>Lets a shadow come apart, unless somebody else's blow is still to do that.</summary>
    public static void EnemyDeadProcess(this QuestBattleFsmBase fsm, int attackerUserId, int userId)
    {
        if (Characters.GetCharacterBySideAndUserId(SideType.Rhs, userId) is not { } shadow) return;
        if (shadow.IsDeadStatus()) shadow.ResetSlayerUserId();
        // Only a figure that still stands gets a death queued; a 0 from CompSlayerUser leaves it
        // to the blow still to come.
        if (shadow.IsDeadStatus() || shadow.CompSlayerUser(attackerUserId) == 0) return;
        shadow.ResetSlayerUserId();
        Controller.ActionBehaviour.Enqueue(ActionEnemyDead, SideType.Rhs, userId);
        if (shadow.StatusPartsView?.IsTargeting == true) Controller.OnTargetEnemyKill(shadow.MemberRank);
    }

    /// <summary>
    /// The callback depends on waitTime alone, not on the queued deaths having finished, so the
    /// time has to be long enough for them.
    /// </summary>
    public static IEnumerator PlayForceEnemyDeadMotion(this QuestBattleFsmBase fsm, Action callback, float waitTime)
    {
        fsm.ClearBeatenShadows();
        yield return Wait.Seconds(waitTime);
        callback();
    }

    /// <summary>The server has gone on to another wave than this one.</summary>
    public static bool IsForceClear(this QuestBattleFsmBase fsm, int waveMstId) => waveMstId != Quest.CurrentWaveMstId;

    /// <summary>
    /// Changes only the data; the figures stay until EnemyDeadProcess queues their end, for
    /// instance through ClearBeatenShadows.
    /// </summary>
    public static void MakeEnemyModelDead(this QuestBattleFsmBase fsm) => Shadows.ForEach(shadow => shadow.Hp = 0);

    /// <summary>Whoever lies on the stage and is alive again gets up.</summary>
    public static void PlayerRecoveryProcess(this QuestBattleFsmBase fsm, IEnumerable<QuestBattleMemberModel> models)
    {
        // IsDead asks the data and IsDeadStatus the figure; a revival is queued only where they
        // disagree. A missing figure gives null, which isn't true, and is skipped.
        foreach (var model in models.Where(model => !model.IsDead()))
            if (Characters.GetCharacterBySideAndUserId(model.Side, model.UserId)?.IsDeadStatus() == true)
                Controller.ActionBehaviour.Enqueue(ActionPlayerRevive, model.Side, model.UserId);
    }

    /// <summary>Starts and stops what shows the effects in force. The HUD's flags remember which are being shown.</summary>
    public static void PlayTeamBurstSubEffect(this QuestBattleFsmBase fsm, QuestBattleTeamBurstHistoryRes res)
    {
        var (burst, ui) = (Burst, Ui);
        // Acts only on a change: with the flag false and the burst true the effect starts, and the
        // next push finds both true and leaves it running.
        if (ui.IsPlayEnemyStopEffect != burst.IsPlayEnemyStop)
        {
            ui.IsPlayEnemyStopEffect = burst.IsPlayEnemyStop;
            if (burst.IsPlayEnemyStop) QuestBattlePlayManager.Instance!.PlayEnemyStopEffect();
            else QuestBattlePlayManager.Instance!.StopEnemyStopEffect();
        }
        if (ui.IsPlayAttackSpeedUpEffect != burst.IsPlayAttackSpeedUp) ShowAttackSpeedUp(burst.IsPlayAttackSpeedUp);
        if (ui.IsPlaySpRecoverySpeedUpEffect != burst.IsPlaySpRecoverySpeedUp)
        {
            ui.IsPlaySpRecoverySpeedUpEffect = burst.IsPlaySpRecoverySpeedUp;
            if (burst.IsPlaySpRecoverySpeedUp) ui.PlaySpGaugeEffect();
            else ui.StopSpGaugeEffect();
        }
        // Only the first influence is checked, and a null or empty list doesn't match. No flag
        // guards this one, so it plays for each push that fits.
        if (res.teamBurstInfluence is [{ actionType: (int)TeamBurstEffectType.HealSpeedUp }, ..])
            QuestBattleTeamBurstManager.Instance!.PlaySubEffectAvatorHealEffect(res.teamBurstInfluence);
    }

    internal static void ClearBeatenShadows(this QuestBattleFsmBase fsm)
    {
        foreach (var shadow in Shadows.Where(shadow => shadow.IsDead())) fsm.EnemyDeadProcess(NoAttacker, shadow.UserId);
    }

    static void ShowAttackSpeedUp(bool isOn)
    {
        Ui.IsPlayAttackSpeedUpEffect = isOn;
        if (isOn)
        {
            Ui.PlayCardUpEffect();
            Ui.SpeedUpDelayTime();
            Characters.QuestBattleLhsCharacterAnimatorSpeedUp();
        }
        else
        {
            Ui.StopCardUpEffect();
            Ui.DefaultDelayTime();
            Characters.QuestBattleLhsCharacterAnimatorDefaultSpeed();
        }
        // Read after the switch above, so that it takes the delay the HUD uses from now on.
        DefaultActionDelay = Ui.ActionDelayTime;
    }
}
