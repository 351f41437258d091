using System.IO.Compression;
using System.Runtime.CompilerServices;
using Zephan;

namespace LumoCommon.AssetBundles;

/// <summary>
/// A bundle on this machine: a zip file of texts, read when something is wanted. Whatever it gives out lives as long as
/// somebody holds it, and until then is given out again instead of being made anew.
/// </summary>
public sealed class AssetBundle
{
    static readonly Dictionary<string, AssetBundle> known = [];

    readonly Dictionary<string, WeakReference<AssetRequest>> requests = [];
    readonly ConditionalWeakTable<object, AssetRequest> alive = [];
    readonly string path;

    public AssetBundle(string path) => this.path = path;

    /// <summary>One object for each file whose content never changes.</summary>
    public static AssetBundle At(string path)
    {
        if (known.Count == 0) ProcessState.OnForget(known.Clear);
        return known.TryGetValue(path, out var bundle) ? bundle : known[path] = new AssetBundle(path);
    }

    public AssetRequest LoadAssetAsync(string name, Type type)
    {
        var key = $"{type.Name} {name}";
        if (requests.TryGetValue(key, out var known) && known.TryGetTarget(out var request) && !request.HasFailed) return request;
        request = new AssetRequest(this, name, type);
        requests[key] = new(request);
        return request;
    }

    internal void RememberWhile(object asset, AssetRequest request) => alive.AddOrUpdate(asset, request);

    /// <summary>Any thread may ask. Nothing when the bundle doesn't hold it.</summary>
    internal string? Read(string entry)
    {
        using var zip = ZipFile.OpenRead(path);
        if (zip.GetEntry(entry) is not { } found) return null;
        using var text = new StreamReader(found.Open());
        return text.ReadToEnd();
    }

    /// <summary>The beginning of the names of files that belong to one of its pictures.</summary>
    internal string Beside(string name) => $"{Path.ChangeExtension(path, null)}/{name}";

    /// <summary>It can't be read: it counts as missing from now on, and comes anew when it is wanted next.</summary>
    internal void Discard() => File.Delete(path);
}
