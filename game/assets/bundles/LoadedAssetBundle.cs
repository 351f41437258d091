namespace LumoCommon.AssetBundles;

/// <summary>A bundle that is in use, and by how many.</summary>
public sealed class LoadedAssetBundle(AssetBundle bundle, int referencedCount)
{
    public AssetBundle m_AssetBundle { get; } = bundle;
    public int m_ReferencedCount { get; internal set; } = referencedCount;
}
