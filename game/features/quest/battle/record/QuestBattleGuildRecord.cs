/*
 * Stores a side's combo, one row for each guildDataId. LoadSituation names the five combo fields
 * alone, so a push leaves the id and the side as they were.
 */
using LumoCommon.Core.Local;
using SQLite;
using Zephan.Records;

namespace Duzoru.Data.QuestBattle;

public class QuestBattleGuildRecord : RecordBase
{
    [PrimaryKey] public int guildDataId { get; set; }
    public int side { get; set; } // 1 left, 2 right
    public int comboCount { get; set; }
    public int comboRate { get; set; }
    public DateTime comboResetTime { get; set; }
    public int enableComboQira { get; set; }
    public DateTime comboQiraEndTime { get; set; }

    public void LoadSituation(QuestBattleSituationGuildData? situation) => this.Take(situation,
        nameof(comboCount), nameof(comboRate), nameof(comboResetTime), nameof(enableComboQira), nameof(comboQiraEndTime));
}
