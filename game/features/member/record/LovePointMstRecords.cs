/*
 * Defines the master tables behind the love levels. A level's row names its rank, by which the
 * title is found, while rewards are tied to the level itself.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class LovePointLevelUpMstRecord : CachedRecordBase
{
    public int level { get; set; }
    public int levelUpExp { get; set; }
    public int rank { get; set; }
    public int hpBonusValue { get; set; }
    public DateTime createdTime { get; set; }
}

public class LovePointRankTitleMstRecord : CachedRecordBase
{
    public int rank { get; set; }
    public string? rankText { get; set; }
    public DateTime createdTime { get; set; }
}

public class LovePointRewardMstRecord : CachedRecordBase
{
    public int lovePointRewardMstId { get; set; }
    public int level { get; set; }
    /// <summary>
    /// Belongs together with objectId and num: the kind of reward, which one, and how many.
    /// </summary>
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int num { get; set; }
    public DateTime createdTime { get; set; }
}
