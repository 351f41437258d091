using System.Collections;
using System.Numerics;
using Duzoru.Config.Battle;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Battle;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.QuestBattle;

/// <summary>A coach or a shadow on the stage: a slot, the figure that stands in it, and the bar that goes with both.</summary>
public abstract partial class QuestBattleCharacterBase : Component, IAnimatorStateEnterHandler, IAnimatorStateExitHandler
{
    protected const string StrCharacterStateDead = nameof(CharacterState.Dead);
    protected const string StrCharacterStateIdle = nameof(CharacterState.Idle), StrCharacterStateIdle2 = nameof(CharacterState.Idle2);

    const int Nobody = -1;

    readonly StateCallbacks exits = new();
    int slayerUserId = Nobody;

    /// <summary>As of the figure's creation: good for who she is, not for how she is, since a new snapshot brings new records.</summary>
    protected QuestBattleMemberModel memberModel = null!;

    public int UserId => memberModel.UserId;
    public int MemberRank => memberModel.MemberRank;
    public SideType Side => memberModel.Side;
    public int Kind => memberModel.Kind;
    public int Size => memberModel.Size;
    public int Attribute => memberModel.Attribute;
    public int RoleType => memberModel.RoleType;
    public string Name => memberModel.Name;
    public string SkeletonResourceName => memberModel.SkeletonResourceName;
    public bool IsOwn => memberModel.IsOwn();
    public bool IsOwnSide => memberModel.IsOurSide;
    public bool IsEnemySide => memberModel.IsEnemySide;
    public bool IsEnemyBoss => memberModel.IsBoss;

    /// <summary>How the character is now.</summary>
    public QuestBattleMemberModel Member => QuestBattleMemberModelRepository.Instance.FindByUserIdAndSide(UserId, Side) ?? memberModel;

    [Spare] public Node CharacterTransform => Node;
    [Spare] public Node CharacterSlotObject => Node;
    public CharacterSlotView CharacterSlotView { get; private set; } = null!;
    public QuestCharacterStatusPartsViewBase? StatusPartsView { get; private set; }
    public Node SkeletonObject { get; protected set; } = null!;
    public Vector3 CharacterPosition => Node.WorldPosition;
    public Vector3 DefaultPosition { get; private set; }

    /// <summary>The coach has left the battle, and says goodbye before she goes.</summary>
    public bool IsRetiring { get; set; }

    public bool IsVisible => Node.Scale != Vector3.Zero;

    protected static QuestBattleResourceManager Resources => QuestBattleResourceManager.Instance!;

    public abstract IEnumerator CreateMember(QuestBattleMemberModel memberModel, Action? callback);
    public abstract bool IsDeadStatus();
    public abstract void SetAnimationSpeed(float speed);
    public abstract void PlayDamageMotion();

    /// <summary>Idle, so that flinching interrupts nothing.</summary>
    public abstract bool IsDamageMotionModifiableState();

    /// <summary>An object that stays on a bone; nothing when the figure has no such bone.</summary>
    public abstract Node? GetBoneTransform(string boneName);

    public virtual void RemoveMember()
    {
        if (StatusPartsView != null) QuestBattleUiManager.Instance?.RemoveStatusParts(StatusPartsView);
        if (IsOwnSide) CharacterChatPartsListView.Instance?.DestroyCharacterChatParts(UserId);
        Node.Destroy();
    }

    // Hidden by scale: an object that is switched off would lose its animator's state and its routines.
    public void ShowCharacter() => Node.Scale = Vector3.One;
    public void HideCharacter() => Node.Scale = Vector3.Zero;
    public void ShowStatusParts() => StatusPartsView?.Show();
    public void HideStatusParts() => StatusPartsView?.Hide();
    public void HideShadow() => CharacterSlotView.HideShadow();

    public void ShowCharacterAllParts()
    {
        ShowCharacter();
        ShowStatusParts();
    }

    public void HideCharacterAllParts()
    {
        HideCharacter();
        HideStatusParts();
    }

    /// <summary>Who stands lower on the screen is drawn in front.</summary>
    public void ModifyDisplaySortingOrderByPosition()
    {
        SkeletonObject.Get<SkeletonFigure>()!.Order = (int)(CharacterPosition.Y * -BattleConfig.DisplaySortingOrderValueMag);
        CharacterSlotView.SetShadowDisplaySortingOrder(BattleConfig.DisplaySortingOrderLowValue);
        CharacterSlotView.SetSelfMakerDisplaySortingOrder(BattleConfig.DisplaySortingOrderLowValue);
    }

    // The slayer's blow is still to be seen: until it lands, no push lets this character fall.
    public void SetSlayerUserId(int userId) => slayerUserId = userId;
    public int GetSlayerUserId() => slayerUserId;
    public void ResetSlayerUserId() => slayerUserId = Nobody;

    /// <returns>-1 without a slayer, 1 when it is this user, 0 when it is another.</returns>
    public int CompSlayerUser(int userId) => slayerUserId == Nobody ? -1 : slayerUserId == userId ? 1 : 0;

    public void RegistExitAnimationStateCallback(CharacterState state, Action callback) => exits.Set(state, callback);
    public void RemoveExitAnimationStateCallback(CharacterState state) => exits.Remove(state);
    public void ClearExitAnimationStateCallback() => exits.Clear();

    public virtual void OnStateEnter(StateInfo state, int layer) { }
    public virtual void OnStateExit(StateInfo state, int layer) => exits.Call(state);

    protected sealed override void OnCreated()
    {
        InitializeActionSound();
        DoAwake();
    }


    protected virtual void DoAwake() => Setup();

    public void Setup() => CharacterSlotView = Get<CharacterSlotView>()!;

    /// <summary>Takes the member's place in the formation, unseen.</summary>
    protected void Stand(QuestBattleMemberModel member, string name)
    {
        memberModel = member;
        DefaultPosition = QuestBattleFormationManager.Instance!.GetStandPosition(member.Side, member.MemberRank);
        (Node.Name, Node.WorldPosition) = (name, DefaultPosition);
        HideCharacter();
    }

    /// <summary>The last steps of a creation, when the figure is there.</summary>
    protected void Wear(Node body)
    {
        SkeletonObject = body;
        body.Get<QuestCharacterEffectSetting>()?.Init();
        ModifyDisplaySortingOrderByPosition();
        CharacterSlotView.ShowShadow();
        StatusPartsView = QuestBattleUiManager.Instance!.CreateStatusParts(Node, UserId, Side, MemberRank);
        HideStatusParts();
    }
}
