using System.Collections;
using Duzoru.Data.Mst;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Banner;

public sealed class BannerAssetLoader : ZephanSingleton<BannerAssetLoader>
{
    readonly PictureCache<Sprite> resourceCache = new();

    public IEnumerator LoadBannerLSprite(BannerMstRecord banner, Action<Sprite?>? callback) => Load(banner.assetBundleName, $"{banner.resourceName}LImage", callback);
    public IEnumerator LoadBannerSSprite(BannerMstRecord banner, Action<Sprite?>? callback) => Load(banner.assetBundleName, $"{banner.resourceName}SImage", callback);

    IEnumerator Load(string? bundle, string asset, Action<Sprite?>? callback) =>
        resourceCache.Load(asset, found => Pictures.LoadSprite(bundle, asset, found), callback);
}
