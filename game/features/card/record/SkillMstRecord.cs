using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class SkillMstRecord : CachedRecordBase
{
    public int skillMstId { get; set; }
    public int category { get; set; } // 1 Front, 2 Back, 3 Auto, 4 Quest
    public int roleType { get; set; } // 1 attack, 2 recovery, 3 buff, 4 debuff
    public int setEffectSeriesId { get; set; }
    public string? name { get; set; }
    public string? description { get; set; }
    // 0 None, 1 NearBlow, 2 LongRangeBlow, 3 NearSlash, 4 LongRangeSlash, 5 NearMagic, 6 LongRangeMagic
    public int attackEffect { get; set; }
    public int sp { get; set; }
    public int maxLevel { get; set; }
    public string? resourceName { get; set; }
    public int type { get; set; } // as roleType; the screens go by that
    public string? typeLabel { get; set; }
    public int autoSkillPercentageType { get; set; } // each step is 10 % of a chance
    public int rangeType { get; set; } // 0 one, 1 all
}
