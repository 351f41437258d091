/*
 * Carries a member's place and points in an event, with guild rankings in guildRankDataList, which
 * can be null.
 */
using Duzoru.Net.Http.GvgBattleEvent;

namespace Duzoru.Data.GvgBattleEvent;

public class GvgBattleEventRealRewardMemberDataRecord
{
    public int gvgWarmootMstId { get; set; }
    public int qiraMemberMstId { get; set; }
    public int ranking { get; set; }
    public GuildRankData[]? guildRankDataList { get; set; }
    public string? point { get; set; }
    public int winPoint { get; set; }
}
