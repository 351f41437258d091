/*
 * Shows one card's picture, attack and defence, and can mark it with a number when it's chosen.
 * SetCardStatus takes the values from the card's record, while the picture is set separately.
 */
using Duzoru.Data.Card;
using Duzoru.View.Card;
using Engine;

namespace Duzoru.View.Deck;

/// <summary>A card of a deck with nothing but its picture and its two strengths.</summary>
public sealed class DeckCardParts : Component
{
    [Authored] Image cardImage = null!;
    [Authored] Text attackText = null!, defenceText = null!, selectNumberText = null!;
    [Authored] Node selectImage = null!;
    [Authored(Optional = true)] CardSelectButton? cardSelectButton;

    public int cardDataId { get; set; }

    public void SetCardImage(Sprite? sprite) => cardImage.Sprite = sprite;

    /// <summary>
    /// The number is shown as given, without adding 1.
    /// </summary>
    public void SelectCard(int index)
    {
        selectImage.Active = true;
        selectNumberText.Content = $"{index}";
    }

    public void UnselectCard() => (selectImage.Active, selectNumberText.Content) = (false, "");

    public void SetCardStatus(CardDataRecord card)
    {
        cardDataId = card.cardDataId;
        // The button is optional; where there is one, it must carry the same id as the card on
        // show.
        cardSelectButton?.SetCardDataId(cardDataId);
        attackText.Content = $"{card.attack}";
        defenceText.Content = $"{card.defence}";
    }
}
