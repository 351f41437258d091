using System.Collections;
using Engine;

namespace LumoCommon.AssetBundles;

/// <summary>Something that comes out of a bundle. A routine may yield it to wait for its end.</summary>
public abstract class AssetBundleLoadOperation : IEnumerator
{
    protected string? m_DownloadingError;

    public abstract bool IsDone { get; }

    /// <summary>Comes within the call that starts the operation when the bundle is there already.</summary>
    internal abstract void Begin(LoadedAssetBundle bundle);

    internal void Fail(string message) => m_DownloadingError = message;

    /// <summary>Whether it is still under way. Its bundle and its request drive it, not who asks.</summary>
    public bool Update() => !IsDone;

    public object? Current => null;
    public bool MoveNext() => Update();
    public void Reset() { }
}

public abstract class AssetBundleLoadAssetOperation : AssetBundleLoadOperation
{
    /// <summary>Nothing when the bundle holds no such thing.</summary>
    public abstract T? GetAsset<T>() where T : class;

    /// <summary>The bundle didn't come, or can't be read.</summary>
    public abstract bool IsError { get; }

    public abstract string GetAssetBundleName();
}

public class AssetBundleLoadAssetOperationFull(string assetBundleName, string assetName, Type type) : AssetBundleLoadAssetOperation
{
    AssetRequest? m_Request;

    public override bool IsDone => m_DownloadingError != null || m_Request is { IsDone: true };
    public override bool IsError => m_DownloadingError != null || m_Request is { HasFailed: true };
    public override string GetAssetBundleName() => assetBundleName;
    public override T? GetAsset<T>() where T : class => m_Request?.Get<T>();

    internal override void Begin(LoadedAssetBundle bundle) => m_Request = bundle.m_AssetBundle.LoadAssetAsync(assetName, type);
}

public sealed class AssetBundleLoadManifestOperation(string assetBundleName)
    : AssetBundleLoadAssetOperationFull(assetBundleName, AssetBundleManifest.AssetName, typeof(AssetBundleManifest));

/// <summary>Stands in for a load whose result is at hand already.</summary>
public sealed class AssetBundleLoadAssetOperationSimulation(object? m_SimulatedObject) : AssetBundleLoadAssetOperation
{
    public override bool IsDone => true;
    public override bool IsError => m_SimulatedObject == null;
    public override string GetAssetBundleName() => "";
    public override T? GetAsset<T>() where T : class => m_SimulatedObject as T;

    internal override void Begin(LoadedAssetBundle bundle) { }
}

/// <summary>Loads a scene once the bundle with its pictures is here.</summary>
/// <param name="m_IsAdditive">Beside the scene that is being played; otherwise in its place.</param>
public sealed class AssetBundleLoadLevelOperation(string m_LevelName, bool m_IsAdditive) : AssetBundleLoadOperation
{
    Routine? m_Request;

    public override bool IsDone => m_DownloadingError != null || m_Request is { Ended: true };

    internal override void Begin(LoadedAssetBundle bundle) => m_Request = Zephan.ZephanCoroutine.Process(Load(World.Current));

    IEnumerator Load(World world)
    {
        var load = world.Load(m_LevelName);
        yield return load;
        if (m_IsAdditive || load.Scene is not { } scene) yield break;
        world.MakeMain(scene);
        foreach (var other in world.Scenes.Where(other => other != scene).ToList()) world.Unload(other);
    }
}
