using Duzoru.Config;

namespace LumoCommon.Config;

public interface IAssetBundleConfig
{
    string RemoteUrl { get; }
}

/// <summary>Knows the servers of the environment that it was made in.</summary>
public class AssetBundleDefaultConfig : IAssetBundleConfig
{
    public string RemoteUrl { get; } = $"http://{EnvironmentDefine.GetResourceFileWebContentsServerDomain()}/assetbundle/";
}
