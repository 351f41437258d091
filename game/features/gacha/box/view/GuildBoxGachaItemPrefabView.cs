/*
 * Shows one row of the guild box list from a Content record. SetData works out what is left, sets
 * the texts, starts loading the picture and tells the detail button which type and id to open. The
 * picture comes through a callback, and only then is the icon sized and, for a card, shrunk and
 * tilted.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.Model.Common;
using Duzoru.Net.Http.GuildGacha;
using Duzoru.Util;
using Duzoru.View.Gacha;
using Duzoru.View.Item;
using Engine;
using Zephan;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.GuildBoxGacha;

/// <summary>One kind of prize, and how many of it the box still holds.</summary>
public sealed class GuildBoxGachaItemPrefabView : Component
{
    static readonly Vector3 CardSizeScale = new(0.35f, 0.35f, 1), CardRotation = new(0, 0, -15);
    static readonly Vector2 ItemSizeDelta = new(90, 90);

    [Authored] Text itemNameText = null!, itemDescriptionText = null!;
    [Authored] Image itemIconImage = null!;
    [Authored] ItemDetailButton itemDetailButton = null!;

    /// <summary>
    /// Only an exact 0 gives white; any other count gives yellow.
    /// </summary>
    public static string TextColorByItemCount(int count) => GetHtmlColor(count != 0 ? TextColor.Yellow : TextColor.White);

    /// <summary>Who has no guild sees a full box.</summary>
    public void SetData(GuildGachaApi.Content itemData, bool isJoinGuild)
    {
        // With a limit of 10 and 4 drawn, a member sees 6 and anyone else 10.
        var remaining = itemData.limitCount - (isJoinGuild ? itemData.drawCount : 0);
        Node.Name = "Prize{0}".Filled(itemData.guildGachaContentMstId);
        GetCardItemData(itemData);
        itemDescriptionText.Content = "残り<color={0}>{1}個</color>".Filled(TextColorByItemCount(remaining), remaining);
        GetObjectMixImageHolder((ObjectType)itemData.objectType, itemData.objectId);
        itemDetailButton.SetData(itemData.objectType, itemData.objectId);
    }

    /// <summary>Gold keeps the template's word.</summary>
    void GetCardItemData(GuildGachaApi.Content itemData)
    {
        var prize = new Reward(itemData.objectType, itemData.objectId);
        if (prize.IsItem || prize.IsCrystal || prize.Type is ObjectType.Card or ObjectType.RareCard)
            itemNameText.Content = "{0}×{1}".Filled(prize.Name, itemData.num);
    }

    void GetObjectMixImageHolder(ObjectType objectType, int objectId) => ZephanCoroutine.Process(
        ObjectSpriteUtil.Instance!.GetObjectMixImageHolder(objectType, objectId, ObjectSpriteUtil.SpriteSize.SSize, (picture, _, _) =>
        {
            // The layout is touched only when Reveal reports success, so a missing picture leaves
            // the icon as it was.
            if (itemIconImage.Reveal(picture?.ImageSprite)) SetStampImageRectTransform(objectType);
        }));

    void SetStampImageRectTransform(ObjectType type)
    {
        var icon = itemIconImage.Node;
        icon.Area!.Size = ItemSizeDelta;
        // Other prizes stop here with 90 by 90. Nothing resets scale and turn, so a row reused
        // after a card would stay tilted; the list builds new rows for each page.
        if (type is not (ObjectType.Card or ObjectType.RareCard)) return;
        (icon.Scale, icon.Turn) = (CardSizeScale, CardRotation);
        // Replaces the 90 by 90 set above with the sprite's own size, which the scale of 0.35 then
        // reduces: 200 wide shows as 70.
        itemIconImage.SetNativeSize();
    }
}
