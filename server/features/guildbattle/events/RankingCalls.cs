/*
 * Answers the calls for an event's rankings, for the members who earn the real reward, and for the
 * own guild's battles day by day. `Ranking` picks the list by kind, then cuts it into pages or
 * takes the stretch around the caller's own place. Lists of guilds and members share the type
 * `Contender`, so paging and searching are written once. `WarRecord` computes the standings anew
 * for each tally made so far, while the other two read only the latest.
 */
using Duzoru.Data.Mst;
using Duzoru.Net.Http.GvgBattleEvent;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.GuildBattle;

/// An event's rankings, and the own guild's way through them. While ranks are hidden they aren't sent.
static class RankingCalls
{
    /// <summary>
    /// `Neighbours` counts one side, so a view around the own place has up to 11 rows.
    /// </summary>
    const int RowsOfAPage = 10, Neighbours = 5;

    /// `Guild` ranks the guilds that share the own guild's favourite.
    public enum Kind { Member = 1, Event = 2, Guild = 3 }

    enum Mode { All = 1, Self = 2 }

    [Answers(GvgBattleEventApi.GetRankingUrl)]
    static object Ranking(Call call, GvgBattleEventApi.GvgBattleEventRankingReq asked)
    {
        var week = call.OpenEvent();
        // A cast takes any number, so kind and mode are checked before use. The switch below would
        // otherwise treat an unknown kind as `Guild`.
        var kind = Require.Known((Kind)asked.rankingType);
        var mode = Require.Known((Mode)asked.mode);
        if (kind == Kind.Member) RequireFestival(week, KESTRA_BATTLE_NOT_MEMBER_RANKING_LIST);
        var (own, standings) = (new Guilds(call).Own, Standings.Latest(call));
        // The favourite the guild is ranked under comes first, since it may have chosen another
        // after its last battle; the current one serves a guild without a standing. With no guild
        // it is null and matches nobody.
        var favorite = standings?.Of(own)?.Favorite ?? own?.FavoriteMember;
        List<Contender> all = standings == null || week.HidesRanks ? [] : kind switch
        {
            Kind.Member => [.. standings.Members],
            Kind.Event => [.. standings.Guilds],
            _ => [.. standings.Guilds.Where(standing => standing.Favorite == favorite)],
        };
        // There is at least one page, if an empty one: without `DefaultIfEmpty` the clamp below
        // would get an upper bound of 0 under its lower bound of 1 and throw.
        var pages = mode == Mode.Self ? [Around(all, own, favorite)] : all.Chunk(RowsOfAPage).DefaultIfEmpty([]).ToList();
        // Pages count from 1 and a number out of range goes to the nearest: of 23 rows in three
        // pages, 0 gives the first and 9 the last, with 3 rows.
        var page = pages[Math.Clamp(asked.pageNo, 1, pages.Count) - 1];
        return new
        {
            gvgWarmootInfo = EventViews.Info(call, week),
            gvgWarmootRankingList = page.OfType<GuildStanding>().Select(standing => standing.Describe(week)),
            gvgWarmootMemberRankingList = page.OfType<MemberStanding>().Select(standing => standing.Describe(week)),
            gvgWarmootRankingManagementData = EventViews.Management(standings, (int)kind, pages.Count),
        };
    }

    [Answers(GvgBattleEventApi.GetRealRewardMemberListUrl)]
    static object RealRewards(Call call)
    {
        var (week, standings) = (call.OpenEvent(), Standings.Latest(call));
        RequireFestival(week, KESTRA_BATTLE_NOT_REAL_REWARD_MEMBER_LIST);
        // Hidden ranks empty the list, but the management data and the flag are still sent.
        var members = standings == null || week.HidesRanks ? [] : standings.Members;
        return new
        {
            gvgWarmootRankingList = members.Take(EventViews.RealRewardPlaces).Select(standing => standing.Describe(week)),
            gvgWarmootRankingManagementData = EventViews.Management(standings, (int)Kind.Member),
            eventTitle = call.Master.Row<GvgWarmootMstRecord>(week.Id).eventName,
            isHideRankingView = week.HidesRanks,
        };
    }

    [Answers(GvgBattleEventApi.GetHistoryUrl)]
    static GetHistoryRes WarRecord(Call call)
    {
        var (week, own) = (call.OpenEvent(), new Guilds(call).Own);
        // The days come latest first, as `Tallies` gives them. Before the first tally the list is
        // empty, as it is without a guild.
        return new()
        {
            gvgWarmootDailyBattleHistoryList = own == null ? [] : [.. week.Tallies.Select(tally => Day(call, week, own, tally))],
        };
    }

    static GvgWarmootDailyBattleHistory Day(Call call, GuildEvent week, Guild own, DateTime tally)
    {
        // These standings run from the opening to this tally, so the place is the one held that
        // evening over all days so far. Points and battles are then narrowed to the day itself.
        var standing = new Standings(call, tally).Of(own);
        var fought = standing?.Results.Where(result => result.Fixture.Day == tally.Date).ToList() ?? [];
        // the guild may have changed its slots since
        var slots = fought.Count == 2 ? fought.Sum(result => result.Fixture.Slot.Bit) : own.SlotsOn(tally);
        // the ceremony tells the last day's; those before have been seen
        var isSecret = week.HidesOwnRank && tally == week.Closes;
        // The date is one number, year, month and day in a row: month 7 and day 5 fill the last
        // four digits with 0705. A slot without a battle stays in the list as null, so a lone
        // battle in the second slot keeps number 2.
        return new()
        {
            date = tally.Year * 10000 + tally.Month * 100 + tally.Day,
            ranking = isSecret ? 0 : standing?.Place ?? 0,
            winPoint = fought.Sum(result => result.WinPoints),
            point = EventViews.Digits(fought.Sum(result => result.Own.YellPoints)),
            gvgTimeType = slots,
            gvgWarmootBattleHistory = [.. BattleSlot.In(slots).Select((slot, index) =>
                fought.Find(result => result.Fixture.Slot == slot) is { } result ? Battle(call, result, index + 1) : null!)],
        };
    }

    static GvgWarmootBattleHistory Battle(Call call, Result result, int term) => new()
    {
        battleNum = term,
        winPoint = result.WinPoints,
        point = EventViews.Digits(result.Own.YellPoints),
        guildUserNum = result.Own.Size,
        guildUserJoinNum = result.Own.Entered,
        enemyGuildDataId = result.Other.GuildId,
        enemyGuildName = new Guilds(call).Find(result.Other.GuildId)!.Name,
        result = (int)result.Outcome,
    };

    /// The own guild, or its favourite, with those on either side.
    static Contender[] Around(List<Contender> all, Guild? own, int? favorite)
    {
        // A list holds either guilds or members. Guilds are searched for the own one, members for
        // the favourite; -1 means neither is ranked, and the page is empty.
        var place = all.FindIndex(one =>
            one is GuildStanding guild ? guild.Guild.Id == own?.Id : ((MemberStanding)one).MemberId == favorite);
        // At index 2 the range is 0 to 8, which gives 8 rows. An end beyond the list is cut off by
        // `Take`, but the start has to be kept from going negative.
        return place < 0 ? [] : [.. all.Take(Math.Max(place - Neighbours, 0)..(place + Neighbours + 1))];
    }

    /// <summary>
    /// The caller brings the error code, as the two calls that need a Festival refuse with
    /// different ones.
    /// </summary>
    static void RequireFestival(GuildEvent week, int code) =>
        Require.That(week.Kind == GuildEventKind.Festival, "このイベントにメンバーのランキングはありません", code);
}
