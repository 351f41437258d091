/*
 * Fills a tile with one reward: picture, count, detail button and a status label that is hidden
 * when its text is empty. SetData hands the type on to SetItemImageRectTransform, which sets
 * frame, mask, pivot, scale, size and position for each kind, so nothing is left over from a
 * costume when a card follows.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.Data.Mst;
using Duzoru.View.Item;
using Engine;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>A reward that came without a chest, and what it is for.</summary>
public sealed class QuestResultRewardItemParts : Component
{
    public static readonly Vector2 ItemSizeDelta = QuestDropItemParts.ItemSizeDelta, CardSizeDelta = QuestDropItemParts.CardSizeDelta;
    public static readonly Vector2 CostumeSizeDelta = new(256, 256), CostumePos = new(0, 80);

    /// <summary>A costume is larger than its tile. Held here and shrunk so far, it stands in the middle from head to foot.</summary>
    public static readonly Vector2 CostumePivot = new(0.5f, 1.28f);
    /// <summary>
    /// The costume becomes 256 × 0.4 = 102.4 units high. Its pivot lies above the picture, so from
    /// CostumePos at 80 it spans 80 − 1.28 × 102.4, about −51, to 80 − 0.28 × 102.4, about 51.
    /// Change size, position, pivot and scale together.
    /// </summary>
    public static readonly Vector3 CostumeScale = new(0.4f);

    [Authored] Image rewardFrameImage = null!;
    [Authored] Image rewardItemImage = null!;
    [Authored] Clip mask = null!;
    [Authored] Node rewardStatusImageParts = null!;
    [Authored] Text rewardStatusText = null!;
    [Authored] Text itemNumText = null!;
    [Authored] ItemDetailButton ItemDetailButton = null!;

    public void SetData(int type, int id, Sprite? sprite, int num, string rewardStatusText)
    {
        // Without a sprite, the old picture stays with the layout that was made for it.
        if (sprite != null)
        {
            rewardItemImage.Sprite = sprite;
            SetItemImageRectTransform(type);
        }
        rewardStatusImageParts.Active = rewardStatusText != "";
        this.rewardStatusText.Content = rewardStatusText;
        itemNumText.Content = num > 1 ? $"×{num}" : "";
        ItemDetailButton.SetData(type, id);
    }

    public void SetItemImageRectTransform(int type)
    {
        var area = rewardItemImage.Node.Area!;
        var isCard = (ObjectType)type is ObjectType.Card or ObjectType.RareCard;
        // A costume is no card here, so it keeps frame and mask.
        rewardFrameImage.Enabled = mask.Enabled = !isCard;
        area.Pivot = type == (int)ObjectType.Costume ? CostumePivot : new(0.5f);
        rewardItemImage.Node.Scale = type == (int)ObjectType.Costume ? CostumeScale : Vector3.One;
        (area.SizeDelta, area.AnchoredPosition) =
            type == (int)ObjectType.Costume ? (CostumeSizeDelta, CostumePos) : (isCard ? CardSizeDelta : ItemSizeDelta, Vector2.Zero);
    }

    /// <summary>For a tile that needs no label.</summary>
    public void Setup(ItemMstRecord itemMstRecord) => rewardStatusImageParts.Active = false;
}
