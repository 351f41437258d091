/*
 * Describes one day of one bonus. loginBonusMstId and dayCount place it on a sheet, and the three
 * numbered groups of type, id and count are its reward slots, which the popups count from 0.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class LoginBonusRewardMstRecord : CachedRecordBase
{
    public int loginBonusRewardMstId { get; set; }
    public int loginBonusMstId { get; set; }
    public int dayCount { get; set; }
    public string? message { get; set; }
    public int objectType1 { get; set; }
    public int objectId1 { get; set; }
    public int num1 { get; set; }
    public int objectType2 { get; set; }
    public int objectId2 { get; set; }
    public int num2 { get; set; }
    public int objectType3 { get; set; }
    public int objectId3 { get; set; }
    public int num3 { get; set; }
}
