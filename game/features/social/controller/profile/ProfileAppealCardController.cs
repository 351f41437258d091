/*
 * Lets the player choose one of her cards for her profile. Begin loads the user and then the
 * cards, sets up the shared list and shows the cards that pass FilterLeaderCardList. A click opens
 * the confirm popup while the large picture is still loading, and the popup makes itself known
 * through the show and hide handlers. Confirming sends the choice, and success leads to the
 * player's own profile.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.ControllerExtension.Card;
using Duzoru.EventHandler.Card;
using Duzoru.EventHandler.Profile;
using Duzoru.Model.Card;
using Duzoru.Model.User;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Profile;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Duzoru.View.Profile;
using Engine;
using Zephan.Http;

namespace Duzoru.Controller.Profile;

/// <summary>Asks which card the player's profile shall show. Sorting, filtering and details are the shared list's own.</summary>
public sealed class ProfileAppealCardController : SocialController, ICardViewClickEventHandler, IProfileAppealCardConfirmEventHandler
{
    static readonly Popup<ProfileAppealCardConfirmPopup.InitData> ConfirmPopup = new(nameof(ProfileAppealCardConfirmPopup));
    static readonly CardRefineType[] refineTypes =
        [CardRefineType.Rarity, CardRefineType.FavoriteMember, CardRefineType.Consonant, CardRefineType.Team];

    /// <summary>
    /// Holds only cards that may be chosen once Begin has filtered it; OnClickCard looks clicks up
    /// here.
    /// </summary>
    List<CardModel> cardModelList = [];
    CardModel? selectCardModel;
    ProfileAppealCardConfirmPopup? profileAppealCardConfirmPopup;
    Routine? profileAppealCardConfirmPopupLoadSpriteCoroutine;

    CardArrangeExtension Arrange => Get<CardArrangeExtension>()!;
    CardDetailExtension Detail => Get<CardDetailExtension>()!;


    /// <summary>
    /// FindAll builds a new list, so the one that came from the repository is not cut down.
    /// </summary>
    public void FilterLeaderCardList() =>
        cardModelList = cardModelList.FindAll(static card => !card.IsLeaderCard() && card.Type == CardType.Weapon);

    public void OnClickCard(int cardMstId, int cardDataId, Node view)
    {
        // The selection is written before it is tested: an id that isn't in the list clears it and
        // opens nothing. The lookup goes by CardDataId, the id that is later sent to the server.
        if ((selectCardModel = cardModelList.Find(card => card.CardDataId == cardDataId)) is not { } chosen) return;
        Open(ConfirmPopup, new(this, chosen.CardName));
        profileAppealCardConfirmPopupLoadSpriteCoroutine =
            Run(CardAssetLoader.Instance.LoadCardLSprite(chosen.CardMst, picture => profileAppealCardConfirmPopup?.SetCardImage(picture)));
    }

    public void OnShowProfileAppealCardConfirmPopup(ProfileAppealCardConfirmPopup popup) => profileAppealCardConfirmPopup = popup;

    public void OnHideProfileAppealCardConfirmPopup()
    {
        // Stopping the load and forgetting the popup keeps the picture of this card from landing
        // in the popup of the next one.
        profileAppealCardConfirmPopupLoadSpriteCoroutine?.Stop();
        profileAppealCardConfirmPopup = null;
    }

    /// <summary>
    /// The request starts only when the popup has been hidden.
    /// </summary>
    public void OnAppealCardConfirm(PopupView? popupView) => OnHidePopup(popupView, () =>
    {
        if (selectCardModel == null) return;
        StartAsyncCoroutine(FeatureApi.Ask<int, ProfileApi.SetLeaderCardRes>(selectCardModel.CardDataId, ProfileApi.SetLeaderCard,
            _ => VisitProfile((int)NubboUserInfo.UserId, isSelfProfile: true), OnError));
    });

    protected override IEnumerator Begin()
    {
        UserModel? user = null;
        List<CardModel>? cards = null;
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => user = found, GiveUp);
        if (user != null)
            yield return CardModelRepository.Instance.GetAllFromCacheOrDownload(found => cards = found, GiveUp, isBlock: true);
        // A failed load has gone to GiveUp and left its variable null. The cards aren't even asked
        // for without a user.
        if (user == null || cards == null) yield break;

        Detail.CanProtect = static _ => false;
        var setting = Arrange.Open(CardListSettingMstId.AppealCard, refineTypes, initRefine: true);
        setting.InfoType = CardInfoType.MemberName;
        CardListSettingModelRepository.Instance.SetCardListSettingModel(setting);
        // Counts the cards before the filter, because MaxCard is compared with what the player
        // owns and not with what is listed.
        Arrange.SetCardCount(cards.Count, user.MaxCard);
        cardModelList = cards;
        FilterLeaderCardList();
        Get<CardListControllerExtension>()!.SetCardList(cardModelList, setting, isDisableProtectBadge: true, userModel: user);
    }
}
