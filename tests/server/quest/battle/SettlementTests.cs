/*
 * Follows battles past their end, to what the player is paid and told: experience, love, chests,
 * event points, ranking prizes, medals and the words after a defeat. Begin starts a stage over the
 * HTTP API, Win or Lose ends it straight through the referee without a fight, and Result asks for
 * the settlement by the id that Begin returned. Restart and Clock.Advance move time between these
 * steps, to show which moment a rate or a week is taken from. Belongings and Sum turn all she owns
 * into totals that can be compared.
 */
using Duzoru.Config;
using Duzoru.Config.QuestBattle;
using Duzoru.Config.QuestMenu;
using Duzoru.Data.Mst;
using Duzoru.Net.Http.QuestBattle;
using Server;
using Server.Cards;
using Server.Config;
using Server.Decks;
using Server.Members;
using Server.Quest;
using Server.QuestBattle;
using Server.Social;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Tests;

public class SettlementTests : InQuests
{
    const int FestivalStage = 3011, Headband = 21;

    [Fact]
    public async Task What_she_has_gained_is_what_the_results_say_whatever_is_repeated_or_full()
    {
        await Enter(AccountKind.Regular);
        // Fills her box with as many cards as it has room for, so that cards won later can't go
        // there; Belongings therefore counts the quest's presents too.
        Do(call => call.Grant(Reward.Card(1010, call.RoomFor(Reward.Card(1010))), ""));
        for (var round = 0; round < 12; round++)
        {
            // Rounds 0 to 6 play stage 16 and the rest stage 17. Round 8, for example, is the
            // second win of stage 17.
            var (stageId, before) = (16 + round / 7, Do(Belongings));
            var id = await Begin(stageId);
            Win();
            if (round % 3 == 0) await Restart();
            // Neither retiring after the win nor asking for the result twice may change or pay
            // anything again.
            Do(call => BattleRoom.Run(call, referee => referee.Retire()));
            var result = await Result(id);
            Assert.Equivalent(result, await Result(id));

            // All that the result names, and the entry of the stage's sheet for this win: the
            // third win takes the entry at index 2. Past the sheet's end Skip and Take give
            // nothing.
            Reward[] told =
            [
                Reward.Gold(result.moneyTotal),
                .. result.enemyReward!.Select(chest => new Reward(chest.objectType, chest.objectId, chest.num)),
                .. result.stageReward!.Select(first => new Reward(first.objectType, first.objectId, first.num)),
                .. Do(call => call.Atlas.Stage(stageId).Sheet.Skip(result.clearCountAfter - 1).Take(1).ToArray()),
            ];
            Assert.Equal((1, round % 7 + 1, round % 7 == 0), (result.result, result.clearCountAfter, result.stageReward!.Length > 0));
            Assert.Equal(Sum([.. before, .. told]), Sum(Do(Belongings)));
        }
    }

    [Fact]
    public async Task A_win_of_the_leader_brings_every_level_at_the_rates_of_its_start()
    {
        await Enter(AccountKind.Leader);
        // The boost is dated 29 minutes before Wednesday, and two more minutes pass before the
        // win, by which time it is over half an hour old. Its bonus must be paid all the same,
        // because the start decides.
        Do(call => new Boosts(call.At(Wednesday.AddMinutes(-29))).Start(call.Master.Row<ItemMstRecord>(Headband)));
        var id = await Begin(35);
        Clock.Advance(TimeSpan.FromMinutes(2));
        Win();
        var result = await Result(id);
        Assert.Equal((150, 330, 100, 1100, 80, 19), (result.expBonus, result.expTotal, result.jobExpBonus, result.jobExpTotal,
            result.levelBefore, result.jobLevelBefore));
        Assert.Equal((81, 320, 20, true),
            Do(call => (call.User.level, call.User.exp, new Server.Rings.Rings(call).Worn.Level, new Stamina(call).IsFull)));
        Assert.Equal([(80, 21), (40, 21)], result.lovePointRewardList!.Select(love => (love.lovePointExp, love.lovePointLevelAfter)));
        Assert.InRange(result.orvendData!.point, 110, 132);
        // An ordinary stage brings no event score.
        Assert.Null(result.rankingEvent);
    }

    [Fact]
    public async Task A_boost_multiplies_what_a_campaign_brings()
    {
        await Enter(AccountKind.Leader);
        await Restart(new DateTime(2030, 1, 17, 19, 0, 0));
        Do(call => new Boosts(call).Start(call.Master.Row<ItemMstRecord>(Headband)));
        var id = await Begin(35);
        Win();
        // Twice the 150 that the same stage and headband bring in the test above, where no
        // campaign is on.
        Assert.Equal(300, (await Result(id)).expBonus);
    }

    [Fact]
    public async Task A_win_brings_the_love_that_its_start_has_promised()
    {
        await Enter(AccountKind.Leader);
        // Makes a member from her own quest deck a favorite, so that at least one slot counts.
        Do(call => call.User.favoriteQiraMember3 = new Decks(call).Lineup(new Decks(call).ForQuests).MainKinds.First().qira);
        var promised = Do(PromisedLove);
        var id = await Begin(35);
        Win();
        // Without this check a promise of 0 would match a bonus of 0 and prove nothing.
        Assert.InRange(promised, 1, 100);
        Assert.Equal(promised, (await Result(id)).lovePointFavoriteMemberBonus);
    }

    [Fact]
    public async Task Points_pay_each_threshold_once_and_count_for_the_week_of_the_start()
    {
        await Enter(AccountKind.Leader);
        var sunday = new DateTime(2030, 1, 20, 23, 55, 0);
        await Restart(sunday);
        // How many she owns of one thing, presents from quests included; 0 if there are none.
        int Prizes(int type, int id) => Sum(Do(Belongings)).GetValueOrDefault(((ObjectType)type, id));
        var top = Prizes(2, 9405);

        // the player's win leads exactly to the threshold of 100,000
        Do(call => new Quests(call).AddPoints(1, 94_930 - new Quests(call).Points(1)));
        var first = await Begin(FestivalStage);
        Win();
        var score = (await Result(first)).rankingEvent!;
        // 800 for the stage, 50 for each of four partners, 300 for haste, and for her deck 2.9 times as much again
        Assert.Equal((94_930, 60, 290, 5_070), (score.beforePoint, score.time, score.seriesBonusRatio, score.totalPoint));
        Assert.Equal(top + 1, Prizes(2, 9405));

        Do(call => new Quests(call).AddPoints(1, 149_999 - score.afterPoint));
        var crystals = Prizes(14, 0);
        var second = await Begin(FestivalStage);
        // Begun at 23:55 on Sunday and won at 00:01 on Monday. The points still count for the old
        // week, where they cross the next threshold for 50 crystals, while the new week stands at
        // 0. The prize for 100,000 isn't paid again.
        Clock.Advance(TimeSpan.FromMinutes(6));
        Win();
        Assert.Equal(149_999, (await Result(second)).rankingEvent!.beforePoint);
        Assert.Equal((top + 1, crystals + 50, 0), (Prizes(2, 9405), Prizes(14, 0), Do(call => new Quests(call).Points(1))));
    }

    [Theory]
    [InlineData(9_999_999, 1, new[] { 2, 4220 })]
    [InlineData(10, 200, new[] { 11 })]
    public async Task An_event_that_is_over_pays_her_place_once_however_long_she_was_away(int points, int leastRank, int[] prizes)
    {
        await Enter(AccountKind.Regular);
        Do(call => new Quests(call).AddPoints(1, points));
        // Her rank one minute before Monday. The prizes are paid by this place, so it is noted
        // while the event still runs.
        var lastSeen = Do(call => new EventRanking(call.At(new(2030, 1, 20, 23, 59, 0)), call.Master.Row<QuestEventMstRecord>(1))
            .Places.Find(place => place.Coach.Id == call.UserId)!.Rank);
        Assert.InRange(lastSeen, leastRank, leastRank + 100);
        // The present's comment names the rank, so this finds what was paid for that place alone.
        int[] Paid(int rank) => Do(call => new Presents(call).Waiting.Where(present => present.comment == $"こだま祭 {rank}位の報酬")
            .Select(present => present.objectId).Reverse().ToArray());

        // A minute before noon on Monday nothing has been paid yet.
        await Restart(new DateTime(2030, 1, 21, 11, 59, 0));
        Assert.Empty(Paid(lastSeen));
        await Restart(new DateTime(2030, 4, 1));
        Assert.Equal(prizes, Paid(lastSeen));

        // the clock was ahead, and the player goes on: what has been paid counts
        await Restart(Wednesday);
        Do(call => new Quests(call).AddPoints(1, 9_999_999));
        await Restart(new DateTime(2030, 4, 2));
        // In the first row a first place that was already paid isn't paid again. In the second row
        // she had been paid [11] for a lower place and now gets the prizes of the first.
        Assert.Equal([2, 4220], Paid(1));
    }

    [Theory, InlineData(true), InlineData(false)]
    public async Task Helping_a_friend_or_a_guild_mate_brings_medals_up_to_the_days_limit(bool isFriend)
    {
        await Enter(AccountKind.Veteran);
        var earned = new List<(int, int, int)>();
        for (var i = 0; i < 2; i++)
        {
            Clock.Advance(TimeSpan.FromMinutes(5));
            // A friend from her own guild is passed over in the friend's case, so that the medals
            // can't come from the guild.
            var room = Do(call => new QuestRooms(call).Listed.First(room => room.Stage.IsStory && (isFriend
                ? new Company(call).Follows(room.Host.Id) && room.Host.Guild != call.Me.Guild
                : room.Host.Guild == call.Me.Guild)));
            var joined = await Ask<QuestBattleJoinStageRes>(QuestBattleApi.JoinStageUrl, new { questDataId = room.Id });
            Win();
            var result = await Result(joined.getInfoRes!.questData!.questDataId);
            earned.Add((result.stageJoinReward![0].objectId, result.stageJoinReward[0].num, result.leftFriendMedalNum));
        }
        // The first help brings five of item 8 and uses up the day's limit; the second brings two
        // of item 4 instead. Friends and guild mates give the same.
        Assert.Equal([(8, 5, 0), (4, 2, 0)], earned);
        Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(GameRules.Quest.maxMedalNumEachDay, Do(call => new FriendMedals(call).Left));
    }

    [Fact]
    public async Task After_a_defeat_the_guide_says_what_it_was()
    {
        await Enter(AccountKind.Regular);
        // Each line changes one thing. She never sang; she sang and the time ran out; she sang and
        // lost with everybody standing; she sang and all fell; and the last adds a deck without
        // cards, where the guide speaks of healing.
        Assert.Contains("タップ", await Lose((battle, _) => Fell(battle)), StringComparison.Ordinal);
        Assert.Contains("時間切れ", await Lose((battle, now) => Sang(battle, now), QuestBattleResultType.Outtime), StringComparison.Ordinal);
        Assert.Contains("勇気", await Lose((battle, now) => Sang(battle, now)), StringComparison.Ordinal);
        Assert.Contains("育てて", await Lose((battle, now) => Fell(Sang(battle, now))), StringComparison.Ordinal);
        Assert.Contains("回復", await Lose((battle, now) => Fell(Sang(battle, now)).Player.Cards.Clear()), StringComparison.Ordinal);

        async Task<string> Lose(Action<Battle, DateTime> befall, QuestBattleResultType result = QuestBattleResultType.Lose)
        {
            var id = await Begin(16);
            // The battle is altered and ended within one Run, so no second passes in between that
            // could undo what befell it.
            Do(call => BattleRoom.Run(call, referee =>
            {
                befall(referee.Battle, call.Now.DateTime);
                referee.End(result);
            }));
            return (await Result(id)).comfort!;
        }

        static Battle Sang(Battle battle, DateTime now)
        {
            battle.Player.LastAct = now;
            return battle;
        }

        static Battle Fell(Battle battle)
        {
            battle.Party.ForEach(singer => singer.Hp = 0);
            return battle;
        }
    }

    [Fact]
    public void An_event_with_points_has_rising_thresholds_one_loop_and_a_reward_for_each()
    {
        const int point = 2, loop = 3;
        var master = new Master(Path.Combine(Running.Repository, "content"));
        var prizes = master.Rows<QuestRankingRewardMstRecord>().ToLookup(prize => prize.questRankingMstId);
        Assert.All(master.Rows<QuestRankingMstRecord>().GroupBy(row => row.questEventMstId), rows =>
        {
            var thresholds = rows.Where(row => row.type == point).Select(row => row.value).ToArray();
            // Compares the rows as they stand in the content, so they must be in rising order
            // there, with no value twice.
            Assert.Equal(thresholds.Distinct().Order(), thresholds);
            Assert.Single(rows, row => row is { type: loop, value: > 0 });
            // Single fails both for a threshold without a prize and for one with two.
            Assert.All(rows.Where(row => row.type is point or loop), row => Assert.Single(prizes[row.questRankingMstId]));
        });
    }

    /// All that can be counted, in her pockets or as a quest's present.
    static Reward[] Belongings(Call call) =>
    [
        Reward.Gold(call.User.money),
        Reward.Crystals(call.Held(Reward.Crystals(0))),
        .. new Server.Items.Stock(call).All.Select(item => Reward.Item(item.itemMstId, item.num)),
        .. new Cards(call).Box.Cards.Select(card => Reward.Card(card.CardMstId)),
        .. new Presents(call).Waiting.Where(present => present.comment == "クエストの報酬")
            .Select(present => new Reward(present.objectType, present.objectId, present.num)),
    ];

    /// As the start's popup counts it, from the deck's slots.
    static int PromisedLove(Call call)
    {
        // Each matching slot counts: with three of them the promise is three times
        // LovePercentForACard.
        var (cards, favorites) = (new Cards(call), call.User.Favorites().ToArray());
        return QuestMenuConfig.LovePercentForACard * Decks.SlotsOf(new Decks(call).ForQuests)
            .Count(slot => favorites.Contains(cards.Kind(cards.Find(slot.cardDataId)!).qira));
    }

    /// The rare kinds are the plain ones in a finer wrapping.
    static SortedDictionary<(ObjectType, int), int> Sum(Reward[] things) => new(things
        .GroupBy(thing => (thing.Type is ObjectType.RareItem or ObjectType.RareCard ? thing.Type - 10 : thing.Type, thing.Id))
        .ToDictionary(same => same.Key, same => same.Sum(thing => thing.Number)));

    /// <summary>
    /// Stamina is filled first, so that a test can start as many stages as it likes. The
    /// parameter's name is also the name of the field sent in the request, so renaming it changes
    /// the request; the same holds for Result.
    /// </summary>
    async Task<int> Begin(int questStageMstId)
    {
        Do(call => new Stamina(call).Fill());
        return (await Ask<QuestBattleInitializeStageRes>(QuestBattleApi.InitializeStageUrl, new { questStageMstId }))
            .questRoomData!.questDataId;
    }

    void Win() => Do(call => BattleRoom.Run(call, referee => referee.Win()));

    Task<GetResultRes> Result(int questDataId) => Ask<GetResultRes>(GetResultUrl, new { questDataId });
}
