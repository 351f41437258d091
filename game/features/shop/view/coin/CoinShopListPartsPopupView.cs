/*
 * Builds the rows of a shop list and keeps input blocked until they have entered. Show begins the
 * busy state, opens the popup, then has UnfinishedOrders restore earlier purchases, after which
 * the balance is refreshed and Restored raised. Later the owner calls one of the
 * SetProductsPopulated overloads, or ShowNone when there is nothing to list. Both ways run
 * StartAnimation, which ends the busy state, so one of them must follow Show or the player stays
 * blocked.
 */
using System.Collections;
using Duzoru.AssetBundle.Purchase;
using Duzoru.Config.Shop;
using Duzoru.Controller.Coin;
using Duzoru.Data.Coin;
using Duzoru.Data.Shop;
using Duzoru.Net.Common;
using Duzoru.Util.Extensions;
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;
using Zephan.Purchase;

namespace Duzoru.View.Shop;

/// <summary>The list of packs or of tickets: its template decides the rows. The purchase fills it when the service has answered.</summary>
public sealed class CoinShopListPartsPopupView : PopupView
{
    public sealed record InitData(Balance? balance, ProductList? productList, List<Ticket>? ticketStatusList,
        GameLibProductType productType,
        CrystalBonusItemDataRecord[]? crystalBonusItemList);

    [Authored] Node productTemplate = null!, noProductList = null!;
    [Authored] Text noProductListText = null!, balanceText = null!;
    [Authored] ScrollView coinShopScrollRect = null!;

    /// <summary>
    /// Handed back to ElementsConceal on the next run, so one animation passes its parameters on to
    /// the following one.
    /// </summary>
    UIScrollRectExtParam? extParam;

    /// <summary>An earlier purchase has just been credited, so the rows may be out of date.</summary>
    public event Action? Restored;

    Node productListParent => coinShopScrollRect.Content;

    /// <summary>
    /// Tickets are matched to a product by amenity label; the result is null when the list is null
    /// or holds no match.
    /// </summary>
    public static Ticket? GetTicketStatus(string? amenityLabel, List<Ticket>? ticketStatusList) =>
        ticketStatusList?.Find(ticket => ticket.AmenityLabel == amenityLabel);

    /// <summary>
    /// Lowest priority value first; OrderBy is stable, so equal priorities keep the order of the
    /// list.
    /// </summary>
    [Spare]
    public static List<Product> GetSortedProductList(ProductList productList) =>
        [.. All(productList).OrderBy(static product => product.getPriority())];

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Leaves before Busy.Begin, since data of another type opens nothing that could end the
        // busy state.
        if (data is not InitData) return;
        Busy.Begin(this);
        // The caller's action runs first and the restore after it; adding delegates also works
        // when action is null.
        base.Show(container, data, action + (() => UnfinishedOrders.Restore(this, () =>
        {
            SetQueryBalance(CoinData.balance);
            Restored?.Invoke();
        })));
    }

    public void Clear()
    {
        // Children is copied to an array first, because destroying a row changes the collection
        // being walked.
        foreach (var row in productListParent.Children.Reverse().ToArray()) row.DestroyNow();
    }

    /// <summary>
    /// The template's copies must carry a CoinShopItem for this overload.
    /// </summary>
    public void SetProductsPopulated(ProductList? productList, GameLibProductType productType) =>
        Fill(productList, productType, static (row, product) => row.Get<CoinShopItem>()!.Show(product));

    /// <summary>
    /// The template's copies must carry a SpecialCoinShopItem. The button gets its product and
    /// ticket at once, while name, price and picture are written when the icon loader calls back.
    /// </summary>
    public void SetProductsPopulated(ProductList? productList, List<Ticket>? ticketStatusList, GameLibProductType productType) =>
        Fill(productList, productType, (row, product) =>
        {
            var item = row.Get<SpecialCoinShopItem>()!;
            item.GetSpecialCoinBuyButton().SetProduct(product, GetTicketStatus(product.getAmenityLabel(), ticketStatusList));
            item.Run(PurchaseAssetLoader.Instance.LoadPurchaseIconSprite(product.getThumbnail(), icon => item.Initialize(product, icon)));
        });

    public void SetQueryBalance(Balance? balance) => balanceText.Content = balance?.getTotal().Grouped() ?? "-";

    /// <summary>
    /// A null or empty message keeps the text that is already there.
    /// </summary>
    public void SetEmptyListText(bool isActive, string? message)
    {
        noProductList.Active = isActive;
        if (!string.IsNullOrEmpty(message)) noProductListText.Content = message;
    }

    public void ShowNone(string reason)
    {
        Clear();
        SetEmptyListText(true, reason);
        // Needed even with no rows, because the end of the animation is what releases the busy
        // state.
        Run(StartAnimation());
    }

    /// <summary>Nothing could be pressed since the list opened, until the rows have come in.</summary>
    public IEnumerator StartAnimation()
    {
        var hasEntered = false;
        coinShopScrollRect.ElementsEnter(extParam = coinShopScrollRect.ElementsConceal(extParam), () =>
        {
            hasEntered = true;
            Busy.End(this);
        });
        // Keeps the coroutine alive until the elements have entered, so a caller can wait on it.
        yield return Wait.Until(() => hasEntered);
    }

    /// <summary>
    /// A null list counts as zero products, so getProduct is not reached for it.
    /// </summary>
    static IEnumerable<Product> All(ProductList? list) =>
        Enumerable.Range(0, list?.getProductCount() ?? 0).Select(i => list!.getProduct(i)!);

    /// <summary>
    /// Adds rows below those already present, so call Clear before filling a list again. Products
    /// of another type are skipped, and the empty text appears when none are left.
    /// </summary>
    void Fill(ProductList? list, GameLibProductType type, Action<Node, Product> fill)
    {
        var products = All(list).Where(product => product.getProductType() == (int)type).ToList();
        SetEmptyListText(products.Count == 0, ShopConfig.NoProductList);
        foreach (var product in products)
        {
            var row = productTemplate.Copy(productListParent);
            row.Name = product.getProductId();
            fill(row, product);
        }
        Run(StartAnimation());
    }
}
