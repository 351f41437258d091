/*
 * Opens the visitor's balloon with a link to her library page, and takes the link away again on
 * closing. The movements and fades are those of the base class.
 */
using Duzoru.Controller.Common;
using Duzoru.Controller.MemberLibrary;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.MyPage;

/// <summary>The visitor's balloon, which leads to her page.</summary>
public sealed class CardAvatarParts : AvatarBalloon
{
    public void OpenCommentButton(int qiraMemberMstId, Action? callback)
    {
        Lead(nameof(SceneType.LibraryMemberDetail), new LibraryMemberDetailController.InitialData(
            qiraMemberMstId, isViewAlbumButton: true, isShowBackButton: true, BaseController.FooterButtonType.MyPage));
        Unfold(leadsSomewhere: true, callback);
    }

    public void CloseCommentButton(Action? callback)
    {
        // The button stays active until the fold ends, so its destination is removed first.
        Lead("", null);
        Fold(callback);
    }

    public void ShowCommentText(string text, Action? callback) => FadeIn(text, callback);

    public void ClearCommentText(Action? callback) => FadeOut(callback);

    void Lead(string scene, BaseController.BaseInitialData? data)
    {
        transitionButton.SetSceneName(scene);
        transitionButton.SetData(data);
        // The data decides: with null the transition component is off, whatever the scene name.
        transitionButton.Enabled = data != null;
    }
}
