/*
 * Offers kinds of recommendation by buttons, each passing its own authored type to the controller.
 */
using Duzoru.EventHandler.Deck;
using Duzoru.Model.Deck;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Deck;

/// <summary>Asks what the recommended deck shall be good at.</summary>
public sealed class DeckRecommendPopup : PopupView;

public sealed class DeckRecommendButton : BaseButton<IDeckRecommendEventHandler>
{
    [Authored] DeckRecommendType type;

    /// <summary>
    /// The controller gets the popup too, so the button must sit beneath one.
    /// </summary>
    public override void Execute(IDeckRecommendEventHandler controller) => controller.OnRecommend(type, Node.FindUp<DeckRecommendPopup>()!);
}
