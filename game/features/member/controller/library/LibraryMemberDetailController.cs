/*
 * Decides which member the page shows and where it leads next. Initialize keeps the opening data;
 * without it Begin shows the player's favourites. Begin waits for userModel, then sets
 * qiraMemberMstId from a stored state, the opening data or the first favourite, and hands over to
 * InitialSequence. Leaving for the album stores that state in Kvs, and LeftForAlbum decides at the
 * next start whether it still fits.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Controller.FavoriteMember;
using Duzoru.Data.MemberLibrary;
using Duzoru.EventHandler.MemberLibrary;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Duzoru.View.Common.Footer;
using Duzoru.View.MemberLibrary;
using Engine;
using LumoCommon.Core.Extension;
using LumoCommon.Core.Local;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.MemberLibrary;

/// <summary>A member's page: of one who was chosen from a list, or, from the footer, of the player's favourites in turn.</summary>
public sealed partial class LibraryMemberDetailController : MemberSceneController, ILibraryMemberDetailEventHandler
{
    [Authored] Node backButton = null!;
    [Authored] Node changeFavoriteMemberButton = null!, memberListButton = null!;
    [Authored] MemberChangeButton changeViewButton = null!;

    InitialData? initialData;
    /// <summary>
    /// Null until Begin has received it; Favorites and the HP and badge code read it without a
    /// check.
    /// </summary>
    UserModel userModel = null!;
    /// <summary>
    /// The member shown now. Late pictures are compared with it, so it must change before a new
    /// InitialSequence starts.
    /// </summary>
    int qiraMemberMstId;
    bool isViewAlbumButton = true;

    /// <summary>The member was chosen from a list, or at home.</summary>
    bool isMyPage;

    /// <summary>
    /// Has three entries in the order of FavoriteType from God on; an empty place holds 0.
    /// </summary>
    int[] Favorites => [userModel.FavoriteQiraMember1, userModel.FavoriteQiraMember2, userModel.FavoriteQiraMember3];

    /// <summary>
    /// Data of another type becomes null, which has the same effect as none: the page shows the
    /// favourites.
    /// </summary>
    public override void Initialize(BaseInitialData data) => initialData = data as InitialData;

    public override void OnTransitionSceneStart(string sceneName)
    {
        var tab = FooterButtonType.MyPage;
        // MyPage stays when there's no footer to ask. tab is read right below, so the callback has
        // to answer before this call returns.
        FooterCanvas.Instance?.GetFooterActiveStatus(lit => tab = lit);
        // Only the way to the album keeps the state; any other scene deletes it, so an older one
        // can't be restored later.
        if (sceneName == nameof(SceneType.Album)) RememberForReturn(tab);
        else Kvs.Instance.Delete<LibraryMemberDetailBaseValue>();

        // Scenes that need opening data get it here, together with the lit tab; for the rest null
        // leads to the base class's own transition.
        BaseInitialData? data = sceneName switch
        {
            nameof(SceneType.Album) => new AlbumController.InitialData(qiraMemberMstId, collectionDataList, tab),
            nameof(SceneType.MemberTop) => new MemberController.InitialData(QiraMemberMstModelRepository.AllConsonants, tab),
            nameof(SceneType.FavoriteMemberTop) => new FavoriteMemberController.InitialData(tab),
            _ => null,
        };
        if (data == null) base.OnTransitionSceneStart(sceneName);
        else GoTo(sceneName, data);
    }

    public override void OnTransitionSceneBackStart()
    {
        // Going back from a chosen member drops the state, so opening that member again starts
        // afresh.
        if (isMyPage) Kvs.Instance.Delete<LibraryMemberDetailBaseValue>();
        base.OnTransitionSceneBackStart();
    }

    [Spare] public void HideFavoriteButtonWithMemberListButton() => ShowFavoriteButtons(false);
    [Spare] public void ShowFavoriteButtonWithMemberListButton() => ShowFavoriteButtons(true);

    /// <param name="isShown">True shows it.</param>
    public void HideBackButton(bool isShown) => backButton.Active = isShown;

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        Run(ShowBackground());
        // Comes before the download, because InitialSequence later plays the enter action that is
        // stored here.
        InitAnimation(isOutAniamtion: true);
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(user => userModel = user, GiveUp);
        // After a failed download there's nothing to choose a member from, and the lines below
        // would fail on null.
        if (userModel == null) yield break;

        // Must be set before LeftForAlbum, which compares it with the stored mode.
        isMyPage = initialData != null;
        ShowFavoriteButtons(!isMyPage);
        HideBackButton(initialData?.isShowBackButton == true);
        // A default like the two lines above it; Restore may replace the favourite type and the
        // back button, so it has to come later.
        changeViewButton.SetFavoriteType(FavoriteType.God);
        if (LeftForAlbum() is { } left) Restore(left);
        else if (initialData != null)
        {
            qiraMemberMstId = initialData.qiraMemberMstId;
            isViewAlbumButton = initialData.isViewAlbumButton;
            KeepTab(initialData.footerType);
        }
        else
        {
            qiraMemberMstId = userModel.FavoriteQiraMember1;
            // Only a fresh page of favourites greets; a return from the album takes the first
            // branch and stays silent.
            Greet(qiraMemberMstId, CommonVoiceConfig.FavoriteMemberTransition.Random());
        }

        yield return InitialSequence(isAnimation: false);
        if (!HasGivenUp) MiniTutorialManager.Instance?.ShowMiniTutorialPopup(MiniTutorialManager.MiniTutorialType.LovePoint,
            static () => { });
    }

    void RememberForReturn(FooterButtonType tab) => Kvs.Instance.SetData(new LibraryMemberDetailBaseValue
    {
        currentFavoriteMemberId = qiraMemberMstId,
        sceneName = nameof(SceneType.Album),
        currentType = changeViewButton.GetFavoriteType(),
        isShowBackButton = isMyPage,
        isMyPage = isMyPage,
        footerType = tab,
    });

    /// <summary>How the page stood when the album opened, unless another member or the other mode is asked for now.</summary>
    LibraryMemberDetailBaseValue? LeftForAlbum()
    {
        // The pattern rejects both a missing value and one that was stored for another scene.
        if (Kvs.Instance.GetDataSync<LibraryMemberDetailBaseValue>() is not { sceneName: nameof(SceneType.Album) } left) return null;
        var shown = left.currentFavoriteMemberId;
        // With favourites 5, 8 and 0 a stored 8 fits the favourites page. If 8 is then opened from
        // a list, the member matches but isMyPage differs, so the state isn't used.
        var isSameMember = initialData == null ? Favorites.Contains(shown) : initialData.qiraMemberMstId == shown;
        return isSameMember && left.isMyPage == isMyPage ? left : null;
    }

    void Restore(LibraryMemberDetailBaseValue left)
    {
        qiraMemberMstId = left.currentFavoriteMemberId;
        changeViewButton.SetFavoriteType(left.currentType);
        HideBackButton(left.isShowBackButton);
        KeepTab(left.footerType);
    }

    /// <summary>The members' tab leads to the favourites, also from another member's page in this very scene.</summary>
    static void KeepTab(FooterButtonType type)
    {
        // For other tabs the footer is left as it is.
        if (type is not (FooterButtonType.Member or FooterButtonType.Menu)) return;
        LightTab(type);
        FooterCanvas.Instance?.SetReloadParentScene();
    }

    void ShowFavoriteButtons(bool isShown) =>
        changeFavoriteMemberButton.Active = memberListButton.Active = changeViewButton.Node.Active = isShown;
}
