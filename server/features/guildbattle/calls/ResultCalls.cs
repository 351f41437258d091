/*
 * Serves the result of a booked battle and the paged log of a battle that is past or still on.
 * Result reads the report in the diary and ranks its shares through Best and Places, while Log
 * needs the acts themselves and gets a referee from WorkedOut, which plays a settled battle again
 * if need be. Both refuse a battle whose home guild isn't the caller's present one. Places also
 * serves the top screen.
 */
using Duzoru.Data.GvgOutBattle;
using Duzoru.Data.Mst;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.GuildBattle;

/// A finished battle's result, and the log of any.
static class ResultCalls
{
    const int LinesOfAPage = 20, PlacesShown = 5;
    const string Unknown = "ギルドバトルの記録が見つかりません";

    sealed record Battle(int GvgDataId);

    sealed record Page(int GvgDataId, int Type, int PageNo);

    [Answers("/api/gvg_out_battle/get_result")]
    static object Result(Call call, Battle asked)
    {
        // A battle without a report in the diary, such as one still being fought, is refused like
        // an unknown id. Rewards of the same type and id are added up below: 5 and 3 of one thing
        // become a single line of 8.
        var report = Diary.Of(call).Reports.Find(kept => kept.Fixture.Id == asked.GvgDataId).OrRefuse(Unknown, NO_GUILD_BATTLE);
        RequireOwn(call, report.Fixture);
        return new
        {
            gvgResult = Header(call, report),
            gvgMvpRank = new GvgMvpRankRecord
            {
                guildPoint = Best(report, share => share.Points),
                comboCount = Best(report, share => share.Combos),
                hpRecover = Best(report, share => share.Healed),
                buffTotal = Best(report, share => share.LevelsGiven),
            },
            selfRank = Places(report, call.UserId),
            rewards =
                from reward in report.Earned
                group reward.Number by (reward.Type, reward.Id) into same
                select new GvgRewardMstRecord { objectType = (int)same.Key.Type, objectId = same.Key.Id, num = same.Sum() },
            reachedRank = report.ReachedRank,
        };
    }

    [Answers("/api/gvg_out_battle/get_battle_history", Changes = true)]
    static object Log(Call call, Page asked)
    {
        // The cast takes any number, so the filter has to be checked before it is used.
        var filter = Require.Known((BattleLog.Filter)asked.Type);
        var (meeting, referee) = WorkedOut(call, asked.GvgDataId);
        // An empty log still makes one empty page, which keeps the bounds of the Clamp below in
        // order. 45 acts make pages of 20, 20 and 5; asking for page 0 gives the first, for page 9
        // the third.
        var pages = BattleLog.NewestFirst(referee, filter).Chunk(LinesOfAPage).DefaultIfEmpty([]).ToList();
        return new
        {
            gvgBattleHistory = pages[Math.Clamp(asked.PageNo, 1, pages.Count) - 1].Select(act => new GvgBattleHistoryRecord
            {
                gvgDataId = meeting.Id,
                guildDataId = act.Actor.Side.Id,
                gvgHistoryId = act.Id,
                isOwnGuild = act.Actor.Side == referee.Home,
                userId = act.Actor.Id,
                userName = act.Actor.Name,
                readableText = BattleLog.Text(act),
                actTime = meeting.TimeOf(act.Second),
            }).ToArray(),
            gvgBattleHistoryPage = pages.Count,
        };
    }

    /// A coach's places within her guild. If she wasn't on the roster she has the last.
    public static SelfRankRecord Places(Report report, int userId)
    {
        return new()
        {
            guildPoint = Place(share => share.Points),
            comboCount = Place(share => share.Combos),
            hpRecover = Place(share => share.Healed),
            buffTotal = Place(share => share.LevelsGiven),
        };

        SelfRankDetail Place(Func<Share, int> value)
        {
            // Ties get different places, by user id: if users 7, 9 and 4 have 300, 200 and 200,
            // user 9 is third of 3. Somebody missing from these three shares is fourth of 4,
            // without points.
            var ranked = Ranked(report.Home, value);
            return ranked.FindIndex(share => share.UserId == userId) is var place and >= 0
                ? new() { rank = place + 1, point = value(ranked[place]), total = ranked.Count }
                : new() { rank = ranked.Count + 1, total = ranked.Count + 1 };
        }
    }

    static (Meeting, Referee) WorkedOut(Call call, int battleId)
    {
        // The latest meeting is tried first, and only for another id are the past ones searched.
        var latest = call.Player.Get<LatestMeeting>().Meeting;
        var meeting = latest?.Id == battleId
            ? latest
            : call.Player.Get<PastMeetings>().All.Find(past => past.Id == battleId).OrRefuse(Unknown, NO_GUILD_BATTLE);
        RequireOwn(call, meeting.Fixture);
        // Making an Arena is what brings an unsettled battle up to date, as TimeLimit does to
        // settle one. It has no final score yet to compare with.
        if (!meeting.IsSettled) return (meeting, new Arena(call, meeting).Referee);
        // The referee stays on the meeting for the next page of the log. If it was dropped, a new
        // one plays the battle through to its last second.
        var referee = (meeting.Referee ??= new(meeting, call.Master)).PlayUntil(Meeting.Seconds);
        // by rules that have changed since, it would go another way than it went
        var booked = Diary.Of(call).Reports.Find(report => report.Fixture.Id == battleId);
        // Without a report the right side is null, which equals no score, so that log is refused
        // as well.
        Require.That(referee.Home.Points == booked?.Home.Points, "このバトルのログは、もう残っていません", NO_GUILD_BATTLE);
        return (meeting, referee);
    }

    /// <summary>
    /// Without a guild the left side is null and the check fails. Whoever changes guilds can't read
    /// the battles of the former one.
    /// </summary>
    static void RequireOwn(Call call, Fixture fixture) =>
        Require.That(new Guilds(call).Own?.Id == fixture.HomeId, Unknown, NO_GUILD_BATTLE);

    /// <summary>
    /// The user id settles ties, so Best and Places agree on the order at each call.
    /// </summary>
    static List<Share> Ranked(Tally tally, Func<Share, int> value) =>
        [.. tally.Shares.OrderByDescending(value).ThenBy(share => share.UserId)];

    static GvgMvpRankDetail[] Best(Report report, Func<Share, int> value)
    {
        var (own, other) = (Ranked(report.Home, value), Ranked(report.Away, value));
        // As many rows as the larger side has, but no more than PlacesShown: with 2 shares against
        // 7 there are 5 rows, and the last 3 have id 0, an empty name and value 0 for the own
        // side.
        return [.. Enumerable.Range(0, Math.Min(Math.Max(own.Count, other.Count), PlacesShown)).Select(place =>
        {
            var (a, b) = (own.ElementAtOrDefault(place), other.ElementAtOrDefault(place));
            return new GvgMvpRankDetail
            {
                rank = place + 1,
                userIdA = a?.UserId ?? 0,
                nameA = a?.Name ?? "",
                valueA = a == null ? 0 : value(a),
                userIdB = b?.UserId ?? 0,
                nameB = b?.Name ?? "",
                valueB = b == null ? 0 : value(b),
            };
        })];
    }

    static GvgResultRecord Header(Call call, Report report)
    {
        // The first row holds the best of both guilds, so its rank of 1 serves for either. There
        // must be a share on at least one side, or Best has no row to take.
        var best = Best(report, share => share.Points)[0];
        return new()
        {
            gvgDataId = report.Fixture.Id,
            gvgTitle = call.Master.Row<GvgWarmootMstRecord>(GuildEvent.IdOf(report.Fixture.Event)).eventName,
            lastBattleTerm = report.Term,
            selfGuildDataId = report.Home.GuildId,
            selfGuildName = report.Home.Name,
            selfFavoriteQiraMember = report.Home.Favorite,
            selfTotalGuildPoint = report.Home.Points,
            selfRankUserId = best.userIdA,
            selfRankUserName = best.nameA,
            selfRankNum = best.rank,
            selfRankGuildPoint = best.valueA,
            enemyGuildDataId = report.Away.GuildId,
            enemyGuildName = report.Away.Name,
            enemyFavoriteQiraMember = report.Away.Favorite,
            enemyTotalGuildPoint = report.Away.Points,
            enemyRankUserId = best.userIdB,
            enemyRankUserName = best.nameB,
            enemyRankNum = best.rank,
            enemyRankGuildPoint = best.valueB,
        };
    }
}
