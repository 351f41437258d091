/*
 * Carries the state of a stage with its boss, clear reward and counts. Both types have the same
 * properties, but neither derives from the other: a row of one can't be passed as the other, and a
 * property that both need has to be added twice.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.QuestOutBattle;

public class StageDataRecord : RecordBase
{
    public int questAreaMstId { get; set; }
    public int questStageMstId { get; set; }
    public int stageStatus { get; set; }
    public int stageBossEnemyId { get; set; }
    public string? stageBossResourceName { get; set; }
    public int stageBossAttribute { get; set; }
    public int clearRewardObjectType { get; set; }
    /// <summary>
    /// Has meaning only together with clearRewardObjectType.
    /// </summary>
    public int clearRewardObjectId { get; set; }
    public int clearRewardNum { get; set; }
    public int totalCount { get; set; }
    public int clearCount { get; set; }
}

public class DeckListRecord : RecordBase
{
    public int questAreaMstId { get; set; }
    public int questStageMstId { get; set; }
    public int stageStatus { get; set; }
    public int stageBossEnemyId { get; set; }
    public string? stageBossResourceName { get; set; }
    public int stageBossAttribute { get; set; }
    public int clearRewardObjectType { get; set; }
    public int clearRewardObjectId { get; set; }
    public int clearRewardNum { get; set; }
    public int totalCount { get; set; }
    public int clearCount { get; set; }
}
