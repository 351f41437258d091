/*
 * Carries one guild's rank inside the member rankings' guildRankDataList arrays.
 */
namespace Duzoru.Net.Http.GvgBattleEvent;

public class GuildRankData
{
    public int guildDataId { get; set; }
    public string? guildName { get; set; }
    public int rank { get; set; }
    public bool isDeleted { get; set; }
}
