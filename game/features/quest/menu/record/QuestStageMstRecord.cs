using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QuestStageMstRecord : CachedRecordBase
{
    public int questStageMstId { get; set; }
    public int questAreaMstId { get; set; }
    public string? name { get; set; }
    public string? description { get; set; }
    public int useStamina { get; set; }
    public int useItemMstId { get; set; }
    public int limitSecond { get; set; }
    public int limitTotalPower { get; set; }
    public int questBossEnemyMstId { get; set; } // QuestEnemyMstRecord
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int num { get; set; }
    public int exp { get; set; }
    public int money { get; set; }
    public int continueCount { get; set; }
    public DateTime createdTime { get; set; }
}
