/*
 * Lets the shop's views report button presses without knowing the scene. ShopTopController takes
 * the first two: one asks how many to buy, the other buys.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.EventHandler.Shop;

public interface IShopBuyItemConfirmButtonEventHandler
{
    void OnShopBuyItemConfirmButton(int shopItemMstId);
}

public interface IShopBuyItemButtonEventHandler
{
    /// <summary>
    /// The scene passes itemCount on as the purchaseCount of ShopApi.BuyItem.
    /// </summary>
    void OnShopBuyItemButton(int itemShopMstId, int itemCount);
}

public interface IShopDialogOkButtonEventHandler
{
    void OnShopDialogOkButton(Node sender);
}

public interface IShopDialogYesButtonEventHandler
{
    void OnShopDialogYesButton(PopupView popupView);
}
