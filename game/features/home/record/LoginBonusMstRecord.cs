/*
 * Carries one kind of login bonus: its period, wording and art names. Its loginBonusMstId is what
 * reward days and a player's progress refer to.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class LoginBonusMstRecord : CachedRecordBase
{
    public int loginBonusMstId { get; set; }
    public string? title { get; set; }
    public int cycleType { get; set; }
    public int displayType { get; set; }
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public int qiraMemberMstId { get; set; }
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
}
