/*
 * Loads a banner's picture in one of two sizes and keeps it in a cache that both sizes share. The
 * callers run the returned coroutine and get the picture through the callback; Clear empties the
 * cache.
 */
using System.Collections;
using Duzoru.Data.Mst;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Banner;

/// <summary>Keeps the banners' pictures from scene to scene, until a battle needs the room.</summary>
public sealed class BannerAssetLoader : ZephanSingleton<BannerAssetLoader>
{
    const string SizeLPrefix = "LImage", SizeSPrefix = "SImage";

    readonly PictureCache<Sprite> resourceCache = new();

    public IEnumerator LoadBannerLSprite(BannerMstRecord banner, Action<Sprite?>? callback) => Load(banner, SizeLPrefix, callback);
    public IEnumerator LoadBannerSSprite(BannerMstRecord banner, Action<Sprite?>? callback) => Load(banner, SizeSPrefix, callback);

    [Spare] public Sprite? GetResourceCache(string key) => resourceCache.Find(key);
    [Spare] public void SetResourceCache(string key, Sprite? image) => resourceCache.Keep(key, image);
    public void Clear() => resourceCache.Clear();

    IEnumerator Load(BannerMstRecord banner, string size, Action<Sprite?>? callback)
    {
        // The asset's name is also the cache key. A resourceName of "spring" gives "springLImage"
        // and "springSImage", so the two sizes never take each other's place.
        var asset = banner.resourceName + size;
        return resourceCache.Load(asset, found => Pictures.LoadSprite(banner.assetBundleName, asset, found), callback);
    }
}
