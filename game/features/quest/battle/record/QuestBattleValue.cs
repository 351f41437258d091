/*
 * Stores the quest side of the battle: its ids, waves, status, result and the resources for scene
 * and music. QuestBattleModel reads it together with QuestBattleGeneralValue.
 */
using LumoCommon.Core.Local;
using Zephan.Records;

namespace Duzoru.Data.QuestBattle;

[Dump]
public class QuestBattleValue : StoredValueBase
{
    public int questDataId { get; set; }
    public int battleNum { get; set; }
    public int questStageMstId { get; set; }
    public int currentWaveNum { get; set; }
    public int totalWaveNum { get; set; } // the boss waits in the last
    public int currentQuestWaveMstId { get; set; }
    public int battleStatus { get; set; } // 0 created, 1 in battle, 2 wave cleared, 3 stage finished
    public int teamBurstGauge { get; set; }
    public int result { get; set; } // 0 in play, 1 win, 2 lose, 3 out of time
    public string? assetBundleName { get; set; }
    public string? bgResourceName { get; set; }
    public string? cueSheetName { get; set; }
    public string? cueName { get; set; }
    public int isRare { get; set; }
    public int chatRoomId { get; set; }

    /// <summary>
    /// Takes the five fields that move during play. The total of waves is not among them, so the
    /// test for the boss wave compares a pushed number with a stored one.
    /// </summary>
    public void LoadSituation(QuestBattleSituationQuestData? situation) => this.Take(situation,
        nameof(currentWaveNum), nameof(battleStatus), nameof(currentQuestWaveMstId), nameof(result), nameof(teamBurstGauge));
}
