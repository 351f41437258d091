/*
 * Loads backgrounds for screens, conversations and guild battles, handing each to a callback. Most
 * requests go through Pictures with the bundle's bare name. The guild battle's sprites go straight
 * to AssetBundleManager instead, so that their bundle can be marked for deletion or unloaded by
 * name.
 */
using System.Collections;
using Engine;
using LumoCommon.AssetBundles;
using Zephan;

namespace Duzoru.AssetBundle.Background;

/// <summary>What stands behind whole screens: home, tutorial, festivals.</summary>
public sealed class AppBackgroundAssetLoader : ZephanSingleton<AppBackgroundAssetLoader>
{
    const string AppBackgroundImageAssetBundleName = "appbackground";

    public IEnumerator LoadAppBackground(string resourceName, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(AppBackgroundImageAssetBundleName, resourceName, callback);
}

/// <summary>Backgrounds of conversations.</summary>
public sealed class QuestOutBackgroundAssetLoader : ZephanSingleton<QuestOutBackgroundAssetLoader>
{
    public IEnumerator LoadQuestOutBackground(string? assetBundleName, string? resourceName, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(assetBundleName, resourceName, callback);
}

/// <summary>The pieces that the stage of a guild battle is built of.</summary>
public sealed class GvgBackgroundAssetLoader : ZephanSingleton<GvgBackgroundAssetLoader>
{
    public IEnumerator LoadGvgBackgroundTexture(string? assetBundleName, string? bgResourceName, Action<Texture?>? callback) =>
        Pictures.LoadTexture(assetBundleName, bgResourceName, callback);

    /// <summary>The bundle goes with the next selective unload.</summary>
    public IEnumerator LoadSpriteFromAssetBundle(string? assetBundleName, string assetName, Action<Sprite?>? callback)
    {
        // The manager wants the full name, so the folder is put in front here. The asset is
        // requested as a Texture and only taken out as a Sprite below, once the operation has
        // ended.
        var operation = AssetBundleManager.LoadAssetAsync($"Common/{assetBundleName}", assetName, typeof(Texture), deletion: true);
        yield return operation;
        callback?.Invoke(operation.GetAsset<Sprite>());
    }

    /// <summary>
    /// Takes the same bare name as LoadSpriteFromAssetBundle and adds the same folder, so that both
    /// mean one bundle.
    /// </summary>
    public void UnloadGvgBackgroundAssetBundle(string? assetBundleName) =>
        AssetBundleManager.UnloadAssetBundle($"Common/{assetBundleName}");
}
