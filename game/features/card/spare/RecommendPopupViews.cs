/*
 * Names the rarity switches of the recommendation popup, where a rarity's number is also its key
 * for the indexer and for Switch. Cancelling everything there is the same as resetting everything.
 */
namespace Duzoru.View.Card.RecommendPopup;

public abstract partial class CardRecommendMaterialParts
{
    public bool IsRarity4 => this[4];

    public void OnFourEnableButton(bool on) => Switch(4, on);
}

public abstract partial class CardRecommendSectionParts
{
    public bool IsRarity1 => this[1];
    public bool IsRarity2 => this[2];
    public bool IsRarity3 => this[3];

    public void OnOneEnableButton(bool on) => Switch(1, on);
    public void OnTwoEnableButton(bool on) => Switch(2, on);
    public void OnThreeEnableButton(bool on) => Switch(3, on);
}

public sealed partial class CardRecommendPopupParts
{
    public void OnSetAllCancelButton() => OnSetAllResetButton();
}
