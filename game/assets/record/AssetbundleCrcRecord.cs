using LumoCommon.Core.Local;
using SQLite;

namespace LumoCommon.Data.AssetBundle;

// What the server's files must add up to.
public class AssetbundleCrcRecord : CachedRecordBase
{
    [PrimaryKey] public string? assetbundleName { get; set; } // with its folder, "Common/items"
    public string? crc { get; set; } // decimal
}

// What a bundle added up to when it was last used: where both agree, the one on this machine is the server's.
public class DownloadAssetbundleCrcRecord : ExcludeDeleteLocalUserRecord
{
    [PrimaryKey] public string? assetbundleName { get; set; }
    public string? crc { get; set; }
}
