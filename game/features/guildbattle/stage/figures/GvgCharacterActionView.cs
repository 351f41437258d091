using System.Numerics;
using Duzoru.Manager.GvgBattle;
using Duzoru.View.Avatar;
using Duzoru.View.Battle;
using Duzoru.View.GvgBattle;
using Duzoru.View.QuestBattle;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.Character;

/// <summary>One member on the stage. She shows what the server has decided, each thing in its turn.</summary>
public sealed partial class GvgCharacterActionView : BattleActionBehaviour
{
    public const string BodyName = "SkeletonCharacter";

    const int Nobody = -1, FloorOrder = -700, OrdersPerUnit = -100;
    const float actionMoveTime = 0.5f;

    static readonly AvatarMotionFlag[] motionFlags =
    [
        AvatarMotionFlag.Action, AvatarMotionFlag.Attack, AvatarMotionFlag.BackAttack, AvatarMotionFlag.Recovery, AvatarMotionFlag.Support,
    ];

    SkeletonAvatar skeletonAvatar = null!;
    SkeletonAnimatorEvents skeletonAnimatorEvents = null!;
    Tween? walk;

    /// <summary>Whose blow is still on its way to fell her. She stands until it has landed.</summary>
    int slayerUserId = Nobody;

    public int UserId { get; set; }
    public int MemberRank { get; private set; }
    public int RoleType { get; private set; } = 1;
    public int StandPositionNumber => MemberRank;
    public CharacterPositionMap StandMapNumber { get; set; }
    public bool IsOwn { get; private set; }
    public bool IsOurSide { get; private set; }
    public bool IsFront { get; private set; }
    public Animator Animator { get; private set; } = null!;
    public CharacterSlotView Slot { get; private set; } = null!;
    public Vector3 Home => GvgCharactorPositionManager.Instance.GetStandPosition(IsOwn, StandMapNumber, StandPositionNumber);

    public void Init()
    {
        (Slot, skeletonAvatar) = (Get<CharacterSlotView>()!, Node.FindDown<SkeletonAvatar>()!);
        (Animator, skeletonAnimatorEvents) = (skeletonAvatar.Node.Get<Animator>()!, skeletonAvatar.Node.Get<SkeletonAnimatorEvents>()!);
        ResetMemberData();
        Slot.ShowShadow();
        Slot.SetActiveSelfMarker(IsOwn);
        Slot.SetShadowDisplaySortingOrder(FloorOrder);
        Slot.SetSelfMakerDisplaySortingOrder(FloorOrder);
    }

    public void ResetMemberData()
    {
        if (Members.FindByUserId(UserId) is not { } member) return;
        (MemberRank, RoleType, IsFront, IsOwn, IsOurSide) =
            (member.MemberRank, member.RoleType, member.IsFront(), member.IsOwn(), member.IsOurSide());
        SetBasicAnimatorFlags();
    }

    public void SetActiveCharacterObject(bool active)
    {
        if (Node.Active == active) return;
        Node.Active = active;
        ResetActionQueue();
        if (!active) return;
        ResetMemberData();
        ResetMotionFlags();
        ResetSlayerUserId();
        ApplyDeadCondition(Members.FindByUserId(UserId) is { IsDie: true }, force: true);
    }

    public void SetBasicAnimatorFlags()
    {
        Animator.SetInt(nameof(AvatarMotionFlag.RoleType), RoleType);
        Animator.SetBool(nameof(AvatarMotionFlag.IsFront), IsFront);
    }

    public void SetFlagToAnimator(AvatarMotionFlag flag) => Animator.SetBool(flag.ToString(), true);
    public void UnSetFlagToAnimator(AvatarMotionFlag flag) => Animator.SetBool(flag.ToString(), false);
    public void SetTriggerToAnimator(AvatarMotionTrigger trigger) => Animator.SetTrigger(trigger.ToString());
    public void ResetMotionFlags() => Array.ForEach(motionFlags, UnSetFlagToAnimator);

    public bool IsDeadStatus() => IsIn(CharacterState.Dead);
    public bool IsDamageMotionModifiableState() => IsIn(CharacterState.Idle) || IsIn(CharacterState.Idle2);

    public void PlayDamagedMotion() => React(AvatarMotionTrigger.Damage);
    public void PlayBuffMotion() => React(AvatarMotionTrigger.Buff);
    public void PlayArtMotion() => React(AvatarMotionTrigger.Art);
    public void PlayFailMotion() => Animator.Play(nameof(CharacterState.QuizFail));

    public void EndFailMotion()
    {
        if (IsIn(CharacterState.QuizFail)) SetTriggerToAnimator(AvatarMotionTrigger.QuizEnd);
    }

    public void MovePositionCharacter(Node character, Vector3 toPos, bool isAnimation)
    {
        walk?.Stop();
        // who is higher on the screen stands further back
        skeletonAvatar.Node.Get<Renderer>()?.Order = (int)(toPos.Y * OrdersPerUnit);
        if (!isAnimation) character.WorldPosition = toPos;
        else walk = character.MoveTo(toPos / character.Parent!.WorldScale, actionMoveTime).Ease(Ease.InOutQuart);
    }

    public void SetSlayerUserId(int userId) => slayerUserId = userId;
    public void ResetSlayerUserId() => slayerUserId = Nobody;

    public void PlayerDeadProcess(int slayerUserId)
    {
        if (IsDeadStatus()) ResetSlayerUserId();
        else if (this.slayerUserId == Nobody || this.slayerUserId == slayerUserId) ApplyDeadCondition(true, force: false);
    }

    public void PlayerRecoveryProcess() => ApplyDeadCondition(false, force: false);

    public void ApplyDeadCondition(bool isDead, bool force)
    {
        if (!force && !(isDead ? IsDamageMotionModifiableState() : IsDeadStatus())) return;
        ResetSlayerUserId();
        Animator.SetBool(nameof(AvatarMotionFlag.Dead), isDead);
        if (isDead) skeletonAvatar.EyeClose();
        else skeletonAvatar.EyeOpen();
    }

    public void ActionRevive()
    {
        ApplyDeadCondition(false, force: true);
        EffectView(Resources.ReviveEffect[0], AttackPattern.Heal, 0, Node.WorldPosition);
    }

    protected override void SetInformation() => (tagType, actionInfoEnumType) = (BattleType.GvG, typeof(GvgActionInfo));

    bool IsIn(CharacterState state) => Animator.State().Is(state.ToString());

    void React(AvatarMotionTrigger trigger)
    {
        if (IsDamageMotionModifiableState()) SetTriggerToAnimator(trigger);
    }
}
