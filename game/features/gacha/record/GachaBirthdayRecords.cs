/*
 * Hold the level and count of a member's birthday meter, with the bounds between which the count
 * runs. GachaAnimationBirthdayView reads GachaExecBirthdayDataRecord after a draw.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Gacha;

public class GachaBirthdayDataRecord : RecordBase
{
    public int gachaSeriesMstId { get; set; }
    public int objectId { get; set; }
    public int nextObjectId { get; set; }
    public int qiraMemberMstId { get; set; }
    public int count { get; set; }
    public int minCount { get; set; }
    public int maxCount { get; set; }
    public int level { get; set; }
    public int maxLevel { get; set; }
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
}

public class GachaExecBirthdayDataRecord : RecordBase
{
    public int qiraMemberMstId { get; set; }
    public int count { get; set; }
    /// <summary>
    /// The meter starts here, not at zero: with minCount 10, maxCount 30 and count 15 a quarter is
    /// done.
    /// </summary>
    public int minCount { get; set; }
    public int maxCount { get; set; }
    public int level { get; set; }
    /// <summary>
    /// When level equals this, the meter is full whatever the counts say.
    /// </summary>
    public int maxLevel { get; set; }
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
    public string? qiraMemberResourceName { get; set; }
    public string? qiraMemberAssetBundleName { get; set; }
}
