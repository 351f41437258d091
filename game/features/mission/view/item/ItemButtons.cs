using Duzoru.EventHandler.Item;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Item;

/// <summary>Asks to use the item of its row.</summary>
public sealed class ItemSelectButton : BaseButton<IItemListEventHandler>
{
    [Authored] ItemButtonView itemButtonView = null!;

    public override void Execute(IItemListEventHandler controller) =>
        controller.OnItemButtonConfirm(itemButtonView.ItemMstId, itemButtonView.ItemCount, itemButtonView.ItemIconImage);
}

/// <summary>Leads to where an item is spent.</summary>
public sealed class ItemTransitionButton : BaseButton<IItemListEventHandler>
{
    int itemMstId;

    public void SetItemMst(int itemMstId) => this.itemMstId = itemMstId;

    public override void Execute(IItemListEventHandler controller) => controller.OnItemTransitionButton(itemMstId);
}

public sealed class ItemConfirmPopupFooterUseButton : BaseButton<IItemListEventHandler>
{
    [Authored] ItemConfirmPopupView itemConfirmPopupView = null!;

    public override void Execute(IItemListEventHandler controller) =>
        controller.OnItemButtonUse(itemConfirmPopupView.ItemMstId, itemConfirmPopupView);
}

/// <summary>Stands on the picture of any reward or ware, and asks the scene to tell of it.</summary>
public sealed class ItemDetailButton : BaseButton<IItemDetailPopupEventHandler>
{
    int objectType, objectId;

    public void SetData(int objectType, int objectId) => (this.objectType, this.objectId) = (objectType, objectId);

    public override void Execute(IItemDetailPopupEventHandler controller) => controller.OnOpenItemDetailPopup(objectType, objectId);
}
