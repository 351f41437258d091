/*
 * Holds the three ticket dialogs: the caution before an order, the final confirmation, and the
 * notice that a ticket is still running. Each unpacks its own InitialData and ignores data of
 * another type. The last two share Open, which shows the popup and fills in price and picture.
 */
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;
using Zephan.Purchase;

namespace Duzoru.View.Coin;

/// <summary>Tells how a ticket pays out, before it is ordered.</summary>
public sealed class SpecialCoinBuyCautionDialogView : PopupView
{
    public sealed record InitialData(Product product, Ticket? ticket);

    [Authored] SpecialCoinBuyCautionButton specialCoinBuyCautionButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData(var product, var ticket)) return;
        // The button needs both values before the popup opens, since pressing it sends them on.
        specialCoinBuyCautionButton.SetProduct(product, ticket);
        base.Show(container, data, action);
    }
}

/// <summary>A ticket by its picture and price.</summary>
public abstract class SpecialCoinDialogView : PopupView
{
    [Authored] Text priceText = null!;
    [Authored] Image assetSprite = null!;

    /// <summary>
    /// Takes the values already unpacked, so it calls DoShow without the data. Price and picture
    /// are written after that call, and a missing price becomes blank.
    /// </summary>
    protected void Open(Node container, Action? shown, Product product, Sprite? icon)
    {
        DoShow(container, shown);
        priceText.Content = product.getFormattedPrice() ?? "";
        assetSprite.Fit(icon);
    }
}

/// <summary>The last question before a ticket is bought.</summary>
public sealed class SpecialCoinBuyConfirmDialogView : SpecialCoinDialogView
{
    public sealed record InitialData(Product product, Sprite? assetSprite);

    public override void Show<T>(Node container, T data, Action? action)
    {
        // The icon comes from the caller and may be null; no loading is started here.
        if (data is InitialData(var product, var icon)) Open(container, action, product, icon);
    }
}

/// <summary>The ticket still runs: tells when it can be bought again.</summary>
public sealed class SpecialCoinPurchasedDialogView : SpecialCoinDialogView
{
    /// <summary>
    /// Unlike in the caution dialog, the ticket is required here, because its end date is part of
    /// the message.
    /// </summary>
    public sealed record InitialData(Product product, Ticket ticket, Sprite? assetSprite);

    [Authored] Text repurchaseText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData(var product, var ticket, var icon)) return;
        // Month and day of the ticket's end: one that ends on 31 May reads 5月31日以降.
        var lastDay = GameLibDateTimeConverter.Write(ticket.TicketEndDatetime, "M月d日");
        // Written before Open, so the popup does not appear with an earlier text.
        repurchaseText.Content = $"上記は購入済です。\n{lastDay}以降に再度購入することができます";
        Open(container, action, product, icon);
    }
}
