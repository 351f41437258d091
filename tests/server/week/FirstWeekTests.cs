using Duzoru.Data.Mst;
using Server;
using Server.Mission;
using Server.Quest;

namespace Tests;

/// Holds the balance of the rows. The bounds are wide, so that other luck doesn't break them; the test's output has the newcomer's days.
public class FirstWeekTests : InFirstWeek
{
    const int BossOfAreaThree = 15, LastOfTheTown = 20, LastOfTheStory = 35, BannerOfTheOffer = 13;

    [Theory, InlineData(1), InlineData(2)]
    public async Task The_first_deck_leads_to_the_boss_of_the_third_area_and_a_better_one_past_it(int seed)
    {
        await Arrive(seed);
        for (var tries = 0; tries < 16 && Reached < BossOfAreaThree - 1; tries++) Fight(Reached + 1, Playing.ByHand);
        Assert.Equal(BossOfAreaThree - 1, Reached);
        Assert.InRange(Chance(BossOfAreaThree, Playing.ByHand), 0, 40);

        TakeRecommendedDeck();
        Train();
        Assert.InRange(Chance(BossOfAreaThree, Playing.ByHand), 70, 100);
    }

    [Theory, InlineData(1, 8), InlineData(2, 4)]
    public async Task Every_day_brings_her_further_and_nothing_has_to_be_bought(int seed, int questsADay)
    {
        await Arrive(seed);
        var wins = 0;
        for (var day = 1; day <= 7; day++)
        {
            var before = Standing();
            await Grow();
            wins += Sing(questsADay);
            await Grow();

            var now = Standing();
            TestContext.Current.TestOutputHelper!.WriteLine($"day {day}: {now}");
            Assert.True(now.Stage > before.Stage || now.Power > before.Power || now.Level > before.Level, $"day {day} brought nothing");
            if (day == 3) Assert.True(Reached < LastOfTheStory, "the story is over too soon");
            if (day == 5) Assert.True(HasDrawnTen, "she can't afford the newcomers' offer");
            Assert.Equal(!HasDrawnTen, IsOfferAdvertised());
            await Restart(Wednesday.AddDays(day));
        }
        Assert.InRange(Reached, LastOfTheTown, LastOfTheStory);
        Assert.InRange(wins * 100 / (7 * questsADay), 65, 100);
        Assert.InRange(HardestSweep, 20, 80);
    }

    /// In one sitting, and without a drink. After a defeat she gathers echoes in the area behind her before she tries again.
    int Sing(int quests)
    {
        var (wins, detours) = (0, 0);
        for (var quest = 0; quest < quests; quest++)
        {
            var stage = detours > 0 || Reached == LastOfTheStory ? Reached - 1 - quest % 4 : Reached + 1;
            if (!Do(call => new Stamina(call).Left >= call.Atlas.Stage(stage).Row.useStamina)) break;
            if (--detours == 0) Train();
            if (Fight(stage)) wins++;
            else detours = 2;
        }
        return wins;
    }

    /// The home shows its banner as long as the mission that it names has no row.
    bool IsOfferAdvertised() =>
        Do(call => new Missions(call).Rows.All(row => row.missionMstId != call.Master.Row<BannerMstRecord>(BannerOfTheOffer).objectId));

    Day Standing() => Do(call => new Day(call.User.level, Reached, call.Me.Power, call.User.money, call.Held(Reward.Crystals(0))));

    sealed record Day(int Level, int Stage, int Power, long Gold, int Crystals);
}
