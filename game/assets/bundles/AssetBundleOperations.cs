using System.Collections;

namespace LumoCommon.AssetBundles;

/// <summary>Something that comes out of a bundle. A routine may yield it to wait for its end.</summary>
public abstract class AssetBundleLoadOperation : IEnumerator
{
    protected string? m_DownloadingError;

    public abstract bool IsDone { get; }

    /// <summary>Comes within the call that starts the operation when the bundle is there already.</summary>
    internal abstract void Begin(LoadedAssetBundle bundle);

    internal void Fail(string message) => m_DownloadingError = message;

    public object? Current => null;
    public bool MoveNext() => !IsDone;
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

public sealed class AssetBundleLoadAssetOperationFull(string assetBundleName, string assetName, Type type) : AssetBundleLoadAssetOperation
{
    AssetRequest? m_Request;

    public override bool IsDone => m_DownloadingError != null || m_Request is { IsDone: true };
    public override bool IsError => m_DownloadingError != null || m_Request is { HasFailed: true };
    public override string GetAssetBundleName() => assetBundleName;
    public override T? GetAsset<T>() where T : class => m_Request?.Get<T>();

    internal override void Begin(LoadedAssetBundle bundle) => m_Request = bundle.m_AssetBundle.LoadAssetAsync(assetName, type);
}
