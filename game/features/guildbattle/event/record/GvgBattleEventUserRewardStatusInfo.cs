/*
 * Carries the player's own standing for the reward popup; a new one has zeros and no guild.
 */
using Duzoru.Data.Guild;

namespace Duzoru.Data.GvgBattleEvent;

public class GvgBattleEventUserRewardStatusInfo
{
    public int ranking { get; set; }
    public int guildFavoriteMemberRanking { get; set; }
    public int participationNum { get; set; }
    public GuildDataValue? guildData { get; set; }
}
