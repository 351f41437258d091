/*
 * Checks the town that a server is filled with: its fellows, the prepared accounts, the guilds and
 * their battle slots. Each test enters a world through InTown and looks at it inside Do, which
 * runs the rules as one call of the player's. AssertLegal holds the deck rules that fellows and
 * prepared accounts have to meet alike. Where a test restarts first, it sees what was saved and
 * not what was just made.
 */
using Duzoru.Data.Guild;
using Duzoru.Data.Mst;
using Server;
using Server.Cards;
using Server.Config;

namespace Tests;

public class FellowTests : InTown
{
    [Fact]
    public async Task Every_fellow_could_be_a_player()
    {
        await Enter();
        Do(call =>
        {
            // Distinct names are counted, so among 300 fellows a single shared name would give
            // 299.
            Assert.Equal(300, call.Fellows.DistinctBy(coach => coach.Name).Count());
            Assert.All(call.Fellows, coach =>
            {
                AssertLegal(call, coach);
                Assert.InRange(coach.Id, 1, 999);
                Assert.Equal(TextFault.None, call.FaultOf(coach.Name, GameRules.User.userNameNum));
                Assert.Equal(TextFault.None, call.FaultOf(coach.User.comment, GameRules.User.userCommentNum));
                Assert.Contains(coach.Deck.Main, card => card.CardMstId == coach.LeaderCardMstId);
                Assert.All(coach.Fellow!.Row.Favorites, id => Assert.False(call.Master.Row<QiraMemberMstRecord>(id).isDeleted));
                Assert.True(coach.LastAccess <= Wednesday);
            });
        });
    }

    /// <summary>
    /// The numbers are the level, the cards in the box and the members of the guild, with 0 for an
    /// account that has none.
    /// </summary>
    [Theory]
    [InlineData(AccountKind.Regular, 30, 60, 0)]
    [InlineData(AccountKind.Penalised, 30, 60, 0)]
    [InlineData(AccountKind.Veteran, 110, 300, 16)]
    [InlineData(AccountKind.Leader, 80, 150, 14)]
    public async Task A_prepared_account_is_legal_and_is_made_once(AccountKind kind, int level, int cards, int guildMates)
    {
        await Enter(kind);
        // The second start opens the same data folder. Were the account prepared again, the cards
        // or guild members would outnumber the row's figures.
        await Restart();
        Do(call =>
        {
            var me = call.Me;
            Assert.Equal((level, cards, guildMates), (me.Level, new Cards(call).Box.Cards.Count, me.Guild?.Members.Count ?? 0));
            Assert.Equal(kind == AccountKind.Leader, me.Guild?.MasterId == me.Id);
            Assert.Equal(kind == AccountKind.Penalised, call.IsPenalised);
            // Looks at the same world a week later without moving the clock: by then a penalty has
            // run out.
            Assert.False(call.At(Wednesday.AddDays(7)).IsPenalised);
            AssertLegal(call, me);
            Assert.All(new Cards(call).All, card => Assert.InRange(card.level, 1, card.maxLevel));
        });
    }

    [Fact]
    public async Task Guilds_have_a_master_and_opponents_and_nobody_is_in_two()
    {
        await Enter();
        Do(call =>
        {
            var guilds = new Guilds(call);
            Assert.All(guilds.All, guild =>
            {
                Assert.InRange(guild.Members.Count, 4, Guild.MostMembers);
                Assert.Single(guild.Members, member => member.Role == GuildRoleMstEnum.Master);
                // Slots is a set of bits, one for each battle slot, and a guild holds two of them.
                Assert.Equal(2, BattleSlot.In(guild.Slots).Count());
            });
            // With at least four guilds in a slot, a guild that fights there has others to be
            // matched with.
            Assert.All(BattleSlot.All, slot => Assert.True(guilds.All.Count(guild => (guild.Slots & slot.Bit) != 0) >= 4));
        });

        var mover = Do(call => new Guilds(call).Find(3)!.Members[^1].UserId);
        Do(call => new Guilds(call).Admit(new Guilds(call).Find(20)!, mover));
        await Restart();
        Do(call =>
        {
            Assert.Equal(20, call.Coach(mover).Guild!.Id);
            Assert.Single(new Guilds(call).All, guild => guild.Member(mover) != null);
            // Of the register only the guild that was left and the one that was joined count as
            // changed.
            Assert.Equal([3, 20], call.World.Shared<GuildRegister>().Changed.Keys.Order());
        });
    }

    [Fact]
    public async Task The_same_seed_and_hour_give_the_same_town()
    {
        // Enter makes a new data folder each time, so two looks share nothing but the seed and the
        // unmoved clock.
        async Task<string> Look(int seed)
        {
            await Enter(seed: seed);
            return Do(call => string.Join(' ', call.Fellows.Select(coach =>
                (coach.IsOnline, coach.LastAccess, coach.Fellow!.Effort(call, "event", call.Calendar.Monday, Wednesday)))));
        }

        var town = await Look(1);
        Assert.Equal(town, await Look(1));
        Assert.NotEqual(town, await Look(2));
        Do(call => Assert.All(Enumerable.Range(0, 24).Select(hour => call.At(Wednesday.AddHours(hour))),
            then => Assert.InRange(then.Fellows.Count(coach => coach.IsOnline), 8, 200)));
    }

    /// <summary>
    /// The limits come from the coach's level: the places of the main deck, and the cost in the row
    /// for that level.
    /// </summary>
    static void AssertLegal(Call call, Coach coach)
    {
        var (deck, row) = (coach.Deck, call.Master.Row<UserLevelupMstRecord>(coach.Level));
        Assert.InRange(deck.Main.Count, 1, Levels.DeckPlaces(coach.Level));
        Assert.InRange(deck.MainKinds.Sum(kind => kind.cost), 1, row.maxDeckCost);
        Assert.Distinct(deck.Main.Concat(deck.Sub).Select(card => deck.Kind(card).uid));
        Assert.All(deck.Main.Concat(deck.Sub), card => Assert.True(deck.Kind(card).qira > 0));
        // The sub deck is measured team by team. Each team may reach maxDeckCost by itself, so the
        // whole sub deck may cost more than that.
        Assert.All(deck.Sub.Select(deck.Kind).GroupBy(kind => kind.team), team =>
        {
            Assert.True(team.Count() <= row.maxTeamSubDeckCardNum);
            Assert.True(team.Sum(kind => kind.cost) <= row.maxDeckCost);
        });
    }
}
