/*
 * Shows the three favourites with their love levels, and opens the screen that changes one, or the
 * wardrobe. OnStarted hides the love points and starts Load, which waits for the favourites, the
 * costumes and the user, fills the cards, then adds the levels. Cards, buttons and favorites share
 * one order: index 0 is the first place, 2 the third. A costume change comes back through
 * OnHideCostumePopup, which renews userModel for the next opening of the wardrobe.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Costume;
using Duzoru.EventHandler.FavoriteMember;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Costume;
using Duzoru.Model.LovePoint;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Duzoru.Net.Http.Costume;
using Duzoru.Net.Http.FavoriteMember;
using Duzoru.View.Avatar;
using Duzoru.View.Common;
using Duzoru.View.Common.Costume;
using Duzoru.View.FavoriteMember;
using Engine;
using static Duzoru.Config.AppDefine;
using Favorite = Duzoru.View.MemberLibrary.MemberViewList.Favorite;

namespace Duzoru.Controller.FavoriteMember;

/// <summary>The player's three favourites, each with the way to change her, and the wardrobe.</summary>
public sealed class FavoriteMemberController : MemberSceneController, IFavoriteMemberEventHandler, IHideCostumePopupEventHandler
{
    public sealed record InitialData(FooterButtonType type) : BaseInitialData;

    const int entryVoiceId = 109, DefaultLovePointLevel = 1, PortraitLayer = 2;
    const string SecondFirst = "3推しは、2推しを設定後に\n変更することができます";

    static readonly Popup<CostumeChangePopupData> Wardrobe = new("CostumeChangePopupParts");

    [Authored] FavoriteMemberView[] favoriteMemberParts = [];
    [Authored] Image[] ChangeButtons = [];
    [Authored] Text[] ChangeButtonTexts = [];
    [Authored] Sprite disabledButtonSprite = null!;
    [Authored] MaskedSkeletonAvatar avatar = null!;
    [Authored] Node avatarShadow = null!;
    [Authored] Node favoriteMemberPartsRectTransform = null!, titlePartsRectTransform = null!;

    UserModel? userModel;
    List<CostumeDataModel> costumeDataList = [];
    FooterButtonType footerButtonType;

    /// <summary>Nothing for an empty place.</summary>
    QiraMemberMstModel?[] favorites = [null, null, null];

    public override void Initialize(BaseInitialData data)
    {
        // The tab is kept as well as lit, because the change screen is given it too.
        if (data is InitialData given) LightTab(footerButtonType = given.type);
        else Log.Debug("No such params");
    }

    public override void PreTransitionSceneAction()
    {
        foreach (var card in favoriteMemberParts) card.EffFavoriteMemberParticle.Active = false;
    }

    public void OnTransitionChangeFavorite(Favorite favorite)
    {
        // The third place needs the second filled. None falls through both branches, as
        // ChangeFavoriteController can only work with a place from 1 to 3.
        if (favorite == Favorite.Third && favorites[1] == null) OnShowOkPopup(SecondFirst, null, null);
        else if (favorite != Favorite.None)
            GoTo(SceneType.ChangeFavoriteMember,
                new ChangeFavoriteController.InitialData(QiraMemberMstModelRepository.AllConsonants, favorite, footerButtonType));
    }

    public void OnShowCostumePopup() =>
        MiniTutorialManager.Instance?.ShowMiniTutorialPopup(MiniTutorialManager.MiniTutorialType.Costume, () =>
    {
        // A tap before the user has been loaded opens nothing.
        if (userModel != null) Open(Wardrobe, new(userModel, CostumeMstModelRepository.Instance.GetAll(), costumeDataList));
    });

    public void OnHideCostumePopup(PopupView popupView, int costumeMstId)
    {
        // The costume already worn needs no request; the popup just closes.
        if (costumeMstId == userModel?.CurrentCostumeMstId) OnHidePopup(popupView, null);
        else CostumeApi.SetCostumeData(costumeMstId, answer =>
        {
            // Read again before the popup closes, since the check above compares with it and the
            // wardrobe is opened with it. A refusal leaves the popup open and shows the reason.
            userModel = UserModelRepository.Instance.GetOwn();
            if (answer is { success: true }) OnHidePopup(popupView, null);
            else OnShowErrorPopup([new() { reason = answer?.message }]);
        }, OnShowErrorPopup);
    }

    /// <summary>This screen has no tabs.</summary>
    public void OnClickTabButton(int tabIdx) { }

    public void SetAvatar(int qiraMemberMstId, int costumeMstId)
    {
        // The animator stays off while the avatar is set up and comes back in the callback, where
        // the layer's weight is set as well.
        avatar.skeletonAnimator.Enabled = avatarShadow.Active = false;
        avatar.Setup(qiraMemberMstId, costumeMstId, () =>
        {
            avatar.skeletonAnimator.Enabled = true;
            avatar.SetAnimatorLayerWeight(PortraitLayer, 1);
        });
    }

    public void SetLovePointObject(bool isView) => Array.ForEach(favoriteMemberParts, card => card.SetLovePointObject(isView));

    /// <summary>
    /// Both Conceal calls run before the brackets at the end, so cards and title are concealed
    /// before either slides in.
    /// </summary>
    public void UiInAnimation() =>
        (Conceal(favoriteMemberPartsRectTransform, isLeft: false) + Conceal(titlePartsRectTransform, isLeft: true))();

    protected override void OnStarted()
    {
        SetLovePointObject(false);
        avatar.isLeft = true;
        Run(ShowBackground());
        Run(Load());
        UiInAnimation();
    }

    IEnumerator Load()
    {
        var user = UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => userModel = found, GiveUp);
        var costumes = CostumeDataModelRepository.Instance.GetAllCostumeDataModel(owned => costumeDataList = owned, GiveUp);
        // Its answer isn't taken here: the ids below come from userModel.
        yield return FavoriteMemberApi.GetFavoriteMemberList(null, GiveUp);
        yield return costumes;
        yield return user;
        // The cards are filled only past this point, when there is a user to read.
        if (HasGivenUp || userModel == null) yield break;

        Greet(userModel.FavoriteQiraMember1, entryVoiceId);
        int[] ids = [userModel.FavoriteQiraMember1, userModel.FavoriteQiraMember2, userModel.FavoriteQiraMember3];
        // Keeps the positions: ids 12, 0 and 0 give one member and two nulls, so cards and places
        // stay in step.
        favorites = Array.ConvertAll(ids, QiraMemberMstModelRepository.Instance.GetByQiraMemberId);
        foreach (var (card, member) in favoriteMemberParts.Zip(favorites)) card.SetData(member);
        // it still answers, with the reason
        if (favorites is [_, null, null])
        {
            ChangeButtons[2].Sprite = disabledButtonSprite;
            ChangeButtonTexts[2].Color = TextColorConfig.GetRgbColor(TextColorConfig.TextColor.Gray);
        }

        yield return LovePointDataModelRepository.Instance.GetDataFromCacheOrDownload(loves =>
        {
            // A member without love data gets level 1; an empty place, id 0, gets none.
            foreach (var (card, id) in favoriteMemberParts.Zip(ids))
                if (id > 0) card.SetLovePoint(loves.Find(love => love.QiraMemberMstId == id)?.Level ?? DefaultLovePointLevel);
        }, GiveUp);
    }
}
