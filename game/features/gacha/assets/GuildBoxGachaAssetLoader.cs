/*
 * Passes a bundle and resource name, either of which may be null, straight to Pictures.LoadSprite,
 * whose callback receives the sprite or null.
 */
using System.Collections;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.GuildBoxGacha;

public sealed class GuildBoxGachaAssetLoader : ZephanSingleton<GuildBoxGachaAssetLoader>
{
    public IEnumerator LoadGuildBoxGachaSprite(string? assetBundleName, string? resourceName, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(assetBundleName, resourceName, callback);
}
