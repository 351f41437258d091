/*
 * Keeps a bar in step with one guild member, who is looked up by UserId. Init sets up the name,
 * marks, role and HP, and then FollowModel starts two routines: StatusUpdate polls the CPU mark
 * and HP, UpdateStatesIcon the buffs and the card bonus. Both Init and OnEnabled stop the old
 * routines before they start new ones, so that no two pairs run side by side.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Manager.Common;
using Duzoru.Model.GvgBattle;
using Duzoru.View.Battle;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.GvgBattle;

/// <summary>The bar at a member's feet: her name, her role, her buffs and, while she stands in front, her HP.</summary>
public sealed partial class GvgBattleCharacterStatusPartsView : Component
{
    const float UpdateStatusTime = 1, UpdateStateIconTime = 1;

    static readonly Color OwnName = new(1, 114 / 255f, 0), OtherName = new(43 / 255f, 78 / 255f, 145 / 255f);

    readonly BuffIconTurns buffTurns = new();

    [Authored] Text nameText = null!;
    [Authored] CharacterStateContainerView stateContainer = null!;
    [Authored] Image roleIconImage = null!;
    [Authored] Node gvgBackPositionIconImage = null!, cpuIconImage = null!, playerRim = null!;

    // of attack, recovery and support
    [Authored] Sprite roleIcon01 = null!, roleIcon02 = null!, roleIcon03 = null!;

    [Authored] Node enemyTargetMarker = null!, ownTargetMarker = null!;
    [Authored] BattleCommonTargetMarkerList targetMarkerList = null!;
    [Authored] GvgBattleMemberCardBonusView bonusRankFrame = null!;

    /// <summary>Stands in the place of the player's back-row mark for everybody who has none.</summary>
    [Authored] Node layoutSpace = null!;

    Node? characterObj;
    bool isLhs;

    public int UserId { get; private set; }

    /// <summary>
    /// Looked up at each use, so the bar reads whatever model the list holds now. Null if nobody
    /// has the id, which is why the callers check.
    /// </summary>
    GvgBattleGuildMemberModel? Member => Members.FindByUserId(UserId);

    public void Init(int uid, Node? characterObject)
    {
        (UserId, characterObj) = (uid, characterObject);
        // The id and the figure are kept even so, but the bar goes on looking as it did.
        if (Member is not { } member) return;
        isLhs = member.IsLhs();
        Node.Name = $"{(isLhs ? "StatusPartsOwn" : "StatusPartsEnemy")}{member.MemberRank}";
        nameText.SetLine(member.Name);
        SetupNameColor(member.IsOwn());
        playerRim.Active = member.IsOwn();
        UpdateCpu(member);
        gvgBackPositionIconImage.Active = member.IsOwn() && !member.IsFront();
        layoutSpace.Active = !gvgBackPositionIconImage.Active;
        SetupHp(member);
        // A role type other than 1 to 3 leaves the sprite that is there.
        roleIconImage.Sprite = member.RoleType switch { 1 => roleIcon01, 2 => roleIcon02, 3 => roleIcon03, _ => roleIconImage.Sprite };
        TargetMarkerHide(isOwn: true, isAll: true);

        StopRoutines();
        // A hidden bar starts no routines; OnEnabled does that when it is switched on.
        if (!Node.ActiveInTree) return;
        stateContainer.Init(member.IsOurSide());
        // Hidden to begin with; UpdateStatesIcon shows the frame again for a member of our side
        // whose level is at least 1.
        SetCardBonusEffect(0);
        SetEnableCardBonusEffect(false);
        FollowModel();
    }

    public void ReInit()
    {
        // Init turns the bonus effect off in a shown bar, so it has to be turned on after it.
        Init(UserId, characterObj);
        SetEnableCardBonusEffect(true);
    }

    public void SetEnableCardBonusEffect(bool isEnable) => bonusRankFrame.SetEnableEffect(isEnable);

    /// <param name="spritePosition">On the stage. The bar stays where that is seen now, also if the camera moves on.</param>
    public void UpdatePosition(Vector3 spritePosition)
    {
        if (CameraManager.Instance is not { FrontSpriteCamera: { } stage, MainUiCamera: { } hud }) return;
        // The point goes from the stage to the screen by one camera, and from there into the
        // parent's space by the other. Without a result the bar stays where it was.
        if (hud.On(Node.Parent!, stage.ToScreen(spritePosition)) is { } place) Node.Position = new Vector3(place, 0);
    }

    public void UserTargetMarkerShow(bool isOwn) => (isOwn ? ownTargetMarker : enemyTargetMarker).Active = true;
    public void MemberTargetMarkerShow(int count) => targetMarkerList.SetCount(count);

    /// <summary>
    /// With isAll both markers go, whatever isOwn says; otherwise only the one that isOwn picks.
    /// </summary>
    public void TargetMarkerHide(bool isOwn, bool isAll)
    {
        if (isAll || isOwn) ownTargetMarker.Active = false;
        if (isAll || !isOwn) enemyTargetMarker.Active = false;
    }

    protected override void OnCreated() => stateContainer.Setup();

    protected override void OnEnabled()
    {
        StopRoutines();
        // A bar that has no member yet is left idle, and Init starts its routines.
        if (Member != null) FollowModel();
    }

    void FollowModel()
    {
        Run(UpdateStatesIcon());
        Run(StatusUpdate(UpdateStatusTime));
    }

    void SetupNameColor(bool isOwnUser)
    {
        nameText.Color = isOwnUser ? OwnName : OtherName;
        nameText.Get<Outline>()!.Color = Color.White;
    }

    void UpdateCpu(GvgBattleGuildMemberModel memberModel) => cpuIconImage.Active = memberModel.IsOurSide() && memberModel.IsCpu;

    void SetCardBonusEffect(int effectLevel)
    {
        // Levels below 1 hide the frame and aren't passed on to it.
        bonusRankFrame.Node.Active = effectLevel >= 1;
        if (effectLevel >= 1) bonusRankFrame.SetEffectLevel(effectLevel);
    }

    IEnumerator StatusUpdate(float second)
    {
        while (true)
        {
            // The wait comes first, so a change in the model may show up to a second late. A
            // missing member only skips a turn and doesn't end the loop.
            yield return Wait.Seconds(second);
            if (Member is not { } member) continue;
            UpdateCpu(member);
            // Others in the back row are passed over, as SetupHp has hidden their HP text and
            // gauge.
            if (member.IsFront() || member.IsOwn()) UpdateHpDataFromModel(member);
        }
    }

    IEnumerator UpdateStatesIcon()
    {
        buffTurns.Begin(stateContainer);
        while (true)
        {
            // Done before the wait, unlike in StatusUpdate, so that the icons don't lag a second
            // behind when the bar appears.
            if (Member is { } member)
            {
                if (member.IsOurSide()) SetCardBonusEffect(member.CardBonusEffectLevel);
                buffTurns.Next(stateContainer, member.AttackEffectLevel, member.DefenceEffectLevel);
            }
            yield return Wait.Seconds(UpdateStateIconTime);
        }
    }
}
