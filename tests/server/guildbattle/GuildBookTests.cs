/*
 * Checks the books that the server keeps of guild battles: who meets whom, what is reported, and
 * how rank, meter and presents follow from it. A test enters with one kind of account, moves or
 * restarts the clock, then reads the state through Do or sends a request through Ask. Battles are
 * settled as the clock moves, so a test has to move it past a battle before it reads the report.
 */
using Server;
using Server.GuildBattle;
using Server.Rings;

namespace Tests;

public class GuildBookTests : InArena
{
    [Fact]
    public async Task A_week_played_hour_by_hour_and_one_skipped_at_once_end_in_the_same_books_and_presents()
    {
        // Comparing text compares all of it at once, createdTime included. A present made up after
        // a gap must therefore bear the same time as one that came hour by hour, not that of the
        // restart.
        string State() => Do(call => WireText.Write(new
        {
            fixtures = Books.Of(call).Fixtures.Select(fixture => $"{fixture}"),
            ledger = $"{Books.LedgerOf(call, 1)}",
            new Guilds(call).Own!.Rank,
            presents = new Presents(call).Waiting.Where(present => present.comment!.EndsWith("報酬", StringComparison.Ordinal))
                .Select(present => $"{present.createdTime:s} {present.comment} {present.objectId} {present.num}"),
        }));

        await Enter(AccountKind.Veteran);
        for (var hour = 1; hour <= 6 * 24; hour++) MoveTo(Wednesday.AddHours(hour));
        var played = State();
        // Entering anew at the same moment gives the second run the same start. One restart then
        // spans the 144 hours that the loop took one by one.
        await EnterAt(Wednesday, AccountKind.Veteran);
        await Restart(Wednesday.AddDays(6));
        Assert.Equal(played, State());
    }

    [Fact]
    public async Task After_a_long_absence_seven_days_are_made_up()
    {
        await Enter(AccountKind.Leader);
        await Restart(Wednesday.AddDays(30));
        // Two battles a day for seven days make 14, though 30 days went by. The next restart shows
        // that the kept reports stop at Diary.BattlesKept.
        Assert.Equal(14, Do(call => Diary.Of(call).Entries.Count(entry => entry.Start > Wednesday)));
        await Restart(Wednesday.AddDays(60));
        Assert.Equal(Diary.BattlesKept, Reports.Count);
    }

    [Fact]
    public async Task No_guild_has_two_battles_in_a_slot_and_hers_always_has_a_fresh_opponent()
    {
        await Enter(AccountKind.Leader);
        MoveTo(Wednesday.AddDays(4));
        var results = Do(call => Season.Of(call).Results(call.Calendar.Monday, call.Now.DateTime));
        Assert.Equal(20, results.Count);
        Assert.All(results, own => Assert.Distinct(own.Select(result => result.Fixture.Start)));
        var hers = results[2].ToList();
        // Two a day from Monday to Saturday are 12, and Sunday's first is the 13th. An offset of
        // two sets a battle against the one in the same slot a day later.
        Assert.Equal(13, hers.Count);
        Assert.All(hers.Zip(hers.Skip(2)), days => Assert.NotEqual(days.First.Other.GuildId, days.Second.Other.GuildId));
    }

    [Fact]
    public async Task Four_guilds_take_turns_in_each_of_her_slots_and_none_comes_two_days_running()
    {
        await Enter(AccountKind.Leader);
        var days = Enumerable.Range(1, 12).Select(day => Do(call =>
            new Matching(call).Of(new Guilds(call).Own!, Wednesday.Date.AddDays(day)).ConvertAll(fixture => fixture.AwayId))).ToList();
        // Two opponents on one day and two on the next must be four different guilds, which also
        // rules out the same guild twice in a day.
        Assert.All(days.Zip(days.Skip(1)), pair => Assert.Distinct(pair.First.Concat(pair.Second)));
        // Twelve days hold nine windows of four days, and within a window a slot must show four
        // different opponents.
        for (var first = 0; first + 4 <= days.Count; first++)
            Assert.All((int[])[0, 1], slot => Assert.Distinct(days.Slice(first, 4).Select(day => day[slot])));
    }

    [Fact]
    public async Task A_change_of_slots_counts_from_the_next_matching()
    {
        await Enter(AccountKind.Leader);
        Do(call => new Guilds(call).Save(new Guilds(call).Own!.WithSlots(0b100100, call.Now.DateTime)));
        MoveTo(Wednesday.Date.AddDays(2));
        // Wednesday's battle at 21 was matched before the change and stays. Bits 2 and 5 first
        // show on Thursday, as 18 and 23 o'clock. Term counts the battles within a day, hence 2,
        // 1, 2.
        Assert.Equal([21, 18, 23], Reports.TakeLast(3).Select(report => report.Fixture.Start.TimeOfDay.TotalHours));
        Assert.Equal([2, 1, 2], Reports.TakeLast(3).Select(report => report.Term));
    }

    [Theory]
    [InlineData(3, 4, 1, 4, 0)]
    [InlineData(3, 4, 3, 3, 5)]
    [InlineData(3, -3, 2, 2, 0)]
    [InlineData(5, 5, 1, 5, 5)]
    [InlineData(0, -3, 2, 0, -3)]
    public void The_meter_moves_the_rank_but_not_beyond_its_ends(int rank, int meter, int outcome, int newRank, int newMeter)
    {
        // Outcome 1 at meter 4 lifts rank 3 to 4, and outcome 2 at meter -3 drops it to 2, both
        // with the meter back at 0. Outcome 3 moves the meter from 4 to 5 but leaves the rank. At
        // rank 5 or 0 there is nowhere further to go, so the meter stays at its end.
        var (ledger, reached) = new Ledger(Meter: meter).After((Outcome)outcome, rank);
        Assert.Equal((newRank, newMeter), (reached, ledger.Meter));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Who_only_watched_is_paid_nothing(bool sings)
    {
        await Enter(AccountKind.Leader);
        var ring = Do(call => new Rings(call).Worn);
        MoveTo(Evening);
        if (sings) EnterAndSing();
        else Do(call => Arena.Of(call).Enter());
        MoveTo(Evening.AddHours(1));
        var presents = Do(call => new Presents(call).Waiting.Where(present => present.createdTime > Evening).ToList());
        var comments = presents.ConvertAll(present => present.comment);
        Assert.Equal(sings, comments.Contains(Reports[^1].Outcome == Outcome.Win ? "ギルドバトルの勝利報酬" : "ギルドバトルの敗北報酬"));
        Assert.Equal(sings, comments.Contains("ギルドバトルの参加報酬"));
        Assert.Equal(sings, ring != Do(call => new Rings(call).Worn));
        Assert.Equal(sings ? Booking.RingExp : 0, (int)(await Ask("/api/gvg_out_battle/get_top"))["jobExp"]!);
        Assert.Equal(sings, Do(call => Diary.Of(call).Entries[^1].HasEntered));
        var result = await Ask("/api/gvg_out_battle/get_result", new { gvgDataId = Reports[^1].Fixture.Id });
        // What the result page lists must add up to what was put among the presents after Evening.
        Assert.Equal(presents.Sum(present => present.num), result["rewards"]!.AsArray().Sum(reward => (int)reward!["num"]!));
        var (shares, best) = (Reports[^1].Home.Shares, result["gvgMvpRank"]!);
        Assert.Equal((shares.Max(share => share.Combos), shares.Max(share => share.Healed)),
            ((int)best["comboCount"]![0]!["valueA"]!, (int)best["hpRecover"]![0]!["valueA"]!));
        // a win was missing for the next rank
        var rank = Do(call => new Guilds(call).Own!.Rank);
        Assert.Equal(Reports[^1].Outcome == Outcome.Win ? rank : 0, (int)result["reachedRank"]!);
    }

    [Fact]
    public async Task The_prepared_guilds_have_a_week_behind_them_and_the_top_answers_everybody()
    {
        await Enter(AccountKind.Leader);
        Assert.Equal(3, Reports.DistinctBy(report => report.Outcome).Count());
        var top = await Ask("/api/gvg_out_battle/get_top");
        Assert.Equal("あと1勝でAランク", (string)top["gvgRankSubMsg"]!);
        Assert.Equal([true, false], top["gvgSchedule"]!.AsArray().Select(battle => (bool)battle!["isEndBattle"]!));
        var page = new { gvgDataId = (int)top["lastGvgDataId"]!, type = 0, pageNo = 2 };
        Assert.Equal(20, (await Ask("/api/gvg_out_battle/get_battle_history", page))["gvgBattleHistory"]!.AsArray().Count);
        // as if the rules had been others on that day
        Do(call => Diary.Of(call).Reports[^1] = Reports[^1] with { Home = Reports[^1].Home with { MovedPoints = -1 } });
        Assert.NotEqual(0, (await Visitor.Call("/api/gvg_out_battle/get_battle_history", page)).Code);

        await Enter(AccountKind.Veteran);
        Assert.Single(Do(call => Diary.Of(call).Reports.FindAll(report => new Guilds(call).Find(report.Away.GuildId)!.IsDissolved)));

        await Enter(AccountKind.Regular);
        top = await Ask("/api/gvg_out_battle/get_top");
        // This account has no guild, so both battles are listed without a name. The request below
        // still carries the id of the leader's battle and is refused.
        Assert.Equal([null, null], top["gvgSchedule"]!.AsArray().Select(battle => (string?)battle!["guildDataNameA"]));
        Assert.NotEqual(0, (await Visitor.Call("/api/gvg_out_battle/get_result", page)).Code);
    }
}
