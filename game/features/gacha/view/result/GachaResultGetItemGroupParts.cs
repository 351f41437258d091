/*
 * Lays out what came with a draw. SetItemImageSelect copies an authored item for each log entry,
 * sets its count and detail button, and hands SetSprite to GachaPictures as a coroutine. SetSprite
 * checks the kind of reward and loads its picture, which also goes on the trade button if it is a
 * medal.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Model.Common;
using Duzoru.Model.Gacha;
using Duzoru.Model.Item;
using Duzoru.View.Item;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>What came with the cards.</summary>
public sealed class GachaResultGetItemGroupParts : Component
{
    /// <summary>
    /// Compared with the Type of the item's master data, not with the ObjectType of the bonus.
    /// </summary>
    const int itemTypeMedal = 2;

    [Authored] Node setItemInstance = null!, itemImageParts = null!;

    /// <summary>On the button that leads to the medals' trade.</summary>
    [Authored] Image medalImage = null!;

    public void SetItemImageSelect(IEnumerable<GachaBonusLogModel> gachaBonusLogModelList)
    {
        foreach (var bonus in gachaBonusLogModelList)
        {
            var item = itemImageParts.Copy(setItemInstance).Get<ItemImageParts>()!;
            item.Node.Name = "Bonus{0}".Filled(bonus.ObjectId);
            item.SetItemCountValueText(bonus.Num);
            item.Get<ItemDetailButton>()!.SetData((int)bonus.ObjectType, bonus.ObjectId);
            GachaPictures.Load(SetSprite((int)bonus.ObjectType, bonus.ObjectId, item));
        }
    }

    /// <summary>
    /// An iterator: none of it, checks and logs included, runs until something advances it.
    /// </summary>
    public IEnumerator SetSprite(int objectType, int objectId, ItemImageParts itemPrefab)
    {
        var reward = new Reward(objectType, objectId);
        var isCard = reward.Type is ObjectType.Card or ObjectType.RareCard;
        // An item id that finds nothing is an error, and a kind other than card, item, crystal or
        // money a warning; both end without a picture.
        if (reward is { IsItem: true, Item: null }) Log.Error($"このアイテムは存在しません。 {objectId}");
        else if (!(isCard || reward.IsItem || reward.IsCrystal || reward.Type == ObjectType.Money))
            Log.Warning($"objectType : {objectType}  objectId {objectId}");
        else
            yield return reward.LoadPicture(sprite =>
            {
                if (isCard) itemPrefab.SetCardIconSize();
                itemPrefab.SetItemIcon(sprite);
                SetMedalImage(reward.Item, sprite);
            });
    }

    public void SetMedalImage(ItemMstModel? itemModel, Sprite? image)
    {
        // Cards and other rewards without an item fail this test, since null equals no number. Of
        // several medals, the picture that arrives last stays.
        if (itemModel?.Type == itemTypeMedal) medalImage.Reveal(image);
    }
}
