/*
 * Loads the banner sprite of a medal trade series through Pictures, by bundle name and resource
 * name. The caller gets an IEnumerator to run, and the sprite comes through the callback, which
 * has to expect null.
 */
using System.Collections;
using Duzoru.Data.Mst;
using Duzoru.Model.MedalTrade;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.MedalTrade;

public sealed class MedalTradeAssetLoader : ZephanSingleton<MedalTradeAssetLoader>
{
    public IEnumerator LoadMedalTradeBannerSprite(MedalTradeSeriesMstModel series, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(series.AssetBundleName, series.ResourceName, callback);

    public IEnumerator LoadMedalTradeBannerSprite(MedalTradeSeriesMstRecord series, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(series.assetBundleName, series.resourceName, callback);
}
