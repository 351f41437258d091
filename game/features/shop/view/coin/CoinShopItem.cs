/*
 * Fills one row of the crystal shop from a Product: icon, description, price, name, remaining
 * count, and a label for its arrival or campaign. Show is the entry point; it hands the pack to
 * the buy button, clears the row, then writes the new content. The other steps read the product
 * field, so they need SetProduct or Initialize to have run before them. Texts go through
 * SetInformation, which also switches on the node that holds them.
 */
using System.Globalization;
using Duzoru.AssetBundle.Purchase;
using Duzoru.Model.Shop;
using Duzoru.View.Coin;
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;
using Zephan.Http.Util;
using Zephan.Purchase;
using static Duzoru.Config.Shop.ShopConfig;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Shop;

/// <summary>The row of a pack of crystals.</summary>
public sealed partial class CoinShopItem : Component
{
    const string LimitTextColorFormat = "<color=#fff600>{0}</color>";
    const int DaysOfBeingNew = 3;

    /// <summary>
    /// Write uses a text's own node as the group to activate; discountInfoText instead goes with
    /// the discountInfo node, through Label.
    /// </summary>
    [Authored] Text price = null!, title = null!, description = null!, discountInfoText = null!, countLimit = null!, timeLimitText = null!;
    [Authored] Node discountInfo = null!, timeLimit = null!;
    [Authored] CoinBuyButton buyButton = null!;
    [Authored] Image iconImage = null!, backgroundImage = null!, namebackgroundImage = null!;
    [Authored] Sprite limitedSprite = null!, defalutSprite = null!, tileLimitedSprite = null!, titleDefalutSprite = null!;

    Product product = null!;

    /// <summary>
    /// The image is disabled along with a null sprite, so a row without a picture draws no blank
    /// rectangle.
    /// </summary>
    public Sprite? ItemShopIconImageSprite
    {
        get => iconImage.Sprite;
        set => (iconImage.Sprite, iconImage.Enabled) = (value, value != null);
    }

    /// <summary>Colours the number of a description that ends like "+100個".</summary>
    public static string GetChangePortionTextColor(string text)
    {
        // The added 1 makes start 0 when there is no plus sign. For "+100個" start is 1 and the
        // last character is cut off, so "100" is coloured; "+個" has nothing between the two and
        // comes back unchanged.
        var start = text.IndexOf('+', StringComparison.Ordinal) + 1;
        if (start == 0 || start >= text.Length - 1) return text;
        var portion = text[start..^1];
        return text.Replace(portion, LimitTextColorFormat.Filled(portion), StringComparison.Ordinal);
    }

    /// <summary>
    /// A null value becomes a blank text, and the group is activated even then. Data carries line
    /// breaks as a backslash followed by n, which are turned into real ones here.
    /// </summary>
    public static void SetInformation(Node group, Text text, string? value)
    {
        group.Active = true;
        text.Content = (value ?? "").Replace("\\n", "\n", StringComparison.Ordinal).Replace('星', '★');
    }

    /// <summary>
    /// A pack dated 1 May 10:00 stays new until just before 4 May 10:00. An unreadable date gives
    /// null, and comparing null yields false, so such a pack is not new.
    /// </summary>
    public static bool IsNew(string? date) => GameLibDateTimeConverter.Read(date)?.AddDays(DaysOfBeingNew) > ServerTime.Now;
    [Spare] public static string GetDaysLeft(int num) => num.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Initialize blanks the texts, so it has to come before SetCommonInformation, which writes
    /// them. A readable start date takes precedence over the campaign kind.
    /// </summary>
    public void Show(Product pack)
    {
        SetProduct(pack);
        Initialize(pack);
        SetCommonInformation();
        var kind = PurchaseGameLibProductManager.GetProductSaleType(pack.getCampaignMode(), pack.getConsumable(), pack.getLimitedCount());
        if (GameLibDateTimeConverter.Read(pack.getStartDatetime()) is { } arrival) SetArrival(arrival);
        else SetCampaign(kind);
    }

    public void Initialize(Product product)
    {
        ResetProduct();
        this.product = product;
    }

    /// <summary>
    /// The bonus note is looked up by product id. The button learns whether a note exists and gets
    /// its caution, or an empty string when there is none.
    /// </summary>
    public void SetProduct(Product product)
    {
        var note = ItemShopDataModelRepository.Instance.GetCrystalBonusItem(product.getProductId());
        buyButton.SetProduct(this.product = product, note != null, note?.cautionMessage ?? "");
    }

    public void ResetProduct()
    {
        product = null!;
        price.Content = title.Content = description.Content = discountInfoText.Content = timeLimitText.Content = "";
    }

    public void SetCommonInformation()
    {
        // Without a thumbnail the local crystal image is used, and a null provider leaves the icon
        // hidden. Otherwise the icon arrives later through the callback, after the texts have been
        // written.
        if (string.IsNullOrEmpty(product.getThumbnail()))
            ItemShopIconImageSprite = LocalImageAssetProvider.Provided?.GetCrystalSSizeImage();
        else Run(PurchaseAssetLoader.Instance.LoadPurchaseIconSprite(product.getThumbnail(), icon => ItemShopIconImageSprite = icon));
        Write(description, GetChangePortionTextColor(product.getDescription() ?? ""));
        Write(price, product.getFormattedPrice());
        Write(title, product.getName());
        SetCount();
    }

    public void SetCount()
    {
        // A limit of zero or less writes nothing, so the label and its active state stay as they
        // are.
        if (product.getLimitedCount() > 0) Write(countLimit, "残り{0}回".Filled(product.getLimitedCount()));
    }

    [Spare] public void SetBuyButton(bool isActive) => buyButton.Node.Active = isActive;

    /// <summary>The shop has to wait for this pack itself.</summary>
    public void SetArrival(DateTime day)
    {
        buyButton.Get<Button>()!.Interactable = false;
        Label(day.ToString("M月d日入荷", CultureInfo.InvariantCulture));
    }

    [Spare]
    public void SetTicketStatus(Ticket? ticket)
    {
        if (ticket != null) Label(GameLibDateTimeConverter.ConvertStandardDateTime(ticket.TicketEndDatetime) + "まで適用中");
    }

    /// <summary>
    /// Row background and name background are swapped as a pair, so both match the same sale type.
    /// </summary>
    public void ChangedSelfBackgroudImage(SpriteType spriteType) => (backgroundImage.Sprite, namebackgroundImage.Sprite) =
        spriteType == SpriteType.Limited ? (limitedSprite, tileLimitedSprite) : (defalutSprite, titleDefalutSprite);

    public void SetTextOutlineColor(bool isActive)
    {
        // The three texts each need an Outline component on their node.
        foreach (var text in (Text[])[title, price, description])
            text.Get<Outline>()!.Color = GetRgbColor(isActive ? TextColor.ShopTextOutlinePink : TextColor.ShopTextOutlineBlue);
    }

    static void Write(Text text, string? value) => SetInformation(text.Node, text, value);

    void Label(string label) => SetInformation(discountInfo, discountInfoText, label);
}
