/*
 * Describes rewards for a span of places: an entry reaches from fromRanking to toRanking and pays
 * what its rewardList names. The first two classes have the same shape but are separate types, so
 * their lists can't be swapped by mistake.
 */
namespace Duzoru.Data.GvgBattleEvent;

public class GvgBattleEventRewardListRecord
{
    public int gvgWarmootRankingMstId { get; set; }
    public int gvgWarmootMstId { get; set; }
    public int rankingType { get; set; }
    public int fromRanking { get; set; }
    public int toRanking { get; set; }
    public DateTime createdTime { get; set; }
    public GvgEventRewardList[]? rewardList { get; set; }
}

public class GuildFavoriteMemberRewardListRecord
{
    public int gvgWarmootRankingMstId { get; set; }
    public int gvgWarmootMstId { get; set; }
    public int rankingType { get; set; }
    public int fromRanking { get; set; }
    public int toRanking { get; set; }
    public DateTime createdTime { get; set; }
    public GvgEventRewardList[]? rewardList { get; set; }
}

/// <summary>
/// A single prize, despite the name: objectType and objectId say what, num how many.
/// </summary>
public class GvgEventRewardList
{
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int num { get; set; }
}
