/*
 * Shows one offer of the item shop and works out how often it can still be bought. Setup fills the
 * row and must run before the ids, the picture or the count are used, because they read the stored
 * model. LoadImage fetches the picture separately and passes it to SetImage. The confirm button
 * finds its row by walking up from its node and reports the offer's id.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Duzoru.AssetBundle.Shop;
using Duzoru.EventHandler.Shop;
using Duzoru.Model.Shop;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Util;
using Zephan.Http.Util;
using static Duzoru.Config.Shop.ShopConfig;

namespace Duzoru.View.Shop;

/// <summary>A row of the item shop.</summary>
public sealed class ItemShopItem : Component
{
    /// <summary>
    /// A slight turn and a shrink to 80 percent for cards; other goods are reset to no turn and
    /// full size, since a row can change its offer.
    /// </summary>
    static readonly Vector3 CardRotation = new(0, 0, -14), CardScale = new(0.8f, 0.8f, 1);

    [Authored] Node newBadge = null!, priceIconCoin = null!, priceIconMoney = null!, timeLimit = null!, countLimit = null!;
    [Authored] Text nameText = null!, descriptionText = null!, priceText = null!, timeLeftText = null!, countLimitText = null!;
    [Authored] Image itemImage = null!;
    [Authored] ButtonTwins buyButton = null!;

    ItemShopDataModel itemShopDataModel = null!;
    /// <summary>
    /// Set by Setup and lowered by UpdateCount, so the label can change without a new model.
    /// </summary>
    int remainingcanBuy;

    public int ItemShopMstId => itemShopDataModel.ItemShopMstId;
    public int NormalItemShopMstId => itemShopDataModel.NormalItemShopMstId;

    /// <summary>A card leans a little.</summary>
    public static void ShowGoods(Image image, Sprite? sprite, bool isCard)
    {
        (image.Sprite, image.Enabled) = (sprite, sprite != null);
        (image.Node.Turn, image.Node.Scale) = isCard ? (CardRotation, CardScale) : (Vector3.Zero, Vector3.One);
    }

    /// <summary>A daily count of another day counts as none.</summary>
    public static void ComputeRemaining(ItemShopDataModel model, out int remaining)
    {
        // With a limit of 5 and 3 bought, 2 remain under a total limit. Under a daily limit 2
        // remain if the key is today's, otherwise 5. Other types ignore the purchases.
        var counts = model.CountLimitType == CountLimitType.All || model.CountLimitType == CountLimitType.Daily && IsOfToday(model);
        remaining = model.LimitNumber - (counts ? model.PurchaseCount : 0);
    }

    /// <summary>
    /// Can be called again with another offer. canBuy comes from the list, which knows the player's
    /// crystals.
    /// </summary>
    public void Setup(ItemShopDataModel itemShopDataModel, bool canBuy)
    {
        var offer = this.itemShopDataModel = itemShopDataModel;
        Node.Name = $"Offer{offer.ItemShopMstId}";
        nameText.Content = offer.Name;
        descriptionText.Content = offer.Description;
        priceText.Content = offer.Price.Grouped();
        priceIconCoin.Active = offer.PaymentType == PaymentType.Coin;
        priceIconMoney.Active = offer.PaymentType == PaymentType.Money;
        // The badge still shows at the very moment NewUntil is reached.
        newBadge.Active = offer.NewUntil >= ServerTime.Now;

        ComputeRemaining(offer, out remainingcanBuy);
        // An unknown type is logged and then treated as limited, since it differs from None.
        if (!Enum.IsDefined(offer.CountLimitType)) Log.Warning($"不明的なCountLimitType {offer.CountLimitType}");
        countLimit.Active = offer.CountLimitType != CountLimitType.None;
        // At zero or below the text is not rewritten.
        if (remainingcanBuy > 0) countLimitText.Content = RemainingCountStr.Filled(remainingcanBuy);

        // A default end time means the offer has no deadline, so the time label is hidden.
        timeLimit.Active = offer.EndTime != default;
        timeLeftText.Content = SpanWords.Remaining.Until(offer.EndTime);
        buyButton.Switch(canBuy);
    }

    [Spare]
    public void UpdateCount()
    {
        // Lowers the count before writing it: from 3 the label shows 2. Unlimited offers are left
        // alone.
        if (itemShopDataModel.CountLimitType != CountLimitType.None) countLimitText.Content = RemainingCountStr.Filled(--remainingcanBuy);
    }

    public void SetImage(Sprite? sprite) => ShowGoods(itemImage, sprite, itemShopDataModel.IsCard);

    public IEnumerator LoadImage()
    {
        // Remembers the offer the load was started for. If Setup has given the row another one
        // meanwhile, the ids differ and the late picture is dropped.
        var offer = itemShopDataModel.ItemShopMst;
        return ShopAssetLoader.Instance.LoadItemShopSprite(offer, sprite =>
        {
            if (offer.itemShopMstId == ItemShopMstId) SetImage(sprite);
        });
    }

    static bool IsOfToday(ItemShopDataModel model)
    {
        // The key must match DailyKeyFormat exactly. One that does not is logged and counts as
        // another day, so its purchases are not deducted.
        if (DateTime.TryParseExact(model.DailyKey, DailyKeyFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day))
            return DateUtil.IsToday(day);
        Log.Warning("dailyKey値の取得失敗");
        return false;
    }
}

/// <summary>
/// Must sit below an ItemShopItem; the id is read at the press, so it fits the offer the row shows
/// then.
/// </summary>
public sealed class ShopBuyItemConfirmButton : BaseButton<IShopBuyItemConfirmButtonEventHandler>
{
    public override void Execute(IShopBuyItemConfirmButtonEventHandler controller) =>
        controller.OnShopBuyItemConfirmButton(Node.FindUp<ItemShopItem>()!.ItemShopMstId);
}
