using System.Collections;
using System.Numerics;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.View.Battle;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.Character;

// What a member does herself: out from her place, the deed with its hit, and home again.
public sealed partial class GvgCharacterActionView
{
    const float characterActionPerDelay = 0.2f, AfterBlowTime = 0.2f;
    const float cameraDefaultMoveDuration = 0.3f, cameraDefaultFocusDuration = 0.5f;

    bool isHitDue;

    /// <summary>Sooner than <see cref="IsDeadStatus"/>, which waits for the animator.</summary>
    bool IsDown => GetBoolToAnimator(AvatarMotionFlag.Dead);

    public IEnumerator ActionPlayerAttack(BattleActionExecParam param) => Perform(param, Attack);
    public IEnumerator ActionPlayerSiegeAttack(BattleActionExecParam param) => Perform(param, Strike);
    public IEnumerator ActionPlayerBuffDebuff(BattleActionExecParam param) => Perform(param, Support);

    public IEnumerator ActionPlayerRecovery(BattleActionExecParam param)
    {
        // in the recovery room, raising somebody has a cut-in of its own
        if (!OwnGuild.IsBesieged) yield return Perform(param, Heal);
    }

    public IEnumerator ActionPlayerPositionChange(BattleActionExecParam param) =>
        Walk(((GvgActionPositionChangeData)param.Args[0]).MainTargetPosition, actionMoveCommonTime);

    public void RegistSkeletonAnimatorEventOnAttack(GvgActionEffectData actionData) =>
        skeletonAnimatorEvents.OnAttackEvent = () => SkeletonAnimatorEventOnAttack(actionData);

    public void ClearSkeletonAnimatorEventOnAttack() => skeletonAnimatorEvents.OnAttackEvent = null;

    IEnumerator Attack(GvgActionEffectData act)
    {
        EntryActionHpVariationData(act);
        yield return Strike(act);
        PlaySkillSubEffect(act);
    }

    IEnumerator Strike(GvgActionEffectData act)
    {
        yield return StartDelay();
        var (flag, state) = (act.IsOwnerCharacterFront, RoleType) switch
        {
            (false, _) => (AvatarMotionFlag.BackAttack, CharacterState.BackAttack),
            (_, 2) => (AvatarMotionFlag.Attack, CharacterState.Attack2),
            (_, 3) => (AvatarMotionFlag.Attack, CharacterState.Attack3),
            _ => (AvatarMotionFlag.Attack, CharacterState.Attack1),
        };
        yield return StepOut(act, flag);
        GvgBattleUiManager.Instance?.UpdateOwnGuildComboCount();
        yield return PlayMotion(act, state);
        yield return Wait.Seconds(AfterBlowTime);
    }

    IEnumerator Support(GvgActionEffectData act)
    {
        yield return StartDelay();
        yield return StepOut(act, AvatarMotionFlag.Support);
        yield return PlayMotion(act, CharacterState.Buffer1);
        PlaySkillSubEffect(act);
    }

    IEnumerator Heal(GvgActionEffectData act)
    {
        EntryActionHpVariationData(act);
        yield return StepOut(act, AvatarMotionFlag.Recovery);
        yield return PlayMotion(act, CharacterState.Recovery1);
        PlaySkillSubEffect(act);
    }

    /// <summary>The deed and the way back. Cut off by its time limit, or because the figure is hidden, it leaves her at home too.</summary>
    IEnumerator Perform(BattleActionExecParam param, Func<GvgActionEffectData, IEnumerator> deed)
    {
        var act = (GvgActionEffectData)param.Args[0];
        var isCut = true;
        try
        {
            yield return deed(act);
            ResetMotionFlags();
            // asked only now: the member may have changed rows since she set out
            yield return Walk(Home, actionMoveBackTime);
            isCut = false;
        }
        finally
        {
            if (Animator.IsAlive()) EndMotion(act, isCut);
        }
    }

    void EndMotion(GvgActionEffectData act, bool isCut)
    {
        ClearExitAnimationStateCallback();
        ClearSkeletonAnimatorEventOnAttack();
        ReleaseTargets(act);
        if (isCut) MovePositionCharacter(Node, Home, isAnimation: false);
        if (!Node.ActiveInTree) return;
        ResetMotionFlags();
        Animator.ResetTrigger(nameof(AvatarMotionTrigger.MoveEnd));
    }

    /// <summary>The acts of one tick would otherwise all begin in the same frame.</summary>
    IWait StartDelay() => Wait.Seconds(World.Dice.Next(3) * characterActionPerDelay);

    IEnumerator StepOut(GvgActionEffectData act, AvatarMotionFlag motion)
    {
        SetFlagToAnimator(AvatarMotionFlag.Action);
        SetFlagToAnimator(motion);
        if (IsOwn)
        {
            GvgBattleStageCameraManager.Instance?.FocusPosition(
                act.MainTargetPosition, cameraDefaultMoveDuration, cameraDefaultFocusDuration);
        }
        if (!IsDown) yield return Walk(act.MainTargetPosition, actionMoveTime);
    }

    IEnumerator PlayMotion(GvgActionEffectData act, CharacterState state)
    {
        var isOver = false;
        isHitDue = true;
        RegistExitAnimationStateCallback(state, () => isOver = true);
        RegistSkeletonAnimatorEventOnAttack(act);
        if (!IsDown) SetTriggerToAnimator(AvatarMotionTrigger.MoveEnd);
        while (!isOver && !IsDown) yield return null;
        // the member has fallen, or her art has broken the motion off: the server has counted the hit all the same
        if (isHitDue) SkeletonAnimatorEventOnAttack(act);
    }

    /// <summary>Also ends when another walk takes its place.</summary>
    IEnumerator Walk(Vector3 to, float seconds)
    {
        walk?.Stop();
        var move = walk = Node.MoveToWorld(to, seconds).Ease(Ease.InOutQuart);
        while (!move.Ended) yield return null;
    }
}
