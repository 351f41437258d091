/*
 * Carries the state of a guild battle, tied to one history id, as plain data that computes and
 * checks nothing. The match, time, guild, member, art and siege parts can each be null, so a
 * reader has to test a part before using it.
 */
namespace Duzoru.Data.GvgBattle;

public class GvgBattleSituationHistoryInfluenceData
{
    public int gvgHistoryId { get; set; }
    public GvgBattleSituationGvgData? gvgData { get; set; }
    public GvgBattleSituationGeneralData? general { get; set; }
    public GvgBattleSituationGuildData[]? guild { get; set; }
    public GvgBattleSituationGuildMemberData[]? member { get; set; }
    public GvgBattleArtRecord[]? art { get; set; }
    public GvgBattleSiegeValue? siege { get; set; }
}

[Dump]
public class GvgBattleSituationGvgData
{
    public int siegeMode { get; set; }
}

[Dump]
public class GvgBattleSituationGeneralData
{
    public DateTime time { get; set; }
}

[Dump]
public class GvgBattleSituationGuildData
{
    /// <summary>
    /// Nothing here marks a guild as own or enemy, so match entries by this id and not by array
    /// position.
    /// </summary>
    public int guildDataId { get; set; }
    public int point { get; set; }
    public float pointRate { get; set; }
    public int cardBonusRatio { get; set; }
    public int comboCount { get; set; }
    public int comboCurrentUserId { get; set; }
    public int comboRate { get; set; }
    public DateTime comboResetTime { get; set; }
    public int enableComboQira { get; set; }
    public int participatingNum { get; set; }
    public DateTime comboQiraEndTime { get; set; }
}
