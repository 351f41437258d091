using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using Engine;
using Zephan;

namespace LumoCommon.AssetBundles;

/// <summary>
/// A bundle on this machine: a list of pictures in words. Whatever it gives out lives as long as somebody holds it, and
/// until then is given out again instead of being made anew.
/// </summary>
/// <param name="needs">The bundles that hold what this one speaks of.</param>
public sealed class AssetBundle(string path, AssetBundle[] needs)
{
    static Dictionary<string, AssetBundle> known => RunningGame.Owns<Dictionary<string, AssetBundle>>();

    readonly Dictionary<string, WeakReference<AssetRequest>> requests = [];
    readonly ConditionalWeakTable<object, AssetRequest> alive = [];

    /// <summary>In lockstep all are held: when the runtime tidies up its memory must change nothing.</summary>
    readonly List<AssetRequest> held = [];

    readonly ConcurrentDictionary<string, KnownDrawing?> described = [];
    readonly Lazy<PictureStore> drawings = new(() => new(PictureFiles.Packed(File.ReadAllBytes(path)), Log.Error));

    volatile bool isLost;

    internal string Path => path;

    /// <summary>Its file couldn't be read: another one has to come.</summary>
    internal bool IsLost => isLost || needs.Any(static bundle => bundle.isLost);

    /// <summary>One object for each file whose content never changes.</summary>
    public static AssetBundle At(string path, AssetBundle[] needs)
    {
        var key = string.Join(' ', needs.Select(static bundle => bundle.Path).Prepend(path));
        return known.TryGetValue(key, out var bundle) && !bundle.IsLost ? bundle : known[key] = new AssetBundle(path, needs);
    }

    public AssetRequest LoadAssetAsync(string name, Type type)
    {
        var key = $"{type.Name} {name}";
        if (requests.TryGetValue(key, out var known) && known.TryGetTarget(out var request)) return request;
        request = new AssetRequest(this, name, type);
        requests[key] = new(request);
        if (World.Current.Outside.InLockstep) held.Add(request);
        return request;
    }

    internal void RememberWhile(object asset, AssetRequest request) => alive.AddOrUpdate(asset, request);

    internal string ReadAll() => File.ReadAllText(path);

    /// <summary>What the list says behind a name.</summary>
    internal string? Find(string name) =>
        File.ReadLines(path).FirstOrDefault(line => line.StartsWith(name + "\t", StringComparison.Ordinal))?[(name.Length + 1)..];

    /// <summary>The picture that the list describes in these words.</summary>
    internal KnownDrawing? Drawing(string words) =>
        described.GetOrAdd(words, _ => KnownDrawing.Of(() => Compose(PictureRecipe.Parse(words))));

    string? Compose(PictureRecipe recipe) =>
        needs.Select(bundle => bundle.drawings.Value.Text(recipe)).FirstOrDefault(static text => text != null);

    internal void Discard()
    {
        foreach (var bundle in needs.Append(this))
        {
            bundle.isLost = true;
            File.Delete(bundle.Path);
        }
    }
}
