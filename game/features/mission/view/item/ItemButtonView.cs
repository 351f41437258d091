/*
 * Fills one row of the item list and decides which of its three buttons is shown. Setup is the
 * entry: it keeps the id and count, writes the texts, picks the button, asks for the picture and
 * sets the time limit. The row's buttons don't act themselves; ItemSelectButton reads the id,
 * count and picture from this view and passes them to the scene's handler. The picture may arrive
 * later than the rest, through SetImage.
 */
using System.Globalization;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Item;
using Duzoru.Model.Item;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.Item;

/// <summary>An item in a list: what it is, how many there are, and the one thing to do with it.</summary>
public sealed class ItemButtonView : Component
{
    [Authored] Text itemNameText = null!;
    [Authored] Text itemDescriptionText = null!;
    [Authored] Text itemCountText = null!;
    [Authored] Image itemIconImage = null!;
    [Authored] Node itemTransitionButton = null!;
    [Authored] Node itemSelectButton = null!;
    [Authored] Node itemSelectOffButton = null!;
    [Authored] Text itemTransitionText = null!;
    [Authored] Node timeLimitParts = null!;
    [Authored] Text timeLimitText = null!;

    [Spare] public string ItemNameText => itemNameText.Content;
    [Spare] public string ItemDescriptionText => itemDescriptionText.Content;
    [Spare] public string ItemCountText => itemCountText.Content;
    public Image ItemIconImage => itemIconImage;
    public int ItemMstId { get; private set; }
    public int ItemCount { get; private set; }

    /// <param name="setImage">Loads the item's picture and hands it to the action that it's given.</param>
    public void Setup(UserModel userModel, ItemModel itemModel, ItemMstModel itemMst, Action<Action<Sprite?>> setImage)
    {
        (ItemMstId, ItemCount) = (itemMst.ItemMstId, itemModel.Count);
        SetItemName(itemMst.Name).SetItemDescription(itemMst.Description).SetItemCount(ItemCount);
        // Depends on the user's stamina as it is now, so it must be called again when that
        // changes.
        SelectButton(itemMst, userModel);
        SetupImage(setImage);
        SetTimeLimit(itemModel);
    }

    public ItemButtonView SetItemName(string name) => Write(itemNameText, name);
    public ItemButtonView SetItemDescription(string description) => Write(itemDescriptionText, description);
    public ItemButtonView SetItemCount(int count) => Write(itemCountText, count.Grouped());

    public void SelectButton(ItemMstModel itemMst, UserModel userModel)
    {
        var type = (ItemType)itemMst.Type;
        var isNeedless = type == ItemType.StaminaRecover && userModel.Stamina >= userModel.MaxStamina;
        // The order of the tests matters. An Evolve item gets no button, and a scene name wins
        // over the stamina check. Without a scene name, a stamina item at 50 of 50 gets the off
        // button, and at 49 of 50 the one for use.
        var shown = type == ItemType.Evolve ? null
            : !string.IsNullOrEmpty(itemMst.TransitionSceneName) ? itemTransitionButton
            : isNeedless ? itemSelectOffButton : itemSelectButton;
        // All three are set each time, so a button from an earlier call doesn't stay on. When
        // shown is null, none matches and all are hidden.
        foreach (var button in (Node[])[itemTransitionButton, itemSelectButton, itemSelectOffButton]) button.Active = button == shown;
        if (shown != itemTransitionButton) return;

        // The button reports the id stored in it, not the row's, so it has to be handed over here.
        itemTransitionButton.Get<ItemTransitionButton>()!.SetItemMst(itemMst.ItemMstId);
        // A type without a word of its own keeps the text that already stands there.
        itemTransitionText.Content = type switch
        {
            ItemType.Medal => "交換",
            ItemType.QuestOpen => "クエスト",
            ItemType.GachaTicket => "ズモ",
            _ => itemTransitionText.Content,
        };
    }

    public void SetTimeLimit(ItemModel itemModel)
    {
        // DateTime.MinValue stands for no time limit. The text below is written even then, but its
        // parts are hidden.
        timeLimitParts.Active = itemModel.EndTime != DateTime.MinValue;
        // The invariant culture keeps the slashes and the colon; with the device's culture they
        // could turn into other separators.
        timeLimitText.Content = itemModel.EndTime.ToString("yyyy/M/d H:mm", CultureInfo.InvariantCulture) + "まで";
    }

    /// <summary>
    /// Passes SetImage on as the receiver, so the loader needs to know nothing of this view.
    /// </summary>
    public void SetupImage(Action<Action<Sprite?>> setImage) => setImage(SetImage);

    /// <summary>The row may have gone while its picture was on the way.</summary>
    public void SetImage(Sprite? sprite)
    {
        if (itemIconImage.IsAlive()) itemIconImage.Fit(sprite);
    }

    [Spare]
    public void ItemButtonConfirm() =>
        BaseController.Tell<IItemListEventHandler>(handler => handler.OnItemButtonConfirm(ItemMstId, ItemCount, itemIconImage));

    /// <summary>
    /// Returns the view so that the setters can be chained, as Setup does.
    /// </summary>
    ItemButtonView Write(Text text, string content)
    {
        text.Content = content;
        return this;
    }
}
