/*
 * Checks a player's public side: name, comment, appeal card, friend pass, followers, relations and
 * rankings. Requests go through Visitor.Call as the game sends them; Do reads or prepares state on
 * the server that no call shows or that would take long to reach. Each test enters with the
 * account kind that has the needed cards, crystals or penalty. Where days matter, Restart or
 * EnterAt moves the clock to a point counted from the same Wednesday.
 */
using System.Text.Json.Nodes;
using Duzoru.Model.Card;
using Server;
using Server.Cards;
using Server.Social;
using Server.User;
using static Duzoru.Net.Common.NetErrorCode;

namespace Tests;

public class ProfileTests : InTown
{
    /// <summary>
    /// Refused are the empty name, one of blanks only, normal and wide, one of 11 letters, one with
    /// a line break, and a forbidden word split by a space, which has its own code.
    /// </summary>
    [Theory]
    [InlineData("", PROFILE_NEW_NAME_FAILED)]
    [InlineData(" 　", PROFILE_NEW_NAME_FAILED)]
    [InlineData("ながいながいながいなが", PROFILE_NEW_NAME_FAILED)]
    [InlineData("あ\nい", PROFILE_NEW_NAME_FAILED)]
    [InlineData("うざ い", COMMON_NGWORD)]
    public async Task A_name_that_will_not_do_costs_nothing(string name, int code)
    {
        await Enter(AccountKind.Veteran);
        var before = Crystals();
        // The tuple is evaluated from left to right, so the crystals are counted after the
        // attempt.
        Assert.Equal((code, before), (await Rename(name), Crystals()));
    }

    [Fact]
    public async Task Each_new_name_is_paid_once_and_the_last_twenty_are_kept()
    {
        await Enter(AccountKind.Veteran);
        var before = Crystals();
        // From a to y there are 25 names. At 2500 crystals in all, each costs 100.
        for (var name = 'a'; name <= 'y'; name++) Assert.Equal(0, await Rename($"<i>{name}"));
        // Giving the present name again is refused and must be free, or the sum below would not
        // fit.
        Assert.Equal(PROFILE_NAME_NOT_CHANGE, await Rename("<i>y"));
        await Restart();
        var log = Do(call => call.Player.Get<NameChanges>().Log);
        // Of 25 changes the latest 20 remain, in order, so the last entry leads from x to y. It is
        // read after a restart and so comes from what was stored.
        Assert.Equal((20, "<i>x", "<i>y", before - 2500), (log.Count, log[^1].fromName, log[^1].toName, Crystals()));
    }

    [Fact]
    public async Task A_name_that_she_cannot_pay_for_stays_as_it_was()
    {
        await Enter(AccountKind.Regular);
        // Pays away all but 99 crystals, one short of the price of a name.
        Do(call => call.Pay(Reward.Crystals((int)call.Held(Reward.Crystals(0)) - 99), "", ITEM_SHOP_COIN_SHORTAGE));
        Assert.Equal((ITEM_SHOP_COIN_SHORTAGE, 99), (await Rename("こだま"), Crystals()));
        Assert.Empty(Do(call => call.Player.Get<NameChanges>().Log));
    }

    [Fact]
    public async Task A_comment_has_one_to_thirty_decent_letters()
    {
        await Enter();
        (string Comment, int Code)[] table =
        [
            (new('あ', 30), 0), (new('あ', 31), PROFILE_NEW_COMMENT_FAILED), ("　", PROFILE_NEW_COMMENT_FAILED), ("う<b>ざい", COMMON_NGWORD),
        ];
        // The rows run in order: 30 letters are accepted, then 31, a blank and a forbidden word
        // are refused. The check below shows that the refusals left the first comment in place.
        foreach (var (comment, code) in table) Assert.Equal(code, (await Visitor.Call("/api/profile/set_comment", new { comment })).Code);
        Assert.Equal(table[0].Comment, Do(call => call.User.comment));
    }

    [Fact]
    public async Task The_appeal_card_is_another_of_her_own_members_cards()
    {
        await Enter(AccountKind.Veteran);
        var (present, member, material) = Do(call =>
        {
            var cards = new Cards(call);
            // Cards of type Weapon are the ones that can be chosen here; the rest serve as
            // material. The present leader is left out of both groups.
            var others = cards.Box.Cards.Where(card => card.Id != cards.Box.Leader)
                .ToLookup(card => cards.Kind(card).type == (int)CardType.Weapon);
            return (cards.Box.Leader, others[true].First().Id, others[false].First().Id);
        });
        // Refused are the card that is already chosen, a card of the wrong type and a number that
        // is not expected in her box.
        foreach (var refused in (int[])[present, material, 999_999]) Assert.NotEqual(0, (await Choose(refused)).Code);

        var changed = (await Choose(member)).Payload!["cardDataList"]!.AsArray();
        // The answer brings both cards that changed, the former leader first.
        Assert.Equal([present, member], changed.Select(card => (int)card!["cardDataId"]!));
        var profile = (await Visitor.Call("/api/profile/get_target_profile_data", new { targetUserId = Visitor.UserId })).Payload!;
        Assert.Equal((int)changed[1]!["cardMstId"]!, (int)profile["userData"]!["leaderCardMstId"]!);

        Task<Visitor.Reply> Choose(int cardDataId) => Visitor.Call("/api/profile/set_leader_card", new { cardDataId });
    }

    [Fact]
    public async Task Up_to_fifty_profiles_come_at_once_with_the_power_that_the_lists_show()
    {
        await Enter(AccountKind.Veteran);
        var list = (await Visitor.Call("/api/relationship/get_all_relationship_data")).Payload!;
        var rows = list["friendRelationshipDataRecordList"]!.AsArray();
        Assert.Equal(90 + 120 - 45 + 22, rows.Count);
        Assert.NotEqual(0, (await Profiles(51)).Code);
        var profiles = (await Profiles(50)).Payload!["profileData"]!.AsArray();
        // Profiles must come in the order asked for. The lists show one total, while a profile has
        // the deck's power and two job bonuses apart, which Power adds up.
        Assert.Equal(rows.Take(50).Select(row => (int)row!["totalPower"]!), profiles.Select(Power));

        Task<Visitor.Reply> Profiles(int count) => Visitor.Call("/api/profile/get_all_target_profile_data",
            new { targetUserId = rows.Take(count).Select(row => (int)row!["targetUserId"]!).ToArray() });

        static int Power(JsonNode? profile) => (int)profile!["deckData"]!["totalPower"]!
            + (int)profile["jobBonus"]!["attackBonus"]! + (int)profile["jobBonus"]!["defenceBonus"]!;
    }

    [Fact]
    public async Task A_penalty_and_a_battle_keep_her_name_as_it_is()
    {
        await Enter(AccountKind.Penalised);
        Assert.Equal(IS_PENALTY_TIME, await Rename("こだま"));
        Assert.Equal(IS_PENALTY_TIME, (await Visitor.Call("/api/profile/set_comment", new { comment = "やあ" })).Code);
        // Eight days later the penalty is over, and the same comment passes.
        await Restart(Wednesday.AddDays(8));
        Assert.Equal(0, (await Visitor.Call("/api/profile/set_comment", new { comment = "やあ" })).Code);
        // 21.1 hours is 21:06, a time at which the leader's guild battle is running.
        await EnterAt(Wednesday.Date.AddHours(21.1), AccountKind.Leader);
        Assert.Equal(SET_USER_NAME_FAILED_GVG_ACTIVE, await Rename("こだま"));
    }

    [Fact]
    public async Task A_pass_stays_the_same_for_a_day_and_never_finds_its_owner()
    {
        await Enter(AccountKind.Regular);
        var pass = await Issue();
        await Restart(Wednesday.AddHours(23));
        // Within the day, asking again gives the same number, and her own pass is refused to her
        // with a different code from an unknown one.
        Assert.Equal((pass, INPUT_RELATIONSHIP_PASS_FAILED), (await Issue(), await Use(pass)));
        await Restart(Wednesday.AddHours(25));
        // After 25 hours the old number is not found any more, while another player's pass is
        // accepted.
        Assert.Equal((NOT_FOUND_INPUT_RELATIONSHIP_PASS_DATA, 0), (await Use(pass), await Use(50_101)));

        async Task<int> Issue() => (int)(await Visitor.Call("/api/relationship/generate_pass_number")).Payload!["passNumber"]!;
        async Task<int> Use(int friendPass) => (await Visitor.Call("/api/relationship/input_pass_number", new { friendPass })).Code;
    }

    [Fact]
    public async Task One_more_fellow_follows_her_on_each_new_day()
    {
        await Enter(AccountKind.Regular);
        var before = Followers();
        await Restart(Wednesday.AddDays(3));
        // The 0.1 is 2 hours and 24 minutes, so this start falls on the same day as the one
        // before. Two restarts and three days away still bring just one follower.
        await Restart(Wednesday.AddDays(3.1));
        Assert.Equal(before + 1, Followers());

        int Followers() => Do(call => new Relations(call).Followers.Count());
    }

    [Fact]
    public async Task The_bands_of_an_event_hold_every_rank_once_and_her_own_page_has_her_in_its_middle()
    {
        await Enter(AccountKind.Veteran);
        List<JsonNode> all = [];
        // The bands are asked for from the top down, with -1 as the last, so that the rows
        // collected run through the ranks without a sort.
        foreach (var band in (int[])[1, 2, 3, 4, 5, -1])
        {
            // The number of pages is known only from the first answer; until then it is taken as
            // 1.
            for (int page = 1, pages = 1; page <= pages; page++)
            {
                var answer = await Page(band, page);
                pages = (int)answer["maxPage"]!;
                all.AddRange(answer["rankingDataList"]!.AsArray()!);
            }
        }
        Assert.Equal(Enumerable.Range(1, all.Count), all.Select(row => (int)row["rank"]!));
        // The sort is stable and keeps rows with equal points in place, so this fails only if
        // points rise somewhere on the way down.
        Assert.Equal(all.OrderByDescending(row => (int)row["point"]!), all);
        var around = (await Page(0, 1))["rankingDataList"]!.AsArray();
        // Band 0 is the page around her: 11 rows, with five before her and five after, so she is
        // at index 5.
        Assert.Equal((11, Visitor.UserId), (around.Count, (int)around[5]!["userId"]!));

        async Task<JsonNode> Page(int questRankingMstId, int page) =>
            (await Visitor.Call("/api/quest_ranking/get_ranking_data", new { questEventMstId = 1, questRankingMstId, page })).Payload!;
    }

    [Fact]
    public async Task A_band_of_many_guilds_comes_by_points_and_ids_and_a_page_out_of_range_is_the_nearest()
    {
        await Enter(AccountKind.Veteran);
        var count = Do(call =>
        {
            var guilds = new Guilds(call);
            var model = guilds.All.First(guild => guild.Rank == 2);
            // The copies differ from their model only in id and founding time. This fills several
            // pages and makes ties that only the id can settle.
            for (var i = 0; i < 110; i++) guilds.Save(model with { Id = guilds.NewId(), Founded = call.Now.DateTime });
            return guilds.All.Count(guild => guild.Rank == 2);
        });
        List<(int Points, int Id)> all = [];
        // Page 0 gives the first and 99 the last, so the six answers cover pages 1 to 6 once each
        // and can be joined below.
        foreach (var (asked, given) in ((int, int)[])[(0, 1), (2, 2), (3, 3), (4, 4), (5, 5), (99, 6)])
        {
            var answer = (await Visitor.Call("/api/ranking/guild_ranking", new { type = 1, mode = 0, rank = 2, pageNo = asked })).Payload!;
            Assert.Equal((given, 6), ((int)answer["pageNo"]!, (int)answer["maxPageNo"]!));
            all.AddRange(answer["guildRankingDataList"]!.AsArray().Select(row => ((int)row!["guildPoint"]!, (int)row["guildDataId"]!)));
        }
        // Each guild of the rank must appear on some page; one that was shown twice would push
        // another out of the count.
        Assert.Equal(count, all.Distinct().Count());
        Assert.Equal(all.OrderByDescending(row => row.Points).ThenBy(row => row.Id), all);
    }

    [Theory]
    [InlineData("profile")]
    [InlineData("relationship")]
    public async Task Every_change_of_every_relation_is_seen_from_both_sides(string path)
    {
        await Enter();
        // The order of the wishes is the order of the columns in the table below.
        string[] wishes = ["register_new", "accept", "delete", "block", "unblock"];
        // null: refused
        (string Before, string?[] After)[] table =
        [
            ("NONE", ["FOLLOW", "FOLLOW", null, "BLOCK", null]), ("FOLLOW", [null, null, "NONE", null, null]),
            ("FOLLOWED", ["FRIEND", "FRIEND", "NONE", "BLOCK", null]), ("FRIEND", [null, null, "FOLLOWED", null, null]),
            ("BLOCK", [null, null, null, null, "NONE"]),
        ];
        // Each pair of state and wish gets a fellow of its own, 5 times 5 from 101 to 125, so no
        // case starts from what another left behind.
        var next = 101;
        foreach (var (before, outcomes) in table)
        {
            foreach (var (wish, after) in wishes.Zip(outcomes))
            {
                var id = next++;
                Do(call => Tie(call, id, before));
                var reply = await Visitor.Call($"/api/{path}/{wish}_friend_request", new { targetUserId = id });
                var answered = reply.Code == 0 ? (string?)reply.Payload!["relationshipData"]!["relationship"] : null;
                // A refused wish leaves the relation as it was, so the other side is worked out
                // from before. FOLLOW is seen there as FOLLOWED; a block looks like NONE, so the
                // blocked one does not learn of it.
                var mirrored =
                    (after ?? before) switch { "FOLLOW" => "FOLLOWED", "FOLLOWED" => "FOLLOW", "FRIEND" => "FRIEND", _ => "NONE" };
                // State and wish stand on both sides only so that a failure names the case.
                Assert.Equal((before, wish, after, mirrored),
                    (before, wish, answered, Do(call => new Relations(call).DescribeTo(call.Coach(id)).relationship)));
            }
        }

        static void Tie(Call call, int id, string kind)
        {
            var relations = new Relations(call);
            // A friend is one who follows her and whom she follows, so FRIEND takes both steps.
            // NONE takes none.
            if (kind is "FOLLOWED" or "FRIEND") relations.Attract(id);
            if (kind is "FOLLOW" or "FRIEND") relations.Follow(call.Coach(id));
            if (kind is "BLOCK") relations.Block(id);
        }
    }

    async Task<int> Rename(string userName) => (await Visitor.Call("/api/profile/set_user_name", new { userName })).Code;

    long Crystals() => Do(call => call.Held(Reward.Crystals(0)));
}
