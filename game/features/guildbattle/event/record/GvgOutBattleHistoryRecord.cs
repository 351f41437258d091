/*
 * Carries one act from a battle's history: who did it, when, for which side, and a text for it.
 */
namespace Duzoru.Data.GvgOutBattle;

public class GvgBattleHistoryRecord
{
    public int gvgDataId { get; set; }
    public int guildDataId { get; set; }
    public int gvgHistoryId { get; set; }
    public bool isOwnGuild { get; set; }
    public int userId { get; set; }
    public string? userName { get; set; }
    public string? readableText { get; set; }
    public DateTime actTime { get; set; }
}
