/*
 * Asks the server for the event's pages, one method for each path. Each method hands its callbacks
 * to FeatureApi.Post and returns the running call as an INubboAPI. The answers go to the caller
 * and nowhere else, so whoever needs one again has to keep it or ask again.
 */
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.GvgBattleEvent;

/// <summary>The event that guilds are fighting in. Nothing of it is stored.</summary>
public static partial class GvgBattleEventApi
{
    /// <summary>
    /// Paths only, without a host.
    /// </summary>
    public const string GetTopUrl = "/api/gvg_warmoot/get_top";
    public const string GetHistoryUrl = "/api/gvg_warmoot/get_history";
    public const string GetRankingUrl = "/api/gvg_warmoot/get_ranking";
    public const string GetPlayingListUrl = "/api/gvg_warmoot/playing_list";
    public const string GetRewardListUrl = "/api/gvg_warmoot/reward_list";
    public const string GetRealRewardMemberListUrl = "/api/gvg_warmoot/real_reward_member_list";

    /// <summary>
    /// The callback's type also settles which class the answer is read into, as Post infers it from
    /// there. The same holds for the calls below.
    /// </summary>
    public static INubboAPI GetTop(Action<GetTopRes>? callback, Errors? onError) =>
        Post(GetTopUrl, callback, onError);

    public static INubboAPI GetHistory(Action<GetHistoryRes>? callback, Errors? onError) =>
        Post(GetHistoryUrl, callback, onError);

    /// <summary>
    /// The only call here that sends values. They go out as they are given, so a page number must
    /// already be in range.
    /// </summary>
    public static INubboAPI GetRanking(int rankingType, int mode, int pageNo, Action<GetRankingRes>? callback, Errors? onError) =>
        Post(GetRankingUrl, new GvgBattleEventRankingReq { rankingType = rankingType, mode = mode, pageNo = pageNo }, callback, onError);

    public static INubboAPI GetPlayingList(Action<GetPlayingListRes>? callback, Errors? onError) =>
        Post(GetPlayingListUrl, callback, onError);

    public static INubboAPI GetRewardList(Action<GetRewardListRes>? callback, Errors? onError) =>
        Post(GetRewardListUrl, callback, onError);

    public static INubboAPI GetRealRewardMemberList(Action<GetRealRewardMemberRes>? callback, Errors? onError) =>
        Post(GetRealRewardMemberListUrl, callback, onError);
}
