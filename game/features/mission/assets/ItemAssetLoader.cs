/*
 * Loads the large and small pictures of items. Each way in ends at LoadAssetBundle, which asks the
 * cache and has the sprite loaded from its bundle if it isn't there. With a master model at hand
 * the names come straight from it, while an id is first looked up among the stored masters.
 */
using System.Collections;
using Duzoru.Data.Mst;
using Duzoru.Model.Item;
using Engine;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.AssetBundle.Item;

/// <summary>Pictures of items, kept until the next scene.</summary>
public sealed class ItemAssetLoader : ZephanSingleton<ItemAssetLoader>
{
    const string ItemLImagePrefix = "ItemL", ItemSImagePrefix = "ItemS";

    readonly PictureCache<Sprite> resourceCache = new();

    public IEnumerator LoadItemLSprite(ItemMstModel item, Action<Sprite?>? callback) =>
        LoadAssetBundle(item.AssetBundleName, ItemLImagePrefix + item.ResourceName, callback);
    public IEnumerator LoadItemLSprite(int itemMstId, Action<Sprite?>? callback) => Load(itemMstId, ItemLImagePrefix, callback);

    public IEnumerator LoadItemSSprite(ItemMstModel item, Action<Sprite?>? callback) =>
        LoadAssetBundle(item.AssetBundleName, ItemSImagePrefix + item.ResourceName, callback);
    /// <summary>
    /// Goes by the id, so the names come from the stored master and not from the model.
    /// </summary>
    public IEnumerator LoadItemSSprite(ItemModel item, Action<Sprite?>? callback) => LoadItemSSprite(item.ItemMstId, callback);
    public IEnumerator LoadItemSSprite(int itemMstId, Action<Sprite?>? callback) => Load(itemMstId, ItemSImagePrefix, callback);

    /// <summary>
    /// The key holds bundle and asset, so bundle "a" with asset "ItemS7" is kept under "a ItemS7".
    /// Equal asset names in two bundles stay apart, and so do the two sizes of one item.
    /// </summary>
    public IEnumerator LoadAssetBundle(string? assetBundleName, string assetName, Action<Sprite?>? callback) =>
        resourceCache.Load($"{assetBundleName} {assetName}", found => Pictures.LoadSprite(assetBundleName, assetName, found), callback);

    public void ReleaseCache() => resourceCache.Clear();

    IEnumerator Load(int itemMstId, string prefix, Action<Sprite?>? callback)
    {
        // An id without a master still calls back, with null, so the caller isn't left waiting.
        if (Rdb.Instance.GetDataSync<ItemMstRecord>(row => row.itemMstId == itemMstId).FirstOrDefault() is { } item)
            yield return LoadAssetBundle(item.assetBundleName, prefix + item.resourceName, callback);
        else callback?.Invoke(null);
    }
}
