namespace LumoCommon.AssetBundles;

// Only references are counted here. Pictures live as long as somebody shows them, so that letting go of a bundle never
// empties a screen; their memory returns when the last one is gone.
public static partial class AssetBundleManager
{
    /// <summary>Gives one reference back. The last one takes the bundle along, and its references to others.</summary>
    /// <param name="isForceUnload">Makes no difference: what nobody shows goes anyway, and what is shown stays.</param>
    /// <returns>Whether the bundle was there.</returns>
    public static bool UnloadAssetBundle(string assetBundleName, bool isForceUnload = false)
    {
        if (!UnloadAssetBundleInternal(assetBundleName)) return false;
        if (!Tables.Loaded.ContainsKey(assetBundleName)) UnloadDependencies(assetBundleName);
        return true;
    }

    /// <summary>All but the bundle that is called as the platform's folder is.</summary>
    [Spare]
    public static void UnloadAssetWholeForce()
    {
        foreach (var name in Tables.Loaded.Keys.Where(static name => name != Utility.GetPlatformName()).ToArray()) Forget(name);
        Tables.Deletion.Clear();
    }

    public static void UnloadAssetAllForce()
    {
        Tables.Loaded.Clear();
        Tables.Deletion.Clear();
    }

    [Spare]
    public static void UnloadAssetSelectableForce()
    {
        foreach (var name in Tables.Deletion.ToArray())
            if (!Forget(name)) Engine.Log.Warning("アセットバンドルがロード完了する前に、破棄のメソッドが呼ばれています。");
        Tables.Deletion.Clear();
    }

    static bool UnloadAssetBundleInternal(string name)
    {
        if (!Tables.Loaded.TryGetValue(name, out var bundle)) return false;
        if (--bundle.m_ReferencedCount <= 0) Forget(name);
        return true;
    }

    static void UnloadDependencies(string name)
    {
        foreach (var dependency in Tables.Dependencies.GetValueOrDefault(name, [])) UnloadAssetBundle(folders[0] + dependency);
    }

    static bool Forget(string name)
    {
        Tables.Deletion.Remove(name);
        return Tables.Loaded.Remove(name);
    }
}
