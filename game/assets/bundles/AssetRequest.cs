/*
 * Turns one named entry of a bundle into an asset away from the main thread. The constructor takes
 * what it needs from the current World and starts Work, which waits for a free worker, lets Make
 * read and draw, and sets isDone last. The owner polls IsDone and then calls Get, which does the
 * final step, building a Sprite or a Node, on the caller's own thread.
 */
using Engine;

namespace LumoCommon.AssetBundles;

/// <summary>Something out of a bundle, on its way to the main thread. Workers read and draw it.</summary>
public sealed class AssetRequest
{
    // the frame needs a processor too
    static readonly SemaphoreSlim workers = new(Math.Max(1, Environment.ProcessorCount - 2));

    /// <summary>
    /// With 8 processors 6 requests work at once; with one or two, Math.Max still leaves 1, as a
    /// count of zero would let none through.
    /// </summary>
    readonly AssetBundle bundle;
    readonly string name;
    readonly Type type;
    readonly string pixels = BundleFolder.Pixels;
    readonly Outside outside = World.Current.Outside;
    object? asset;
    /// <summary>
    /// Volatile, because Work sets them on one thread while another polls. Whoever sees isDone as
    /// true also sees the asset and hasFailed written before it.
    /// </summary>
    volatile bool isDone, hasFailed;

    internal AssetRequest(AssetBundle bundle, string name, Type type)
    {
        (this.bundle, this.name, this.type) = (bundle, name, type);
        // Read here and handed over, so that the worker needn't ask World.Current for it.
        var scale = World.Current.PixelsPerUnit;
        outside.Begin(name, () => Work(scale));
    }

    public bool IsDone => isDone;
    public bool HasFailed => hasFailed;

    /// <summary>Nothing while it isn't done, and when the bundle holds nothing of that name and type.</summary>
    public T? Get<T>() where T : class => !isDone ? null : asset switch
    {
        T found => found,
        Texture texture when typeof(T) == typeof(Sprite) => new Sprite(texture) as T,
        string template when typeof(T) == typeof(Node) => World.Current.Files.Template(template) as T,
        _ => null,
    };

    async Task Work(float scale)
    {
        await workers.WaitAsync().ConfigureAwait(false);
        try
        {
            // Once the game is closing, a request that was still queued ends as done with a null
            // asset, without counting as failed.
            asset = await Task.Run(() => outside.Closing.IsCancellationRequested ? null : Make(scale)).ConfigureAwait(false);
            if (asset != null) bundle.RememberWhile(asset, this);
        }
        catch (Exception problem)
        {
            Log.Error($"{name} can't be read from its bundle: {problem.Message}");
            hasFailed = true;
            bundle.Discard();
        }
        workers.Release();
        isDone = true;
    }

    object? Make(float scale)
    {
        if (type == typeof(AssetBundleManifest)) return AssetBundleManifest.Read(bundle.ReadAll());
        // An entry that isn't there gives null, which ends as done but not failed; only an
        // exception sets hasFailed.
        if (bundle.Find(name) is not { } words) return null;
        // A Node stays the text of its template here, and Get builds a new one from it at each
        // call.
        if (type == typeof(Node)) return words;
        return bundle.Drawing(words) is { } drawing ? new KeptPixels(pixels, outside).Texture(name, drawing, scale) : null;
    }
}
