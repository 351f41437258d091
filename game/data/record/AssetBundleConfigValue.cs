using LumoCommon.Core.Local;

namespace Duzoru.Data.AssetBundle;

public class AssetBundleConfigValue : StoredValueBase
{
    public int cardRepositoryDivisionCount { get; set; } // over how many bundles the card pictures are spread
}
