/*
 * Follows mission chains from the announcement of a deed to the collected reward. Deeds are
 * announced on the server with Do, while rows and rewards go through the mission addresses by way
 * of Row and Collect. Both write a row as "step:count:status", so one text shows which step is
 * due, how far it is and whether it is done. The later tests check the prepared accounts and the
 * repository's own mission tables.
 */
using System.Text.Json.Nodes;
using Duzoru.Config;
using Duzoru.Data.Mst;
using Server;
using Server.Login;
using Server.Mission;
using Server.Tutorial;

namespace Tests;

public class MissionTests : InTown
{
    /// <summary>
    /// Ids of chains. A step's id is the chain's with a digit behind it, so chain 22 has the steps
    /// 221 to 225.
    /// </summary>
    const int Quests = 22, DailyLogin = 41, DailyQuests = 42, Festival = 11, Chapters = 3, Follows = 7, Transfer = 6;

    [Fact]
    public async Task A_chain_has_one_row_whose_count_goes_on_from_step_to_step()
    {
        await Enter();
        // A chain has no row until something was counted for it.
        Assert.Null(await Row(Quests));
        Do(call => call.Announce(Deed.QuestCleared, 1, times: 60));

        // 60 clears are enough for step 222, but 221 comes first and has not been collected.
        Assert.False((await Collect(222)).Success);
        Assert.Equal((true, "222:60:0"), await Collect(221));
        Assert.Equal((false, "222:60:0"), await Collect(221));
        // The repeated 222 must pay once, 223 isn't reached with 60, and -5 names nothing. One
        // payable step is enough for the whole call to succeed.
        Assert.Equal((true, "223:60:0"), await Collect(222, 222, 223, -5));
        Assert.Equal(["クエストを50回クリアしよう", "クエストを10回クリアしよう"], Do(call => new Presents(call).Waiting.Select(gift => gift.comment).ToArray()));

        Do(call => call.Announce(Deed.QuestCleared, 1, times: 1000));
        // Several steps can be collected in one call if they are given in order. After the last
        // one the row stays on 225 with status 1, and asking again fails.
        Assert.Equal((true, "225:1060:1"), await Collect(223, 224, 225));
        Assert.False((await Collect(225)).Success);
    }

    [Fact]
    public async Task Days_and_weeks_begin_anew_and_a_clock_set_back_pays_nothing_twice()
    {
        await Enter();
        Do(call => call.Announce(Deed.QuestCleared, 1, times: 3));
        Do(call => call.Announce(Deed.FestivalQuestCleared, 3011, times: 4));
        // Takes the login of the day and the first festival step, and leaves the reward for the
        // daily quests, 421, uncollected on purpose.
        Assert.True((await Collect(411, 111)).Success);

        // what wasn't collected lapses at midnight; the week goes on
        await Restart(Wednesday.Date.AddDays(1));
        Assert.Null(await Row(DailyQuests));
        Assert.Equal((false, "421:0:0"), await Collect(421));
        // The festival's row counts by the week, so its 4 clears outlast the night that wiped the
        // daily ones.
        Assert.Equal("112:4:0", await Row(Festival));
        Assert.True((await Collect(411)).Success);

        // The clock goes back to Wednesday and forward again to Thursday, both already collected.
        // The row has to stay at status 1, or turning the clock would pay a day twice.
        foreach (var day in (int[])[0, 1])
        {
            await Restart(Wednesday.AddDays(day));
            Assert.Equal((false, "411:1:1"), await Collect(411));
        }

        // Five days after Wednesday it is Monday, and the weekly row is gone as well.
        await Restart(Wednesday.AddDays(5));
        Assert.Null(await Row(Festival));
        Assert.Equal("411:1:0", await Row(DailyLogin));
    }

    [Fact]
    public async Task Whoever_plays_on_past_midnight_has_come_on_the_new_day_too()
    {
        await Enter();
        await Collect(411);
        // Ten hours carry the start of the test past midnight without a new login.
        Clock.Advance(TimeSpan.FromHours(10));
        Assert.Equal("411:1:0", await Row(DailyLogin));
    }

    [Fact]
    public async Task Some_kinds_tell_where_she_stands_however_often_it_is_announced()
    {
        await Enter();
        Do(call =>
        {
            // The stages leave the count at 4, so neither the lower 2 nor the 1003 after it may
            // change it. Of the coaches 7 is announced twice and counts once, which makes 2.
            foreach (var stage in (int[])[4, 2, 1003]) call.Announce(Deed.StoryStageCleared, stage);
            foreach (var coach in (int[])[7, 7, 8]) call.Announce(Deed.Followed, coach);
        });
        // The first call comes before a transfer was prepared and is refused. The two after it
        // succeed, yet the count stays at 1.
        foreach (var isPrepared in (bool[])[false, true, true])
        {
            if (isPrepared) Do(PrepareTransfer);
            Assert.Equal(isPrepared, (await Visitor.Call("/api/mission/count_up_data_transfer_mission")).Code == 0);
        }
        Assert.Equal(("31:4:0", "71:2:0", "61:1:0"), (await Row(Chapters), await Row(Follows), await Row(Transfer)));
    }

    /// <summary>
    /// Saves a parcel and notes its code on the player's account, which is what the counting
    /// address needs in order to agree.
    /// </summary>
    static void PrepareTransfer(Call call)
    {
        var parcel = new Parcel { Code = "PREPARED", Uuid = "", Folder = "", Balance = [] };
        parcel.Save(call.Server.Options);
        SdkAccount.OfPlayer(call).TransferCode = parcel.Code;
    }

    [Fact]
    public async Task The_first_reward_passes_its_step_of_the_tutorial_with_it()
    {
        await Enter(skipTutorial: false);
        // The tutorial is set straight to the step where the first mission reward is due, with a
        // favourite chosen, instead of being played up to there.
        Do(call => (call.Player.Get<Progress>().Step, call.User.favoriteQiraMember1) = (Step.Mission, 1));
        var info = (await Visitor.Call("/api/tutorial/get_tutorial_mission_info")).Payload!;
        Assert.Equal((2190, 3010), ((int)info["missionCardMstId"]!, (int)info["loginBonusCardMstId"]!));
        // The mission to collect is the one the tutorial itself points to, and collecting it must
        // move the tutorial on without a further call.
        Assert.True((await Collect((int)info["targetButtonMissionMstId"]!)).Success);
        Assert.Equal(Step.MissionCleared, Do(call => new Way(call).Step));
    }

    [Theory]
    [InlineData(AccountKind.Regular, "1 2 3", 5)]
    [InlineData(AccountKind.Veteran, "1 2 3", 130)]
    [InlineData(AccountKind.Leader, "2", 4)]
    public async Task Prepared_coaches_have_something_to_collect(AccountKind kind, string tabs, int presents)
    {
        await Enter(kind);
        Do(call =>
        {
            var missions = new Missions(call);
            // Collectable gives null for a chain with nothing to collect, and OfType drops those.
            var waiting = missions.Chains.ById.Values.Select(missions.Collectable).OfType<MissionMstRecord>();
            Assert.Equal(tabs, string.Join(' ', waiting.Select(step => step.missionType).Distinct().Order()));
            Assert.Equal((true, presents), (missions.HasRewardWaiting, new Presents(call).Value.presentNum));
        });
    }

    [Fact]
    public void The_steps_of_a_chain_belong_together_and_every_pickup_has_a_card_for_every_favourite()
    {
        // Reads the content in the repository and not a test's copy, so a mistake in the real
        // tables fails here.
        var master = new Master(Path.Combine(Running.Repository, "content"));
        Assert.All(MissionChains.Of(master).ById.Values, chain =>
        {
            Assert.True(Enum.IsDefined(chain.Kind), $"chain {chain.Id} counts nothing known");
            Assert.Single(chain.Steps.DistinctBy(step => (step.missionType, step.conditionsType, step.resetType, step.resetCycle)));
            // With the 0 in front, the counts must be above zero and rise with every step: 0, 10,
            // 50 passes, while 0, 10, 10 fails.
            int[] counts = [0, .. chain.Steps.Select(step => step.conditionsCount)];
            Assert.Equal(counts.Distinct().Order(), counts);
        });

        var pickups = master.Rows<MissionMstRecord>().Where(row => row.objectType == (int)ObjectType.Pickup).Select(row => row.objectId);
        var firstCards = master.Rows<CardMstRecord>().Where(card => card.evoLv == 0).ToLookup(card => card.series, card => card.qira);
        var members = master.Rows<QiraMemberMstRecord>().Where(member => !member.isDeleted).Select(member => member.qiraMemberMstId);
        // A series without any first card gives an empty group here and not an exception, so it
        // fails with all members listed as missing.
        Assert.All(pickups, series => Assert.Empty(members.Except(firstCards[series])));
    }

    /// <summary>
    /// Gives null when the chain has no row, and throws if it has more than one, so each use also
    /// checks that a chain keeps to a single row.
    /// </summary>
    async Task<string?> Row(int chain)
    {
        var rows = (await Visitor.Call("/api/mission/get_data")).Payload!["missionDataRecordList"]!.AsArray();
        return rows.Where(row => (int)row!["missionUniqueId"]! == chain).Select(Told).SingleOrDefault();
    }

    /// <summary>
    /// The rows are those the answer itself carries, joined by blanks, also when nothing was paid.
    /// </summary>
    async Task<(bool Success, string Rows)> Collect(params int[] ids)
    {
        var answer = (await Visitor.Call("/api/mission/get_mission_reward", new { distributeMstId = ids })).Payload!;
        return ((bool)answer["success"]!, string.Join(' ', answer["missionDataRecordList"]!.AsArray().Select(Told)));
    }

    /// The step that is due, the count and the status.
    static string Told(JsonNode? row) => $"{row!["missionMstId"]}:{row["count"]}:{row["status"]}";
}
