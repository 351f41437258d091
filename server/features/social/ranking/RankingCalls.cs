/*
 * Answers two rankings, one of coaches in a quest event and one of guilds that share a guild rank.
 * Both order the whole list, cut one page out of it with Page and turn its entries into records
 * with Describe. For events, RanksOf first narrows the places to the asked band; for guilds, the
 * mode decides the band and the page.
 */
using System.Globalization;
using Duzoru.Config.Guild;
using Duzoru.Controller.Ranking;
using Duzoru.Data.Mst;
using Duzoru.Data.Ranking;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Net.Http.Ranking;
using Server.GuildBattle;
using Server.Halls;
using static Duzoru.Config.Ranking.RankingConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Server.Social;

static class RankingCalls
{
    const int PerPage = maxViewCount, Neighbours = 5;

    [Answers(GetRankingDataUrl)]
    static GetRankingDataRes OfEvent(Call call, GetRankingDataReq asked)
    {
        var quest = call.Master.Find<QuestEventMstRecord>(asked.questEventMstId).OrRefuse("イベントが見つかりません");
        var ranking = new EventRanking(call, quest);
        var (first, last) = RanksOf(call, ranking, asked);
        // Pages are counted within the band, not over the whole ranking, so page 1 begins at the
        // band's first rank.
        var (page, pages, _) = Page(ranking.Places.FindAll(place => place.Rank >= first && place.Rank <= last), asked.page);
        return new()
        {
            rankingDataList = [.. page.Select(Describe)],
            maxPage = pages,
            calcInterval = EventRanking.CountedEveryMinutes,
            lastModified = ranking.Counted,
        };
    }

    [Answers(RankingApi.GuildRankingUrl)]
    static RankingApi.GuildRankingRes OfGuilds(Call call, RankingApi.GuildRankingReq asked)
    {
        var (guilds, calendar) = (new Guilds(call), call.Calendar);
        var since = Require.Known((GuildRankingPeriodType)asked.type) switch
        {
            GuildRankingPeriodType.Day => calendar.Today,
            GuildRankingPeriodType.Week => calendar.Monday,
            _ => calendar.FirstOfMonth,
        };
        // In Self mode the caller must have a guild, whose rank sets the band, and the asked rank
        // and page aren't used. Otherwise the asked rank must lie from E to S.
        var own = Require.Known((GuildRankingMode)asked.mode) == GuildRankingMode.Self ? guilds.Own.OrRefuse("ギルドに所属していません") : null;
        var band = own?.Rank ?? Require.Within(asked.rank, (int)GuildRankType.E, (int)GuildRankType.S);
        var ranked = guilds.All.Where(guild => guild.Rank == band)
            .Select(guild => (Guild: guild, Points: Season.Of(call).Points(guild.Id, since, calendar.Now)))
            .OrderByDescending(entry => entry.Points).ThenBy(entry => entry.Guild.Id).ToList();
        // Where no guild has a point, the list is emptied, as its order would rest on the ids
        // alone.
        if (ranked.TrueForAll(entry => entry.Points == 0)) ranked.Clear();

        // The own guild's index leads to its page: if a page held 20, index 45 would give 45 / 20
        // + 1 = 3. After Clear the index is -1, and Page brings the result to 1.
        var (page, pages, number) =
            Page(ranked, own == null ? asked.pageNo : ranked.FindIndex(entry => entry.Guild.Id == own.Id) / PerPage + 1);
        return new()
        {
            guildRankingDataList = [.. page.Select(entry => Describe(call, entry.Guild, entry.Points))],
            pageNo = number, maxPageNo = pages
        };
    }

    /// A page out of range is the nearest that there is.
    static (IEnumerable<T> Entries, int Pages, int Number) Page<T>(List<T> all, int asked)
    {
        // Rounds up: at 20 to a page, 41 entries make (41 + 19) / 20 = 3 pages. An empty list
        // still has one, as Clamp throws when its upper bound is under the lower.
        var pages = Math.Max((all.Count + PerPage - 1) / PerPage, 1);
        var number = Math.Clamp(asked, 1, pages);
        return (all.Skip((number - 1) * PerPage).Take(PerPage), pages, number);
    }

    static (int First, int Last) RanksOf(Call call, EventRanking ranking, GetRankingDataReq asked)
    {
        // An own rank of 3 gives -2 to 8, which needs no trimming because the range is only
        // compared with ranks. Without a place, 0 to 0 matches nobody, since ranks begin at 1.
        if (asked.questRankingMstId == QuestEventRankingController.OwnRank)
            return ranking.Places.Find(place => place.Coach.Id == call.UserId) is { } own
                ? (own.Rank - Neighbours, own.Rank + Neighbours)
                : (0, 0);

        var first = 1;
        // A band's value is its last rank, and the next band begins one later: values 10 and 100
        // give 1 to 10 and 11 to 100. This needs the rows in rising order, as they aren't sorted
        // here.
        foreach (var band in call.Master.Rows<QuestRankingMstRecord>().Where(row => row.questEventMstId == asked.questEventMstId))
        {
            if (band.type != (int)QuestRankingMstModel.QuestRankingType.Ranking) continue;
            if (band.questRankingMstId == asked.questRankingMstId) return (first, band.value);
            first = band.value + 1;
        }
        // By now first is one past the last band, 101 in that example, and Beyond takes in every
        // rank from there on.
        Require.That(asked.questRankingMstId == QuestEventRankingController.Beyond, "順位が見つかりません");
        return (first, int.MaxValue);
    }

    static RankingDataRecord Describe(EventRanking.Place place)
    {
        var (user, deck) = (place.Coach.User, place.Coach.Deck);
        return new()
        {
            rank = place.Rank,
            point = place.Points,
            userId = user.userId,
            name = user.name,
            level = user.level,
            leaderCardMstId = user.leaderCardMstId,
            favoriteQiraMemberMstId = user.favoriteQiraMember1,
            currentJobMstId = user.currentJobMstId,
            currentJobRoleType = user.currentJobRoleType,
            currentCostumeMstId = user.currentCostumeMstId,
            attack = deck.Attack,
            defence = deck.Defence,
            power = user.currentTotalPower,
        };
    }

    static GuildRankingDataRecord Describe(Call call, Guild guild, long points)
    {
        var facts = guild.Describe(call);
        // The points arrive as a long but leave as an int, so a larger sum is held at int.MaxValue
        // instead of wrapping round.
        return new()
        {
            guildPoint = (int)Math.Min(points, int.MaxValue),
            guildDataId = guild.Id,
            guildName = guild.Name,
            guildLevel = facts.guildLevel,
            gvgWin = facts.gvgWin,
            gvgLose = facts.gvgLose,
            gvgDraw = facts.gvgDraw,
            memberNum = guild.Members.Count,
            guildMasterUserId = guild.MasterId,
            guildMasterName = facts.masterName,
            guildMasterImg = facts.masterLeaderCardMstId.ToString(CultureInfo.InvariantCulture),
            totalPower = guild.Members.Sum(member => call.Coach(member.UserId).Power),
            qiraMemberMstId = guild.FavoriteMember,
        };
    }
}
