using Duzoru.Model.Item;
using Duzoru.Net.Http.Card;
using Duzoru.View.Card;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

public sealed partial class CardMaterialSelectionController
{
    const int HighestUnwarnedRarity = 3;
    const string RareCardsChosen = "★4以上のカードが選択されています";

    static int SilverMedals => ItemModelRepository.Instance.GetSilverMedalModel()?.Count ?? 0;

    public void OnSellExecute() => CardApi.CardSell([.. Chosen], answer => OnHidePopup(popupParts?.Popup, () =>
    {
        if (answer is { success: true })
            OnShowPopup(nameof(CardSellComplatePopupParts), new CardSellComplatePopupParts.InitData(answer.userData!.money, SilverMedals, Reload), null);
        else OnShowOkPopup(answer?.message ?? "", null, null);
    }), OnShowErrorPopup);

    void ConfirmSale()
    {
        // the best first, so that nobody overlooks one
        var cards = ChosenCards.OrderByDescending(static card => card.Rarity).ToList();
        var (money, medals) = (userModel!.Money, SilverMedals);
        OnShowPopup(nameof(CardMaterialConfirmationPopUpParts), new CardMaterialConfirmationPopUpParts.InitData(
            CardMaterialConfirmationPopUpParts.PageType.Sale, cards, money, money + GetRequiredMoney(), medals, medals + GetMedalValue(),
            cards.Exists(static card => card.Rarity > HighestUnwarnedRarity) ? RareCardsChosen : null), null);
    }

    void Reload() => OnTransitionSceneStart(SceneType.CardMaterialSelection);
}
