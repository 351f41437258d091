/*
 * Brings bundles from the server into Tables.Loaded, each with a count of its references.
 * LoadAssetBundleInternal answers from that table, joins a running download or starts a new one,
 * whose result goes through LoadDependencies to End, where all who waited are called back.
 * Manifests take the same way but pass by the check in Load, since they fill the very hashes it
 * asks for. So InitializeData and the manifests come before any other load.
 */
using Zephan;

namespace LumoCommon.AssetBundles;

// A bundle's way from the server into the table of those in use.
public static partial class AssetBundleManager
{
    static void InitializeData()
    {
        UnloadAssetAllForce();
        Tables.Hashes.Clear();
        Tables.Dependencies.Clear();
        Tables.Downloads.Clear();
        Tables.Errors.Clear();
    }

    static void Load(string name, Action<LoadedAssetBundle>? onSuccess, Action<string>? onError)
    {
        if (IsKnown(name))
        {
            LoadAssetBundleInternal(name, onSuccess, onError);
            return;
        }
        var message = $"Please initialize AssetBundleManifest by calling AssetBundleManager.Initialize(){name}";
        Log(LogType.Error, message);
        onError?.Invoke(message);
    }

    static void LoadAssetBundleInternal(string name, Action<LoadedAssetBundle>? onSuccess, Action<string>? onError)
    {
        // Manifests list needs without a folder: "font" becomes "Common/font", while "Card/a"
        // stays as it is.
        if (!folders.Any(folder => name.StartsWith(folder, StringComparison.Ordinal))) name = folders[0] + name;
        if (Tables.Loaded.TryGetValue(name, out var loaded) && !loaded.m_AssetBundle.IsLost)
        {
            loaded.m_ReferencedCount++;
            onSuccess?.Invoke(loaded);
        }
        else if (Tables.Downloads.TryGetValue(name, out var running)) running.Join(onSuccess, onError);
        else
        {
            // An old error left here would make GetLoadedAssetBundle return nothing even after a
            // success.
            Tables.Errors.Remove(name);
            var hash = Tables.Hashes.GetValueOrDefault(name);
            var crc = hash == 0 ? 0 : GetAssetbundleCrc(name);
            // Entered before Start, so that whoever asks meanwhile joins this download instead of
            // beginning a second.
            var download = Tables.Downloads[name] = new WWWDownload(name, BaseDownloadingURL + name, hash, crc);
            download.Join(onSuccess, onError);
            download.Start((path, error) => LoadDependencies(name, download, path, error));
        }
    }

    /// <summary>A bundle is of use only together with those that it needs.</summary>
    static void LoadDependencies(string name, WWWDownload download, string? path, string error)
    {
        var needs = path != null ? Tables.Dependencies.GetValueOrDefault(name, []) : [];
        var arrived = new AssetBundle[needs.Length];
        // Counts all needs before the first is asked for, because one that is loaded already
        // answers within the call. With two needs, one of them loaded, it goes from 2 to 1 inside
        // the loop and reaches 0 when the other arrives.
        var left = needs.Length;
        if (left == 0) End(name, download, path == null ? null : Open(name, path, arrived), error);
        for (var i = 0; i < needs.Length; i++)
        {
            var place = i;
            LoadAssetBundleInternal(needs[i], need => Join(need.m_AssetBundle, ""), problem => Join(null, problem));

            void Join(AssetBundle? need, string problem)
            {
                // One missing need fails the whole bundle, but End still waits until every need
                // has answered.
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
        // After InitializeData a newer download may hold this name, and its entry must stay.
        // Removing ours before the callbacks lets one of them ask again without joining a download
        // that has ended.
        if (Tables.Downloads.GetValueOrDefault(name) == download) Tables.Downloads.Remove(name);
        if (bundle != null)
        {
            // Each waiter holds one reference: three who joined make a count of 3.
            var loaded = Tables.Loaded[name] = new LoadedAssetBundle(bundle, download.Waiting.Count);
            foreach (var (onSuccess, _) in download.Waiting) onSuccess?.Invoke(loaded);
            return;
        }
        Tables.Errors[name] = error;
        foreach (var (_, onError) in download.Waiting) onError?.Invoke(error);
    }

    static void LoadAssetBundleManifest(string name, Action? onSuccess, Action<string>? onError) => LoadAssetBundleInternal(name, bundle =>
    {
        var reading = new AssetBundleLoadManifestOperation(name);
        reading.Begin(bundle);
        ZephanCoroutine.Process(reading, () =>
        {
            if (reading.GetAsset<AssetBundleManifest>() is { } manifest)
            {
                SetAssetBundleManifest(name, manifest);
                onSuccess?.Invoke();
            }
            else onError?.Invoke($"{name} is not a valid asset bundle.");
        });
    }, onError);

    static void SetAssetBundleManifest(string key, AssetBundleManifest manifest)
    {
        Tables.Manifests[key] = manifest;
        foreach (var bundle in manifest.GetAllAssetBundles())
        {
            // "Common/Common" and "font" give "Common/font", the name that IsKnown is asked for.
            var name = $"{key.Split('/')[0]}/{bundle}";
            Tables.Hashes[name] = manifest.GetAssetBundleHash(bundle);
            Tables.Dependencies[name] = manifest.GetAllDependencies(bundle);
        }
    }
}
