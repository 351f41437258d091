using Engine;

namespace Duzoru.View.HomeCard;

/// <summary>The number of a slot, on a card's tile.</summary>
public sealed class HomeCardIndex : Component
{
    [Authored] Image indexImage = null!;
    [Authored] Text indexText = null!;

    public void SetView(bool isSet) => indexImage.Node.Active = isSet;

    public void SetIndex(int index) => indexText.Content = index.Grouped();
}
