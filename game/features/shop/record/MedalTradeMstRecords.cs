/*
 * Describes the medal trades on three levels: groups, series and single trades. Each lower level
 * points upwards by id, a series to its group and a trade to its series, so a group's trades are
 * found by way of its series. The trade row holds both sides of the exchange, the object given and
 * the medals asked for it.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class MedalTradeGroupMstRecord : CachedRecordBase
{
    public int medalTradeGroupMstId { get; set; }
    public string? name { get; set; }
    public string? description { get; set; }
    public string? wayToGet { get; set; }
    public int priority { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public bool isDeleted { get; set; }
}

public class MedalTradeSeriesMstRecord : CachedRecordBase
{
    public int medalTradeSeriesMstId { get; set; }
    public string? name { get; set; }
    public string? description { get; set; }
    /// <summary>
    /// Used with assetBundleName by MedalTradeAssetLoader to find the banner sprite.
    /// </summary>
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
    public int medalTradeGroupMstId { get; set; }
    public string? wayToGet { get; set; }
    public int priority { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public bool isDeleted { get; set; }
}

public class MedalTradeMstRecord : CachedRecordBase
{
    public int medalTradeMstId { get; set; }
    public string? name { get; set; }
    public string? description { get; set; }
    public int objectType { get; set; } // what is given, with the next two
    /// <summary>
    /// Has no meaning without objectType, as ids of different kinds may share a number.
    /// </summary>
    public int objectId { get; set; }
    public int num { get; set; }
    public int medalTradeSeriesMstId { get; set; }
    public int resetType { get; set; }
    public int resetCycle { get; set; }
    public int priority { get; set; } // the highest is listed first
    public int itemMstId { get; set; } // the medal to pay with
    public int medalNum { get; set; }
    /// <summary>
    /// The count to hold against it is kept per user in MedalTradeDataRecord, under the same
    /// medalTradeMstId.
    /// </summary>
    public int maxTradeCount { get; set; } // until the reset
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public bool isDeleted { get; set; }
}
