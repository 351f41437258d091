/*
 * One item in the row of what came with a draw: a picture and its count. The count is set at once,
 * the icon when its load is done; for a card, SetCardIconSize is called just before the icon.
 */
using System.Numerics;
using Engine;

namespace Duzoru.View.Gacha;

public sealed class ItemImageParts : Component
{
    [Authored] Image itemImage = null!;
    [Authored] Text itemCountValueText = null!;
    [Authored] Node ItemBackground = null!;
    [Authored(Optional = true)] Vector2 cardItemOffsetSize = new(10, 5), cardImageAnchoredPosition = new(-20, -40);

    public void SetItemCountValueText(int itemCount) => itemCountValueText.Content = "×" + itemCount.Grouped();

    public void SetItemIcon(Sprite? sprite) => itemImage.Reveal(sprite);

    /// <summary>A card is its own plate.</summary>
    public void SetCardIconSize()
    {
        ItemBackground.Active = false;
        // With (10, 5) the lower left corner moves in by that much and the upper right by (-10,
        // -5), which leaves the same margin on opposite sides, measured from the anchors.
        itemImage.Node.Area!.OffsetMin = cardItemOffsetSize;
        itemImage.Node.Area.OffsetMax = -cardItemOffsetSize;
        itemCountValueText.Node.Area!.AnchoredPosition = cardImageAnchoredPosition;
    }
}
