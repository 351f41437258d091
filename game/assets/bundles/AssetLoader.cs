using System.Collections;
using System.Numerics;
using Duzoru.Config;
using Engine;
using Zephan;

namespace LumoCommon.AssetBundles;

/// <summary>
/// The way to everything that lies in bundles. Each load calls back exactly once, with nothing when there is no such thing
/// or it didn't come, also at the second try.
/// </summary>
public sealed class AssetLoader : ZephanSingleton<AssetLoader>
{
    readonly BundleNotes notes = new();

    /// <summary>Learns which bundles the server has. Comes before any load.</summary>
    public IEnumerator InitializeAssetBundle(Action? onSuccess, Action<string>? onError)
    {
        notes.Read();
        AssetBundleManager.SetDevelopmentAssetBundleServer();
        var cardManifests = Enumerable.Range(1, LoadedConfig.CardRepositoryDivisionCount).Select(static number => $"Card/Card{number:D3}");
        string[] manifests = ["Common/Common", .. cardManifests];
        var (successes, errors) = (0, 0);
        AssetBundleManager.Initialize(manifests, () => successes++, _ => errors++);
        yield return Wait.Until(() => successes + errors >= manifests.Length);
        if (errors == 0) onSuccess?.Invoke();
        else onError?.Invoke("");
    }

    /// <summary>A template, for the caller to copy.</summary>
    public IEnumerator LoadPrefabFromAssetBundle(string assetBundleName, string assetName, Action<Node?>? callback, bool deletion = false,
        bool isForceUpdate = false) =>
        Load(assetBundleName, assetName, typeof(Node), callback, deletion, isForceUpdate);

    public IEnumerator LoadTexture2DFromAssetBundle(string assetBundleName, string assetName, Action<Texture?>? callback,
        bool deletion = false, bool isForceUpdate = false) =>
        Load(assetBundleName, assetName, typeof(Texture), callback, deletion, isForceUpdate);

    /// <param name="pivotX">Where it is placed by, as parts of its size from the lower left.</param>
    public IEnumerator LoadSpriteFromAssetBundle(
        string assetBundleName, string assetName, Action<Sprite?>? callback,
        float pivotX = 0.5f, float pivotY = 0.5f, bool deletion = false, bool isForceUpdate = false) =>
        Load<Texture>(assetBundleName, assetName, typeof(Texture), texture => callback?.Invoke(
            texture == null ? null : new Sprite(texture, new Rect(0, 0, texture.Size.X, texture.Size.Y), new Vector2(pivotX, pivotY))),
            deletion, isForceUpdate);

    /// <summary>For pictures of a series whose end nobody knows: one that the bundle lacks is no error.</summary>
    public IEnumerator LoadSpriteIfAny(string assetBundleName, string assetName, Action<Sprite?>? callback)
    {
        var operation = AssetBundleManager.LoadAssetAsync(assetBundleName, assetName, typeof(Texture), false, false);
        yield return operation;
        if (operation.IsError) AssetBundleManager.ResetDownloadError(assetBundleName);
        callback?.Invoke(operation.IsError ? null : operation.GetAsset<Sprite>());
    }

    /// <summary>Brings a bundle here ahead of time. Its pictures are drawn when somebody wants to see them.</summary>
    public IEnumerator LoadFromAssetBundle(string assetBundleName, string assetName, Action? callback, Action? onError)
    {
        if (!IsCache(assetBundleName))
        {
            bool? came = null;
            AssetBundleManager.LoadAssetBundle(assetBundleName, () => came = true, _ => came = false);
            yield return Wait.Until(() => came != null);
            if (came == false)
            {
                AssetBundleManager.ResetDownloadError(assetBundleName);
                onError?.Invoke();
                yield break;
            }
            AddDownloadAssetbundleCrc(assetBundleName);
        }
        callback?.Invoke();
    }

    public IEnumerator UpdateCrcList(Action? callback)
    {
        var ended = false;
        AssetbundleApi.GetCrcList(() => ended = true, () => ended = true);
        yield return Wait.Until(() => ended);
        callback?.Invoke();
    }

    /// <summary>Whether the server's bundle lies on this machine, as far as can be told without opening it.</summary>
    public bool IsCache(string assetBundleName) =>
        AssetBundleManager.IsVersionCached(assetBundleName) && CrcOf(assetBundleName) is { } crc && notes.Has(assetBundleName, crc);

    public void AddDownloadAssetbundleCrc(string assetBundleName)
    {
        if (CrcOf(assetBundleName) is { } crc) notes.Add(assetBundleName, crc);
        else Log.Warning("no AssetBundleCrcModel Name => " + assetBundleName);
    }

    static uint? CrcOf(string assetBundleName) =>
        AssetbundleCrcModelRepository.Instance.GetAssetbundleCrcModelByAssetbundleName(assetBundleName)?.Crc;

    IEnumerator Load<T>(string bundle, string asset, Type type, Action<T?>? callback, bool deletion, bool isForceUpdate) where T : class
    {
        var operation = AssetBundleManager.LoadAssetAsync(bundle, asset, type, deletion, isForceUpdate);
        yield return operation;
        if (operation.IsError)
        {
            AssetBundleManager.ResetDownloadError(bundle);
            if (isForceUpdate || !AssetBundleManager.IsKnown(bundle)) callback?.Invoke(null);
            else
            {
                // perhaps the server has another one by now
                yield return UpdateCrcList(null);
                yield return Load(bundle, asset, type, callback, deletion, isForceUpdate: true);
            }
            yield break;
        }
        var found = operation.GetAsset<T>();
        if (found != null) AddDownloadAssetbundleCrc(bundle);
        else Log.Error($"{bundle} holds no {asset}");
        callback?.Invoke(found);
    }
}
