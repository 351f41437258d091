/*
 * Sells the shop's items: shows the list, asks how many to buy, sends the purchase and shows its
 * result. OnShopBuyItemConfirmButton checks the purse and AskHowMany the room for items, and then
 * BuyPopup opens; OnShopBuyItemButton sends the request. Its answer passes through Paid, which
 * renews userModel, before RefreshList reads the new balance. onWorkFlag, shared with the card
 * expansion, is set from the request until the result's action or a refusal clears it.
 */
using Duzoru.EventHandler.Shop;
using Duzoru.Model.Item;
using Duzoru.Model.Shop;
using Duzoru.Net.Http.Shop;
using Duzoru.View.Common;
using Duzoru.View.Shop;
using Engine;
using LumoCommon.Manager.Sound;
using Zephan.Http.Util;
using static Duzoru.Config.Shop.ShopConfig;

namespace Duzoru.Controller.Shop;

public sealed partial class ShopTopController : IShopBuyItemConfirmButtonEventHandler, IShopBuyItemButtonEventHandler
{
    static readonly Popup<ItemShopListPartsPopupView.InitData> ItemList = new("ItemShopListParts");
    static readonly Popup<ShopBuyItemPopupView.InitData> BuyPopup = new("ShopBuyItemPopup");
    static readonly Popup<ShopSimpleResultDialogData> BuyResult = new("ShopSimpleResultDialog");

    [Authored] SoundPlayData buySound = null!;

    /// <summary>
    /// Filled by Load and searched by id on each press. An id that isn't in it makes both button
    /// handlers return without a word.
    /// </summary>
    List<ItemShopDataModel> itemShopDataModelCoinList = [];

    /// <summary>
    /// Null while no list is open, so callers check it each time instead of keeping the view.
    /// </summary>
    ItemShopListPartsPopupView? OpenList => popupParts!.CurrentPopupList.OfType<ItemShopListPartsPopupView>().FirstOrDefault();

    public void OnShopBuyItemConfirmButton(int shopItemMstId)
    {
        if (onWorkFlag || OfferOf(shopItemMstId) is not { } offer) return;
        // The purse is the balance in the offer's own currency. For None it is 0, and the next
        // line leaves such offers out of the comparison, so they aren't refused for lack of funds.
        var purse = offer.PaymentType switch { PaymentType.Money => userModel.Money, PaymentType.Coin => userModel.Coin, _ => 0 };
        if (offer.PaymentType != PaymentType.None && purse < offer.Price)
            Say(offer.PaymentType == PaymentType.Money ? MoneyErrorMessage : CoinErrorMessage);
        else Run(ItemModelRepository.Instance.GetAllFromCacheOrDownload(stock => AskHowMany(offer, purse, stock), OnShowErrorPopup));
    }

    public void OnShopBuyItemButton(int itemShopMstId, int itemCount)
    {
        if (OfferOf(itemShopMstId) is not { } offer) return;
        onWorkFlag = true;
        // The offer found before the request is used again here, since its master record is needed
        // to build the renewed model from the answer's count.
        ShopApi.BuyItem(itemShopMstId, itemCount, answer =>
        {
            // Must come before RefreshList, which reads userModel.Coin. When the scene is gone,
            // nothing more is shown.
            if (!Paid(answer.userData, buySound)) return;
            RefreshList(ItemShopDataModelFactory.Instance.Create(offer.ItemShopMst, answer.itemShopCountData));
            // The result opens from the action given to OnHidePopup, so the question is out of the
            // way first.
            OnHidePopup(BuyPopup.Name, () => Open(BuyResult, new(answer.message ?? ""), () => onWorkFlag = false));
        }, Refused);
    }

    /// <summary>
    /// One offer whose NewUntil still lies ahead is enough for the badge.
    /// </summary>
    static bool IsNewItemShop(List<ItemShopDataModel> list) => list.Exists(static offer => offer.NewUntil > ServerTime.Now);

    ItemShopDataModel? OfferOf(int id) => itemShopDataModelCoinList.Find(offer => offer.ItemShopMstId == id);

    void OpenItemList()
    {
        if (itemShopDataModelCoinList.Count == 0) Say(ShopListNoneMessage);
        else Open(ItemList, new(userModel.Coin, itemShopDataModelCoinList));
        // With nothing on sale no list was opened, so this usually finds none and no pictures are
        // loaded.
        if (OpenList is { } list) list.Run(list.SetImage());
    }

    /// <summary>Only items have a limit that stops a purchase: cards that don't fit wait in the present box.</summary>
    void AskHowMany(ItemShopDataModel offer, int purse, List<ItemModel> stock)
    {
        // One row for each item the offer contains. The join drops items that are missing from the
        // stock, so those set no limit. Items for which IsUseItem is false count as 0 held.
        var goods = (
            from detail in ItemShopDetailMstModelRepository.Instance.GetListByItemShopMstId(offer.ItemShopMstId)
            where detail.IsItem
            join item in stock on detail.ItemMstId equals item.ItemMstId
            select (item.MaxNum, Held: item.IsUseItem() ? item.Count : 0, detail.Quantity)).ToList();
        // Tests a single purchase: with a limit of 99, 98 held and 2 in the offer, 100 is too
        // many, while 1 in the offer just fits. The three lists below keep the same order, so that
        // the popup can match them by position when more are bought.
        if (goods.Exists(static item => item.MaxNum < item.Held + item.Quantity)) Say(MaxNumErrorMessage);
        else
            Open(BuyPopup, new(offer.Name, offer.Price, offer.Description, offer.PaymentType, purse, offer.ItemShopMst, offer.IsCard,
                goods.ConvertAll(static item => item.MaxNum), goods.ConvertAll(static item => item.Held),
                goods.ConvertAll(static item => item.Quantity)));
    }

    /// <summary>
    /// Renews the open list and the scene's own one. Without the second step, opening the list
    /// again would show the offer as it was before the purchase.
    /// </summary>
    void RefreshList(ItemShopDataModel model)
    {
        OpenList?.UpdateCoin(userModel.Coin);
        OpenList?.UpdateViewList(model);
        itemShopDataModelCoinList =
            itemShopDataModelCoinList.ConvertAll(offer => offer.ItemShopMstId == model.ItemShopMstId ? model : offer);
    }
}
