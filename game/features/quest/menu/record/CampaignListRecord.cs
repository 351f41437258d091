using LumoCommon.Core.Local;

namespace Duzoru.Data.QuestOutBattle;

public class CampaignListRecord : RecordBase
{
    public int questAreaMstId { get; set; }
    public int questStageMstId { get; set; }
    // 1 half stamina, 2 drop chance, 3 number of drops, 4 experience, 5 gold, 6 rare enemies
    public int campaignType { get; set; }
    public int campaignValue { get; set; }
    public int remainTime { get; set; }
    public DateTime everydayEndTime { get; set; }
}
