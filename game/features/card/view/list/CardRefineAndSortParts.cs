using Engine;

namespace Duzoru.View.Card;

/// <summary>The line above a list of cards: how many there are, and how they are arranged.</summary>
public sealed class CardRefineAndSortParts : Component
{
    [Authored] Node cardCountParts = null!, cardRefineParts = null!, cardSortingParts = null!;
    [Authored] Text cardCountValueText = null!, cardRefineValueText = null!, cardSortingValueText = null!;

    public void Initialize(bool isActiveCardCount, bool isActiveCardRefine, bool isActiveCardSorting)
    {
        cardCountParts.Active = isActiveCardCount;
        cardRefineParts.Active = isActiveCardRefine;
        cardSortingParts.Active = isActiveCardSorting;
    }

    public void SetCardCountValueText(int count, int most) => cardCountValueText.Content = $"{count}/{most}";
    public void SetCardRefineValueText(bool isRefined) => cardRefineValueText.Content = isRefined ? "ON" : "OFF";
    public void SetCardSortingValueText(string sorting, string order) => cardSortingValueText.Content = $"{sorting}｜{order}";
}

/// <summary>A shorter line, for a list that belongs to one card.</summary>
public sealed partial class CardSortingHeaderParts : Component
{
    const string NoValue = "値が存在しない";

    [Authored] Text sortingValueText = null!, cardNameValueText = null!;
}

/// <summary>Holds the two looks of a filter's button for its template. The popup does the filtering, so it has nothing to do.</summary>
public sealed partial class CardRefineParts : Component
{
    [Authored(Optional = true)] Node? enableButton, disableButton;

    public void Initialize() { }
    public void OnSetButton() { }
}
