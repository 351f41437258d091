/*
 * Passes three presses on to the controller: setting a deck, resetting its cards and opening the
 * recommendation popup. Each button has its own handler interface, so a controller implements just
 * those it supports.
 */
using Duzoru.EventHandler.Deck;
using Duzoru.View.Common;

namespace Duzoru.View.Deck;

public sealed class DeckSetButton : BaseButton<IDeckSetEventHandler>
{
    public override void Execute(IDeckSetEventHandler controller) => controller.OnClickDeckSet();
}

public sealed class DeckCardResetButton : BaseButton<IDeckCardResetEventHandler>
{
    public override void Execute(IDeckCardResetEventHandler controller) => controller.OnReset();
}

public sealed class DeckShowRecommendPopupButton : BaseButton<IDeckRecommendShowPopupEventHandler>
{
    public override void Execute(IDeckRecommendShowPopupEventHandler controller) => controller.OnShowDeckRecommendShowPopup();
}
