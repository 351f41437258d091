/*
 * Opens the detailed comparison of a card with its evolved form, giving each side to its own
 * EvolutionDetailCardParts. Data of another type leaves the popup shut.
 */
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Evolution;

public sealed record EvolutionDetailPopupData(CardModel baseCardModel, CardModel newCardModel);

/// <summary>Both forms of a card in full, with what changes in yellow.</summary>
public sealed class EvolutionDetailPopupParts : PopupView, IReads<EvolutionDetailPopupData>
{
    [Authored] EvolutionDetailCardParts beforeEvolutionDetailCardParts = null!, afterEvolutionDetailCardParts = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not EvolutionDetailPopupData(var card, var next)) return;
        DoShow(container, action);
        // Compared with itself, so none of its figures counts as changed.
        beforeEvolutionDetailCardParts.SetView(card, card);
        afterEvolutionDetailCardParts.SetView(next, card);
    }
}
