/*
 * Follows the guild event that opens on Thursday and is settled on Sunday, and those of the two
 * weeks after it, through the answers to its requests. The tests move the clock from stage to
 * stage, since what a ranking shows depends on the hour: nothing before the first tally, places
 * after it, nothing again on the last evening, and the final list on Sunday. Places reads the
 * rankings, and Paid reads the presents that came of them.
 */
using System.Text.Json.Nodes;
using Server;
using Server.GuildBattle;
using Server.Halls;
using static Duzoru.Net.Common.NetErrorCode;

namespace Tests;

public class GuildEventTests : InArena
{
    const string Calls = "/api/gvg_warmoot/";
    /// <summary>
    /// The first three are values of rankingType, while Self is one of mode. ByGuild and Self are
    /// both 2, so swapping them in a call would go unnoticed.
    /// </summary>
    const int ByMember = 1, ByGuild = 2, AmongFans = 3, Self = 2;
    static readonly DateTime Thursday = Wednesday.Date.AddDays(1), Saturday = Thursday.AddDays(2), Sunday = Thursday.AddDays(3);

    [Fact]
    public async Task Rankings_wait_for_the_tally_and_are_hidden_on_the_last_evening()
    {
        await EnterAt(Wednesday.AddDays(-1), AccountKind.Veteran);
        Assert.Equal(GVG_WARMOOT_NOT_EVENT_OPEN, (await Visitor.Call($"{Calls}get_top")).Code);
        MoveTo(Thursday.AddHours(22.9));
        var top = await Ask($"{Calls}get_top");
        Assert.Null(top["gvgWarmootRankingData"] ?? top["gvgWarmootRankingManagementData"]);
        Assert.Equal(6, top["gvgWarmootStoryMstList"]!.AsArray().Count);
        Assert.Empty(await Places(ByGuild));

        MoveTo(Saturday.AddHours(12));
        // Twenty guilds fill two pages of ten. A page beyond the end gives the last one, and page
        // 0 gives the first.
        Assert.Equal(Enumerable.Range(11, 10), await Places(ByGuild, page: 99));
        Assert.Equal(Enumerable.Range(1, 10), await Places(ByMember, page: 0));
        Assert.Equal(4, (await Places(AmongFans)).Length);
        var own = (int)(await Ask($"{Calls}get_top"))["gvgWarmootRankingData"]!["ranking"]!;
        // Five places either side of her own, cut off at 1 and 20: place 3 would give 1 to 8.
        Assert.Equal(Enumerable.Range(own - 5, 11).Where(place => place is >= 1 and <= 20), await Places(ByGuild, Self));
        var days = (await Ask($"{Calls}get_history"))["gvgWarmootDailyBattleHistoryList"]!.AsArray();
        // The newest day comes first, and at Saturday noon Saturday itself isn't listed yet.
        Assert.Equal([20300118, 20300117], days.Select(day => (int)day!["date"]!));
        Assert.Equal((own, 2), ((int)days[0]!["ranking"]!, days[0]!["gvgWarmootBattleHistory"]!.AsArray().Count));

        MoveTo(Saturday.AddHours(18));
        Assert.Empty(await Places(ByGuild));
        Assert.Equal(0, (int)(await Ask($"{Calls}get_top"))["gvgWarmootRankingData"]!["ranking"]!);
        MoveTo(Saturday.AddHours(23.5));
        days = (await Ask($"{Calls}get_history"))["gvgWarmootDailyBattleHistoryList"]!.AsArray();
        // Saturday's own place is still hidden as 0 late that evening, while Friday's can be read.
        Assert.Equal([0, own], days.Take(2).Select(day => (int)day!["ranking"]!));

        MoveTo(Sunday);
        var ceremony = (await Ask($"{Calls}get_top"))["gvgWarmootRealRankingList"]!.AsArray();
        Assert.Equal(Enumerable.Range(1, 10).Reverse(), ceremony.Select(entry => (int)entry!["ranking"]!));
        Assert.All(ceremony, entry => Assert.NotEmpty(entry!["guildRankDataList"]!.AsArray()));
        Assert.Equal(5, (await Ask($"{Calls}real_reward_member_list"))["gvgWarmootRankingList"]!.AsArray().Count);

        // a new favourite doesn't inherit the guild's points
        Do(call => new Guilds(call).Save(new Guilds(call).Own! with { FavoriteMember = 16 }));
        Assert.Equal(ceremony.ToJsonString(), (await Ask($"{Calls}get_top"))["gvgWarmootRealRankingList"]!.ToJsonString());
    }

    /// A battle at 23 ends in the very second in which the event does. The clock may have been ahead, so many hours into Saturday or
    /// beyond: from Sunday noon on some of it has come too early, and the rest comes when it is due.
    [Theory]
    [InlineData(21, true)]
    [InlineData(21, false)]
    [InlineData(23, true)]
    [InlineData(21, true, 23.5)]
    [InlineData(21, true, 48)]
    public async Task Sunday_pays_once_what_the_list_marks_to_who_entered_a_battle(int hour, bool enters, double clockWasAt = 0)
    {
        await Enter(AccountKind.Veteran);
        var slot = BattleSlot.All.First(slot => slot.Start.Hours == hour);
        Do(call => new Guilds(call).Save(new Guilds(call).Own! with { Slots = slot.Bit }));
        MoveTo(Thursday.AddHours(hour));
        if (enters) EnterAndSing();
        if (clockWasAt > 0)
        {
            MoveTo(Saturday.AddHours(clockWasAt));
            // The clock goes back to Friday, 14 o'clock, after it had stood at Saturday 23:30 or,
            // with 48, at Monday midnight.
            await Restart(Saturday.AddHours(-10));
        }
        MoveTo(Sunday.AddHours(11.9));
        // 36 hours after Saturday's midnight is Sunday noon, when the ranking is paid. A clock
        // that had already been beyond it may have left such presents, so that case is not checked
        // here.
        if (clockWasAt < 36) Assert.Empty(Paid("森のこだま大祭のランキング報酬"));
        var list = await Ask($"{Calls}reward_list");
        var place = (int)list["userRewardStatusInfo"]!["ranking"]!;
        var marked = list["eventRewardList"]!.AsArray()
            .Single(range => (int)range!["fromRanking"]! <= place && place <= (int)range["toRanking"]!);
        await Restart(Sunday.AddHours(13));
        // The second restart after noon must add nothing to what the first one paid.
        await Restart(Sunday.AddHours(14));
        // She gets the amounts of the one range that holds her guild's place, or none if she
        // didn't enter.
        Assert.Equal(enters ? marked!["rewardList"]!.AsArray().Select(reward => (int)reward!["num"]!) : [], Paid("森のこだま大祭のランキング報酬"));
        Assert.Equal(enters ? 1 : 0, Paid("森のこだま大祭の参加報酬").Length);
        // The honour bears the place in either case, as it belongs to the guild and doesn't hang
        // on her entering.
        Assert.Equal(place, Assert.Single(Do(call => GuildHonours.Of(call, new Guilds(call).Own!))).eventRank);
    }

    [Fact]
    public async Task A_guild_is_told_of_a_bonus_for_its_cards_on_the_days_on_which_its_battles_count_one()
    {
        await EnterAt(Thursday.AddDays(-3), AccountKind.Veteran);
        for (var day = 0; day < 7; day++)
        {
            MoveTo(Thursday.AddDays(day - 3).AddHours(23.1));
            var told = (float?)(await Ask("/api/guild/guild_data"))["guildGvgEventCardBonusData"]?["bonus"] ?? 0;
            // Days 3 to 5 are Thursday to Saturday. The fraction told must match the whole percent
            // used in the battle, so 0.1 would have to be 10. Rounding takes up what float loses,
            // and no bonus data counts as 0.
            Assert.Equal((day, day is >= 3 and <= 5, (int)Math.Round(told * 100)), (day, told > 0, Latest.Home.BonusPercent));
        }
    }

    [Fact]
    public async Task The_other_events_rank_guilds_only_and_the_box_pays_tickets()
    {
        await EnterAt(Saturday.AddDays(7).AddHours(18), AccountKind.Leader);
        Assert.NotEqual(0, (int)(await Ask($"{Calls}get_top"))["gvgWarmootRankingData"]!["ranking"]!);
        MoveTo(Sunday.AddDays(7).AddHours(15));
        var top = await Ask($"{Calls}get_top");
        Assert.Equal((2, 10), ((int)top["gvgWarmootInfo"]!["eventType"]!, top["eventRankingData"]!.AsArray().Count));
        Assert.Equal(KESTRA_BATTLE_NOT_REAL_REWARD_MEMBER_LIST, (await Visitor.Call($"{Calls}real_reward_member_list")).Code);
        Assert.Equal(KESTRA_BATTLE_NOT_MEMBER_RANKING_LIST, (await Visitor.Call($"{Calls}get_ranking", Asking(ByMember, 1, 1))).Code);

        // The battle is under way at 12:30 and must be settled by 13 o'clock, when its presents
        // are counted.
        MoveTo(Thursday.AddDays(14).AddHours(12.5));
        EnterAndSing();
        MoveTo(Thursday.AddDays(14).AddHours(13));
        Assert.NotNull((await Ask($"{Calls}get_top"))["guildGachaInfo"]);
        Assert.Equal([3], Paid("おたからボックスまつりの参加報酬"));
        Assert.Equal([Reports[^1].Outcome == Outcome.Win ? 5 : 2], Paid("おたからボックスまつりの勝敗報酬"));
    }

    [Fact]
    public async Task Who_has_no_guild_may_look_at_everything()
    {
        await EnterAt(Saturday.AddHours(12), AccountKind.Regular);
        foreach (var path in new[] { "get_top", "get_history", "playing_list", "reward_list" }) await Ask(Calls + path);
        Assert.Equal(10, (await Places(ByGuild)).Length);
        // Without a guild there is no place around which to cut the list, so it is empty rather
        // than refused.
        Assert.Empty(await Places(ByGuild, Self));
    }

    static object Asking(int rankingType, int mode, int pageNo) => new { rankingType, mode, pageNo };

    /// <summary>
    /// Members come under a key of their own, while guilds and fans share the other. Only the
    /// places are returned, in the order of the rows.
    /// </summary>
    async Task<int[]> Places(int type, int mode = 1, int page = 1)
    {
        var answer = await Ask($"{Calls}get_ranking", Asking(type, mode, page));
        JsonArray rows = answer[type == ByMember ? "gvgWarmootMemberRankingList" : "gvgWarmootRankingList"]!.AsArray();
        return [.. rows.Select(row => (int)row!["ranking"]!)];
    }

    /// <summary>
    /// Reversed so that the amounts line up with rewardList. The comment must match in full, and
    /// one under which nothing was paid gives an empty array.
    /// </summary>
    int[] Paid(string comment) =>
        Do(call =>
            new Presents(call).Waiting.Where(present => present.comment == comment).Select(present => present.num).Reverse().ToArray());
}
