using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QuestStageMstRecord : CachedRecordBase
{
    public int questStageMstId { get; set; }
    public int questAreaMstId { get; set; }
    public string? name { get; set; }
    public string? description { get; set; }
    public int useStamina { get; set; }
    public int useItemMstId { get; set; } // no rule asks for it
    public int limitSecond { get; set; } // the battle's
    public int limitTotalPower { get; set; } // that a deck should have; nobody is turned away
    public int questBossEnemyMstId { get; set; } // QuestEnemyMstRecord
    public int objectType { get; set; } // what the first clear gives, with the next two
    public int objectId { get; set; }
    public int num { get; set; }
    public int exp { get; set; } // the coach's
    public int money { get; set; } // gold
    public int continueCount { get; set; } // how often the fallen may be revived
    public DateTime createdTime { get; set; }
}
