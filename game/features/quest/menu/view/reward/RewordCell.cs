/*
 * Draws one reward and opens its details when tapped. SetData stores the reward and locks the
 * button; SetSprite then relies on the stored type to choose size, place and tilt. Both are
 * needed, in that order.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.Model.Common;
using Engine;
using static Duzoru.View.QuestOutBattleResult.QuestResultRewardItemParts;

namespace Duzoru.View.QuestMenu;

/// <summary>One reward in the lists of an event. It can be tapped once it has its picture.</summary>
public sealed class RewordCell : Component
{
    static readonly Vector2 ItemImageSize = new(83), OtherImageSize = new(89);
    static readonly Vector3 ItemRotate = new(0, 0, -15);

    Reward reward;

    [Authored] Image itemImage = null!;
    [Authored] Text numText = null!;
    [Authored] Button button = null!;

    public void SetData(int type, int id, int num)
    {
        reward = new(type, id, num);
        // An amount of 1 or less is left unwritten.
        numText.Content = num > 1 ? $"×{reward.Amount}" : "";
        button.Enabled = false;
    }

    public void SetSprite(Sprite? picture)
    {
        itemImage.Sprite = picture;
        itemImage.Enabled = picture != null;
        // Unlocked even without a picture, so the details can still be opened.
        button.Enabled = true;
        if (picture == null) return;
        var isCostume = reward.Type == ObjectType.Costume;
        // How many times the picture fits into its frame, by width and by height. The smaller
        // number is used for both, which keeps the proportions: a picture of 178 by 89 in the
        // frame of 89 gives 0.5 and 1, and is drawn at 89 by 44.5.
        var room = (reward.IsCard ? ItemImageSize : isCostume ? CostumeSizeDelta : OtherImageSize) / picture.Size;
        itemImage.Node.Area!.Pivot = isCostume ? CostumePivot : new(0.5f);
        itemImage.Node.Area.Size = picture.Size * MathF.Min(room.X, room.Y);
        itemImage.Node.Area.AnchoredPosition = isCostume ? CostumePos : default;
        itemImage.Node.Scale = isCostume ? CostumeScale : Vector3.One;
        itemImage.Node.Turn = reward.IsCard ? ItemRotate : default;
    }

    /// <summary>
    /// Does nothing when the cell stands outside such a popup.
    /// </summary>
    public void OnClick() => Node.FindUp<QuestEventRewardListPopup>()?.OnOpenItemDetailPopup((int)reward.Type, reward.Id);
}
