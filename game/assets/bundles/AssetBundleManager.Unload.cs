using Engine;

namespace LumoCommon.AssetBundles;

// Only references are counted here. Pictures live as long as somebody shows them, so that letting go of a bundle never
// empties a screen; their memory returns when the last one is gone.
public static partial class AssetBundleManager
{
    /// <summary>Gives one reference back. The last one takes the bundle along, and its references to others.</summary>
    /// <returns>Whether the bundle was there.</returns>
    public static bool UnloadAssetBundle(string assetBundleName)
    {
        if (!Tables.Loaded.TryGetValue(assetBundleName, out var bundle)) return false;
        if (--bundle.m_ReferencedCount > 0) return true;
        Forget(assetBundleName);
        foreach (var dependency in Tables.Dependencies.GetValueOrDefault(assetBundleName, [])) UnloadAssetBundle(folders[0] + dependency);
        return true;
    }

    public static void UnloadAssetAllForce()
    {
        Tables.Loaded.Clear();
        Tables.Deletion.Clear();
    }

    public static void UnloadAssetSelectableForce()
    {
        foreach (var name in Tables.Deletion.ToArray())
            if (!Forget(name)) Log.Warning("アセットバンドルがロード完了する前に、破棄のメソッドが呼ばれています。");
        Tables.Deletion.Clear();
    }

    static bool Forget(string name)
    {
        Tables.Deletion.Remove(name);
        return Tables.Loaded.Remove(name);
    }
}
