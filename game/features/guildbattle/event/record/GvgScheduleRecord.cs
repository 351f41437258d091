/*
 * Carries one scheduled guild battle as plain data. The two guilds are named A and B, not self and
 * enemy, so a reader has to compare the guild ids to learn which side is its own.
 */
namespace Duzoru.Data.GvgOutBattle;

public class GvgScheduleRecord
{
    public DateTime battleStartTime { get; set; }
    public DateTime battleEndTime { get; set; }
    public int gvgDataId { get; set; }
    public int guildDataIdA { get; set; }
    public int guildDataIdB { get; set; }
    public string? guildDataNameA { get; set; }
    public string? guildDataNameB { get; set; }
    public int totalGuildPointA { get; set; }
    public int totalGuildPointB { get; set; }
    public int isParticipating { get; set; }
    public int partySequence { get; set; }
    public bool isEndBattle { get; set; }
    public bool isDeletedEnemyGuild { get; set; }
}
