/*
 * Runs the home screen: at the start it shows the favourite's picture and asks for the presents,
 * and on the way back it closes an open popup or offers to quit.
 */
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Controller.Common;
using Duzoru.ControllerExtension.PresentBox;
using Duzoru.Model.User;
using Duzoru.Net.Http.PresentBox;
using Engine;

namespace Duzoru.Controller.MyPage;

/// <summary>The player's home, where all ways begin.</summary>
public sealed class MyPageController : BaseController
{
    public sealed record InitialData(bool transitionFromLogin = false, bool transitionFromGvgInitialError = false,
        bool transitionFromQuestInitialError = false) : BaseInitialData;

    /// <summary>The player's favourite.</summary>
    [Authored] Image member = null!;

    /// <summary>There is nothing behind the home: going back means leaving.</summary>
    public override void OnTransitionSceneBackStart()
    {
        if (popupParts?.Popup is { } popup) popup.Close();
        else OnShowAppQuitPopup();
    }

    protected override void OnStarted()
    {
        ShowFavorite();
        // The present box extension is enabled only once the answer is in. No error handler is
        // given, so after a failure it is left as it was.
        PresentBoxApi.GetPresentData(_ => Get<PresentBoxControllerExtention>()?.Enabled = true, null);
    }

    void ShowFavorite() =>
        QiraMemberAssetLoader.Instance.LoadQiraMemberLSprite(UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0, picture =>
    {
        picture.SetImage(member);
        // Without a picture the image is turned off, so no empty frame shows. This also covers a
        // player not loaded yet, for whom member 0 is asked.
        member.Enabled = picture.ImageSprite != null;
    });
}
