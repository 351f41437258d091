/*
 * Prepares the scene: Begin loads the player, the items and the cards in turn, FindCandidates
 * narrows the cards to the page's purpose, and ShowList connects the extensions and fills the
 * view. FindCandidates must run first, because ShowList and the later taps use the cardModelList
 * and maxCardCount that it sets. A failed download, a missing base card or a finished limit break
 * leads back to the card menu.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.ControllerExtension.Card;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Card;
using Duzoru.Model.Item;
using Duzoru.Model.User;
using Engine;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

public sealed partial class CardMaterialSelectionController
{
    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        CardSounds.StopGauge();
        titleText.Content = Current.Title;
        list = Get<CardListControllerExtension>()!;
        List<CardModel>? cards = null;
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => userModel = found, GiveUp);
        // No callback is needed: the sale reads the silver medals from the repository later.
        yield return ItemModelRepository.Instance.GetAllFromCacheOrDownload(null, GiveUp);
        yield return CardModelRepository.Instance.GetAllFromCacheOrDownload(found => cards = found, GiveUp, isBlock: true);
        // After a failed download its callback has set nothing, and GiveUp already leads away.
        if (userModel == null || cards == null) yield break;

        if (!FindCandidates(cards))
        {
            OnTransitionSceneStart(SceneType.CardMenu);
            yield break;
        }
        // The count is that of all cards, not of the candidates, since it is shown against the
        // player's MaxCard.
        ShowList(cards.Count, userModel);
        if (initial.pageType != PageType.Sale) yield break;
        MiniTutorialManager.Instance?.ShowMiniTutorialPopup(MiniTutorialManager.MiniTutorialType.CardSell, static () => { });
        if (SceneBefore == nameof(SceneType.CardMenu))
            Greet(userModel.FavoriteQiraMember1, CommonVoiceConfig.CardSaleTransition);
    }

    /// <returns>Whether there is a card to use them for, and something left to do for it.</returns>
    bool FindCandidates(List<CardModel> cards)
    {
        (cardModelList, maxCardCount) = (cards, Current.MaxCount);
        // Both keep the whole list and the page's own limit: 20 for a sale, 0 for an evolution,
        // where a tap therefore chooses nothing.
        if (initial.pageType is PageType.Sale or PageType.Evolution) return true;
        // GetCardModel searches cardModelList, so this must come while it still holds all cards:
        // both filters below drop the base card.
        baseCardModel = GetCardModel(initial.baseCardDataId);
        if (baseCardModel == null) return false;
        if (initial.pageType == PageType.Merge)
        {
            cardModelList = CardListControllerExtension.RefineMergeMaterialCard(cards, baseCardModel.CardDataId);
            return true;
        }
        cardModelList = CardListControllerExtension.RefineLimitBreakMaterialCard(cards, baseCardModel);
        // Replaces the page's limit of 0 by the steps still open: a base card two short of
        // LimitBreakMaxCount takes at most two cards.
        maxCardCount = CardModel.LimitBreakMaxCount - baseCardModel.LimitBreakCount;
        if (maxCardCount <= 0) Log.Warning("ベースカードが限界突破MAXの為メニュー画面に戻ります");
        return maxCardCount > 0;
    }

    void ShowList(int count, UserModel user)
    {
        var setting = Arrange.Open(Current.Setting, Current.RefineTypes);
        Arrange.SetCardCount(count, user.MaxCard);
        Arrange.Refined += OnRefined;
        Details.Protected += OnProtected;
        // since they were chosen, some may have been used up or protected
        Chosen.RemoveAll(id => GetCardModel(id) is not { IsLocked: false });
        // Chosen now holds only unlocked cards from cardModelList; ids that the purpose has
        // filtered out are gone as well.
        list.SetCardList(cardModelList, setting, isGrayout: true, selectedCardDataIdList: Chosen, userModel: user);

        Recommend.Open(setting, cardModelList, user, initial.pageType == PageType.Sale);
        Recommend.Changed += OnReset;
        Recommend.Picked += OnPicked;

        var isSale = initial.pageType == PageType.Sale;
        // The sale is asked for first because its page has HasRecommend too and would otherwise
        // get the merge footer.
        if (isSale) materialSelectionFooterParts.Initialize(true);
        else if (Current.HasRecommend) materialSelectionFooterParts.InitializeForMerge();
        else materialSelectionFooterParts.InitializeForLimitBreak();
        materialSelectionFooterParts.SetHeadingText(isSale, isSale);
        UpdateStatusView();
    }

    protected override void GiveUp(IEnumerable<NubboResError> errors) => GiveUp(errors, () => OnTransitionSceneStart(SceneType.CardMenu));
}
