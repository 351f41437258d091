/*
 * Nest the rates for display: GachaRateDetailDataRecord holds a list of rates by rarity and a list
 * of objects grouped by rarity. Each group holds its objects with their own rates.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Gacha;

public class GachaRateDetailDataRecord : RecordBase
{
    /// <summary>
    /// Ignore keeps SQLite from making columns of these properties, so they live in memory only and
    /// are null when a row is read back.
    /// </summary>
    [Ignore] public string? rarityRateTitle { get; set; }
    [Ignore] public GachaRarityRateDataRecord[]? rarityRate { get; set; }
    [Ignore] public GachaObjectRarityRateDataRecord[]? objectRarityRate { get; set; }
}

public class GachaRarityRateDataRecord : RecordBase
{
    public int rarity { get; set; }
    public float displayRate { get; set; }
    public int objectNum { get; set; }
}

public class GachaObjectRarityRateDataRecord : RecordBase
{
    public int rarity { get; set; }
    public GachaObjectRateListDataRecord[]? objectRateList { get; set; }
}

/// <summary>
/// Repeats the columns of GachaRateMstRecord and adds the member, the rate-up flags, the rarity and
/// a fractional rate for display.
/// </summary>
public class GachaObjectRateListDataRecord : RecordBase
{
    public int gachaRateMstId { get; set; }
    public int gachaRateId { get; set; }
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int objectLevel { get; set; }
    public int rate { get; set; }
    public DateTime createdTime { get; set; }
    public int qiraMemberMstId { get; set; }
    public int isFavoriteMemberRateUp { get; set; }
    public int isLimitedRateUp { get; set; }
    public int rarity { get; set; }
    public float displayRate { get; set; }
}
