/*
 * Carries one snapshot of a quest battle as plain properties. The root object names the battle by
 * questHistoryId and gathers the separate parts: quest progress, clock, guilds, members and team
 * burst. Nothing here checks or derives a value, and the parts are nullable, so a reader tests
 * each before using it.
 */
namespace Duzoru.Data.QuestBattle;

[Dump]
public class QuestBattleSituationHistoryInfluenceData
{
    public int questHistoryId { get; set; }
    public QuestBattleSituationQuestData? questData { get; set; }
    public QuestBattleSituationGeneralData? general { get; set; }
    /// <summary>
    /// May be null as well as empty, so test it before looping.
    /// </summary>
    public QuestBattleSituationGuildData[]? guild { get; set; }
    public QuestBattleSituationGuildMemberData[]? member { get; set; }
    public QuestBattleSituationTeamBurstData? teamBurst { get; set; }
}

[Dump]
public class QuestBattleSituationQuestData
{
    public int currentWaveNum { get; set; }
    public int currentQuestWaveMstId { get; set; }
    public int isRare { get; set; }
    public int battleStatus { get; set; }
    public int teamBurstGauge { get; set; }
    public int result { get; set; }
}

[Dump]
public class QuestBattleSituationGeneralData
{
    public DateTime time { get; set; }
}

[Dump]
public class QuestBattleSituationGuildData
{
    public int guildDataId { get; set; }
    public int side { get; set; }
    public int comboCount { get; set; }
    public int comboCurrentUserId { get; set; }
    public int comboRate { get; set; }
    public DateTime comboResetTime { get; set; }
    public int enableComboQira { get; set; }
    public DateTime comboQiraEndTime { get; set; }
}
