/*
 * Carries a stage for a list, with its state, boss, clear reward and counts. Unlike
 * StageDataRecord it also has the boss's asset bundle and a ranking event point, and calls the
 * picture stageBossIconResourceName.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.QuestOutBattle;

public class StageListRecord : RecordBase
{
    public int questAreaMstId { get; set; }
    public int questStageMstId { get; set; }
    public int stageStatus { get; set; }
    public int stageBossEnemyId { get; set; }
    public string? stageBossIconResourceName { get; set; }
    public string? stageBossAssetBundleName { get; set; }
    public int stageBossAttribute { get; set; }
    public int clearRewardObjectType { get; set; }
    public int clearRewardObjectId { get; set; }
    public int clearRewardNum { get; set; }
    public int totalCount { get; set; }
    public int clearCount { get; set; }
    public int rankingEventPoint { get; set; }
}
