/*
 * Fetches one page of the guild ranking through FeatureApi.Post. No storing step is passed, so the
 * caller holds the pages that it wants to show again.
 */
using Duzoru.Data.Ranking;
using Duzoru.Net.Common;
using Zephan.Http;

namespace Duzoru.Net.Http.Ranking;

public static class RankingApi
{
    /// <summary>
    /// GuildRankingUrl repeats RankingUrl in full, so a change of the stem has to be made in both.
    /// </summary>
    public const string RankingUrl = "/api/ranking/", GuildRankingUrl = "/api/ranking/guild_ranking";

    public sealed class GuildRankingReq : AppReqBase
    {
        /// <summary>The period.</summary>
        public int type { get; set; }
        public int mode { get; set; }
        public int pageNo { get; set; }
        /// <summary>The band, from E to S.</summary>
        public int rank { get; set; }
    }

    public sealed class GuildRankingRes : AppResBase
    {
        public GuildRankingDataRecord[]? guildRankingDataList { get; set; }
        public int pageNo { get; set; }
        public int maxPageNo { get; set; }
    }

    /// <summary>
    /// Four numbers in a row: swapped arguments still compile, so check their order at each call.
    /// </summary>
    public static INubboAPI GuildRanking(int type, int mode, int pageNo, int rank, Action<GuildRankingRes>? callback,
        Errors? onError) =>
        FeatureApi.Post(GuildRankingUrl, new GuildRankingReq { type = type, mode = mode, pageNo = pageNo, rank = rank }, callback, onError);
}
