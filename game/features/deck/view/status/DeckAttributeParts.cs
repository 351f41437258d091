/*
 * Writes the numbers of fire, water and wind cards that the deck model has already counted. A null
 * deck shows 0 for all three, so no numbers of an earlier deck remain.
 */
using Duzoru.Model.Deck;
using Engine;
using static Duzoru.View.Deck.DeckWords;

namespace Duzoru.View.Deck;

/// <summary>How many cards of each attribute a main deck has.</summary>
public sealed class DeckAttributeParts : Component
{
    [Authored] Text fireCardNumValueText = null!, waterCardNumValueText = null!, windCardNumValueText = null!;

    public void SetView(DeckModel? deck)
    {
        fireCardNumValueText.Content = Number(deck?.FireCardNum ?? 0);
        waterCardNumValueText.Content = Number(deck?.WaterCardNum ?? 0);
        windCardNumValueText.Content = Number(deck?.WindCardNum ?? 0);
    }
}
