using Server.QuestBattle;
using Server.Tutorial;
using static Duzoru.Net.Http.MyPage.MyPageApi;

namespace Server.Home;

/// Marks a feature's line in what greets a player at home: `static void Greet(Call call, MyPageApi.GetMyPageInfoRes answer)`.
/// It may change state, and finds `isQuestOpenRes` filled.
[AttributeUsage(AttributeTargets.Method)]
sealed class GreetsAttribute : Attribute
{
    /// It only tells, and so can be there during the tutorial, when nothing may be paid or offered.
    public bool InTutorial { get; init; }
}

static class MyPageCalls
{
    const int GuildFromLevel = 5, DaysBetweenReminders = 3;
    const int Dawn = 6, Dusk = 18;

    static readonly (GreetsAttribute Mark, Action<Call, GetMyPageInfoRes> Function)[] Greeters =
        [.. Marked.With<GreetsAttribute, Action<Call, GetMyPageInfoRes>>()];

    [Answers(GetMyPageInfoUrl, Changes = true, Enters = true)]
    static GetMyPageInfoRes Greet(Call call)
    {
        var (visits, now) = (call.Player.Get<Visits>(), call.Now.DateTime);
        var isDay = now.Hour is >= Dawn and < Dusk;
        var isTaught = new Way(call).Step == Tutorial.Step.Finished;
        var answer = new GetMyPageInfoRes
        {
            eventName = now.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday ? "Festival" : isDay ? "DefaultDaytime" : "DefaultNight",
            myPageBgmSetting = new() { cueSheetName = "login/bgm_common", cueName = isDay ? "bgm_common_001" : "bgm_common_002" },
            isQuestOpenRes = StartCalls.IsOpen(call),
            directAnnounceMstIdList = [.. NewsPages.Fresh(call)],
        };
        if (isTaught && visits.Day.To(call.Calendar.Today))
        {
            answer.loginBonusDataList = [.. LoginBonuses.Pay(call)];
            Topics.OfTheDay(call, answer);
        }
        foreach (var greeter in Greeters.Where(greeter => isTaught || greeter.Mark.InTutorial)) greeter.Function(call, answer);
        if (isTaught) RemindOfGuilds(call, answer);
        Topics.Settle(call, answer);
        answer.presentBoxValue = new Presents(call).Value;
        return answer;
    }

    [Hears(Deed.LoggedIn)]
    static void NoteLogin(Call call, Announcement news)
    {
        call.Player.Get<Visits>().IsFreshFromLogin = true;
        // the first cards aren't dealt for this
        if (call.Player.Get<Cards.CardBox>().Cards.Count > 0) new Cards.Cards(call).NoteLeader();
    }

    /// Only right after a login, for only then does the client show it. When an award's report leads away it waits for the next one.
    static void RemindOfGuilds(Call call, GetMyPageInfoRes answer)
    {
        var (visits, today) = (call.Player.Get<Visits>(), call.Calendar.Today);
        var isDue = visits.Reminded.AddDays(DaysBetweenReminders) <= today && call.User.level >= GuildFromLevel && call.Me.Guild == null;
        answer.isGuildJoinRemind = isDue && visits.IsFreshFromLogin && answer.orvendData == null;
        visits.IsFreshFromLogin = false;
        if (answer.isGuildJoinRemind) visits.Reminded = today;
    }
}
