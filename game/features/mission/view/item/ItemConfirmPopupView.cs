/*
 * Fills the popup that asks before an item is used, showing the count now and the count
 * afterwards. Show takes the item, count and picture from ItemConfirmPopupData and then lets the
 * base class show the popup. Nothing is spent here: the use button passes ItemMstId and this popup
 * to the scene's handler.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Item;
using Duzoru.Model.Item;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Item;

/// <summary>Asks whether to use one of an item. Using it is up to the scene.</summary>
public sealed class ItemConfirmPopupView : PopupView
{
    /// <param name="itemCount">How many the player has.</param>
    public sealed record ItemConfirmPopupData(ItemMstModel itemMst, int itemCount, Sprite? itemIconSprite)
    {
        /// <summary>
        /// Takes the sprite out of the row's image at once, so the popup doesn't hold on to the
        /// row's component.
        /// </summary>
        public ItemConfirmPopupData(ItemMstModel itemMst, int itemCount, Image itemIconImage)
            : this(itemMst, itemCount, itemIconImage.Sprite) { }
    }

    [Authored] Text itemNameValueText = null!;
    [Authored] Text itemNoticeDescriptionValueText = null!;
    [Authored] Text itemPossessionCountValueText = null!;
    [Authored] Text itemResultCountValueText = null!;
    [Authored] Image itemIconImage = null!;

    public int ItemMstId { get; private set; }

    public override void Show<T>(Node container, T data, Action? action)
    {
        // With data of another type nothing is filled in and the base isn't called.
        if (data is not ItemConfirmPopupData(var item, var count, var picture)) return;
        ItemMstId = item.ItemMstId;
        itemNameValueText.Content = $"{item.Name}を使用しますか？";
        // An item without a notice hides the whole node, not just its text.
        itemNoticeDescriptionValueText.Node.Active = item.NoticeDescription != "";
        itemNoticeDescriptionValueText.Content = item.NoticeDescription;
        itemPossessionCountValueText.Content = count.Grouped();
        // One is used at a time, so 3 in hand shows 2 as the result.
        itemResultCountValueText.Content = (count - 1).Grouped();
        itemIconImage.Fit(picture);
        // Comes last, so the texts and the picture are in place before the base takes over.
        base.Show(container, data, action);
    }

    [Spare] public void ItemButtonUse() => BaseController.Tell<IItemListEventHandler>(handler => handler.OnItemButtonUse(ItemMstId, this));
}
