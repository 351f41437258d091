/*
 * Builds the question that stands before a draw paid with tickets. Ask, in the abstract base,
 * writes the texts and the icon and decides whether the confirm button can be pressed.
 * TicketGachaConfirmPopupParts unpacks its InitialData in Show, calls Ask and sets up the draw
 * button, all before base.Show.
 */
using Duzoru.Model.Gacha;
using Duzoru.Model.Item;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Gacha.GachaConfig;
using static Duzoru.View.Gacha.GachaWords;

namespace Duzoru.View.Gacha;

/// <summary>Asks before tickets are spent. With too few it shows how many are missing, and can only be closed.</summary>
public abstract class TicketConfirmPopupView : PopupView
{
    [Authored] Text ticketGachaConfirmValueText = null!, ticketGachaTimeValueText = null!;
    [Authored] Text beforeTicketCountValueText = null!, afterTicketCountValueText = null!;
    [Authored] Button confirmButton = null!;
    [Authored] Image ticketIconImage = null!;

    /// <param name="times">The draws that the question speaks of.</param>
    protected void Ask(string gachaName, int times, int repeatCount, ItemModel ticket, int price, Sprite? ticketSprite)
    {
        ticketIconImage.Reveal(ticketSprite);
        ticketGachaConfirmValueText.Content = TicketGachaConfirmText.Filled(Yellow, ticket.Name, gachaName, times.Grouped());
        // The arguments fill the text by position: the draws, the ticket's name, the price.
        ticketGachaTimeValueText.Content = TicketGachaTimeText.Filled(repeatCount.Grouped(), ticket.Name, price.Grouped());
        beforeTicketCountValueText.Content = ticket.Count.Grouped();
        // With 3 tickets and a price of 5 the difference is -2 and the button below is off; with 5
        // tickets it is 0 and the button is on.
        afterTicketCountValueText.Content = (ticket.Count - price).Grouped();
        confirmButton.Interactable = ticket.Count >= price;
    }
}

public sealed class TicketGachaConfirmPopupParts : TicketConfirmPopupView
{
    /// <summary>
    /// The ticket's picture comes ready made, so this popup starts no load of its own.
    /// </summary>
    public sealed record InitialData(GachaSeriesModel gachaSeriesModel, GachaModel gachaModel, ItemModel itemModel, Sprite? ticketSprite);

    [Authored] GachaExecSingleButton gachaExecSingleButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Anything but this popup's own InitialData ends here, with nothing filled or shown.
        if (data is not InitialData asked) return;
        Initialize(asked.gachaSeriesModel, asked.gachaModel, asked.itemModel, asked.ticketSprite);
        base.Show(container, data, action);
    }

    public void Initialize(GachaSeriesModel gachaSeriesModel, GachaModel gachaModel, ItemModel itemModel, Sprite? ticketSprite)
    {
        Ask(gachaSeriesModel.Name, times: gachaModel.Price, gachaModel.RepeatCount, itemModel, gachaModel.Price, ticketSprite);
        gachaExecSingleButton.Initialize(gachaModel, isTicket: true, ticketSprite);
    }
}
