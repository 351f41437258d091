/*
 * Carries stamp rewards, both the whole list and the next one to come. Neither type names a stage
 * or an area, so whoever holds the rows has to know whose stamps they are.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.QuestOutBattle;

public class StampRewardListRecord : RecordBase
{
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int num { get; set; }
    public int rarity { get; set; }
    public bool pickupFlg { get; set; }
    public bool getStatus { get; set; } // already received
}

public class StampNextRewardRecord : RecordBase
{
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int num { get; set; }
    public int remainCount { get; set; }
    public int rarity { get; set; }
    public bool pickupFlg { get; set; }
}
