/*
 * Plays a short talk over a screen and borrows nodes of that screen while it lasts. Show stores
 * the data and runs Load, which fetches the faces, waits for the window to open and calls Next;
 * the base class then asks Begin for each line and calls OnLineShown once it is typed. Begin
 * changes the guide's picture and, by the line's status, lifts the real nodes, shows a copy of
 * one, or shows nothing. Whatever was lifted must return through PutAllBack, which the ending, the
 * hiding and the leaving of the scene all call.
 */
using System.Collections;
using System.Numerics;
using Duzoru.AssetBundle.Emotion;
using Duzoru.Controller.Common;
using Duzoru.Data.Mst;
using Duzoru.EventHandler.Common;
using Duzoru.Model.User;
using Duzoru.View.Tutorial;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Util;
using static Duzoru.Config.ConversationConfig;

namespace Duzoru.View.Common;

/// <summary>
/// The guide says a few words over a screen, and shows things of it above the mask. The last line may stay until the player
/// presses what it shows; whoever hears that press closes the popup.
/// </summary>
public sealed partial class MiniConversationPopup : StoryPopupView
{
    const float ChangeTime = 0.3f;

    static readonly Vector3 ConversationWindowTop = new(0, 350, 0), ConversationWindowBottom = new(0, -350, 0);
    static readonly Vector3 ImageLocalPosition = new(0, 220, 0), CharacterLocalPosition = Vector3.Zero;
    static readonly Vector2 ObjectArrowSize = new(62, 66), ObjectPointerSize = new(130, 169);
    static readonly Color CharacterColorClear = new(1, 1, 1, 0);

    readonly StoryFaces<int> faces = new(EmotionAssetLoader.Instance.LoadNaviMemberEmotionSprite);
    readonly List<ViewObjectData> lifted = [];
    MiniConversationPopupData popupData = null!;
    ObjectArrow objectArrow = null!;
    ObjectViewStatus viewStatus;
    Image? picture;
    string? favoriteName;

    /// <summary>Where the guide's picture stands.</summary>
    [Authored] Node character = null!;

    [Authored] Text characterNameText = null!;
    [Authored] Text messageText = null!;

    /// <summary>Covers the screen, and what is shown of it, until the player shall press that.</summary>
    [Authored] Node nextButton = null!;

    [Authored] Node objectCopyArea = null!;
    [Authored] Image objectArrowImage = null!;
    [Authored] Node conversationParts = null!;
    [Authored] Sprite objectPointingSprite = null!;
    [Authored] Sprite objectArrowSprite = null!;

    protected override Text MessageText => messageText;
    protected override int LineCount => popupData.storyMstList.Count;

    /// <summary>
    /// The index is raised as a line begins, so with three lines it is 3 while the last one stands.
    /// Only then, fully typed and with status WindowObject, does the popup hold out for the press.
    /// </summary>
    bool IsWaiting => !isMessageAnim && popupData.isWaiting && nextMessageIndex >= LineCount && viewStatus == ObjectViewStatus.WindowObject;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type shows nothing, and the action isn't called.
        if (data is not MiniConversationPopupData given) return;
        popupData = given;
        objectArrow = new ObjectArrow(objectArrowImage);
        objectArrow.Hide();
        characterNameText.Content = NaviMemberName;
        conversationParts.Position = given.position == PositionType.Bottom ? ConversationWindowBottom : ConversationWindowTop;
        base.Show(container, data, action);
        // Comes after base.Show, which creates the reveal that Next reads.
        Run(Load());
    }

    /// <summary>The back key is no way around what the player shall press.</summary>
    public override void Close()
    {
        // During typing this only completes the line. Otherwise it ends the talk, even with lines
        // left, unless End refuses.
        if (isMessageAnim) Next();
        else End();
    }

    public override void PopupAnimation(Action? action, bool show)
    {
        // End refuses while the popup waits for a press, so a popup hidden by whoever hears that
        // press gives its nodes back here.
        if (!show) PutAllBack();
        base.PopupAnimation(action, show);
    }

    public override void OnSceneLeave() => PutAllBack();

    protected override void TellEnd() =>
        BaseController.Tell<IConversationPopupEventHandler>(controller => controller.EndMiniConversation(this));

    protected override string Begin(int index)
    {
        var line = popupData.storyMstList[index];
        if (index == 0 || popupData.storyMstList[index - 1].EmotionType != line.EmotionType) ChangePicture(line.EmotionType);
        UpdateObjects(line);
        return StoryWords.Fill(line.StoryText ?? "", favoriteName);
    }

    protected override void OnLineShown()
    {
        // The pointing sprite is up only when isWaiting is set and a node was lifted; it then
        // takes the place of the arrow that asks for a tap.
        if (objectArrow.Shown != objectPointingSprite) base.OnLineShown();
        // LineReveal clears IsRunning before it calls back, so IsWaiting can already be true here.
        // With the cover off, the press reaches the lifted node.
        if (IsWaiting) nextButton.Active = false;
    }

    protected override void End()
    {
        // Refused as well until the window has faded in.
        if (!isWindowOpen || IsWaiting) return;
        PutAllBack();
        base.End();
    }

    IEnumerator Load()
    {
        var favorite = UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0;
        // Without a matching row the name stays null, and StoryWords leaves the placeholder in the
        // text.
        favoriteName = Rdb.Instance.GetDataSync<QiraMemberMstRecord>(row => row.qiraMemberMstId == favorite).FirstOrDefault()?.nickName;
        yield return faces.Load(popupData.storyMstList.Select(static line => line.EmotionType));
        isFinishLoadEmotionSprite = true;
        // The faces may arrive before the fade ends; the first line is held back until then.
        yield return Wait.Until(() => isWindowOpen);
        Next();
    }

    void ChangePicture(int emotionType)
    {
        // The local keeps hold of the old picture while the field takes the new one, so the two
        // cross-fade and just the old node is destroyed.
        if (picture is { } old) old.FadeTo(CharacterColorClear.A, ChangeTime).OnComplete(old.Node.Destroy);
        picture = faces.Place(emotionType, character);
        picture?.Node.Position = CharacterLocalPosition;
        picture?.FadeTo(1, ChangeTime);
    }

    void UpdateObjects(Model.Tutorial.TutorialMiniStoryMstModel line)
    {
        var status = (ObjectViewStatus)line.Status;
        // Lifted nodes stay up through successive lines of the same status. Image lines are
        // redone, since each can name another node.
        if (status == viewStatus && status != ObjectViewStatus.Image) return;
        PutAllBack();
        // Must follow PutAllBack, which resets it to None.
        viewStatus = status;
        // An image line counts its nodes from 1: a value of 2 shows objList[1], 0 and 1 both show
        // the first, and one past the end shows nothing.
        if (status == ObjectViewStatus.WindowObject) LiftAll();
        else if (status == ObjectViewStatus.Image && popupData.objList.ElementAtOrDefault(Math.Max(line.Value - 1, 0)) is { } shown)
            ShowCopy(shown);
    }

    void LiftAll()
    {
        // Nodes destroyed meanwhile are skipped. Each records its index after those before it have
        // left: of neighbours at 2 and 3 without a layout group, both note 2, and putting them
        // back in reverse restores 2 and 3.
        lifted.AddRange(popupData.objList.Where(static obj => obj.IsAlive()).Select(obj => new ViewObjectData(obj, objectCopyArea)));
        if (lifted.Count == 0) return;
        // The mark may come from a later node than the first; without one the arrow goes by the
        // first node's edges.
        var marker = lifted.Select(static one => one.Obj.Get<ITutorialMarker>()).OfType<ITutorialMarker>().FirstOrDefault();
        var (look, size) = popupData.isWaiting ? (objectPointingSprite, ObjectPointerSize) : (objectArrowSprite, ObjectArrowSize);
        objectArrow.PointAt(lifted[0].Obj, marker?.GetTutorialMarkerPosition(), look, size);
    }

    void ShowCopy(Node original)
    {
        var copy = original.Copy(objectCopyArea);
        // The original may be inactive, and it stays where it is; the copy is deleted by
        // PutAllBack.
        copy.Active = true;
        copy.Position = ImageLocalPosition;
    }

    void PutAllBack()
    {
        objectArrow.Hide();
        // the last one first, so that each finds its place among the others
        for (var i = lifted.Count - 1; i >= 0; i--) lifted[i].PutBack();
        lifted.Clear();
        // Has to come after the loop, or the borrowed nodes would be deleted with the copies. A
        // node whose old parent is gone is still here and goes too.
        SceneObjectUtil.DeleteAllChildren(objectCopyArea);
        viewStatus = ObjectViewStatus.None;
    }
}
