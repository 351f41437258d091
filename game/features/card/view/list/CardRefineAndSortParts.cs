using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

/// <summary>The line above a list of cards: how many there are, and how they are arranged.</summary>
public sealed class CardRefineAndSortParts : Component
{
    [Authored] Text cardCountValueText = null!;
    [Authored] Text cardRefineValueText = null!;
    [Authored] Text cardSortingValueText = null!;

    /// <summary>What leads to the filter.</summary>
    [Authored] Node cardRefineParts = null!;

    public void SetCardCountValueText(int count, int most) => cardCountValueText.Content = $"{count}/{most}";

    public void SetArrangement(CardListSettingModel setting)
    {
        cardRefineValueText.Content = setting.IsRefineOn ? "ON" : "OFF";
        cardSortingValueText.Content = $"{CardListLabels.GetCardSortingType(setting.SortingType)}｜{CardListLabels.GetCardOrderType(setting.SortingOrderType)}";
    }

    public void HideRefine() => cardRefineParts.Active = false;
}
