using Zephan;

namespace LumoCommon.AssetBundles;

/// <summary>What the asset-bundle manager knows, by bundles' full names such as "Common/items".</summary>
sealed class BundleTables : ZephanSingleton<BundleTables>
{
    public string BaseDownloadingURL { get; set; } = "";
    public Dictionary<string, AssetBundleManifest> Manifests { get; } = [];
    public Dictionary<string, UInt128> Hashes { get; } = [];

    /// <summary>Those that a bundle needs beside it.</summary>
    public Dictionary<string, string[]> Dependencies { get; } = [];

    public Dictionary<string, LoadedAssetBundle> Loaded { get; } = [];
    public Dictionary<string, WWWDownload> Downloads { get; } = [];

    /// <summary>Why the last try of a bundle came to nothing.</summary>
    public Dictionary<string, string> Errors { get; } = [];

    /// <summary>Those that the selective unload takes.</summary>
    public HashSet<string> Deletion { get; } = [];
}
