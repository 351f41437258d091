/*
 * Keeps the settings of quests together as one stored value of whole numbers, each of them 0 until
 * it is set.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Quest;

[Dump]
public class QuestConfigValue : StoredValueBase
{
    public int attackUseSp { get; set; }
    public int chargeUseSp { get; set; }
    public int totalComboCountMax { get; set; }
    public int maxComboSeconds { get; set; }
    public int maxMedalNumEachDay { get; set; }
    public int towerQuestAreaMstId { get; set; }
    public int towerMedalItemMstId { get; set; }
    public int eventCardBonusRatioLimit { get; set; }
}
