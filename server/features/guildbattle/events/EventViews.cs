/*
 * Turns the week's event and its standings into the records that clients read, and holds the check
 * that opens the event's calls. `OpenEvent` yields the `GuildEvent` that handlers then pass to
 * `Info` and to the two `Describe` methods, so that dates, ids and hidden ranks in one answer stem
 * from the same moment. `Management` takes its dates from the tally instead. No state is kept
 * here.
 */
using System.Globalization;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Data.Mst;
using Duzoru.Net.Http.GvgBattleEvent;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.GuildBattle;

/// The week's event and its standings as clients are told them.
static class EventViews
{
    /// <summary>
    /// Used for the flag on a member's row as well as for the length of the real reward list, so
    /// the two agree.
    /// </summary>
    public const int RealRewardPlaces = 5;
    const int GuildsOfAMember = 3, HostMember = 19;
    const string FestivalFilm = "festival";

    /// Together they have a card of every member.
    static readonly int[] KestraSeries = [4, 3, 2];

    /// Refuses on the days without one.
    public static GuildEvent OpenEvent(this Call call)
    {
        // The week is a value fixed at this moment. Handlers pass it on instead of asking again,
        // or an answer given around a tally could mix two phases.
        var week = GuildEvent.At(call.Now.DateTime);
        Require.That(week.Phase != GuildEventPhase.None, "いまは開催中のイベントがありません", GVG_WARMOOT_NOT_EVENT_OPEN);
        return week;
    }

    /// <summary>
    /// Plain digits without separators, whatever the server's culture: 1234567 becomes "1234567".
    /// </summary>
    public static string Digits(long points) => points.ToString(CultureInfo.InvariantCulture);
    /// <summary>
    /// `EventRewards` also builds the `eventDetail` of a guild's honour from this text and finds
    /// the honour to replace by it. If the format changes, honours stored under the old one are no
    /// longer matched.
    /// </summary>
    public static string Period(GuildEvent week) => $"{Day(week.Opens)}〜{Day(week.Closes)}";

    public static GvgWarmootInfo Info(Call call, GuildEvent week)
    {
        var row = call.Master.Row<GvgWarmootMstRecord>(week.Id);
        return new()
        {
            gvgWarmootMstId = week.Id,
            eventName = row.eventName,
            eventType = (int)week.Kind,
            assetBundleName = row.assetBundleName,
            eventText = row.eventText,
            resultType = row.resultType,
            resultAssetBundleName = row.resultAssetBundleName,
            openingResourceName = week.Kind == GuildEventKind.Festival ? FestivalFilm : "",
            scheduleType = (int)week.Phase,
            startTime = week.Announced,
            endTime = week.Ends,
            eventStartTime = week.Opens,
            eventEndTime = week.Closes,
            rewardTime = week.Pays,
            displayEventTime = Period(week),
            seriesMstIdList = week.Kind == GuildEventKind.Kestra ? KestraSeries : [],
            defaultQiraMemberMstId = HostMember,
            isHideRankingView = week.HidesRanks,
        };
    }

    /// <summary>
    /// Null before the first tally. Id and opening time are worked out from the tally, not from
    /// now, so they belong to the standings described. The number of guilds is that of all ranked
    /// ones, also when members or a part of the list are asked for.
    /// </summary>
    public static GvgBattleEventRankingManagementDataValue? Management(Standings? standings, int rankingType = 0, int pages = 1) =>
        standings == null ? null : new()
        {
            gvgWarmootMstId = GuildEvent.At(standings.Tally).Id,
            rankingType = rankingType,
            participationGuildNum = standings.Guilds.Count,
            maxPageNo = pages,
            createdTime = GuildEvent.At(standings.Tally).Opens,
            updatedTime = standings.Tally,
        };

    /// One shape for the three records that clients read a guild's standing into.
    public static object Describe(this GuildStanding standing, GuildEvent week) => new
    {
        guildDataId = standing.Guild.Id,
        guildName = standing.Guild.Name,
        gvgWarmootMstId = week.Id,
        qiraMemberMstId = standing.Favorite,
        ranking = week.HidesOwnRank ? 0 : standing.Place,
        guildFavoriteMemberRanking = week.HidesOwnRank ? 0 : standing.PlaceAmongFans,
        point = Digits(standing.YellPoints),
        winPoint = standing.WinPoints,
        gvgNum = standing.Results.Count,
        gvgWin = standing.Results.Count(result => result.Outcome == Outcome.Win),
        gvgLose = standing.Results.Count(result => result.Outcome == Outcome.Loss),
        gvgDraw = standing.Results.Count(result => result.Outcome == Outcome.Draw),
        gvgTimeType = standing.Guild.Slots,
        isDeleted = standing.Guild.IsDissolved,
        createdTime = week.Opens,
        updatedTime = week.Tallies[0],
    };

    /// <summary>
    /// The guilds arrive best first, so taking three gives those placed 1 to 3 among the member's
    /// fans. Place 5 still earns the real reward and place 6 doesn't.
    /// </summary>
    public static GvgWarmootMemberRankingData Describe(this MemberStanding standing, GuildEvent week) => new()
    {
        gvgWarmootMstId = week.Id,
        qiraMemberMstId = standing.MemberId,
        ranking = standing.Place,
        point = Digits(standing.YellPoints),
        winPoint = standing.WinPoints,
        isRealReward = standing.Place <= RealRewardPlaces,
        guildRankDataList =
        [
            .. standing.Guilds.Take(GuildsOfAMember).Select(fan => new GuildRankData
            {
                guildDataId = fan.Guild.Id, guildName = fan.Guild.Name, rank = fan.PlaceAmongFans, isDeleted = fan.Guild.IsDissolved,
            }),
        ],
    };

    /// <summary>
    /// The characters stand in the order of `DayOfWeek`, which starts at Sunday with 0: Thursday is
    /// 4 and gives 木.
    /// </summary>
    static string Day(DateTime day) => FormattableString.Invariant($"{day.Month}月{day.Day}日({"日月火水木金土"[(int)day.DayOfWeek]})");
}
