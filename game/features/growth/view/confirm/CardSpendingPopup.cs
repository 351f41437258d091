/*
 * Holds what the popups that spend cards have in common: labels, card list, yes buttons and the no
 * button. A subclass unpacks its own data in Show, calls Ask, SetMoneyText and SetMedalText, and
 * then base.Show. Ask leaves the buttons locked, so SettingButtonInteractable(true) has to follow
 * before the player can answer.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

/// <summary>Shows the cards that the player is about to give away, and asks once more.</summary>
public abstract class CardSpendingPopup : PopupView, ICardConfirmation
{
    public const string ConfirmTextLimitBreak = "限界突破してもよろしいですか？", CountConfirmText = "枚のカードが選択されています";

    [Authored] Text cardMaterialConfirmText = null!, cardMaterialCountText = null!, cardMaterialWarningText = null!;
    [Authored] Text beforeGoldValueText = null!, afterGoldValueText = null!, beforeMedalValueText = null!, afterMedalValueText = null!;
    [Authored] Node popUpGetMedalParts = null!;

    /// <summary>Stands in the place of the yes on a page that has none.</summary>
    [Authored] Node disableButton = null!;

    [Authored] CardViewList cardViewList = null!;
    [Authored] Button noButton = null!;

    /// <summary>One for each page, which tells the scene to go on.</summary>
    [Authored] Button[] yesButtons = [];

    /// <summary>
    /// An override is put before each warning.
    /// </summary>
    protected virtual string WarningMark => "";

    /// <summary>The scene fills it.</summary>
    public CardViewList GetCardViewList() => cardViewList;

    public void SettingButtonInteractable(bool isInteractable)
    {
        // Includes the yes buttons that are hidden, so the whole set is locked or released
        // together.
        foreach (var button in yesButtons.Append(noButton)) button.Interactable = isInteractable;
    }

    public void SetMoneyText(int beforeGold, int afterGold)
    {
        beforeGoldValueText.Content = beforeGold.Grouped();
        afterGoldValueText.Content = afterGold.Grouped();
    }

    public void SetMedalText(int beforeMedal, int afterMedal, int medalMaxCount = int.MaxValue)
    {
        beforeMedalValueText.Content = beforeMedal.Grouped();
        // Only the value afterwards is cut to the limit, and the default limit cuts nothing: 1,020
        // with a limit of 999 becomes 999.
        afterMedalValueText.Content = Math.Min(afterMedal, medalMaxCount).Grouped();
    }

    public void SetCardCount(int cardCount) => cardMaterialCountText.Content = $"{cardCount}{CountConfirmText}";
    public void SetCardMaterialConfirmText(string confirmText) => cardMaterialConfirmText.Content = confirmText;

    public void SetCardMaterialWarningText(string? warningText)
    {
        // A null or empty warning hides the label, so a mark written without a text after it isn't
        // seen.
        cardMaterialWarningText.Node.Active = !string.IsNullOrEmpty(warningText);
        cardMaterialWarningText.Content = WarningMark + warningText;
    }

    protected void Ask(int page, string question, bool hasMedals, int cardCount, string? warningText)
    {
        SetCardMaterialConfirmText(question);
        SetCardCount(cardCount);
        SetCardMaterialWarningText(warningText);
        popUpGetMedalParts.Active = hasMedals;
        // At most one yes button stays, the one whose position equals the page.
        foreach (var (i, button) in yesButtons.Index()) button.Node.Active = i == page;
        // With three yes buttons, pages 0 to 2 have their own and page 3 shows this one.
        disableButton.Active = page >= yesButtons.Length;
        SettingButtonInteractable(false);
    }
}
