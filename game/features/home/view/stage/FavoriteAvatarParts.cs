/*
 * Runs the favourite's balloon, where each comment decides what a tap does: change the scene, open
 * an announcement page, or nothing. OpenCommentButton unfolds it with the last destination
 * cleared, then ShowCommentText sets the new one and fades the words in. Both button components
 * sit on the same commentButton, and at most one is enabled for a comment.
 */
using Duzoru.Controller.Bbs;
using Duzoru.Controller.Common;
using Duzoru.Controller.Profile;
using Duzoru.Controller.QuestMenu;
using Duzoru.Data.Mst;
using Duzoru.Data.MyPage;
using Duzoru.Model.User;
using Duzoru.View.Bbs.ThreadList;
using Duzoru.View.WebView;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.MyPage;

/// <summary>The favourite's balloon, which leads to what she talks about, and the button to her wardrobe.</summary>
public sealed class FavoriteAvatarParts : AvatarBalloon
{
    const float costumeButtonDisplayTime = 0.1f;
    const string AnnounceIndexUrl = "/web/announce/index?type=0";

    static readonly Color transitionButtonTxtColor = Color.Parse("#002269"), directAnnounceButtonTxtColor = Color.Parse("#f5266e");

    [Authored] Button changeCostumeButton = null!;
    [Authored] Area changeCostumeButtonDisplayPosition = null!;

    ShowWebViewPopupButton popupButton => commentButton.Get<ShowWebViewPopupButton>()!;

    public static string AnnounceUrlOf(int announceMstId) =>
        "/web/announce/body?announceMstId={0}&isHideBackButton=1".Filled(announceMstId);

    /// <summary>
    /// Makes the same tests that ShowCommentText uses to enable the buttons, so a caller can pass
    /// the result to OpenCommentButton before the comment is shown.
    /// </summary>
    public static bool IsButtonInteractable(CommentConditionType type, string? nextScene) => IsAnnouncement(type) || LeadsAway(nextScene);

    public void ShowCostumeButton() =>
        changeCostumeButton.Node.Area!.SlideTo(changeCostumeButtonDisplayPosition.AnchoredPosition, costumeButtonDisplayTime);

    public void OpenCommentButton(Action? callback, bool isButtonInteractable)
    {
        // Clears what the previous comment led to, as the balloon opens before the next one is
        // set.
        transitionButton.SetSceneName("");
        popupButton.Enabled = false;
        Unfold(isButtonInteractable, callback);
    }

    /// <summary>
    /// The order matters: the popup's state is worked out from the transition's, and the
    /// interactability and colour from both.
    /// </summary>
    public void ShowCommentText(MyPageCommentMstRecord comment, IReadOnlyList<int>? directAnnounceMstIdList, Action? callback)
    {
        transitionButton.Enabled = LeadsAway(comment.transitionSceneName);
        transitionButton.SetSceneName(comment.transitionSceneName ?? "");
        transitionButton.SetData(InitialDataOf(comment));
        // A scene wins over an announcement: a comment by the admin with a scene of its own
        // changes the scene and opens no popup.
        popupButton.Enabled = !transitionButton.Enabled && IsAnnouncement((CommentConditionType)comment.type);
        // Exactly one id leads straight to that announcement; null, an empty list or two ids lead
        // to the index.
        popupButton.SetUrl(directAnnounceMstIdList is [var only] ? AnnounceUrlOf(only) : AnnounceIndexUrl);
        commentButton.Interactable = transitionButton.Enabled || popupButton.Enabled;
        // Must come before FadeIn, which sets the alpha of this colour to zero and fades it up.
        commentText.Color = popupButton.Enabled ? directAnnounceButtonTxtColor : transitionButtonTxtColor;
        FadeIn(comment.comment, callback);
    }

    public void HideCommentText(Action? callback) => FadeOut(callback);

    public void CloseCommentButton(Action? callback) => Fold(callback);

    static bool IsAnnouncement(CommentConditionType type) => type is CommentConditionType.ByAdmin or CommentConditionType.ByAdminRandom;

    /// <summary>
    /// The home scene counts as no destination, because the player is already there.
    /// </summary>
    static bool LeadsAway(string? scene) => scene is not (null or "" or nameof(SceneType.MyPage));

    /// <summary>
    /// The first matching pair wins. Bbs and QuestEvent get their data whatever the scene, while
    /// Always gets some only for the thread list and the profile; anything else changes scene with
    /// null data. Without an own user the profile gets id 0.
    /// </summary>
    static BaseController.BaseInitialData? InitialDataOf(MyPageCommentMstRecord comment) =>
        ((CommentConditionType)comment.type, comment.transitionSceneName) switch
        {
            (CommentConditionType.Bbs, _) => new BbsThreadListController.InitialData(BbsTabViewType.Favorite, 1),
            (CommentConditionType.Always, nameof(SceneType.BbsThreadList)) =>
                new BbsThreadListController.InitialData(BbsTabViewType.Official, 1),
            (CommentConditionType.Always, nameof(SceneType.Profile)) =>
                new ProfileController.InitialData(isSelfProfile: true, UserModelRepository.Instance.GetOwn()?.UserId ?? 0),
            (CommentConditionType.QuestEvent, _) => new QuestMenuBaseController.InitialData(comment.objectId),
            _ => null,
        };
}
