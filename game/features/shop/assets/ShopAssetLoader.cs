/*
 * Loads the picture of a shop item, with bundle and picture name both taken from the item's master
 * record.
 */
using System.Collections;
using Duzoru.Data.Mst;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Shop;

public sealed class ShopAssetLoader : ZephanSingleton<ShopAssetLoader>
{
    public IEnumerator LoadItemShopSprite(ItemShopMstRecord itemShopMstRecord, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(itemShopMstRecord.assetBundleName, itemShopMstRecord.resourceName, callback);
}
