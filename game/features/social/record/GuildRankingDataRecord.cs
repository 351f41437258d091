/*
 * Carries one guild's ranking entry as plain values: points, wins, losses and draws, size and
 * power, with its master's id, name and image. The three strings may be null, so a reader has to
 * handle their absence.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Ranking;

public class GuildRankingDataRecord : RecordBase
{
    public int guildPoint { get; set; }
    public int guildDataId { get; set; }
    public string? guildName { get; set; }
    public int guildLevel { get; set; }
    public int gvgWin { get; set; }
    public int gvgLose { get; set; }
    public int gvgDraw { get; set; }
    public int memberNum { get; set; }
    public string? guildMasterName { get; set; }
    public string? guildMasterImg { get; set; }
    public int totalPower { get; set; }
    public int guildMasterUserId { get; set; }
    public int qiraMemberMstId { get; set; }
}
