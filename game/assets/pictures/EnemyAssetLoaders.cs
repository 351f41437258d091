/*
 * Loads enemy icons, skeleton prefabs and textures from asset bundles and remembers them in a
 * PictureCache for each kind. The caller runs the returned routine and takes the picture from the
 * callback, which gets null when nothing came. A null isn't kept, so the next call loads again.
 */
using System.Collections;
using Engine;
using LumoCommon.AssetBundles;
using Zephan;

namespace Duzoru.AssetBundle.Enemy;

/// <summary>Small pictures of シャドウ, kept once they were shown.</summary>
public sealed class EnemyIconAssetLoader : ZephanSingleton<EnemyIconAssetLoader>
{
    readonly PictureCache<Sprite> resourceCache = new();

    public IEnumerator LoadEnemyIconSpriteByResourceName(string? assetbundleName, string? resourceName, Action<Sprite?>? callback)
    {
        // A null name counts as empty text here, so null and "" share one entry.
        var key = $"{assetbundleName} {resourceName}";
        return resourceCache.Load(key, found => Pictures.LoadSprite(assetbundleName, resourceName, found), callback);
    }
}

/// <summary>Their moving figures, kept until the battle is over.</summary>
public sealed class EnemySkeletonAssetLoader : ZephanSingleton<EnemySkeletonAssetLoader>
{
    readonly PictureCache<Node> templates = new();
    readonly PictureCache<Texture> textures = new();

    /// <summary>
    /// Callers with the same two names are handed the same Node object, so whatever one of them
    /// changes on it shows for the others.
    /// </summary>
    public IEnumerator LoadEnemyPrefabByResourceName(string? assetbundleName, string? resourceName, Action<Node?>? callback) =>
        templates.Load($"{assetbundleName} {resourceName}",
            found => AssetLoader.Instance.LoadPrefabFromAssetBundle($"Common/{assetbundleName}", resourceName ?? "", found), callback);

    public IEnumerator LoadEnemyTextureByResourceName(string? assetbundleName, string? resourceName, Action<Texture?>? callback) =>
        textures.Load($"{assetbundleName} {resourceName}", found => Pictures.LoadTexture(assetbundleName, resourceName, found), callback);

    /// <summary>
    /// Only forgets the references. A load still under way puts its result into the emptied cache
    /// when it ends.
    /// </summary>
    public void ReleaseCacheAll()
    {
        templates.Clear();
        textures.Clear();
    }
}
