using System.Globalization;
using System.Text.RegularExpressions;

namespace LumoCommon.AssetBundles;

/// <summary>Which bundles a folder of the server holds: a line for each with its name, its version and the bundles it needs.</summary>
public sealed partial class AssetBundleManifest
{
    public const string AssetName = "AssetBundleManifest";

    readonly Dictionary<string, (UInt128 Hash, string[] Dependencies)> bundles = [];

    public static AssetBundleManifest Read(string text)
    {
        var manifest = new AssetBundleManifest();
        foreach (var line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries))
            if (Line().IsMatch(line) && line.Split(' ') is [var name, var hash, .. var dependencies])
                manifest.bundles[name] = (UInt128.Parse(hash, NumberStyles.HexNumber, CultureInfo.InvariantCulture), dependencies);
        return manifest;
    }

    public IEnumerable<string> GetAllAssetBundles() => bundles.Keys;
    public UInt128 GetAssetBundleHash(string name) => bundles[name].Hash;
    public string[] GetAllDependencies(string name) => bundles[name].Dependencies;

    // names become files' names on this machine: nothing that could lead elsewhere
    [GeneratedRegex("^[A-Za-z0-9_-]+ [0-9a-fA-F]{32}( [A-Za-z0-9_-]+)*$")]
    private static partial Regex Line();
}
