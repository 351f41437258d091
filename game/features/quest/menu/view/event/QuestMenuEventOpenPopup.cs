/*
 * Shows how many keys the player has and how many would remain, and hands the area's id to the OK
 * button. The parts are filled before the base class shows the popup; data of another type shows
 * nothing.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>Asks whether to spend keys on an area.</summary>
public sealed class QuestMenuEventOpenPopup : PopupView
{
    public sealed record InitData(int questAreaMstId, Sprite? openItemSprite, string message, int itemCount, int itemRequiredCount);

    [Authored] Text messageText = null!;
    [Authored] Image possesItemImage = null!;
    [Authored] Text possesNumText = null!;
    [Authored] Text afterNumText = null!;
    [Authored] QuestMenuEventOpenPopupButton okButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData given) return;
        // With 5 keys and 3 needed, 2 remain; with 3 and 5 it is -2, and the OK button is
        // disabled. Exactly 0 is still enough.
        var left = given.itemCount - given.itemRequiredCount;
        messageText.Content = given.message;
        possesItemImage.Sprite = given.openItemSprite;
        possesNumText.Content = given.itemCount.Grouped();
        afterNumText.Content = left.Grouped();
        okButton.SetQuestAreaMstId(given.questAreaMstId);
        okButton.Get<Button>()!.Interactable = left >= 0;
        base.Show(container, data, action);
    }
}
