/*
 * Wraps one series row of the medal trade, reading each value from the record when asked.
 */
using Duzoru.Config.MedalTrade;
using Duzoru.Data.Mst;

namespace Duzoru.Model.MedalTrade;

/// <summary>Offers that are listed together.</summary>
public sealed class MedalTradeSeriesMstModel(MedalTradeSeriesMstRecord record)
{
    public int MedalTradeSeriesMstId => record.medalTradeSeriesMstId;
    public int MedalTradeGroupMstId => record.medalTradeGroupMstId;
    public string? Name => record.name;
    public string? Description => record.description;
    public int Priority => record.priority;
    public string? AssetBundleName => record.assetBundleName;
    public string? ResourceName => record.resourceName;
    public DateTime StartTime => record.startTime;
    public DateTime EndTime => record.endTime;
    /// <summary>
    /// Goes by the period alone and is evaluated on each read, so a series that was valid when a
    /// list was built may no longer be so later.
    /// </summary>
    public bool IsValid => MedalTradeConfig.IsUnderLimit(StartTime, EndTime);
}
