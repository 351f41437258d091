/*
 * Shows one drop as a chest that opens, with the prize's picture, count and detail button. SetData
 * picks the chest by rarity and fits the picture to the kind of prize, then StartAnimation sets
 * the animator going. When the opening state is left, OnStateExit calls EndAnimation, which stops
 * the animator and tells the scene.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.QuestOutBattleResult;
using Duzoru.View.Item;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>A chest that hops, bursts open and throws up its prize.</summary>
public sealed class QuestDropItemParts : Component, IAnimatorStateExitHandler
{
    /// <summary>
    /// QuestResultRewardItemParts takes its sizes from here, so a change alters both.
    /// </summary>
    public static readonly Vector2 ItemSizeDelta = new(90, 90), CardSizeDelta = new(88.5f, 118);

    [Authored] Image treasureImage = null!;
    [Authored] Image openImage = null!;
    /// <summary>
    /// Both arrays are read with the same index, from the lowest rarity to the highest.
    /// </summary>
    [Authored, ForEach(typeof(QuestRewardType))] Sprite[] treasureSprites = [], openSprites = [];
    /// <summary>For the rarest.</summary>
    [Authored] Node rays = null!;
    [Authored] Image treasureFrameImage = null!;
    [Authored] Image getItemImage = null!;
    [Authored] Text itemNumText = null!;
    [Authored] ItemDetailButton ItemDetailButton = null!;
    [Authored, Asks("state QuestDropItemOpen01")] Animator animator = null!;

    public void SetData(int treasureRarity, int type, int id, Sprite? itemSprite, int num)
    {
        // Rarity counts from 1, the arrays from 0. With 3 sprites, rarity 2 gives index 1, 0 gives
        // 0 and 9 gives 2. Math.Clamp throws if there are no sprites.
        var grade = Math.Clamp(treasureRarity, 1, treasureSprites.Length) - 1;
        treasureImage.Sprite = treasureSprites[grade];
        openImage.Sprite = openSprites[grade];
        rays.Active = grade == treasureSprites.Length - 1;
        getItemImage.Sprite = itemSprite ?? getItemImage.Sprite;
        SetItemImageRectTransform(type);
        itemNumText.Content = num > 1 ? $"×{num}" : "";
        ItemDetailButton.SetData(type, id);
    }

    public void SetItemImageRectTransform(int type)
    {
        var isCard = (ObjectType)type is ObjectType.Card or ObjectType.RareCard;
        getItemImage.Node.Area!.SizeDelta = isCard ? CardSizeDelta : ItemSizeDelta;
        treasureFrameImage.Enabled = !isCard;
    }

    public void StartAnimation() => animator.Enabled = true;

    public void OnStateExit(StateInfo state, int layer)
    {
        if (state.Name == "QuestDropItemOpen01") EndAnimation();
    }

    public void EndAnimation()
    {
        animator.Enabled = false;
        BaseController.Tell<IDropRewardOpenEventHandler>(static scene => scene.EndDropOpenAnimation());
    }
}
