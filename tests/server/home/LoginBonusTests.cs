/*
 * Checks what logging in pays, by restarting at chosen dates and reading the bonuses, packs and
 * presents after ComeHome. A bonus is told by its sheet's id together with the day reached on that
 * sheet. Presents pile up in the box across restarts, so tests either count from a remembered id
 * or look for a known comment.
 */
using Server;
using Server.Tutorial;

namespace Tests;

public class LoginBonusTests : AtHome
{
    const int Standard = 1, Event = 2, Beginner = 3;

    [Fact]
    public async Task Forty_days_with_gaps_pay_each_visit_once()
    {
        await Enter();
        // The expected values are counted alongside. The standard sheet has ten days, so the 11th
        // visit shows 1 again; the beginner's ends with the 7th visit.
        var (visits, visitsThisWeek, birthdays) = (0, 0, new List<(int, int)>());
        for (var day = 1; day <= 40; day++)
        {
            var date = Wednesday.AddDays(day);
            // Must come before the skip: day 5 is a Monday without a visit, and the week still
            // starts anew. The event sheet needs a visit on each day since Monday: days 12, 13 and
            // 14 show 1, 2 and 3, then the gap on day 15 ends it for that week.
            if (date.DayOfWeek == DayOfWeek.Monday) visitsThisWeek = 0;
            if (day % 5 == 0 || day == 21) continue;
            await Restart(date);
            var paid = (await ComeHome()).loginBonusDataList.ToDictionary(bonus => bonus.loginBonusMstId, bonus => bonus.dayCount);
            Assert.Equal((date, visits++ % 10 + 1), (date, paid.GetValueOrDefault(Standard)));
            // the festival's sheet is only shown to who can still fill it
            Assert.Equal(++visitsThisWeek == (int)(date.DayOfWeek + 6) % 7 + 1 ? visitsThisWeek : 0, paid.GetValueOrDefault(Event));
            Assert.Equal(visits <= 7 ? visits : 0, paid.GetValueOrDefault(Beginner));
            // Ids above 100 are birthday bonuses; the pair holds the id less 100 and the day of
            // the month.
            birthdays.AddRange(paid.Keys.Where(id => id > 100).Select(id => (id - 100, date.Day)));
            Assert.Empty((await ComeHome()).loginBonusDataList);
        }
        Assert.Equal([(15, 19), (3, 3), (11, 22)], birthdays);
    }

    [Fact]
    public async Task The_box_grows_by_just_the_days_rewards_and_a_clock_set_back_pays_nothing()
    {
        await Enter(AccountKind.Veteran);
        // after the evening battle of the coach's guild, which pays too
        await Restart(Wednesday.AddHours(7));
        await ComeHome();
        // Presents with a higher id than this one came later, which separates the new day's
        // rewards from those already waiting.
        var newest = Do(call => new Presents(call).Waiting.Max(one => one.presentDataId));

        await Restart(Wednesday.AddHours(10));
        var morning = await ComeHome();
        var pack = Assert.Single(morning.helpPackDataList);
        Assert.Equal((1, 30, Wednesday.Date.AddDays(1)), (pack.allowNextPurchase, pack.amount, pack.ticketEndDatetime.Date));
        var added = Do(call => new Presents(call).Waiting.Where(one => one.presentDataId > newest).ToList());
        Assert.Equal(["こだま祭ログインボーナス", "こだま祭ログインボーナス", "まいにちクリスタル", "まいにちログインボーナス", "まいにちログインボーナス"],
            added.Select(one => one.comment).Order(StringComparer.Ordinal));
        Assert.Equal(Do(call => new Presents(call).Waiting.Count()), morning.presentBoxValue!.presentNum);

        // One clock stands a day before Wednesday, the other an hour after the paid visit. Neither
        // may pay again.
        foreach (var hours in (int[])[-24, 11])
        {
            await Restart(Wednesday.AddHours(hours));
            var again = await ComeHome();
            Assert.Equal((0, 0), (again.loginBonusDataList.Length, again.helpPackDataList.Length));
        }
        await Restart(Wednesday.AddDays(2));
        Assert.Empty((await ComeHome()).helpPackDataList);
    }

    [Fact]
    public async Task Who_skips_the_tutorial_gets_a_festivals_first_gift_tomorrow()
    {
        await Enter();
        await ComeHome();
        await Restart(Wednesday.AddDays(1));
        await ComeHome();
        // The gift of 1000 is looked for after the second day's homecoming, among the presents
        // with the festival's comment.
        Assert.Contains(1000, Do(call => new Presents(call).Waiting.Where(one => one.comment == "こだま祭ログインボーナス")
            .Select(one => one.num).ToList()));
    }

    [Fact]
    public async Task The_tutorial_pays_nothing_and_spends_no_day()
    {
        await Enter(skipTutorial: false);
        var taught = await ComeHome();
        Assert.Equal((0, 0), (taught.loginBonusDataList.Length, taught.presentBoxValue!.presentNum));
        // Jumps to the last lesson so that passing it ends the tutorial without playing the
        // others. The next homecoming, on the same day, then pays all that the tutorial held back.
        Do(call => call.Player.Get<Progress>().Step = Step.Farewell);
        Do(call => new Way(call).Pass(Step.Farewell));
        // all of them pay, and one greets the newcomer
        var first = await ComeHome();
        Assert.Equal([Beginner], first.loginBonusDataList.Select(bonus => bonus.loginBonusMstId));
        Assert.Equal(5, first.presentBoxValue!.presentNum);
    }
}
