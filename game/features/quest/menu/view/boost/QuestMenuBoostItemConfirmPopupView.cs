/*
 * Asks for confirmation of the boost that the list stored in the shared
 * QuestMenuBoostItemPopupData. It only shows what using the item would do; the count itself isn't
 * changed here.
 */
using Duzoru.AssetBundle.Item;
using Duzoru.Config.QuestMenu;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>Asks whether to use the chosen boost, and warns when it would cut a running one short.</summary>
public sealed class QuestMenuBoostItemConfirmPopupView : PopupView, IReads<QuestMenuBoostItemPopupData>
{
    public const int UseBoostItemNum = 1;

    [Authored] Text itemMessageText = null!;
    [Authored] Text cautionMessageText = null!;
    [Authored] Image itemImage = null!;
    [Authored] Text currentValueText = null!;
    [Authored] Text resultValueText = null!;
    [Authored] QuestMenuBoostItemPopupButton compCancelButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // An item has to be chosen through SetBoostItemUseInfo beforehand, or the popup isn't
        // shown.
        if (data is not QuestMenuBoostItemPopupData { ItemModel: { } item } bridgeData) return;
        // Compares the effect and not the item, so another item with the same effect brings the
        // warning too.
        var replaces = bridgeData.BoostItemList.Any(boost => boost.effectType == item.EffectType);
        itemMessageText.Content = QuestMenuConfig.UserBoostItemConfirmMessage.Filled(item.Name);
        cautionMessageText.Content = replaces ? QuestMenuConfig.UserBoostItemCautionMessage.Filled(item.Name) : "";
        currentValueText.Content = item.Count.Grouped();
        // A preview: with 3 in hand it shows 2.
        resultValueText.Content = (item.Count - UseBoostItemNum).Grouped();
        // Cancelling forgets the choice, so the shared data holds no item when the scene is told.
        compCancelButton.OnSelectAction = () => bridgeData.SetBoostItemUseInfo(null, null);
        base.Show(container, data, action);
        // the list's small icon stands in until the large one has come
        itemImage.Fit(bridgeData.UseItemSprite);
        Run(ItemAssetLoader.Instance.LoadItemLSprite(item.ItemMstId, itemImage.Fit));
    }
}
