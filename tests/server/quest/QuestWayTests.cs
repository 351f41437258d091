/*
 * Tests the player's way through the quests: which stages are open, what they cost, and what she
 * is told about them. Most tests compare what the lists show, read through Ask and Stages, with
 * what Admission does when she enters. Enter picks an account with a given past, and Restart moves
 * the server to another date where a rule depends on the day or week. Clear stands for a battle
 * won and throws a Refusal if the stage is closed to her.
 */
using Server;
using Server.Config;
using Server.Quest;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Tests;

public sealed class QuestWayTests : InQuests
{
    [Fact]
    public async Task A_new_player_walks_all_maps_and_is_told_everything_once()
    {
        await Enter();
        List<string> told = [];
        HashSet<int> cleared = [];
        for (var isNew = true; isNew;)
        {
            // The map is asked for before the loop may end, so that news from the very last clear
            // is heard too.
            var maps = await Ask<GetAreaMapRes>(GetAreaMapUrl);
            int[] opened =
                [maps.effectList!.newQuestMapMstId, maps.effectList.hardOpenQuestMapMstId, maps.effectList.extraOpenQuestMapMstId];
            told.AddRange(opened.Where(id => id != 0).Select(id => $"map {id} after {cleared.Count}"));
            var area = maps.mapList!.SelectMany(map => map.areaList!).FirstOrDefault(area => area.clearCount < area.totalCount);
            // When no area is left to finish, isNew turns false, and continue then ends the loop
            // through its condition.
            if (!(isNew = area != null)) continue;

            var list = await Stages(area!.questAreaMstId);
            if (list.isQuestStory) told.Add($"area {area.questAreaMstId}");
            if (list.targetStageMstId != 0) told.Add($"stage {list.targetStageMstId}");
            // Single demands that exactly one stage of the area is still without a clear, so the
            // list may not show her any further ahead.
            var next = list.stageList!.Single(stage => stage.questAreaMstId == area.questAreaMstId && stage.clearCount == 0);
            // A stage that comes up twice fails here. Without this, a clear that was not recorded
            // would keep the loop running for ever.
            Assert.True(cleared.Add(next.questStageMstId));
            Clear(next.questStageMstId);
        }

        Assert.Equal(35 + 35 + 20, cleared.Count);
        // The numbers count the stages cleared before the map was asked for. News that was told
        // twice would add an entry and break the match.
        Assert.Equal(["map 2 after 20", "map 11 after 20", "map 12 after 35", "map 21 after 55"], told.Where(word => word[0] == 'm'));
        // Each of the first seven areas is announced once, followed by its last stage: area 3 goes
        // with stage 5 * 3 = 15.
        Assert.Equal(Enumerable.Range(1, 7).SelectMany(area => new[] { $"area {area}", $"stage {5 * area}" }),
            told.Where(w => w[0] != 'm'));
    }

    /// <summary>
    /// The full cost is 7. The cases sit on the edges of the campaign: 17:59 is before it, 18:00
    /// and 23:59 are within it, and midnight is past it.
    /// </summary>
    [Theory]
    [InlineData(16, 17, 59, 7)] // Wednesday, before its campaign
    [InlineData(16, 18, 0, 3)]
    [InlineData(16, 23, 59, 3)]
    [InlineData(17, 0, 0, 7)]
    [InlineData(17, 19, 0, 7)] // a campaign of another kind
    [InlineData(20, 12, 30, 0)]
    public async Task The_start_takes_what_the_list_shows(int day, int hour, int minute, int cost)
    {
        await Enter(AccountKind.Regular);
        await Restart(new(2030, 1, day, hour, minute, 0));
        var campaign = (await Stages(4)).campaignList!.SingleOrDefault();

        // This is the client's own method for the text on the screen. The charge measured below
        // has to agree with it.
        Assert.Equal($"{cost}", Duzoru.Config.QuestMenu.QuestMenuConfig.GetStaminaValueText(campaign, 7));
        Assert.Equal(cost, Do(call =>
        {
            // Both readings are taken within one call, at one moment, so stamina that recovers
            // with time can't blur the difference.
            var before = new Stamina(call).Left;
            new Admission(call).Enter(16, power: 0);
            return before - new Stamina(call).Left;
        }));
    }

    [Fact]
    public async Task Of_the_tower_only_her_next_floor_is_new()
    {
        await Enter(AccountKind.Regular);
        var floors = (await Stages(GameRules.Quest.towerQuestAreaMstId)).stageList!.Select(floor => (StageStatus)floor.stageStatus);
        // The account has two floors behind it. The third is new, and the fourth is listed without
        // being marked as new.
        Assert.Equal([StageStatus.Clear, StageStatus.Clear, StageStatus.New, StageStatus.None], floors.Take(4));
    }

    /// <summary>
    /// She has no stamina here, so 13010 means that all other checks were passed. Stage 3313 turns
    /// away a power of 17,999 with 13015 but lets 18,000 get as far as the stamina, and 3311 does
    /// the same between levels 9 and 10.
    /// </summary>
    [Theory]
    [InlineData(17, 99_999, 13015)] // behind a stage that isn't cleared
    [InlineData(3111, 99_999, 13015)] // not on Wednesdays
    [InlineData(3051, 99_999, 13015)] // ended last week
    [InlineData(3211, 99_999, 12074)] // no key was used
    [InlineData(3314, 99_999, 13015)] // two floors up
    [InlineData(3313, 17_999, 13015)]
    [InlineData(3313, 18_000, 13010)]
    [InlineData(3311, 99_999, 11351, 9)]
    [InlineData(3311, 99_999, 13010, 10)]
    [InlineData(16, 0, 13010)]
    public async Task Stamina_is_the_last_reason_to_turn_her_away(int stage, int power, int code, int level = 30)
    {
        await Enter(AccountKind.Regular);
        Do(call =>
        {
            call.User.level = level;
            new Stamina(call).Spend(new Stamina(call).Left);
        });
        Assert.Equal(code, Assert.Throws<Refusal>(() => Do(call => new Admission(call).Enter(stage, power))).Code);
    }

    [Fact]
    public async Task A_band_clears_and_points_hold_for_their_week()
    {
        await Enter(AccountKind.Regular);
        Assert.True((await Stages(304)).questRankingEventInfo!.isPopupView);
        // The first clear in a band settles her choice for the week. From then on the popup stays
        // away and the other band's stage is refused.
        Clear(3031);
        Do(call => new Quests(call).AddPoints(3, 500));

        var other = (await Stages(304)).questRankingEventInfo!;
        Assert.Equal((3, false), (other.choiceQuestEventMstId, other.isPopupView));
        Assert.Throws<Refusal>(() => Clear(3041));
        // The cleared stage and the one that it opened.
        Assert.Equal(2, (await Stages(303)).stageList!.Length);

        await Restart(new(2030, 1, 21));
        Assert.Equal(0, Assert.Single((await Stages(303)).stageList!).clearCount);
        // In the new week the points start from 0, but last week's 500 can still be read by a call
        // that is set back to Wednesday.
        Assert.Equal((0, 500), Do(call => (new Quests(call).Points(3), new Quests(call.At(Wednesday)).Points(3))));
        // Passes by not throwing: the choice is free again in the new week.
        Clear(3041);
    }

    [Fact]
    public async Task A_key_opens_once_and_runs_out()
    {
        await Enter(AccountKind.Regular);
        Assert.Throws<Refusal>(() => Do(call => new KeyQuests(call).Open(322)));
        Assert.Equal(1, (await Ask<SetOpenItemQuestAreaRes>(SetOpenItemQuestAreaUrl, new { questAreaMstId = 321 })).itemData!.num);
        // The area is open already. This refusal may not use up a key, or there would be none for
        // the second opening below.
        Assert.Throws<Refusal>(() => Do(call => new KeyQuests(call).Open(321)));
        // The same stage is refused with 12074 when no key was used.
        Clear(3211);

        await Restart(Wednesday.AddMinutes(30));
        Assert.Empty((await Ask<GetEventQuestRes>(GetEventQuestUrl)).openItemQuestList!);
        // Half an hour later the area has closed, and the second and last key opens it again.
        Assert.Equal(0, (await Ask<SetOpenItemQuestAreaRes>(SetOpenItemQuestAreaUrl, new { questAreaMstId = 321 })).itemData!.num);
    }

    [Fact]
    public async Task Every_chest_of_every_stage_holds_something_that_a_list_can_draw()
    {
        await Enter();
        Do(call => Assert.All(call.Atlas.Stages, stage =>
        {
            // Distinct keeps the order of first appearance, so this also asks that the chests come
            // in the order 1, 2, 3.
            Assert.Equal([1, 2, 3], Drops.Of(call.Master, stage).Select(drop => drop.Chest).Distinct());
            var rewards = Drops.Of(call.Master, stage).Select(drop => drop.Reward).Concat(stage.Sheet).Append(stage.FirstClear);
            Assert.DoesNotContain(rewards, reward => reward.Type == Duzoru.Config.ObjectType.Money);
        }));
    }
}
