/*
 * Lets a tester pick a member, a costume, a motion, a side and a scale, and shows the avatar
 * twice, on the canvas and turned round on the mirror's floor. Begin fills the drop-downs and
 * hands memberChoice its callbacks; a choice ends in OnSelectMemberStatus, which builds both views
 * anew. Scale and side live in fields and the motion in its drop-down, so they outlast the views
 * and are applied again once a new one is dressed.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Duzoru.Config.Member;
using Duzoru.Development.View;
using Duzoru.Model.Costume;
using Duzoru.Model.QiraMember;
using Engine;

namespace Duzoru.Development.Controller;

/// <summary>A rehearsal room: any member in any costume goes through her motions, and the mirror shows her other side.</summary>
public sealed class TestAvatarToolController : DebugSceneController, ITestAvatarToolEventHandler
{
    public const string DrawLayer = "FrontSprite", AvatarObjName = "AvatarViewParts";
    public const float DefaultScale = 1;

    /// <summary>In units of the canvas, from the point of the floor that the member stands on.</summary>
    public static readonly Vector3 AvatarPosition = new(0, -1, 0);

    /// <summary>Behind the glass, and so behind the member.</summary>
    const string MirrorLayer = "BackSprite";

    public enum AvatarDirection { Right, Left }

    /// <summary>
    /// All names but Stand are passed to the animator as state names, so renaming one changes the
    /// state that PlayMotion asks for.
    /// </summary>
    public enum AvatarMotion
    {
        Stand, Idle, Attack, SkillAttack, Recovery, Buffer, Revival, Dead, Damage, Love, Sing, Sleep, Dash, Frontstep, Backstep,
    }

    /// <summary>
    /// The drop-down offers these in this order, and its index points into this list, not into the
    /// enum: option 2 is Love, though Love is 9 as a number.
    /// </summary>
    static readonly AvatarMotion[] avatorMotionList =
    [
        AvatarMotion.Stand, AvatarMotion.Idle, AvatarMotion.Love, AvatarMotion.Sing, AvatarMotion.Sleep, AvatarMotion.Dash,
        AvatarMotion.Frontstep, AvatarMotion.Backstep,
    ];

    List<CostumeMstModel> currentCostumeList = [];
    /// <summary>
    /// Both are null until a member and a costume have been chosen; till then motion, scale and
    /// side are only remembered.
    /// </summary>
    TestAvatarPartsView? avatarPartsView, reflection;
    AvatarDirection avatarDirection;
    float avatarScale = DefaultScale;
    bool isWindowOpen = true;

    [Authored] Node menuWindow = null!, avatarPartsPrefab = null!, rootCanvas = null!, mirrorFloor = null!;
    [Authored] Text openCloseButtonText = null!, memberNameTest = null!, scaleTest = null!;
    [Authored] MemberChoice memberChoice = null!;
    [Authored] DropDown costumeSelectDropdown = null!, motionSelectDropdown = null!;
    [Authored] Slider scaleSlider = null!;
    [Authored] Graphic spotlight = null!;

    public void OnClickMenuOpenClose()
    {
        isWindowOpen = !isWindowOpen;
        OpenCloseWindow();
    }

    public void OnClickAvatarDirection(int directionIndex)
    {
        avatarDirection = (AvatarDirection)directionIndex;
        ChangeAvatarDirection();
    }

    public void OnSelectMemberNameConsonant() => CreateMemberSelectDropdown();

    public void OnSelectMemberStatus()
    {
        // Both choices are needed. With no member, or an index outside the costume list, the views
        // and texts stay as they were.
        if (memberChoice.Chosen is not { } member || currentCostumeList.ElementAtOrDefault(costumeSelectDropdown.Value) is not { } costume)
            return;
        memberNameTest.Content = $"{member.QiraMemberMstId}:{member.Name}\n{costume.CostumeMstId}:{costume.Name}";
        spotlight.Color = TeamColors.Of(member);
        // Set before the avatars are created, because their callback reads the motion from this
        // drop-down and may run before CreateAvatar returns.
        motionSelectDropdown.Value = 0;
        CreateAvatar(ref avatarPartsView, rootCanvas, DrawLayer, member, costume);
        CreateAvatar(ref reflection, mirrorFloor, MirrorLayer, member, costume);
    }

    public void OnSelectAvatarMotion() => PlayMotion(avatorMotionList[motionSelectDropdown.Value]);

    public void OnChangeValueScaleSlider()
    {
        avatarScale = scaleSlider.Value;
        scaleTest.Content = avatarScale.ToString("0.##", CultureInfo.InvariantCulture);
        ChangeAvatarScale();
    }

    [Spare] public void SetupAvatarDirection() => avatarDirection = AvatarDirection.Right;

    protected override IEnumerator Begin()
    {
        OpenCloseWindow();
        // The options below are made from this list in the same order, so that the drop-down's
        // index finds the costume again.
        currentCostumeList = [.. CostumeMstModelRepository.Instance.GetAll()];
        costumeSelectDropdown.SetOptions(currentCostumeList.Select(static costume => costume.Name ?? ""));
        motionSelectDropdown.SetOptions(avatorMotionList.Select(static motion => motion.ToString()));
        memberChoice.Begin(Consonant.all, static member => member.Name ?? "", OnSelectMemberNameConsonant, OnSelectMemberStatus);
        scaleSlider.Value = DefaultScale;
        // Called outright, so that the field and the label match the slider even if setting its
        // value reports no change.
        OnChangeValueScaleSlider();
        yield break;
    }

    void CreateMemberSelectDropdown() => memberChoice.ListRow();

    void OpenCloseWindow()
    {
        // A closed window stays active and is only moved by its own height: one 300 high goes to Y
        // -300, and back to 0 when opened.
        menuWindow.Area!.AnchoredPosition = new Vector2(0, isWindowOpen ? 0 : -menuWindow.Area.Size.Y);
        openCloseButtonText.Content = isWindowOpen ? "▼" : "▲";
    }

    /// <summary>
    /// The view is passed by reference so that the field already holds the new one when the
    /// callback, which works on the fields, runs.
    /// </summary>
    void CreateAvatar(ref TestAvatarPartsView? view, Node floor, string layer, QiraMemberMstModel member, CostumeMstModel costume)
    {
        view?.Node.Destroy();
        view = avatarPartsPrefab.Copy(floor).Get<TestAvatarPartsView>()!;
        view.Node.Name = AvatarObjName;
        // The floor scales its children, so dividing by its scale keeps the place the same on the
        // canvas: on a floor scaled by 2, Y -1 becomes -0.5. No axis of that scale may be 0.
        view.Node.Position = AvatarPosition / floor.Scale;
        view.Node.SetLayerBelow(floor.Layer);
        // Runs once for each view and sets both each time, so they agree whichever is dressed
        // last.
        view.CreateAvatar(member.QiraMemberMstId, costume.CostumeMstId, layer, () =>
        {
            ChangeAvatarScale();
            OnSelectAvatarMotion();
        });
    }

    void PlayMotion(AvatarMotion motion)
    {
        // Stand and Idle share the Idle state but play it on layers 2 and 0; any other motion
        // plays the state of its own name on layer 1, so Love gives ("Love", 1).
        var (state, layer) = motion switch
        {
            AvatarMotion.Stand => (nameof(AvatarMotion.Idle), 2),
            AvatarMotion.Idle => (nameof(AvatarMotion.Idle), 0),
            _ => (motion.ToString(), 1),
        };
        avatarPartsView?.Play(state, layer);
        reflection?.Play(state, layer);
    }

    void ChangeAvatarScale()
    {
        avatarPartsView?.Node.Scale = new Vector3(avatarScale);
        reflection?.Node.Scale = new Vector3(avatarScale);
        // Must come after the scale: Face keeps the side in the sign of X, which the new scale has
        // just overwritten. Facing left at 1.5, X is 1.5 for a moment and then -1.5.
        ChangeAvatarDirection();
    }

    void ChangeAvatarDirection()
    {
        var isLeft = avatarDirection != AvatarDirection.Right;
        avatarPartsView?.Face(isLeft);
        // The mirror shows her from the other side, hence the opposite direction.
        reflection?.Face(!isLeft);
    }
}
