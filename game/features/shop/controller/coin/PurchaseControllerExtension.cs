/*
 * Opens the lists of coin packs and ticket packs on behalf of the controller on the same node, and
 * holds what the order and age parts share. Opening a list fetches the bonus items, shows the
 * popup, then asks for products and balance; the answers are kept in fields and drawn if the list
 * is still alive. Lock and Unlock mark the screen as busy, while processCount tracks the steps of
 * the sequences. Fail is the common way out for errors in all three parts.
 */
using System.Runtime.CompilerServices;
using Duzoru.Config.Shop;
using Duzoru.Controller.Common;
using Duzoru.Data.Coin;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Coin;
using Duzoru.Net.Http.Shop;
using Duzoru.View.Common;
using Duzoru.View.Shop;
using Engine;
using HarkinGameLib;
using Zephan.GameLib;
using Zephan.Purchase;

namespace Duzoru.Controller.Coin;

/// <summary>
/// Beside a scene's controller: opens the lists of packs, and leads from a tap on one to its crystals. It brings its popups.
/// </summary>
public sealed partial class PurchaseControllerExtension : Component, IPurchaseGameLibShopProductEventHandler
{
    public static readonly Popup<CoinShopListPartsPopupView.InitData> Packs =
        new("CoinShopListParts"), Tickets = new("SpecialCoinShopListParts");

    [Authored] PopupView[] popups = [];

    /// <summary>
    /// The kind of list opened last; it decides which products are fetched and which confirm dialog
    /// a purchase gets.
    /// </summary>
    GameLibProductType productType;
    Balance? balance;
    ProductList? productList;
    List<Ticket>? ticketStatusList;
    CoinShopListPartsPopupView? coinShopListPartsPopupView;

    /// <summary>Steps that are under way: no pack can be tapped meanwhile.</summary>
    int processCount;

    PurchaseGameLibProductSequence productSequence => field ??= new(this);
    BaseController Controller => Get<BaseController>()!;
    /// <summary>
    /// The popup may have been destroyed since it was found, so callers go through this property
    /// with a null check instead of using the field.
    /// </summary>
    CoinShopListPartsPopupView? OpenList => coinShopListPartsPopupView.IsAlive() ? coinShopListPartsPopupView : null;

    /// <returns>Whether the name is that of one of the two lists.</returns>
    public bool TryOpen(string pagePopupName)
    {
        if (pagePopupName != Packs.Name && pagePopupName != Tickets.Name) return false;
        OnCoinShopButtonClick(pagePopupName, pagePopupName == Packs.Name ? GameLibProductType.General : GameLibProductType.Ticket);
        return true;
    }

    public void OnCoinShopButtonClick(string pagePopupName, GameLibProductType productType)
    {
        this.productType = productType;
        // The popups are handed to the controller before one is opened by name, and the search for
        // the view has to follow the opening. Data kept from an earlier opening goes in first; it
        // is null the first time.
        ShopApi.GetCrystalBonusItem(answer =>
        {
            Controller.AddPopupViewList(popups);
            var data =
                new CoinShopListPartsPopupView.InitData(balance, productList, ticketStatusList, productType, answer.crystalBonusItemList);
            Controller.OnShowPopup(pagePopupName, data, Fill);
            coinShopListPartsPopupView = World.Find<CoinShopListPartsPopupView>();
            // The lambda captures the parameter, not the field of the same name, so a restored
            // list reloads the kind it was opened for.
            OpenList?.Restored += () => productSequence.GetProductList(productType);
        }, Controller.OnShowErrorPopup);
    }

    public void OnProcessStart() => processCount++;

    public void OnProcessFinished(Action action)
    {
        // Fail and the confirm button set the count to zero while a step may still run. Its late
        // finish would make it -1, and the next start would then give 0 and let taps through.
        processCount = Math.Max(processCount - 1, 0);
        if (this.IsAlive()) action();
    }

    public void OnProductsPopulated(ProductList productList, List<Ticket> ticketStatusList)
    {
        (this.productList, this.ticketStatusList) = (productList, ticketStatusList);
        // Rows of the former answer are removed first, so the new ones don't join them.
        OpenList?.Clear();
        OpenList?.SetProductsPopulated(productList, ticketStatusList, productType);
    }

    public void OnProductsPopulated(ProductList productList)
    {
        // The ticket list from an earlier answer stays in its field, as this answer brings none.
        this.productList = productList;
        OpenList?.Clear();
        OpenList?.SetProductsPopulated(productList, productType);
    }

    public void OnQueryProductListFailure(GameLibErrorModel error)
    {
        // Called without a message, so the text appears inside the list rather than as a popup,
        // save for the one code Fail treats specially.
        Fail(error);
        var isSignedOut = error.paymentError.ErrorCode == PaymentImpl.ERROR_CODE_STORE_SIGNED_OUT;
        OpenList?.ShowNone(isSignedOut ? ShopConfig.FailOnAuthenticateGooglePlay : ShopConfig.NoProductList);
    }

    public void OnQueryBalance(Balance balance) { }
    public void OnQueryBalanceFailure(GameLibErrorModel error) => Fail(error);

    void Lock() => Busy.Begin(this);
    void Unlock() => Busy.End(this);

    void Fill()
    {
        productSequence.GetProductList(productType);
        CoinApi.Instance.Refresh(ShowBalance);
    }

    /// <summary>
    /// Follows a restored receipt and ends the busy state that OnClickProduct began; the player has
    /// to tap a pack again.
    /// </summary>
    void ReadAnew()
    {
        Unlock();
        ShowBalance();
        productSequence.GetProductList(productType);
    }

    /// <summary>
    /// The assignment is part of the conditional call, so with no list open it doesn't run and
    /// balance keeps its former value.
    /// </summary>
    void ShowBalance() => OpenList?.SetQueryBalance(balance = CoinData.balance);

    /// <summary>
    /// The log entry carries the name of the calling handler, filled in by the compiler. A null
    /// message means that nothing is shown, unless the error code supplies its own text below.
    /// </summary>
    void Fail(GameLibErrorModel error, string? message = null, [CallerMemberName] string answer = "")
    {
        PurchaseLog.Failed(error, answer);
        processCount = 0;
        Unlock();
        // whatever was asked for, only the player can make room for it
        if (error.paymentError.ErrorCode == NetErrorCode.DB_REGISTER_ERROR) message = error.reason;
        if (message != null && this.IsAlive()) Say(message);
    }

    void Say(string message) => Controller.OnShowOkPopup(message, null, null);
}
