/*
 * Declares what the event's calls send and receive, nested in GvgBattleEventApi beside the methods
 * that use it. Only the ranking call has a request with fields; the others here are answers handed
 * to the caller's callback. Lists and nested objects may be null, and nothing here replaces them
 * with empty ones.
 */
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.GvgBattleEvent;

public static partial class GvgBattleEventApi
{
    /// <summary>
    /// GetRanking fills all three fields from its arguments and checks none of them.
    /// </summary>
    public sealed class GvgBattleEventRankingReq : AppReqBase
    {
        public int rankingType { get; set; }
        public int mode { get; set; }
        public int pageNo { get; set; }
    }

    public sealed class GetRankingRes : AppResBase
    {
        public GvgWarmootInfo? gvgWarmootInfo { get; set; }
        /// <summary>
        /// Guilds and members have a list each. Either may be null, so read the one that fits the
        /// ranking asked for.
        /// </summary>
        public GvgBattleEventRankingDataRecord[]? gvgWarmootRankingList { get; set; }
        public GvgWarmootMemberRankingData[]? gvgWarmootMemberRankingList { get; set; }
        public GvgBattleEventRankingManagementDataValue? gvgWarmootRankingManagementData { get; set; }
    }

    /// <summary>The pages that tell how to play.</summary>
    public sealed class GetPlayingListRes : AppResBase
    {
        public GvgBattleEventPlayingListRecord[]? playingList { get; set; }
    }

    public sealed class GetRewardListRes : AppResBase
    {
        /// <summary>
        /// Four kinds of reward in four lists of different types. Each can be missing without the
        /// others.
        /// </summary>
        public GvgBattleEventRewardListRecord[]? eventRewardList { get; set; }
        public GuildFavoriteMemberRewardListRecord[]? guildFavoriteMemberRewardList { get; set; }
        public GvgBattleEventParticipationRewardListRecord[]? participationRewardList { get; set; }
        public GvgWarMootEventParticipationRewardListRecord[]? eventParticipationRewardList { get; set; }
        public GvgBattleEventUserRewardStatusInfo? userRewardStatusInfo { get; set; }
        /// <summary>
        /// Stands directly in this answer, as do the two below, because it has no GvgWarmootInfo to
        /// read them from.
        /// </summary>
        public int eventType { get; set; }
        public DateTime rewardTime { get; set; }
        public bool isHideRankingView { get; set; }
    }

    public sealed class GetRealRewardMemberRes : AppResBase
    {
        /// <summary>
        /// Has the same name as the list in GetRankingRes but another element type, so the two
        /// can't be exchanged.
        /// </summary>
        public GvgBattleEventRealRewardMemberDataRecord[]? gvgWarmootRankingList { get; set; }
        public GvgBattleEventRankingManagementDataValue? gvgWarmootRankingManagementData { get; set; }
        public string? eventTitle { get; set; }
        public bool isHideRankingView { get; set; }
    }
}
