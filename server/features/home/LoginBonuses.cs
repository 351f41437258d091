using System.Globalization;
using Duzoru.Config.Login;
using Duzoru.Data.Mst;
using Duzoru.Data.MyPage;

namespace Server.Home;

/// A day with a visit is a day of each bonus that runs; one without is neither paid nor a break.
static class LoginBonuses
{
    /// For the first visit of a day. Rewards go to the present box, since the answer carries neither purse nor cards. Not every
    /// payment is told: a newcomer is greeted by the bonus made for her, and a festival's sheet would promise a last day out of reach.
    public static IEnumerable<LoginBonusDataRecord> Pay(Call call)
    {
        var (reached, today) = (call.Player.Get<Visits>().Bonuses, call.Calendar.Today);
        foreach (var bonus in call.Master.Rows<LoginBonusMstRecord>().Where(row => call.Calendar.Runs(row.startTime, row.endTime)))
        {
            var days = call.Master.Rows<LoginBonusRewardMstRecord>().Where(row => row.loginBonusMstId == bonus.loginBonusMstId).ToList();
            var count = NextDay(call, bonus, reached.GetValueOrDefault(bonus.loginBonusMstId)?.Count ?? 0, days.Count);
            if (days.Find(row => row.dayCount == count) is not { } day) continue;
            reached[bonus.loginBonusMstId] = new(count);
            foreach (var reward in RewardsOf(day)) new Presents(call).Send(reward, bonus.title ?? "");
            var isOutOfReach = bonus.cycleType == (int)CycleType.LimitedTime && count + (bonus.endTime.Date - today).Days < days.Count;
            var isForLater = bonus.cycleType != (int)CycleType.None && call.User.tutorialFinishTime.Date == today;
            if (isOutOfReach || isForLater) continue;
            yield return new()
            {
                loginBonusMstId = bonus.loginBonusMstId,
                loginBonusRewardMstId = day.loginBonusRewardMstId,
                dayCount = count,
                lastRewardDate = today.Year * 10_000 + today.Month * 100 + today.Day,
            };
        }
    }

    /// They have come every day and been paid, also today, and their first week lies behind them.
    [Prepares(Stage.Play)]
    static void CatchUp(Call call, Account account)
    {
        var (visits, calendar) = (call.Player.Get<Visits>(), call.Calendar);
        visits.Day.ToEach(call.User.tutorialFinishTime, calendar.Today);
        visits.Reminded = account.FirstVisits ? default : calendar.Today;
        foreach (var bonus in call.Master.Rows<LoginBonusMstRecord>().Where(row => row.cycleType != (int)CycleType.BirthDay))
        {
            visits.Bonuses[bonus.loginBonusMstId] = new((CycleType)bonus.cycleType switch
            {
                CycleType.Loop => account.Pick(regular: 4, veteran: 9, leader: 2),
                _ => call.Master.Rows<LoginBonusRewardMstRecord>().Count(row => row.loginBonusMstId == bonus.loginBonusMstId),
            });
        }
    }

    /// One that has no row isn't paid.
    static int NextDay(Call call, LoginBonusMstRecord bonus, int last, int days) => (CycleType)bonus.cycleType switch
    {
        CycleType.Loop => last < days ? last + 1 : 1,
        CycleType.LimitedTime => NextFestivalDay(call, bonus),
        CycleType.BirthDay => IsBirthday(call, bonus.qiraMemberMstId) ? 1 : 0,
        _ => last + 1,
    };

    static int NextFestivalDay(Call call, LoginBonusMstRecord bonus)
    {
        var visits = call.Player.Get<Visits>();
        // who was paid before these days were written down was paid at each visit
        if (!visits.Festivals.TryGetValue(bonus.loginBonusMstId, out var paid))
            visits.Festivals[bonus.loginBonusMstId] = paid = visits.Bonuses.ContainsKey(bonus.loginBonusMstId) ? visits.Day.Copy() : new();
        paid.To(call.Calendar.Today);
        return paid.Count(bonus.startTime, bonus.endTime);
    }

    static bool IsBirthday(Call call, int member)
    {
        var born = DateTime.Parse(call.Master.Row<QiraMemberMstRecord>(member).birthday!, CultureInfo.InvariantCulture);
        return born.Month == call.Now.Month && born.Day == call.Now.Day;
    }

    static Reward[] RewardsOf(LoginBonusRewardMstRecord day) =>
    [
        new(day.objectType1, day.objectId1, day.num1),
        new(day.objectType2, day.objectId2, day.num2),
        new(day.objectType3, day.objectId3, day.num3),
    ];
}
