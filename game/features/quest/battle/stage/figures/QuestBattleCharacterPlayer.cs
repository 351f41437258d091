/*
 * Runs a coach on the stage through her animator: flags, integers and triggers go in, and the name
 * of the current state comes back to tell whether she is idle or dead. CreateMember copies the
 * shared skeleton into the slot, sets up the animator, and then waits for her pictures. Requests
 * to the animator go through Living, so they do nothing once it is gone, but CreateMember must
 * have set it first.
 */
using System.Collections;
using System.Numerics;
using Duzoru.AssetBundle;
using Duzoru.Config.Battle;
using Duzoru.Model.QuestBattle;
using Duzoru.Util;
using Duzoru.View.Avatar;
using Duzoru.View.Battle;
using Engine;
using static Duzoru.View.Battle.AvatarMotionFlag;

namespace Duzoru.View.QuestBattle;

/// <summary>A coach, shown as her favourite member. Her animator's state tells how she is.</summary>
public sealed class QuestBattleCharacterPlayer : QuestBattleCharacterBase
{
    const string skeletonCharactarObjectName = "SkeletonPlayer";

    /// <summary>Those of one act; being down and where the coach stands outlast it.</summary>
    static readonly AvatarMotionFlag[] motionFlags =
        [AvatarMotionFlag.Action, Walk, Dash, Attack, BackAttack, Recovery, Support, Skill1, Skill2, QuizResult];

    SkeletonAvatar skeletonAvatar = null!;

    public Animator CharacterAnimator { get; private set; } = null!;

    /// <summary>An act that is cut short tidies up after the coach, also when she has left meanwhile.</summary>
    Animator? Living => CharacterAnimator.IsAlive() ? CharacterAnimator : null;

    public override IEnumerator CreateMember(QuestBattleMemberModel memberModel, Action? callback)
    {
        Stand(memberModel, $"OwnTeam{memberModel.MemberRank}");
        var body = Resources.CharacterSkeleton.Copy(Node);
        body.Name = skeletonCharactarObjectName;
        body.Position = Vector3.Zero;
        body.Scale = new(BattleConfig.CharacterSkeletonSize);
        CharacterAnimator = body.Get<Animator>()!;
        skeletonAvatar = body.Get<SkeletonAvatar>()!;
        // CharacterAnimator has to be assigned by now, since this call reaches it through Living.
        SetIntegerToAnimator(AvatarMotionFlag.RoleType, memberModel.RoleType);
        skeletonAvatar.isLeft = false;
        skeletonAvatar.SetAnimatorLayerWeight(0, 1);
        skeletonAvatar.SetBlankStateForAllLayer();
        skeletonAvatar.AnimatorPlay("Entry", 0, 0);
        SetFlagToAnimator(IsFront);
        // Done before the wait, so the slot already has its figure and status bar while the
        // pictures load.
        Wear(body);
        // The wait is bounded by Pictures.Patience, so slow pictures cannot hold up the callback
        // for good.
        yield return Together.AwaitAtMost(Pictures.Patience,
            done => skeletonAvatar.Setup(memberModel.FavoriteQiraMember1, memberModel.CurrentCostumeMstId, done));
        callback?.Invoke();
    }

    /// <summary>
    /// Without a living animator the answer is false, so such a coach counts as neither idle nor
    /// dead.
    /// </summary>
    public bool IsMotionState(string status) => Living?.State().Is(status) == true;

    public override bool IsDeadStatus() => IsMotionState(StrCharacterStateDead);

    /// <summary>
    /// Both idle states count, so a coach in Idle2 can flinch or fall just as in Idle.
    /// </summary>
    public override bool IsDamageMotionModifiableState() => IsMotionState(StrCharacterStateIdle) || IsMotionState(StrCharacterStateIdle2);

    /// <summary>Whether the coach can fall now, or else whether she can rise.</summary>
    public bool IsDeadMotionModifiableState(bool isDead) => isDead ? IsDamageMotionModifiableState() : IsDeadStatus();

    public override void PlayDamageMotion()
    {
        // In any other state the request is dropped and the trigger isn't set.
        if (IsDamageMotionModifiableState()) SetTriggerToAnimator(AvatarMotionTrigger.Damage);
    }

    /// <summary>
    /// The enum member's name is the animator's parameter name, so renaming one without the other
    /// breaks the link; the same holds for integers and triggers.
    /// </summary>
    public void SetFlagToAnimator(AvatarMotionFlag flag) => Living?.SetBool(flag.ToString(), true);
    public void UnSetFlagToAnimator(AvatarMotionFlag flag) => Living?.SetBool(flag.ToString(), false);
    public void SetIntegerToAnimator(AvatarMotionFlag flag, int value) => Living?.SetInt(flag.ToString(), value);
    public void SetTriggerToAnimator(AvatarMotionTrigger trigger) => Living?.SetTrigger(trigger.ToString());
    /// <summary>
    /// Clears only the flags listed in motionFlags, so IsFront, set at creation, is left as it is.
    /// </summary>
    public void ResetMotionFlags() => Array.ForEach(motionFlags, UnSetFlagToAnimator);
    public void PlayDirectMotion(string motionName) => Living?.Play(motionName);

    public override void SetAnimationSpeed(float speed) => Living?.Speed = speed;

    public void EyeOpen() => skeletonAvatar.EyeOpen();
    public void EyeClose() => skeletonAvatar.EyeClose();

    public override Node? GetBoneTransform(string boneName) => skeletonAvatar.GetBoneTransform(boneName);
}
