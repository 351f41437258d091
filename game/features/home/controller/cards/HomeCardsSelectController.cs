/*
 * Lets the player choose the whole set of home cards, and sends it to the server in one go. The
 * base class loads the data and the list; here a tap only changes a local selection, and
 * ShowChoice brings the button, the counter and the numbers on the cards in line with it.
 * OnClickDeckSet saves the selection. While it is unsaved and differs from the slots, leaving asks
 * for confirmation.
 */
using Duzoru.Config;
using Duzoru.Config.Profile;
using Duzoru.EventHandler.Deck;
using Duzoru.Net.Http.Profile;
using Engine;

namespace Duzoru.Controller.HomeCard;

/// <summary>Fills all slots at once, in the order in which the cards are tapped.</summary>
public sealed class HomeCardsSelectController : HomeCardSelectController, IDeckCardResetEventHandler, IDeckSetEventHandler
{
    [Authored] Node deckSetButton = null!, disabledButton = null!;
    [Authored] Text cardCountCurrentValueText = null!, cardCountMaxValueText = null!;

    /// <summary>
    /// The place in this list is the number shown on the card, and the list is sent in this order.
    /// </summary>
    readonly List<int> selectedCardDataIdList = [];
    /// <summary>
    /// True while the choice is unsaved; only a successful save clears it.
    /// </summary>
    bool isRequireConfirm = true;

    public override void OnClickCard(int cardMstId, int cardDataId, Node view)
    {
        // A tap on a chosen card takes it out, and those behind it move up: from 5, 8, 9 a tap on
        // 8 leaves 5, 9, and another tap puts 8 at the end. The limit is checked only when adding.
        if (!selectedCardDataIdList.Remove(cardDataId) && HasRoomFor(selectedCardDataIdList.Count + 1))
            selectedCardDataIdList.Add(cardDataId);
        ShowChoice();
    }

    /// <summary>
    /// Empties only the local selection; the saved slots stay until a new choice is sent.
    /// </summary>
    public void OnReset()
    {
        isRequireConfirm = true;
        selectedCardDataIdList.Clear();
        ShowChoice();
    }

    /// <summary>Until the server has agreed, the choice is unsaved and leaving asks.</summary>
    public void OnClickDeckSet()
    {
        if (!HasRoomFor(selectedCardDataIdList.Count)) return;
        ProfileApi.SetHomeCardDataList([.. selectedCardDataIdList], answer =>
        {
            isRequireConfirm = !answer.success;
            // The message is shown either way, but its OK leads back only after success, so a
            // refused choice can still be changed.
            OnShowOkPopup((answer.message ?? "").Literal(), answer.success ? OnTransitionSceneBackStart : null, null);
        }, OnShowErrorPopup);
    }

    public void SetDeckButton(bool isEdit) => (deckSetButton.Active, disabledButton.Active) = (isEdit, !isEdit);

    /// <summary>Their order doesn't count.</summary>
    public bool IsDiffSelectedCardNum() =>
        !selectedCardDataIdList.ToHashSet().SetEquals(homeCardModelList.Select(static slot => slot.CardDataId));

    /// <summary>After a save, only the OK of its message leads away.</summary>
    public override void OnPressAndroidBackKey()
    {
        if (isRequireConfirm) ClosePopupOr(OnTransitionSceneBackStart);
    }

    protected override void BeforeLeaving(Action leave)
    {
        // Leaves at once after a save or when the same cards are chosen; otherwise the way out is
        // handed to the confirmation, which goes on only if the player agrees.
        if (!isRequireConfirm || !IsDiffSelectedCardNum()) leave();
        else OnShowConfirmPopup(ProfileConfig.HomeCardUpdateConfirmMessage, leave, null, null);
    }

    protected override void ShowCards()
    {
        // No slots and no target are passed, as the marks here come from the selection through
        // SetIndex.
        cardListControllerExtension.SetCardList(cardModelList, cardListSettingModel, null, 0);
        // Starts from the saved cards in slot order. This appends, so it relies on being run once,
        // with the selection still empty.
        selectedCardDataIdList.AddRange(homeCardModelList.Select(static slot => slot.CardDataId));
        cardCountMaxValueText.Content = "/" + LoadedConfig.HomeCardMaxNum.Grouped();
        ShowChoice();
    }

    protected override void Arrange() => cardListControllerExtension.SortingHomeCardList(cardModelList, cardListSettingModel, userModel);

    /// <summary>
    /// To be called after every change of the selection, or the button, the counter and the numbers
    /// on the cards fall out of step with it.
    /// </summary>
    void ShowChoice()
    {
        SetDeckButton(selectedCardDataIdList.Count > 0);
        cardCountCurrentValueText.Content = selectedCardDataIdList.Count.Grouped();
        cardListControllerExtension.SetIndex(selectedCardDataIdList);
    }

    bool HasRoomFor(int count)
    {
        var most = LoadedConfig.HomeCardMaxNum;
        // The message names the first count that is too many: with a limit of 10 it says 11.
        if (count > most) OnShowOkPopup(ProfileConfig.ErrorEditCardNumMessage1.Filled(most + 1), null, null);
        return count <= most;
    }
}
