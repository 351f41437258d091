/*
 * Drives the figure's animator through enum member names, which must therefore match its
 * parameters, triggers and states letter for letter. Motions start in two ways: Play jumps
 * straight to a state and needs only an active node, while React sets a trigger, and only from one
 * of the two idle states. Every question about her state is answered no while she is hidden, so a
 * hidden figure counts as neither dead nor idle.
 */
using Duzoru.View.Battle;

namespace Duzoru.View.Character;

// What a figure tells her animator, and asks of it.
public sealed partial class GvgCharacterActionView
{
    const string StrCharacterStateDead = nameof(CharacterState.Dead);
    const string StrCharacterStateIdle = nameof(CharacterState.Idle), StrCharacterStateIdle2 = nameof(CharacterState.Idle2);

    /// <summary>
    /// What ResetMotionFlags clears. RoleType and IsFront are left out because they say who she is,
    /// not what she is doing, and must outlast a reset.
    /// </summary>
    static readonly AvatarMotionFlag[] motionFlags =
    [
        AvatarMotionFlag.Action, AvatarMotionFlag.Attack, AvatarMotionFlag.BackAttack, AvatarMotionFlag.Recovery, AvatarMotionFlag.Support,
        AvatarMotionFlag.Skill1, AvatarMotionFlag.Skill2, AvatarMotionFlag.Walk, AvatarMotionFlag.Dash,
    ];

    public void SetIntegerToAnimator(AvatarMotionFlag flag, int value) => Animator.SetInt(flag.ToString(), value);
    public void SetFlagToAnimator(AvatarMotionFlag flag) => Animator.SetBool(flag.ToString(), true);
    public void UnSetFlagToAnimator(AvatarMotionFlag flag) => Animator.SetBool(flag.ToString(), false);
    public bool GetBoolToAnimator(AvatarMotionFlag flag) => Animator.GetBool(flag.ToString());
    public void SetTriggerToAnimator(AvatarMotionTrigger trigger) => Animator.SetTrigger(trigger.ToString());

    public void SetBasicAnimatorFlags()
    {
        SetIntegerToAnimator(AvatarMotionFlag.RoleType, RoleType);
        Animator.SetBool(nameof(AvatarMotionFlag.IsFront), IsFront);
    }

    public void ResetMotionFlags()
    {
        foreach (var flag in motionFlags) UnSetFlagToAnimator(flag);
    }

    /// <summary>
    /// Asks the animator, not the model: a member who is dead in the model isn't dead here until
    /// her animator is in that state.
    /// </summary>
    public bool IsDeadStatus() => IsIn(StrCharacterStateDead);
    public bool IsDamageMotionModifiableState() => IsIn(StrCharacterStateIdle) || IsIn(StrCharacterStateIdle2);

    public void PlayDamagedMotion() => React(AvatarMotionTrigger.Damage);
    [Spare] public void PlayBuffMotion() => React(AvatarMotionTrigger.Buff);
    public void PlayArtMotion() => Play(CharacterState.Art);
    public void PlayFailMotion() => Play(CharacterState.QuizFail);

    /// <summary>Only for one who grieves: a trigger that nothing uses up would cut her next grief short.</summary>
    public void EndFailMotion()
    {
        if (IsIn(nameof(CharacterState.QuizFail))) SetTriggerToAnimator(AvatarMotionTrigger.QuizEnd);
    }

    [Spare] public void AttackMoveEnd() => SetTriggerToAnimator(AvatarMotionTrigger.MoveEnd);
    [Spare] public void CastingMoveEnd() => SetTriggerToAnimator(AvatarMotionTrigger.MoveEnd);

    bool IsIn(string state) => Node.ActiveInTree && Animator.State().Is(state);

    void Play(CharacterState state)
    {
        if (Node.ActiveInTree) Animator.Play(state.ToString());
    }

    void React(AvatarMotionTrigger trigger)
    {
        // In any other state the trigger is dropped, not kept for later, so a hit in the middle of
        // an act shows no flinch.
        if (IsDamageMotionModifiableState()) SetTriggerToAnimator(trigger);
    }
}
