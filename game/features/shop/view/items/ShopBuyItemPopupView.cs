/*
 * Puts one shop offer before the player and lets them choose a count. Show stores the offer and
 * fills the fixed texts; the plus and minus buttons then go through Count, and UpdateItemCountText
 * works out the cost, the messages and the state of the buttons anew after each change. What the
 * player can hold and pay is judged here from the numbers in InitData. ShopBuyItemButton finds the
 * popup above it and hands the offer's id and the chosen count to its handler.
 */
using Duzoru.AssetBundle.Shop;
using Duzoru.Data.Mst;
using Duzoru.EventHandler.Shop;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Shop.ShopConfig;

namespace Duzoru.View.Shop;

/// <summary>Asks how many units. It doesn't know an offer's limit: the server tells how many are left.</summary>
public sealed class ShopBuyItemPopupView : PopupView
{
    /// <param name="maxNumList">Like the two lists after it, one entry for each item that the offer gives.</param>
    public sealed record InitData(string itemName, int itemPrice, string description, PaymentType paymentType, int userPayObjectCount,
        ItemShopMstRecord itemShopMstRecord, bool isCard, List<int> maxNumList, List<int> havingNumList, List<int> quantityList);

    [Authored] Image itemImage = null!;
    [Authored] Node iconCoinImage = null!, iconMoneyImage = null!, iconCoinParts = null!, iconMoneyParts = null!;
    [Authored] Text nameText = null!, priceText = null!, descriptionText = null!, itemCountText = null!;
    [Authored] Text messageText = null!, overMaxNumMessageText = null!, beforeNumText = null!, afterNumText = null!;
    [Authored] ButtonTwins plusButton = null!, minusButton = null!, yesButton = null!;

    InitData offer = null!;

    public int ItemShopMstId => offer.itemShopMstRecord.itemShopMstId;
    /// <summary>
    /// Changed only by Count, which keeps it between 1 and BuyingItemCountLimit.
    /// </summary>
    public int ItemCount { get; private set; } = 1;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData given) return;
        // Stored before anything else, because UpdateItemCountText and the public members read it
        // and would fail on null.
        offer = given;
        base.Show(container, data, action);
        nameText.Content = offer.itemName;
        priceText.Content = offer.itemPrice.Grouped();
        descriptionText.Content = offer.description;
        iconCoinImage.Active = iconCoinParts.Active = offer.paymentType == PaymentType.Coin;
        iconMoneyImage.Active = iconMoneyParts.Active = offer.paymentType == PaymentType.Money;
        UpdateItemCountText();
        Run(ShopAssetLoader.Instance.LoadItemShopSprite(offer.itemShopMstRecord,
            sprite => ItemShopItem.ShowGoods(itemImage, sprite, offer.isCard)));
    }

    public void OnClickPlusButton() => Count(+1);
    public void OnClickMinusButton() => Count(-1);

    /// <summary>
    /// True if any one item of the offer would pass its limit; reaching the limit exactly is
    /// allowed. With a limit of 99, 95 held and 2 in each unit, 2 units give 99 and pass, but 3
    /// give 101 and are over. The three lists are matched by index, so they must have the same
    /// length and order.
    /// </summary>
    public bool IsOverMaxNum(int count) =>
        offer.maxNumList.Where((most, i) => most < offer.havingNumList[i] + count * offer.quantityList[i]).Any();
    public bool IsOverPayment(int count) => offer.userPayObjectCount < count * offer.itemPrice;

    void Count(int step)
    {
        // Clamps to the fixed limit alone; funds and holding limits act through the button
        // switches in UpdateItemCountText.
        ItemCount = Math.Clamp(ItemCount + step, 1, BuyingItemCountLimit);
        UpdateItemCountText();
    }

    void UpdateItemCountText()
    {
        // isFull asks about one unit more than the present count. With room for exactly 2, the
        // notice appears and plus goes off at 2, while yes can stay on.
        var (cost, isFull) = (offer.itemPrice * ItemCount, IsOverMaxNum(ItemCount + 1));
        itemCountText.Content = ItemCount.Grouped();
        minusButton.Switch(ItemCount > 1);
        plusButton.Switch(!isFull && !IsOverPayment(ItemCount + 1) && ItemCount < BuyingItemCountLimit);
        overMaxNumMessageText.Node.Active = isFull;
        // If not even one unit fits, a text without a count is used, since ItemCount is still 1
        // then.
        overMaxNumMessageText.Content = IsOverMaxNum(1) ? OverMaxNumZeroMessage : OverMaxNumMessage.Filled(ItemCount);
        messageText.Content = BuyItemConfirmMessage.Filled(GetPaymentType(offer.paymentType), cost);
        beforeNumText.Content = offer.userPayObjectCount.Grouped();
        afterNumText.Content = (offer.userPayObjectCount - cost).Grouped();
        yesButton.Switch(!IsOverPayment(ItemCount) && !IsOverMaxNum(ItemCount));
    }
}

/// <summary>Leaves the popup open: after a refusal the player can choose another number.</summary>
public sealed class ShopBuyItemButton : BaseButton<IShopBuyItemButtonEventHandler>
{
    /// <summary>
    /// Searched for on each use, so the button must stay somewhere below the popup.
    /// </summary>
    ShopBuyItemPopupView view => Node.FindUp<ShopBuyItemPopupView>()!;

    public override void Execute(IShopBuyItemButtonEventHandler controller) =>
        controller.OnShopBuyItemButton(view.ItemShopMstId, view.ItemCount);
}
