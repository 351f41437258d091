using LumoCommon.Config;
using Zephan;

namespace LumoCommon.AssetBundles;

/// <summary>
/// The one owner of all bundles in use. Everybody who asks for a bundle holds a reference to it; whoever asks while it is
/// on its way waits for the same download.
/// </summary>
public static partial class AssetBundleManager
{
    public enum LogType { Info = 0, Warning = 1, Error = 2 }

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
        if (string.IsNullOrEmpty(url)) Log(LogType.Error, "Development Server URL could not be found.");
        else SetSourceAssetBundleURL(url);
    }

    public static void SetSourceAssetBundleURL(string absolutePath) => BaseDownloadingURL = $"{absolutePath}{Utility.GetPlatformName()}/";

    /// <summary>For bundles that lie in the game's own package.</summary>
    [Spare]
    public static void SetSourceAssetBundleDirectory(string relativePath) =>
        BaseDownloadingURL = $"file://{EngineApplicationVariables.streamingAssetsPath}{relativePath}";

    /// <summary>Forgets all bundles and learns anew what the server has.</summary>
    /// <param name="onSuccess">Called for each manifest once its bundles are known, as is onError for each that didn't come.</param>
    public static void Initialize(string[] manifestAssetBundleNames, Action? onSuccess, Action<string>? onError)
    {
        InitializeData();
        BundleFolder.DropOldPixels();
        foreach (var name in manifestAssetBundleNames) LoadAssetBundleManifest(name, onSuccess, onError);
    }

    /// <param name="deletion">Marks the bundle for the selective unload.</param>
    /// <param name="isForceUpdate">Another try after a failure.</param>
    public static AssetBundleLoadAssetOperation LoadAssetAsync(string assetBundleName, string assetName, Type type, bool deletion,
        bool isForceUpdate = false, Action<string>? onError = null)
    {
        if (deletion) Tables.Deletion.Add(assetBundleName);
        else Tables.Deletion.Remove(assetBundleName);
        if (isForceUpdate) ResetDownloadError(assetBundleName);
        var operation = new AssetBundleLoadAssetOperationFull(assetBundleName, assetName, type);
        Load(assetBundleName, operation.Begin, operation.Fail + onError);
        return operation;
    }

    [Spare]
    public static AssetBundleLoadOperation LoadLevelAsync(string assetBundleName, string levelName, bool isAdditive)
    {
        var operation = new AssetBundleLoadLevelOperation(levelName, isAdditive);
        Load(assetBundleName, operation.Begin, operation.Fail);
        return operation;
    }

    public static void LoadAssetBundle(string assetBundleName, Action? onSuccess, Action<string>? onError) =>
        Load(assetBundleName, _ => onSuccess?.Invoke(), onError);

    /// <summary>Nothing while it isn't here; the message tells why when its download was given up.</summary>
    [Spare]
    public static LoadedAssetBundle? GetLoadedAssetBundle(string assetBundleName, out string? error)
    {
        Tables.Errors.TryGetValue(assetBundleName, out error);
        return error == null ? Tables.Loaded.GetValueOrDefault(assetBundleName) : null;
    }

    /// <summary>Whether the server has such a bundle.</summary>
    public static bool IsKnown(string assetBundleName) => Tables.Hashes.ContainsKey(assetBundleName);

    [Spare] public static UInt128 GetAssetbundleHash(string assetBundleName) => Tables.Hashes[assetBundleName];

    /// <summary>0 when the server has told none: it isn't checked then.</summary>
    public static uint GetAssetbundleCrc(string assetBundleName) =>
        AssetbundleCrcModelRepository.Instance.GetAssetbundleCrcModelByAssetbundleName(assetBundleName)?.Crc ?? 0;

    /// <summary>Whether the bundle's present version lies on this machine.</summary>
    public static bool IsVersionCached(string assetBundleName) =>
        Tables.Hashes.TryGetValue(assetBundleName, out var hash) && BundleFolder.IsVersionCached(assetBundleName, hash);

    public static void ResetDownloadError(string assetBundleName) => Tables.Errors.Remove(assetBundleName);

    [Spare]
    public static string GetManifestFileName(string assetBundleName)
    {
        var folder = assetBundleName.Split('/')[0];
        return $"{folder}/{folder}";
    }

    /// <summary>Only errors are written: a login loads hundreds of bundles.</summary>
    static void Log(LogType type, string text)
    {
        if (type == LogType.Error) Engine.Log.Error("[AssetBundleManager] " + text);
    }
}
