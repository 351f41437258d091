using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.View.Avatar;
using Duzoru.View.Battle;
using Duzoru.View.GvgBattle;
using Duzoru.View.QuestBattle;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.Character;

/// <summary>One member on the stage. She shows what the server has decided, each thing in its turn. Here: who she is, and where.</summary>
public sealed partial class GvgCharacterActionView : BattleActionBehaviour
{
    public const string BodyName = "SkeletonCharacter";

    const float actionMoveTime = 0.5f, actionMoveBackTime = 0.5f, actionMoveCommonTime = 0.5f;

    SkeletonAvatar skeletonAvatar = null!;
    SkeletonFigure meshRenderer = null!;
    SkeletonAnimatorEvents skeletonAnimatorEvents = null!;
    Tween? walk;

    public int UserId { get; set; }
    public int MemberRank { get; set; }
    public int RoleType { get; set; } = 1;
    public int StandPositionNumber { get; set; }
    public CharacterPositionMap StandMapNumber { get; set; }
    public bool IsOwn { get; set; }
    public bool IsOurSide { get; set; }
    public bool IsFront { get; set; }
    public Animator Animator { get; private set; } = null!;

    /// <summary>Where the member stands between her acts. The recovery room has numbered spots for the front row only.</summary>
    public Vector3 Home => StandMapNumber == CharacterPositionMap.Recovery && !IsFront && Members.FindByUserId(UserId) is { } member
        ? GvgBattlePlayManager.Instance!.GetStandPosition(StandMapNumber, member)
        : GvgCharactorPositionManager.Instance.GetStandPosition(IsOwn, StandMapNumber, StandPositionNumber);

    SideType Side => IsOurSide ? SideType.Lhs : SideType.Rhs;

    /// <summary>Once the avatar is ready.</summary>
    public void Init()
    {
        var skeletonUnit = Node.Find(BodyName)!;
        Animator = skeletonUnit.Get<Animator>()!;
        meshRenderer = skeletonUnit.Get<SkeletonFigure>()!;
        skeletonAvatar = skeletonUnit.Get<SkeletonAvatar>()!;
        skeletonAnimatorEvents = Node.FindDown<SkeletonAnimatorEvents>()!;
        SetBasicAnimatorFlags();
        ModifyDisplaySortingOrderByPosition(Node);
    }

    public void ResetMemberData()
    {
        if (Members.FindByUserId(UserId) is not { } member) return;
        StandPositionNumber = member.MemberRank;
        MemberRank = member.MemberRank;
        RoleType = member.RoleType;
        IsFront = member.IsFront();
        IsOwn = member.IsOwn();
        IsOurSide = member.IsOurSide();
        if (Node.ActiveInTree) SetBasicAnimatorFlags();
    }

    public void SetActiveCharacterObject(bool active)
    {
        if (Node.Active == active) return;
        Node.Active = active;
        if (!active) return;
        // the animator has forgotten everything while the figure was hidden, but her face hasn't
        SetBasicAnimatorFlags();
        SetDeadPose(Members.FindByUserId(UserId) is { IsDie: true });
        ResetSlayerUserId();
    }

    public void Show() => meshRenderer.Enabled = true;
    public void Hide() => meshRenderer.Enabled = false;

    public void MovePositionCharacter(Node character, Vector3 toPos, bool isAnimation)
    {
        walk?.Stop();
        if (isAnimation)
        {
            walk = character.MoveToWorld(toPos, actionMoveCommonTime).Ease(Ease.InOutCubic)
                .OnComplete(() => ModifyDisplaySortingOrderByPosition(character));
            return;
        }
        character.WorldPosition = toPos;
        ModifyDisplaySortingOrderByPosition(character);
    }

    /// <summary>Who is higher on the screen stands further back; shadows and marks lie under everybody.</summary>
    public void ModifyDisplaySortingOrderByPosition(Node characterSlot)
    {
        meshRenderer.Order = (int)(characterSlot.WorldPosition.Y * -DisplaySortingOrderValueMag);
        if (characterSlot.Get<CharacterSlotView>() is not { } slot) return;
        slot.SetShadowDisplaySortingOrder(DisplaySortingOrderLowValue);
        slot.SetSelfMakerDisplaySortingOrder(DisplaySortingOrderLowValue);
    }

    /// <summary>Queued under the one who asked for the swap, so that it doesn't wait for this member's own acts.</summary>
    public void ActionSequenceChange(int actionUserId, int receivedUserId, SideType sideType, Vector3 targetPosition)
    {
        var swap = new GvgActionPositionChangeData
        {
            ActionUserId = actionUserId, ReceivedUserId = receivedUserId, MainTargetPosition = targetPosition,
        };
        Enqueue(GvgActionInfo.ActionPlayerPositionChange, sideType, actionUserId, swap);
    }

    protected override void SetInformation()
    {
        tagType = BattleType.GvG;
        actionInfoEnumType = typeof(GvgActionInfo);
    }

    protected override void DoAwake() => ActionManager.Dropped += static entry =>
    {
        if (entry.Args[0] is GvgActionEffectData act) ReleaseTargets(act);
    };

    /// <summary>What happens to a figure while she is hidden would be played long after its time.</summary>
    void Enqueue(GvgActionInfo action, SideType side, int userId, object record)
    {
        if (Node.ActiveInTree) EnqueueAction(action, (int)side, userId, null, record);
    }
}
