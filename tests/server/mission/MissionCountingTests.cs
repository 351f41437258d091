/*
 * Plays real actions on the server and checks that the mission counters moved by the right amount.
 * Each test enters as a player, calls the addresses a client would call, and then compares Counts
 * for the deeds concerned. Quests are started through their address and won through BattleRoom, as
 * no battle is played out here.
 */
using Duzoru.Net.Http.QuestBattle;
using Server;
using Server.Lottery;
using Server.Mission;
using Server.QuestBattle;

namespace Tests;

/// Features know no mission, so nothing but their real calls shows that each still announces what is counted.
public class MissionCountingTests : InQuests
{
    [Fact]
    public async Task A_won_quest_counts_as_a_quest_a_boss_a_step_of_the_story_and_a_level()
    {
        await Enter();
        await Ask<QuestBattleInitializeStageRes>(QuestBattleApi.InitializeStageUrl, new { questStageMstId = 1 });
        Do(call => BattleRoom.Run(call, referee => referee.Win()));
        Assert.Equal([1, 1, 1, 0], Counts(Deed.QuestCleared, Deed.BossBeaten, Deed.StoryStageCleared, Deed.FestivalQuestCleared));
        // This count is the level itself and not the number of times she rose, so it is compared
        // with the user's own.
        Assert.Equal([Do(call => call.User.level)], Counts(Deed.LevelReached));
    }

    [Fact]
    public async Task A_follow_and_a_saved_deck_count_and_refused_ones_do_not()
    {
        await Enter();
        var fellow = Do(call => call.Fellows.First().Id);
        // The second request repeats the first and the third names nobody, so only one of the
        // three may count. The deck below is tried with one card she can use and one that doesn't
        // exist.
        foreach (var targetUserId in (int[])[fellow, fellow, -1])
            await Visitor.Call("/api/relationship/register_new_friend_request", new { targetUserId });
        foreach (var card in (int[])[13, -1])
            await Visitor.Call("/api/deck/update_deck_card_data", new { deckDataId = 1, cardDataIds = new[] { card } });
        Assert.Equal([1, 1], Counts(Deed.Followed, Deed.DeckSaved));
    }

    [Fact]
    public async Task Each_card_of_the_lottery_counts()
    {
        await Enter(AccountKind.Veteran);
        // A prepared account may have drawn before, so only the difference tells.
        var before = Counts(Deed.Drew)[0];
        // An offer of ten cards without tickets and without a limit, so that one call must add ten
        // to the count and not one.
        var ten = Do(call => Offer.Running(call)
            .First(offer => offer is { TakesTickets: false, Row: { repeatCount: 10, limitedCount: 0 } }));
        var reply = await Visitor.Call("/api/gacha/gacha_exec",
            new { gachaMstId = ten.Id, ten.Row.gachaType, qiraMemberMstId = ten.Member });
        Assert.Equal((0, before + 10), (reply.Code, Counts(Deed.Drew)[0]));
    }

    [Fact]
    public async Task Only_the_festivals_quests_count_as_its_help_and_room_for_cards_as_shopping()
    {
        await Enter();
        // The room for cards is paid with these.
        Do(call => call.Grant(Reward.Crystals(50), ""));
        await Visitor.Call("/api/item_shop/expand_max_card_num");
        // Both stages are won, but the festival's count must end at 1.
        foreach (var questStageMstId in (int[])[3021, 3011])
        {
            await Ask<QuestBattleInitializeStageRes>(QuestBattleApi.InitializeStageUrl, new { questStageMstId });
            Do(call => BattleRoom.Run(call, referee => referee.Win()));
        }
        Assert.Equal([1, 1], Counts(Deed.FestivalQuestCleared, Deed.Bought));
    }

    /// <summary>
    /// Reads the first chain of each kind and returns the counts in the order asked for. A kind
    /// that no chain counts fails with its name, since otherwise a missing mission would look like
    /// a missing announcement.
    /// </summary>
    int[] Counts(params Deed[] kinds) => Do(call =>
    {
        var missions = new Missions(call);
        Assert.All(kinds, kind => Assert.True(missions.Chains.ByKind[kind].Any(), $"no mission counts {kind}"));
        return kinds.Select(kind => missions.RowOf(missions.Chains.ByKind[kind].First()).count).ToArray();
    });
}
