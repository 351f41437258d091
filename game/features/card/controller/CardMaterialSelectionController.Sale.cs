/*
 * Carries out a sale in two steps: ConfirmSale shows the chosen cards with money and medals before
 * and after, and OnSellExecute sends their ids to the server. On success a second popup gets
 * Reload, which starts the scene anew; otherwise the server's message is shown.
 */
using Duzoru.Model.Item;
using Duzoru.Net.Http.Card;
using Duzoru.View.Card;
using Duzoru.View.Common;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

public sealed partial class CardMaterialSelectionController
{
    /// <summary>
    /// A card of rarity 3 passes silently, one of rarity 4 brings the warning.
    /// </summary>
    const int HighestUnwarnedRarity = 3;
    const string RareCardsChosen = "★4以上のカードが選択されています";

    static readonly Popup<CardMaterialConfirmationPopUpViewData> Confirmation = new(nameof(CardMaterialConfirmationPopUpParts));
    static readonly Popup<CardSellComplatePopupViewData> Sold = new(nameof(CardSellComplatePopupParts));

    static int SilverMedals => ItemModelRepository.Instance.GetSilverMedalModel()?.Count ?? 0;

    public void OnSellExecute() => CardApi.CardSell([.. Chosen], answer => OnHidePopup(popupParts?.Popup, () =>
    {
        // Runs once the confirmation is hidden, and shows the money that the server reports, not
        // the sum worked out before.
        if (answer is { success: true }) Open(Sold, new(answer.userData!.money, SilverMedals, Reload));
        else OnShowOkPopup(answer?.message ?? "", null, null);
    }), OnShowErrorPopup);

    void ConfirmSale()
    {
        // the best first, so that nobody overlooks one
        var cards = GetSelectedCardModelList().OrderByDescending(static card => card.Rarity).ToList();
        var (money, medals) = (userModel!.Money, SilverMedals);
        var warning = cards.Exists(static card => card.Rarity > HighestUnwarnedRarity) ? RareCardsChosen : null;
        Open(Confirmation, new(CardMaterialConfirmationPopUpViewData.PageType.Sale,
            money, money + GetRequiredMoney(), medals, medals + GetMedalValue(), cards.Count, warning));
        // Without a setting SetCardList doesn't sort, so the order by rarity stays.
        if (popupParts?.Popup is CardMaterialConfirmationPopUpParts popup)
            Run(list.SetCardList(popup.GetCardViewList(), cards, popup, null, null, false, isDisableStatus: true, isExclusionDetail: true));
    }

    void Reload() => OnTransitionSceneStart(SceneType.CardMaterialSelection);
}
