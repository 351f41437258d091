/*
 * Covers the favourite members, the love points and the card collection of a player. Choices go
 * through the same address a client uses, by way of Choose, and the outcome is read on the server
 * with Do. Favourites form a list without gaps whose first place has rules of its own, above all
 * while a guild battle holds it. The hours in the guild tests count from the midnight before the
 * starting day.
 */
using Duzoru.Data.Mst;
using Server;
using Server.Members;
using static Duzoru.Net.Common.NetErrorCode;

namespace Tests;

public class MemberTests : InTown
{
    /// <summary>
    /// An id that is refused as a favourite with the same code as 99.
    /// </summary>
    const int Graduate = 31;

    [Fact]
    public async Task Favourites_are_filled_in_order_exchanged_and_emptied_from_the_last()
    {
        await Enter(AccountKind.Regular);
        (int Member, int Order, int Reset, int Code, int[] Then)[] wishes =
        [
            (99, 2, 0, FAVORITE_MEMBER_UPDATE_FAILED, [19]),
            (Graduate, 2, 0, FAVORITE_MEMBER_UPDATE_FAILED, [19]),
            (5, 4, 0, FAVORITE_MEMBER_UPDATE_FAILED, [19]),
            (5, 3, 0, FAVORITE_MEMBER_UPDATE_FAILED, [19]),
            (19, 2, 0, FAVORITE_MEMBER_UPDATE_FAILED, [19]),
            (19, 1, 1, FAVORITE_MEMBER_UPDATE_FAILED_FOR_BEST, [19]),
            (19, 1, 0, FAVORITE_MEMBER_SAME_UPDATE_FAILED, [19]),
            (5, 2, 1, FAVORITE_MEMBER_SAME_UPDATE_FAILED, [19]),
            (5, 2, 0, 0, [19, 5]),
            (6, 3, 0, 0, [19, 5, 6]),
            (5, 2, 1, FAVORITE_MEMBER_UPDATE_FAILED, [19, 5, 6]),
            (6, 1, 0, 0, [6, 5, 19]),
            (19, 3, 1, 0, [6, 5]),
        ];
        // Each wish starts from the list the one before it left, so the rows can't be reordered. A
        // place can be filled only when those before it are, there are three, and only the last
        // filled one can be emptied. Choosing 6 for the first place of [19, 5, 6] exchanges the
        // two and gives [6, 5, 19].
        foreach (var wish in wishes)
        {
            Assert.Equal(wish.Code, await Choose(wish.Member, wish.Order, wish.Reset));
            // A refused wish has to leave the list as it was, so this is checked after failures
            // too.
            Assert.Equal(wish.Then, Do(call => call.User.Favorites()));
        }

        // the only card of a favourite is protected, one of several is not
        Assert.Equal([5], Do(call => new Server.Cards.Cards(call).Box.Cards
            .Where(card => card.IsProtected && card.CardMstId / 10 % 100 is 5 or 6).Select(card => card.CardMstId / 10 % 100).ToArray()));

        // The tutorial's address must not overturn favourites that were already chosen.
        await Visitor.Call("/api/tutorial/set_favorite_member", new { qiraMemberMstId = 5 });
        Assert.Equal([6, 5], Do(call => call.User.Favorites()));
    }

    /// <summary>
    /// 21.1 is 21:06 on the starting day, and 28.5 is 04:30 on the morning after.
    /// </summary>
    [Theory]
    [InlineData(21.1, SET_FAVORITE_MEMBER_FAILED_GVG_ACTIVE)]
    [InlineData(28.5, SET_FAVORITE_MEMBER_FAILED_MAIN_GVG_MATCHING)]
    public async Task The_first_place_stands_still_for_the_guild_also_in_an_exchange(double hour, int code)
    {
        await Enter(AccountKind.Veteran);
        Clock.Advance(Wednesday.Date.AddHours(hour) - Wednesday);
        Assert.Equal(code, await Choose(2, 1));
        // Putting the first favourite in the second place would move another into the first, so it
        // is refused as well. The next wish leaves the first place alone and passes.
        Assert.Equal(code, await Choose(19, 2));
        Assert.Equal(0, await Choose(2, 2));
    }

    [Fact]
    public async Task A_guild_that_was_founded_today_has_no_battle_to_hold_the_first_place()
    {
        await Enter(AccountKind.Regular);
        Assert.Equal(0, (await Visitor.Call("/api/guild/create_guild", new { guildName = "こもれび", guildDescription = "どうぞ" })).Code);
        // The same time of day at which a member of an older guild is refused above.
        Clock.Advance(Wednesday.Date.AddHours(21.1) - Wednesday);
        Assert.Equal(0, await Choose(2, 1));
    }

    [Fact]
    public async Task Love_rises_by_several_levels_and_each_reward_comes_once_for_a_member()
    {
        await Enter();
        // Ten steps lead from level 1 to 11, so this sum and 3 more must leave exactly 3 over.
        var toEleven = Do(call => call.Master.Rows<LovePointLevelUpMstRecord>().Take(10).Sum(row => row.levelUpExp));
        Assert.Equal((new Standing(1, 0), new Standing(11, 3)), Do(call => new Love(call).Add(19, toEleven + 3)));
        Assert.Equal(2, PresentsFor("親密度"));

        // The largest int must neither overflow nor leave a rest: the level stops at 50 with 0
        // points. The rewards then number ten in all, with the two from before, and the further
        // 500 points add none.
        Assert.Equal(new Standing(50, 0), Do(call => new Love(call).Add(19, int.MaxValue).After));
        Do(call => new Love(call).Add(19, 500));
        Assert.Equal(10, PresentsFor("親密度"));
        Assert.Equal(196, (int)(await Visitor.Call("/api/job/get_job_bonus")).Payload!["lovePointBonus"]!["hpBonus"]!);
    }

    [Fact]
    public async Task A_card_stays_in_the_collection_when_it_is_gone_and_a_present_is_not_in_it_yet()
    {
        await Enter();
        Do(call =>
        {
            var cards = new Server.Cards.Cards(call);
            // The card is given and taken again at once, so only the memory of it can bring 3190
            // into the list. 3191 waits as a present and must be missing.
            cards.Take([cards.Give(3190)]);
            new Presents(call).Send(Reward.Card(3191), "");
        });
        await Restart();
        var hers = (await Visitor.Call("/api/collection/get_collection_data", new { qiraMemberMstId = 19 }))
            .Payload!["collectionDataList"]!;
        Assert.Equal([1190, 2190, 3190], hers.AsArray().Select(row => (int)row!["objectId"]!).Order());
    }

    /// <summary>
    /// The parameters' names become the fields of the request, so renaming one changes what is
    /// sent.
    /// </summary>
    async Task<int> Choose(int qiraMemberMstId, int favoriteOrder, int isReset = 0) =>
        (await Visitor.Call("/api/favorite_member/set_favorite_member", new { qiraMemberMstId, favoriteOrder, isReset })).Code;

    int PresentsFor(string word) => Do(call => new Presents(call).Waiting.Count(present => present.comment!.Contains(word)));
}
