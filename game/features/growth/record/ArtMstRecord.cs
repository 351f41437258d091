using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

[Dump]
public class ArtMstRecord : CachedRecordBase
{
    public int artMstId { get; set; }
    public int artUniqueId { get; set; } // the same on each level of an art
    public int jobMstId { get; set; } // the ring that teaches it
    public int rarity { get; set; }
    public string? name { get; set; }
    public int level { get; set; }
    public int learnLevel { get; set; } // the ring's
    // 1 EnemyWhole, 2 PlayerWhole, 3 BothWhole, 4 Additive, 5 FrontPlayerWhole, 6 BackPlayerWhole, 7 FrontEnemyWhole, 8
    // BackEnemyWhole, 9 Special
    public int rangeType { get; set; }
    public string? resourceName { get; set; }
    public string? description { get; set; }
    public string? levelUpDescription { get; set; }
    public int leadTime { get; set; } // seconds from the call to the effect
    public int duration { get; set; } // seconds
    public int isGvg { get; set; }
    public int bonusType { get; set; } // 1 HP, 2 attack, 3 defence
    public int bonusValue { get; set; }
    public int durationEffectType { get; set; } // DurationEffectType
    public int durationEffectAttribute { get; set; } // AttributeType
    public int durationEffectValue { get; set; }
    public int kind { get; set; }
    public int kindDetail { get; set; }
    public int attribute { get; set; } // AttributeType
    public int modeType { get; set; }
    public int priority { get; set; } // the highest is listed first
}
