/*
 * Asks the player to confirm a sale, a merge or a limit break, showing the card count and the
 * money and medals before and after. Show fills the labels from InitData, picks the yes button of
 * the page and leaves the buttons locked. The scene fills the list from GetCardViewList, and
 * SettingButtonInteractable(true) has to be called before an answer is possible.
 */
using System.Globalization;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Item;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

/// <summary>Shows the cards that the player is about to give away, and asks once more.</summary>
public sealed class CardMaterialConfirmationPopUpParts : PopupView, ICardConfirmation
{
    /// <summary>
    /// The numbers are also the positions in yesButtons, so a reordering here must be made there
    /// too.
    /// </summary>
    public enum PageType { Sale = 0, Merge = 1, LimitBreak = 2 }

    /// <param name="warningText">Nothing when there is nothing to think of.</param>
    public sealed record InitData(
        PageType pageType, int beforeMoney, int afterMoney, int beforeMedal, int afterMedal, int cardCount, string? warningText);

    [Authored] Text cardMaterialConfirmText = null!;
    [Authored] Text cardMaterialCountText = null!;
    [Authored] Text cardMaterialWarningText = null!;
    [Authored] Text beforeGoldValueText = null!;
    [Authored] Text afterGoldValueText = null!;
    [Authored] Text beforeMedalValueText = null!;
    [Authored] Text afterMedalValueText = null!;
    [Authored] Node popUpGetMedalParts = null!;
    [Authored] CardViewList cardViewList = null!;

    /// <summary>One for each page, which tells the scene to go on.</summary>
    [Authored] Node[] yesButtons = [];

    [Authored] Button noButton = null!;

    /// <summary>The scene fills it.</summary>
    public CardViewList GetCardViewList() => cardViewList;

    public void SettingButtonInteractable(bool isInteractable)
    {
        noButton.Interactable = isInteractable;
        // Each yes node must carry a Button, as the lookup is used without a null check.
        foreach (var button in yesButtons) button.Get<Button>()!.Interactable = isInteractable;
    }

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type ends the call before base.Show, so nothing on the popup changes.
        if (data is not InitData give) return;
        cardMaterialConfirmText.Content = give.pageType switch
        {
            PageType.Sale => "売却してもよろしいですか？",
            PageType.Merge => "強化に使用してもよろしいですか？",
            _ => "限界突破してもよろしいですか？",
        };
        cardMaterialCountText.Content = $"{give.cardCount}枚のカードが選択されています";
        cardMaterialWarningText.Node.Active = !string.IsNullOrEmpty(give.warningText);
        cardMaterialWarningText.Content = give.warningText ?? "";
        beforeGoldValueText.Content = Number(give.beforeMoney);
        afterGoldValueText.Content = Number(give.afterMoney);
        beforeMedalValueText.Content = Number(give.beforeMedal);
        // Without a medal model there is no upper limit. With a limit of 999, going from 990 to
        // 1,020 shows 999, as only the value afterwards is cut.
        var mostMedals = ItemModelRepository.Instance.GetSilverMedalModel()?.MaxNum ?? int.MaxValue;
        afterMedalValueText.Content = Number(Math.Min(give.afterMedal, mostMedals));
        // Only a sale shows the medals, though their texts are written for every page.
        popUpGetMedalParts.Active = give.pageType == PageType.Sale;
        for (var i = 0; i < yesButtons.Length; i++) yesButtons[i].Active = i == (int)give.pageType;
        // Locks the no button as well, so the popup opens without an answer to press.
        SettingButtonInteractable(false);
        base.Show(container, data, action);
    }

    /// <summary>
    /// The fixed culture keeps the separators the same on every device: 1234567 gives "1,234,567".
    /// </summary>
    static string Number(int number) => number.ToString("N0", CultureInfo.InvariantCulture);
}

public sealed class CardSellExecuteButton : BaseButton<ICardSellEventHandler>
{
    public override void Execute(ICardSellEventHandler controller) => controller.OnSellExecute();
}
