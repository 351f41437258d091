using Engine;

namespace Duzoru.View.Card;

// Kept for callers by name. The work is done in the views themselves.

public sealed partial class CardMergeMaterial
{
    public void SetMaterialCardFrame(int selectCount, int cardAttribute) =>
        slots[selectCount].SetAttribute(cardAttribute, Labels.NoSuchKind);
    public void SetMaterialCardRarity(int selectCount, int cardRarity) => slots[selectCount].SetRarity(cardRarity);
    public void SetBeforeLimitBreakCount(int selectCount, int limitBreakData) => slots[selectCount].SetLimitBreakCount(limitBreakData);

    public void ResetMaterialCardImage() => slots.ForEach(static slot => ViewOf(slot).SetCardImage((Sprite?)null));
}
