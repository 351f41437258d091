/*
 * Groups what is known of one event: the ranking, the event's times and types, and a history of
 * battles, as plain data without logic. The nested objects and the array may be null, so check
 * them before reading on into them.
 */
using Duzoru.Data.GvgBattleEvent;

namespace Duzoru.Data.GvgOutBattle;

public class GvgWarmootInfo
{
    public int ranking { get; set; }
    public WarmootMstInfo? warmootInfo { get; set; }
    public BattleHistory[]? battleHistory { get; set; }
    public GvgBattleEventRankingManagementDataValue? gvgWarmootRankingManagementData { get; set; }
    public bool isHideRankingView { get; set; }
}

public class WarmootMstInfo
{
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public int scheduleType { get; set; }
    public int eventType { get; set; }
    public string? assetBundleName { get; set; }
    public int gvgWarmootMstId { get; set; }
    public string? displayEventTime { get; set; }
}

public class BattleHistory
{
    public string? point { get; set; } // text: it outgrows an int
    public int winPoint { get; set; }
}
