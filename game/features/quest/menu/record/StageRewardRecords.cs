/*
 * Carries the rewards of stages, each told by objectType, objectId and num. The drop and stage
 * lists share one shape, while the next reward names no area and has isLast where they have
 * rarity.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.QuestOutBattle;

public class DropRewardListRecord : RecordBase
{
    public int questAreaMstId { get; set; }
    public int questStageMstId { get; set; }
    public int objectType { get; set; }
    /// <summary>
    /// The id alone doesn't tell the reward; objectType says what it refers to.
    /// </summary>
    public int objectId { get; set; }
    public int num { get; set; }
    public int rarity { get; set; }
}

public class StageRewardListRecord : RecordBase
{
    public int questAreaMstId { get; set; }
    public int questStageMstId { get; set; }
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int num { get; set; }
    public int rarity { get; set; }
}

public class StageNextRewardRecord : RecordBase
{
    public int questStageMstId { get; set; }
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int num { get; set; }
    public bool isLast { get; set; }
}
