using Engine;
using LumoCommon.Config;
using LumoCommon.Data.AssetBundle;
using Zephan;

namespace LumoCommon.AssetBundles;

/// <summary>
/// The one owner of all bundles in use. Everybody who asks for a bundle holds a reference to it; whoever asks while it is
/// on its way waits for the same download.
/// </summary>
public static partial class AssetBundleManager
{
    static readonly string[] folders = ["Common/", "Card/"];

    static BundleTables Tables => BundleTables.Instance;

    public static string BaseDownloadingURL
    {
        get => Tables.BaseDownloadingURL;
        set => Tables.BaseDownloadingURL = value;
    }

    public static void SetDevelopmentAssetBundleServer()
    {
        var url = DefaultContainer.Resolve<IAssetBundleConfig>().RemoteUrl;
        if (string.IsNullOrEmpty(url)) Error("Development Server URL could not be found.");
        else SetSourceAssetBundleURL(url);
    }

    public static void SetSourceAssetBundleURL(string absolutePath) => BaseDownloadingURL = $"{absolutePath}{Utility.GetPlatformName()}/";

    /// <summary>Forgets all bundles and learns anew what the server has.</summary>
    /// <param name="onSuccess">Called for each manifest once its bundles are known, as is onError for each that didn't come.</param>
    public static void Initialize(string[] manifestAssetBundleNames, Action? onSuccess, Action<string>? onError)
    {
        UnloadAssetAllForce();
        Tables.Hashes.Clear();
        Tables.Dependencies.Clear();
        Tables.Downloads.Clear();
        Tables.Errors.Clear();
        BundleFolder.DropOldPixels();
        foreach (var name in manifestAssetBundleNames) Fetch(name, bundle => Read(name, bundle, onSuccess, onError), onError);
    }

    /// <param name="deletion">Marks the bundle for the selective unload.</param>
    /// <param name="isForceUpdate">Another try after a failure.</param>
    public static AssetBundleLoadAssetOperation LoadAssetAsync(string assetBundleName, string assetName, Type type, bool deletion, bool isForceUpdate = false, Action<string>? onError = null)
    {
        if (deletion) Tables.Deletion.Add(assetBundleName);
        else Tables.Deletion.Remove(assetBundleName);
        if (isForceUpdate) ResetDownloadError(assetBundleName);
        var operation = new AssetBundleLoadAssetOperationFull(assetBundleName, assetName, type);
        Load(assetBundleName, operation.Begin, operation.Fail + onError);
        return operation;
    }

    public static void LoadAssetBundle(string assetBundleName, Action? onSuccess, Action<string>? onError) =>
        Load(assetBundleName, _ => onSuccess?.Invoke(), onError);

    /// <summary>Nothing while it isn't here; the message tells why when its download was given up.</summary>
    public static LoadedAssetBundle? GetLoadedAssetBundle(string assetBundleName, out string? error)
    {
        Tables.Errors.TryGetValue(assetBundleName, out error);
        return error == null ? Tables.Loaded.GetValueOrDefault(assetBundleName) : null;
    }

    /// <summary>Whether the server has such a bundle.</summary>
    public static bool IsKnown(string assetBundleName) => Tables.Hashes.ContainsKey(assetBundleName);

    public static UInt128 GetAssetbundleHash(string assetBundleName) => Tables.Hashes[assetBundleName];

    /// <summary>0 when the server has told none: it isn't checked then.</summary>
    public static uint GetAssetbundleCrc(string assetBundleName) =>
        AssetbundleCrcModelRepository.Instance.GetAssetbundleCrcModelByAssetbundleName(assetBundleName)?.Crc ?? 0;

    /// <summary>Whether the bundle's present version lies on this machine.</summary>
    public static bool IsVersionCached(string assetBundleName) =>
        Tables.Hashes.TryGetValue(assetBundleName, out var hash) && BundleFolder.IsVersionCached(assetBundleName, hash);

    public static void ResetDownloadError(string assetBundleName) => Tables.Errors.Remove(assetBundleName);

    public static string GetManifestFileName(string assetBundleName) => assetBundleName.Split('/')[0] is var folder ? $"{folder}/{folder}" : "";

    static void Load(string name, Action<LoadedAssetBundle>? onSuccess, Action<string>? onError)
    {
        if (IsKnown(name))
        {
            Fetch(name, onSuccess, onError);
            return;
        }
        var message = $"Please initialize AssetBundleManifest by calling AssetBundleManager.Initialize(){name}";
        Error(message);
        onError?.Invoke(message);
    }

    static void Fetch(string name, Action<LoadedAssetBundle>? onSuccess, Action<string>? onError)
    {
        if (!folders.Any(folder => name.StartsWith(folder, StringComparison.Ordinal))) name = folders[0] + name;
        if (Tables.Loaded.TryGetValue(name, out var loaded) && !loaded.m_AssetBundle.IsLost)
        {
            loaded.m_ReferencedCount++;
            onSuccess?.Invoke(loaded);
        }
        else if (Tables.Downloads.TryGetValue(name, out var running)) running.Join(onSuccess, onError);
        else
        {
            Tables.Errors.Remove(name);
            var hash = Tables.Hashes.GetValueOrDefault(name);
            var download = Tables.Downloads[name] = new WWWDownload(name, BaseDownloadingURL + name, hash, hash == 0 ? 0 : GetAssetbundleCrc(name));
            download.Join(onSuccess, onError);
            download.Start((path, error) => Arrive(name, download, path, error));
        }
    }

    /// <summary>A bundle is of use only together with those that it needs.</summary>
    static void Arrive(string name, WWWDownload download, string? path, string error)
    {
        var needs = path != null ? Tables.Dependencies.GetValueOrDefault(name, []) : [];
        var arrived = new AssetBundle[needs.Length];
        var left = needs.Length;
        if (left == 0) End(name, download, path == null ? null : Open(name, path, arrived), error);
        for (var i = 0; i < needs.Length; i++)
        {
            var place = i;
            Fetch(needs[i], need => Join(need.m_AssetBundle, ""), problem => Join(null, problem));

            void Join(AssetBundle? need, string problem)
            {
                if (need == null) (path, error) = (null, problem);
                else arrived[place] = need;
                if (--left == 0) End(name, download, path == null ? null : Open(name, path, arrived), error);
            }
        }
    }

    /// <summary>A manifest is another one each time, though it lies in the same place.</summary>
    static AssetBundle Open(string name, string path, AssetBundle[] needs) =>
        IsKnown(name) ? AssetBundle.At(path, needs) : new AssetBundle(path, needs);

    static void End(string name, WWWDownload download, AssetBundle? bundle, string error)
    {
        if (Tables.Downloads.GetValueOrDefault(name) == download) Tables.Downloads.Remove(name);
        if (bundle != null)
        {
            var loaded = Tables.Loaded[name] = new LoadedAssetBundle(bundle, download.Waiting.Count);
            foreach (var (onSuccess, _) in download.Waiting) onSuccess?.Invoke(loaded);
            return;
        }
        Tables.Errors[name] = error;
        foreach (var (_, onError) in download.Waiting) onError?.Invoke(error);
    }

    static void Read(string name, LoadedAssetBundle bundle, Action? onSuccess, Action<string>? onError)
    {
        var request = bundle.m_AssetBundle.LoadAssetAsync(AssetBundleManifest.AssetName, typeof(AssetBundleManifest));
        ZephanCoroutine.Process(Wait.Until(() => request.IsDone), () =>
        {
            if (request.Get<AssetBundleManifest>() is { } manifest)
            {
                SetAssetBundleManifest(name, manifest);
                onSuccess?.Invoke();
            }
            else onError?.Invoke($"{name} is not a valid asset bundle.");
        });
    }

    static void SetAssetBundleManifest(string key, AssetBundleManifest manifest)
    {
        Tables.Manifests[key] = manifest;
        foreach (var bundle in manifest.GetAllAssetBundles())
        {
            var name = $"{key.Split('/')[0]}/{bundle}";
            Tables.Hashes[name] = manifest.GetAssetBundleHash(bundle);
            Tables.Dependencies[name] = manifest.GetAllDependencies(bundle);
        }
    }

    static void Error(string text) => Log.Error("[AssetBundleManager] " + text);
}
