/*
 * Stores one row per guild in the battle, keyed by guildDataId, with its side, points, combo and
 * leaders. LoadSituation refreshes the score, the combo and the participation.
 */
using LumoCommon.Core.Local;
using SQLite;
using Zephan.Records;

namespace Duzoru.Data.GvgBattle;

[Dump]
public class GvgBattleGuildRecord : RecordBase
{
    [PrimaryKey] public int guildDataId { get; set; }
    public string? guildName { get; set; }
    public int favoriteQiraMember { get; set; }
    public int side { get; set; } // 1 left, 2 right
    public int point { get; set; }
    public float pointRate { get; set; }
    public int cardBonusRatio { get; set; }
    public int participatingNum { get; set; }
    public int totalNum { get; set; }
    public int comboCount { get; set; }
    public int comboCurrentUserId { get; set; }
    public int comboRate { get; set; }
    public DateTime comboResetTime { get; set; }
    public int enableComboQira { get; set; }
    public DateTime comboQiraEndTime { get; set; }
    public int guildMasterUserId { get; set; }
    public int[]? guildSubmasterUserIdArray { get; set; }

    /// <summary>
    /// What isn't named, such as pointRate, totalNum and the leaders, keeps its loaded value. The
    /// guild ids aren't compared here, so the caller has to pass the situation of this guild.
    /// </summary>
    public void LoadSituation(GvgBattleSituationGuildData? situation) => this.Take(situation,
        nameof(comboCount), nameof(comboCurrentUserId), nameof(point), nameof(comboRate), nameof(comboResetTime),
        nameof(enableComboQira), nameof(comboQiraEndTime), nameof(participatingNum), nameof(cardBonusRatio));
}
