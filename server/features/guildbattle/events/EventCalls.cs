/*
 * Answers the client's calls for the current guild event: its top screen, its pages and its reward
 * list. The handlers start with `OpenEvent`, which refuses while no event is announced, so the
 * rest can rely on a week that has one. Nothing is kept between calls: texts and rewards come from
 * the master tables, places from the latest tally in `Standings`, and the player's battle count
 * from `EventRewards`. Before the week's first tally there are no standings, and what depends on
 * them goes out as null, empty or 0.
 */
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Data.Mst;
using Duzoru.Net.Http.GvgBattleEvent;
using Server.Halls;
using Server.Lottery;
using RewardType = Duzoru.Model.GvgOutBattle.GvgRewardMstModelRepository.RewardType;

namespace Server.GuildBattle;

/// The event's top, and what its popups show.
static class EventCalls
{
    /// <summary>
    /// An upper bound only: with four contenders ranked, the ceremony gets four.
    /// </summary>
    const int CeremonyPlaces = 10;
    /// <summary>
    /// The text promises the stage to the top 5, the number that `EventViews.RealRewardPlaces`
    /// holds for marking and listing those members. Change them together.
    /// </summary>
    const string RealReward = "上位5人のメンバーは、結果発表で森の大舞台に立ちます！";

    /// Whether talk and ceremony have been seen is for the client to remember.
    [Answers(GvgBattleEventApi.GetTopUrl, Enters = true)]
    static object Top(Call call)
    {
        var week = call.OpenEvent();
        var guild = new Guilds(call).Own;
        var standings = Standings.Latest(call);
        var row = call.Master.Row<GvgWarmootMstRecord>(week.Id);
        var isFestival = week.Kind == GuildEventKind.Festival;
        // Null both before the first tally and while ranks are hidden, which empties the ceremony
        // lists. The own guild's row is read from `standings` instead, because `Describe` blanks
        // its places itself, and only in a Festival.
        var shown = week.HidesRanks ? null : standings;
        // A Festival ranks members and the other events rank guilds, so one of these two is null
        // and is sent as an empty list. `Take` has to come before `Reverse`: places 1 to 10 go out
        // as 10 to 1, whereas reversing first would pick the ten worst.
        var members = isFestival ? shown?.Members.Take(CeremonyPlaces).Reverse() : null;
        var guilds = isFestival ? null : shown?.Guilds.Take(CeremonyPlaces).Reverse();
        return new
        {
            gvgWarmootInfo = EventViews.Info(call, week),
            // who took no part isn't kept at the ceremony; she can ask for it
            gvgWarmootUserData = new GvgWarmootUserData
            {
                isTopAnimation = true, isTopResultAnimation = new EventRewards(call).BattlesEntered > 0,
            },
            gvgWarmootGraduateInfo = call.Master.Rows<GraduationMstRecord>().Select(notice => new GvgWarmootGraduateInfo
            {
                qiraMemberMstId = notice.QiraMemberMstId, graduatePeriodType = notice.PeriodType, popupComment = notice.Notice,
            }),
            gvgWarmootRealRewardInfo = !isFestival ? [] : new GvgWarmootRealRewardInfo[]
            {
                new()
                {
                    gvgWarmootMstId = week.Id,
                    assetBundleName = row.assetBundleName,
                    rewardText = RealReward,
                    announceMstId = row.announceMstId,
                },
            },
            gvgWarmootStoryMstList = call.Master.Rows<GvgEventStoryMstRecord>().Where(line => line.GvgWarmootMstId == week.Id).Select(Line),
            guildData = guild?.Describe(call),
            gvgWarmootRankingData = standings?.Of(guild)?.Describe(week),
            gvgWarmootRankingManagementData = EventViews.Management(standings),
            // as the ceremony calls them: the winner last
            gvgWarmootRealRankingList = members?.Select(one => one.Describe(week)) ?? [],
            eventRankingData = guilds?.Select(one => one.Describe(week)) ?? [],
            guildGachaInfo = week.Kind == GuildEventKind.Box ? GuildBox.Info(call) : null,
        };
    }

    [Answers(GvgBattleEventApi.GetPlayingListUrl)]
    static GvgBattleEventApi.GetPlayingListRes Pages(Call call)
    {
        var week = call.OpenEvent();
        // The table holds the pages of several events; the week's id picks those of the current
        // one, in table order.
        var pages = call.Master.Rows<GvgEventPageMstRecord>().Where(page => page.GvgWarmootMstId == week.Id);
        return new() { playingList = [.. pages.Select(Page)] };
    }

    [Answers(GvgBattleEventApi.GetRewardListUrl)]
    static object Rewards(Call call)
    {
        var week = call.OpenEvent();
        var guild = new Guilds(call).Own;
        var rewards = new EventRewards(call);
        // Hidden ranks count here as no standing at all, so the player's places are sent as 0 in
        // any kind of event. That is stricter than the top, where a guild outside a Festival still
        // reads its own.
        var standing = week.HidesRanks ? null : Standings.Latest(call)?.Of(guild);
        return new
        {
            eventRewardList = Ranges(Merit.Place, RankingCalls.Kind.Event),
            guildFavoriteMemberRewardList = Ranges(Merit.PlaceAmongFans, RankingCalls.Kind.Guild),
            participationRewardList = rewards.Rows(Merit.BattlesEntered).Select(row =>
                new { participationNum = row.Least, objectType = row.ObjectType, objectId = row.ObjectId, num = row.Num }),
            eventParticipationRewardList = new[] { Merit.Entering, Merit.Win, Merit.Loss }.SelectMany(rewards.Rows).Select(OfABattle),
            userRewardStatusInfo = new GvgBattleEventUserRewardStatusInfo
            {
                ranking = standing?.Place ?? 0,
                guildFavoriteMemberRanking = standing?.PlaceAmongFans ?? 0,
                participationNum = rewards.BattlesEntered,
                guildData = guild?.Describe(call),
            },
            eventType = (int)week.Kind,
            rewardTime = week.Pays,
            isHideRankingView = week.HidesRanks,
        };

        // Rows with the same bounds are one prize made of several things. Two rows for places 1 to
        // 3 become one record with two entries in its `rewardList`, carrying the id of the first
        // row.
        IEnumerable<GvgBattleEventRewardListRecord> Ranges(Merit merit, RankingCalls.Kind kind) =>
            rewards.Rows(merit).GroupBy(row => (row.Least, row.Most)).Select(rows => new GvgBattleEventRewardListRecord
            {
                gvgWarmootRankingMstId = rows.First().GvgEventRewardMstId,
                gvgWarmootMstId = week.Id,
                rankingType = (int)kind,
                fromRanking = rows.Key.Least,
                toRanking = rows.Key.Most,
                rewardList = [.. rows.Select(Thing)],
            });
    }

    /// <summary>
    /// The bounds are left out because the record around it already gives them as `fromRanking` and
    /// `toRanking`.
    /// </summary>
    static GvgEventRewardList Thing(GvgEventRewardMstRecord row) =>
        new() { objectType = row.ObjectType, objectId = row.ObjectId, num = row.Num };

    /// <summary>
    /// Entering pays whatever the outcome, so it is typed as participation with result 0; a win or
    /// a loss is typed as a battle with its own `Outcome`.
    /// </summary>
    static GvgWarMootEventParticipationRewardListRecord OfABattle(GvgEventRewardMstRecord row) => new()
    {
        rewardType = (int)(row.Merit == Merit.Entering ? RewardType.Participation : RewardType.Battle),
        result = row.Merit switch { Merit.Win => (int)Outcome.Win, Merit.Loss => (int)Outcome.Loss, _ => 0 },
        objectType = row.ObjectType,
        objectId = row.ObjectId,
        num = row.Num,
    };

    /// <summary>
    /// `index` is counted after the filter on the event, so the story is numbered from 1 within its
    /// event, in table order, whatever the ids of the rows are.
    /// </summary>
    static GvgWarmootStoryMst Line(GvgEventStoryMstRecord line, int index) => new()
    {
        gvgWarmootMstId = line.GvgWarmootMstId,
        group = 1,
        storyNo = index + 1,
        storyText = line.StoryText,
        locationType = line.LocationType,
        characterType = line.CharacterType,
        emotionType = line.EmotionType,
        qiraMemberMstId = line.QiraMemberMstId,
        voice = "",
    };

    /// <summary>
    /// Detail and picture may be missing in the table; they are sent as empty text instead of null.
    /// </summary>
    static GvgBattleEventPlayingListRecord Page(GvgEventPageMstRecord page) => new()
    {
        gvgWarmootPlayingMstId = page.GvgEventPageMstId,
        gvgWarmootMstId = page.GvgWarmootMstId,
        title = page.Title,
        content = page.Content,
        contentDetail = page.Detail ?? "",
        assetBundleName = page.Picture ?? "",
        isNotes = page.IsNotes,
    };
}
