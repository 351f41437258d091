/*
 * Keep the offer a button stands for until it is tapped, then hand it to the scene's event
 * handler. The offer has to be set before the tap: the two that open a confirmation pass on null
 * without one, while GachaExecSingleButton declares its offer as never null and so relies on
 * Initialize.
 */
using Duzoru.EventHandler.Gacha;
using Duzoru.Model.Gacha;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Gacha;

public sealed class GachaConfirmPopupButton : BaseButton<IGachaEventHandler>
{
    GachaModel? gachaModel;

    public void SetGachaModel(GachaModel gachaModel) => this.gachaModel = gachaModel;

    public override void Execute(IGachaEventHandler controller) => controller.OnGachaConfirmPopupButtonClick(gachaModel);
}

public sealed class TicketGachaConfirmPopupButton : BaseButton<IGachaEventHandler>
{
    GachaModel? gachaModel;

    /// <summary>
    /// Takes the whole offer, not an id, despite its name.
    /// </summary>
    public void SetGachaMstId(GachaModel gachaModel) => this.gachaModel = gachaModel;

    public override void Execute(IGachaEventHandler controller) => controller.OnTicketGachaConfirmPopupButtonClick(gachaModel);
}

/// <summary>The yes of a confirmation.</summary>
public sealed class GachaExecSingleButton : BaseButton<IGachaExecEventHandler>
{
    GachaModel gachaModel = null!;
    bool isTicket;
    Sprite? iconSprite;

    /// <summary>
    /// Sets all three at once, so a reused button keeps nothing of an earlier offer.
    /// </summary>
    public void Initialize(GachaModel gachaModel, bool isTicket, Sprite? iconSprite) =>
        (this.gachaModel, this.isTicket, this.iconSprite) = (gachaModel, isTicket, iconSprite);

    public override void Execute(IGachaExecEventHandler controller) => controller.OnGachaExec(gachaModel, isTicket, iconSprite);
}
