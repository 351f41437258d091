/*
 * Plays a coach's own part in the battle, as coroutines that the action queue runs. An act
 * registers its health changes, hooks callbacks to the animator and sends the coach out and back
 * through StepOutAndBack; the attack event in her clip starts the hit sequence. A blow plays a
 * flinch and, if it killed, queues the fall as an action of its own. StandUp is shared by the
 * revival and by an act that finds its coach still lying.
 */
using System.Collections;
using Duzoru.Data.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.View.Battle;
using Engine;

namespace Duzoru.View.QuestBattle;

// A coach acts, is hit, falls and rises.
public sealed partial class QuestBattleActionBehaviour
{
    /// <summary>
    /// The pause in seconds between the start of a flinch and the queueing of a fall.
    /// </summary>
    const float FlinchTime = 0.5f;

    public IEnumerator ActionPlayerAction(BattleActionExecParam param)
    {
        var act = (ActionData)param.Args[0];
        if (Find(act.ActionUserSide, act.ActionUserId) is not QuestBattleCharacterPlayer coach) yield break;
        // Comes before the first wait, since the indices stored here are what the landing hits use
        // later to move the bars.
        EntryActionHpVariationData(act);
        if (coach.IsDeadStatus())
        {
            // the act has overtaken the coach's revival, or her fall the act
            if (coach.Member.IsDead())
            {
                yield return PlayerSkeletonAnimatorEventOnAction(act);
                yield break;
            }
            StandUp(coach);
        }

        var (moved, landed) = (false, false);
        var grade = GradeOf(act.CardMstId);
        coach.SetIntegerToAnimator(AvatarMotionFlag.SkillRank, grade);
        // Each grade has its own attack state, counted from SkillAttack1: grade 1 waits for the
        // end of that state, grade 3 for the one two further on.
        coach.RegistExitAnimationStateCallback(CharacterState.SkillAttack1 + (grade - 1), () => moved = true);
        // Only the first attack event counts; a second in the same clip would show every hit
        // again. The hits run as their own routine, so the coach can walk home while they are
        // still being shown.
        coach.RegistSkeletonAnimatorEventOnAttack(() =>
        {
            if (!landed) Run(PlayerSkeletonAnimatorEventOnAction(act));
            landed = true;
        });
        try { yield return StepOutAndBack(coach, () => moved && landed); }
        finally
        {
            // Without an attack event the bars would hold still and the victims would stay marked,
            // so Abandon settles them. StopAll clears Enabled first, and then nothing needs
            // settling.
            if (Enabled && !landed) Abandon(act);
            if (coach.IsAlive())
            {
                coach.ClearExitAnimationStateCallback();
                coach.ClearSkeletonAnimatorEventOnAttack();
                coach.ResetMotionFlags();
                // StepOutAndBack sets this trigger; taking it back keeps an unused one from
                // leaking into the next act.
                coach.CharacterAnimator.ResetTrigger(nameof(AvatarMotionTrigger.MoveEnd));
                BringHome(coach);
            }
        }
    }

    public IEnumerator ActionPlayerDamage(BattleActionExecParam param)
    {
        var blow = (ActionDetailData)param.Args[0];
        if (Characters.GetTarget(blow) is not { } coach) yield break;
        if (coach.IsOwn) Camera.Punch();
        coach.PlayDamageMotion();
        yield return Wait.Seconds(FlinchTime);
        // The fall goes through the queue rather than being played here, so it is judged and
        // ordered like other actions.
        if (blow.Killed) Enqueue(QuestActionType.ActionPlayerDead, blow.TargetSide, blow.TargetUserId);
    }

    public IEnumerator ActionPlayerDead(BattleActionExecParam param)
    {
        if (OwnerOf(param) is not QuestBattleCharacterPlayer coach) yield break;
        coach.ResetSlayerUserId();
        coach.ResetMotionFlags();
        coach.EyeClose();
        coach.SetFlagToAnimator(AvatarMotionFlag.Dead);
        coach.StatusPartsView?.StatusUpdateNow();
    }

    public IEnumerator ActionPlayerRevive(BattleActionExecParam param)
    {
        // every push that finds the coach lying asks for this
        if (OwnerOf(param) is not QuestBattleCharacterPlayer coach || !coach.IsDeadStatus()) yield break;
        var effect = StandUp(coach);
        yield return Wait.Until(() => Effect.IsOver(effect));
    }

    IEnumerator StepOutAndBack(QuestBattleCharacterPlayer coach, Func<bool> hasSung)
    {
        // Read once, so that the way out and the way back use the same pace even if the setting
        // changes between them.
        var hurried = Ui.IsPlayAttackSpeedUpEffect;
        var place = RandamaizePositionX(coach.CharacterSlotView.OneStep(coach.DefaultPosition));
        if (coach.IsOwn) Camera.FocusPosition(place, cameraDefaultMoveDuration, cameraDefaultFocusDuration, isAutoBack: true);
        yield return Hesitate();

        coach.SetFlagToAnimator(AvatarMotionFlag.Action);
        yield return Walk(coach, place, hurried ? battleConfig.ActionOutboundDurationShort : battleConfig.ActionOutboundDuration);
        yield return Wait.Seconds(battleConfig.ActionAttackChargeTime);

        coach.SetFlagToAnimator(AvatarMotionFlag.Skill1);
        coach.SetTriggerToAnimator(AvatarMotionTrigger.MoveEnd);
        // The song is over when the attack state has been left and the hit has landed, in either
        // order. A coach who leaves the stage ends the wait as well.
        yield return Wait.Until(() => hasSung() || !coach.IsAlive());
        yield return Wait.Seconds(battleConfig.ActionAttackAfterWaitTime);

        coach.ResetMotionFlags();
        var back = hurried ? battleConfig.ActionInboundDurationShort : battleConfig.ActionInboundDuration;
        yield return Walk(coach, coach.DefaultPosition, back);
    }

    /// <summary>
    /// Returns the effect so that the caller can choose: the revival waits for it to end, a late
    /// act carries on at once.
    /// </summary>
    static Effect? StandUp(QuestBattleCharacterPlayer coach)
    {
        coach.ResetMotionFlags();
        coach.EyeOpen();
        coach.UnSetFlagToAnimator(AvatarMotionFlag.Dead);
        coach.StatusPartsView?.StatusUpdateNow();
        BattleSounds.Play(sounds => sounds.SeRecovery);
        return Resources.ReviveEffect[0].ShowOn(coach.Node).Get<Effect>();
    }
}
