using Engine;
using LumoCommon.AssetBundles;
using LumoCommon.Core.Local;

namespace Duzoru.Util;

public static class LocalCaches
{
    /// <summary>All that this device has fetched or been told. The identity, the save and a purchase's receipt lie elsewhere.</summary>
    public static void Clear()
    {
        World.Current.Preferences.DeleteAll();
        Rdb.Instance.DeleteAllLocalDBFile();
        BundleFolder.Clear();
    }
}
