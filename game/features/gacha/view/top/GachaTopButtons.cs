/*
 * Turns taps on the gacha top page into calls on the event handler. Each button carries just the
 * value or view its call needs, either authored in the scene or set when the page is built, and
 * leaves the reaction to the controller.
 */
using Duzoru.EventHandler.Gacha;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Gacha;

public sealed class GachaMenuTabClickButton : BaseButton<IGachaEventHandler>
{
    /// <summary>
    /// Stays None until the tab hands over its type.
    /// </summary>
    GachaMenuParts.GachaMenuType gachaMenuType;

    public void SetGachaMenuType(GachaMenuParts.GachaMenuType type) => gachaMenuType = type;

    public override void Execute(IGachaEventHandler controller) => controller.OnMenuTabClick(gachaMenuType);
}

public sealed class GachaPickupArrowButton : BaseButton<IGachaEventHandler>
{
    [Authored] GachaBase gachaBase = null!;
    [Authored] bool toLeft;

    public override void Execute(IGachaEventHandler controller) => controller.OnGachaPickupArrowClick(toLeft, gachaBase);
}

public sealed class GachaRateDetailPopupButton : BaseButton<IGachaEventHandler>
{
    /// <summary>
    /// Typed as the base class, so the same button serves crystal and ticket series.
    /// </summary>
    [Authored] GachaSeriesView gachaBase = null!;

    public override void Execute(IGachaEventHandler controller) =>
        controller.OnGachaRateDetailPopupButtonClick(gachaBase.SeriesMstId, gachaBase.QiraMemberMstId);
}

public sealed class GachaDetailPopupButton : BaseButton<IGachaEventHandler>
{
    /// <summary>
    /// Stays 0 until Init is called, and is read at the moment of the tap.
    /// </summary>
    int cardMstId;

    public void Init(int cardMstId) => this.cardMstId = cardMstId;

    public override void Execute(IGachaEventHandler controller) => controller.OnGachaDetailPopupButtonClick(cardMstId);
}

public sealed class TicketGachaDetailPopupButton : BaseButton<IGachaEventHandler>
{
    [Authored] GachaCoverFlowPool gachaCoverFlowPool = null!;

    public override void Execute(IGachaEventHandler controller)
    {
        // The card is looked up on each tap, so it follows the row. Before any card is chosen, a
        // tap does nothing.
        if (gachaCoverFlowPool.CurrentSelected is { } card) controller.OnGachaDetailPopupButtonClick(card.CardMstId);
    }
}

public sealed class TicketGachaPickupArrowButton : BaseButton<IGachaEventHandler>
{
    [Authored] TicketGachaBase ticketGachaBase = null!;
    [Authored] bool toLeft;

    public override void Execute(IGachaEventHandler controller) => controller.OnTicketOnGachaPickupArrowClick(toLeft, ticketGachaBase);
}
