/*
 * Takes a tapped pack through to its crystals. OnClickProduct first settles a waiting receipt,
 * then the order sequence judges whether the player may buy and answers with a limit, an alert, an
 * order or a failure. Alert and parental consent both lead to the confirm dialog, whose OK submits
 * the kept order. The pending product and order live in fields between these dialogs, so the
 * callbacks must set them before a dialog opens.
 */
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Purchase;
using Duzoru.Config.Shop;
using Duzoru.EventHandler.Coin;
using Duzoru.Net.Http.Coin;
using Duzoru.View.Coin;
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;
using Zephan.Attribution;
using Zephan.GameLib;
using Zephan.Http.Util;
using Zephan.Purchase;

namespace Duzoru.Controller.Coin;

public sealed partial class PurchaseControllerExtension
    : IPurchaseCoinEventHandler, ISpecialCoinEventHandler, IPurchaseGameLibOrderEventHandler
{
    const string PurchaseEventToken = "kdm4by";

    static readonly Popup<CoinBuyCautionDialogView.InitialData> Caution = new("CoinBuyCautionDialog");
    static readonly Popup<SpecialCoinBuyCautionDialogView.InitialData> TicketCaution = new("SpecialCoinBuyCautionDialog");
    static readonly Popup<SpecialCoinPurchasedDialogView.InitialData> TicketRuns = new("SpecialCoinPurchasedDialog");
    static readonly Popup<CoinCreditLimitErrorView.InitialData> MonthlyLimit = new("CoinCreditLimitError");
    static readonly PlainPopup TooMuch = new("CoinTooMuchDialog");
    static readonly Popup<CoinCalcConfirmDialogView.InitialData> Consent =
        new("CoinParentalConsentDialog"), Question = new("CoinCalcConfirmDialog");
    static readonly Popup<SpecialCoinBuyConfirmDialogView.InitialData> TicketQuestion = new("SpecialCoinBuyConfirmDialog");
    static readonly Popup<CoinAfterBuyDialogView.InitialData> Bought = new("CoinAfterBuyDialog");

    Product purchaseConfirmProduct = null!;
    /// <summary>
    /// Set by the sequence's answer and read by OnCoinPurchaseConfirmOKButton; it has no value
    /// before the first answer.
    /// </summary>
    Order order = null!;

    PurchaseGameLibOrderSequence orderSequence => field ??= new(this);

    public void OnCoinBuyButtonPressed(Product product, bool showCautionDialog, string cautionMessage)
    {
        if (showCautionDialog) Controller.Open(Caution, new(product, cautionMessage));
        else OnClickProduct(product);
    }

    public void OnSpecialCoinBuyButtonPressed(Product product, Ticket? ticket)
    {
        // A missing ticket doesn't match the pattern and so takes the caution path, like one that
        // allows another purchase.
        if (ticket is { AllowNextPurchase: (int)GameLibTicketAllowNextPurchaseType.Impossible })
            WithIcon(product, icon => Controller.Open(TicketRuns, new(product, ticket, icon)));
        else Controller.Open(TicketCaution, new(product, ticket));
    }

    public void OnCoinBuyCautionDialogOKButtonPressed(Product product) => OnClickProduct(product);
    public void OnSpecialCoinBuyCautionDialogOKButtonPressed(Product product, Ticket? ticket) => OnClickProduct(product, ticket);
    /// <summary>
    /// The ticket matters to the dialogs alone; the order is made from the product.
    /// </summary>
    public void OnClickProduct(Product product, Ticket? ticket) => OnClickProduct(product);

    public void OnClickProduct(Product product)
    {
        // Two taps in a row would otherwise start two orders. If no receipt waits, the busy state
        // begun here lasts until one of the sequence's answers below ends it; a restored receipt
        // ends it in ReadAnew, a failed restore in Fail.
        if (processCount > 0) return;
        Lock();
        purchaseConfirmProduct = product;
        // a receipt that still waits may be for this very pack: once it is credited, the player chooses anew
        UnfinishedOrders.Restore(this, ReadAnew, () => orderSequence.OrderPropriety(product), OnOrderPurchaseFailure);
    }

    public void OnPurchaseMinorChargeLimitation(AgeVerification ageVerification)
    {
        Unlock();
        Controller.Open(MonthlyLimit, new(ageVerification.getGroup()));
    }

    /// <summary>
    /// No product comes with this answer, so the confirm dialog uses the one OnClickProduct stored.
    /// </summary>
    public void OnPurchaseAlertLimitation(Order order, PurchaseAlert alert)
    {
        this.order = order;
        Unlock();
        if (alert.AlertPurchase) Controller.Open(TooMuch);
        else OpenCoinBuyConfirmDialog();
    }

    public void OnOrderPurchase(Order order, Product product, AgeVerification ageVerification)
    {
        (this.order, purchaseConfirmProduct) = (order, product);
        Unlock();
        // Any group other than adult must pass the consent dialog first; its OK joins the adult
        // path at OpenCoinBuyConfirmDialog.
        if (ageVerification.getGroup() == AgeVerification.AGE_GROUP_ADULT) OpenCoinBuyConfirmDialog();
        else Controller.Open(Consent, new(product));
    }

    public void OnOrderProprietyFailure(GameLibErrorModel error) => Fail(error);
    public void OnCoinParentalConsentOKButton(PopupView popupView) => OpenCoinBuyConfirmDialog();
    public void OnCoinOverPurchaseAlertOKButton(bool check, PopupView popupView) => OpenCoinBuyConfirmDialog();

    public void OnCoinPurchaseConfirmOKButton(PopupView popupView)
    {
        // Time may have run out while the dialogs stood open. The check comes before Lock, so the
        // early return leaves nothing busy.
        if (HasPassed(purchaseConfirmProduct.getLimitedDatetime()) || HasPassed(purchaseConfirmProduct.getEndDatetime()))
        {
            Say(ShopConfig.UnavailableProduct);
            return;
        }
        processCount = 0;
        Lock();
        orderSequence.OrderSubmit(order);
    }

    public void OnOrderPurchaseSuccess()
    {
        // Held in a local because the answer of Refresh comes later, when another tap may have
        // changed the field.
        var product = purchaseConfirmProduct;
        productSequence.GetProductList(productType);
        ZephanAttribution.TrackRevenue(PurchaseEventToken, product.getPrice(), product.getCurrencyCode() ?? "");
        // when the new balance can't be had, the pack is added to the last known one
        CoinApi.Instance.Refresh(() => ShowResult(0), () => ShowResult(product.getTotal()));

        // Refresh succeeded: a new balance of 350 and a pack of 100 give 250 before and 350 after.
        // Refresh failed: the known 250 plus an unseen 100 gives the same pair. With no known
        // balance the total is 100 and the earlier amount 0.
        void ShowResult(int unseen)
        {
            Unlock();
            if (!this.IsAlive()) return;
            // Must precede the reading of balance, since it is what brings that field up to date
            // while a list is open.
            ShowBalance();
            var total = (balance?.getTotal() ?? 0) + unseen;
            Controller.Open(Bought, new(Math.Max(total - product.getTotal(), 0), total));
        }
    }

    /// <summary>
    /// Codes without a case of their own are filled into the CancelOrder text. Fail can still
    /// replace the chosen message with the reason sent along.
    /// </summary>
    public void OnOrderPurchaseFailure(GameLibErrorModel error) => Fail(error, error.paymentError.ErrorCode switch
    {
        (int)GameLibPaymentError.SUBMIT_FAMILY_DEFFERED => ShopConfig.NoticeForSendRequest,
        (int)GameLibPaymentError.SUBMIT_STORE_TRANSACTION_FAILED or PaymentImpl.ERROR_CODE_STORE_SIGNED_OUT =>
            ShopConfig.UnstableNetworkTransaction,
        var code => ShopConfig.CancelOrder.Filled(code),
    });

    /// <summary>
    /// Strictly earlier, so a product whose end equals the present moment can still be bought.
    /// </summary>
    static bool HasPassed(string? date) => GameLibDateTimeConverter.Read(date) < ServerTime.Now;

    void OpenCoinBuyConfirmDialog()
    {
        var product = purchaseConfirmProduct;
        if (productType == GameLibProductType.Ticket) WithIcon(product, icon => Controller.Open(TicketQuestion, new(product, icon)));
        else Controller.Open(Question, new(product));
    }

    /// <summary>
    /// The dialog opens once the loader has answered, and must cope with a null sprite.
    /// </summary>
    void WithIcon(Product product, Action<Sprite?> open) =>
        Run(this.Await(show => PurchaseAssetLoader.Instance.LoadPurchaseIconSprite(product.getThumbnail(), show), open));
}
