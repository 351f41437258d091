using Server;
using Server.Quest;

namespace Tests;

/// What each stage of the story asks of her who comes there first: with her hands in her lap, on auto, and singing herself.
/// The test's output has the figures.
public class StoryTests : InFirstWeek
{
    const int FirstAfterTheTutorial = 4, LastOfTheStory = 35, StagesOfAnArea = 5, Luck = 10;

    [Fact]
    public async Task Quests_are_won_by_her_who_sings()
    {
        var visits = new List<Visit>();
        foreach (var (seed, questsADay) in ((int, int)[])[(1, 8), (2, 8), (3, 4)])
        {
            await Arrive(seed);
            for (var day = 1; Reached < LastOfTheStory; day++)
            {
                Assert.True(day <= 14, $"after two weeks she stands before stage {Reached + 1}");
                await Grow();
                for (var quest = 1; quest <= questsADay && Reached < LastOfTheStory && CanPay(Reached + 1); quest++)
                {
                    var stage = Reached + 1;
                    if (!visits.Exists(visit => (visit.Stage, visit.Seed) == (stage, seed)))
                        visits.Add(new(stage, seed, Chance(stage, Playing.HandsOff), Chance(stage), Chance(stage, Playing.ByHand)));
                    if (!Fight(stage, Playing.ByHand) || quest % 3 == 0) Train();
                }
                await Restart(Wednesday.AddDays(day));
            }
        }

        Visit[] figures =
        [
            .. from visit in visits
            group visit by visit.Stage into stage
            orderby stage.Key
            select new Visit(stage.Key, 0, Mean(stage, v => v.HandsOff), Mean(stage, v => v.OnAuto), Mean(stage, v => v.ByHand)),
        ];
        foreach (var stage in figures) TestContext.Current.TestOutputHelper!.WriteLine(stage.ToString());
        Assert.Equal(LastOfTheStory - FirstAfterTheTutorial + 1, figures.Length);
        Assert.All(figures, stage =>
        {
            Assert.InRange(stage.HandsOff, 0, 10);
            Assert.InRange(stage.OnAuto, stage.HandsOff, stage.ByHand + Luck);
            Assert.InRange(stage.ByHand, stage.Stage % StagesOfAnArea == 0 ? 70 : 90, 100);
        });

        static int Mean(IEnumerable<Visit> visits, Func<Visit, int> wins) => (int)visits.Average(wins);
    }

    /// The last stages of the story, of both encores, of an event and of the tower.
    [Theory]
    [InlineData(AccountKind.Regular, new[] { 35, 3012, 3313 }, new[] { 1035, 2020, 3013, 3320 })]
    [InlineData(AccountKind.Leader, new[] { 1035, 2020, 3013, 3320 }, new int[0])]
    public async Task What_is_closed_to_her_today_opens_as_she_grows(AccountKind kind, int[] won, int[] lost)
    {
        await Enter(kind);
        Assert.All(won, stage => Assert.InRange(Chance(stage, Playing.ByHand), 70, 100));
        Assert.All(won, stage => Assert.InRange(Chance(stage, Playing.HandsOff), 0, 10));
        Assert.All(lost, stage => Assert.InRange(Chance(stage, Playing.ByHand), 0, 40));
    }

    /// Each stage names the power that a deck should have. She who has it wins, and she who has far less doesn't.
    [Theory]
    [InlineData(AccountKind.Regular)]
    [InlineData(AccountKind.Leader)]
    public async Task A_quest_says_beforehand_whom_it_suits(AccountKind kind)
    {
        await Enter(kind);
        var power = Do(call => call.Me.Power);
        var stages = Do(call => call.Atlas.Stages.Select(stage => stage.Row).Where(row => row.limitTotalPower > 0)
            .DistinctBy(row => row.questBossEnemyMstId).ToArray());
        Assert.All(stages.Where(row => row.limitTotalPower <= power),
            row => Assert.InRange(Chance(row.questStageMstId, Playing.ByHand), 70, 100));
        Assert.All(stages.Where(row => row.limitTotalPower > 1.7 * power),
            row => Assert.InRange(Chance(row.questStageMstId, Playing.ByHand), 0, 40));
    }

    bool CanPay(int stage) => Do(call => new Stamina(call).Left >= call.Atlas.Stage(stage).Row.useStamina);

    /// How many of a hundred battles she wins in each way.
    sealed record Visit(int Stage, int Seed, int HandsOff, int OnAuto, int ByHand)
    {
        public override string ToString() => $"stage {Stage}: {HandsOff} % hands off, {OnAuto} % on auto, {ByHand} % by hand";
    }
}
