/*
 * Tallies what players do and measures it against the achievement rows. Count hears announcements
 * and raises the tallies in Laurels; Check and List read them, and Win notes when an achievement
 * is first reported. Reaching a goal stores nothing by itself: completeness is worked out from the
 * tally at each request.
 */
using Duzoru.Data.Achievement;
using Duzoru.Manager.Achievement;
using Zephan.Social;

namespace Server.Settings;

/// <param name="Goal">How often the deed is to be done; of `LevelReached`, the level.</param>
sealed record AchievementMstRecord(int AchievementMstId, string Key, Deed Deed, int Goal, string Name, string Line);

/// What a player has done towards her achievements, and when each got its banner.
sealed class Laurels
{
    /// <summary>
    /// One tally for a deed serves all the achievements that ask for it, whatever their goals.
    /// </summary>
    public Dictionary<Deed, int> Done { get; set; } = [];
    public Dictionary<string, DateTime> Reported { get; set; } = [];
}

/// Achievements only listen: they never go back, and pay nothing.
static class Achievements
{
    sealed record Report(string AchievementId);

    [Hears]
    static void Count(Call call, Announcement news)
    {
        // Deeds that no achievement asks for leave no tally.
        if (!Rows(call).Any(row => row.Deed == news.Deed)) return;
        var done = call.Player.Get<Laurels>().Done;
        var before = done.GetValueOrDefault(news.Deed);
        // A level is a height, not a number of times: after 12, news of level 10 leaves 12. Other
        // deeds add up.
        done[news.Deed] = news.Deed == Deed.LevelReached ? Math.Max(before, news.Subject) : before + news.Times;
    }

    [Answers(AchievementApi.CheckRankupUrl)]
    static object Check(Call call) => new
    {
        accomplishList = Rows(call).Select(row =>
            new AccomplishRecord { achievementId = row.Key, progress = Progress(call, row), isComplete = IsComplete(call, row) }),
    };

    [Answers("/api/achievement/get_list")]
    static object List(Call call) => new { achievementList = Rows(call).Select(row => Entry(call, row)) };

    /// Answers with the achievement only the first time.
    [Answers("/api/achievement/report", Changes = true)]
    static object Win(Call call, Report report)
    {
        // An unknown key and an unfinished achievement get the same refusal.
        var row = Rows(call).FirstOrDefault(row => row.Key == report.AchievementId && IsComplete(call, row)).OrRefuse("まだ達成していません");
        // TryAdd leaves the first time in place, so a repeated report gets an empty list.
        var isNew = call.Player.Get<Laurels>().Reported.TryAdd(row.Key, call.Now.DateTime);
        return new { achievementList = isNew ? [Entry(call, row)] : Array.Empty<AchievementEntry>() };
    }

    /// Only the regular's fourth waits to be reported, so that no banner crosses the others' way.
    [Prepares(Stage.Last)]
    static void Prepare(Call call, Account account)
    {
        var laurels = call.Player.Get<Laurels>();
        var won = Rows(call).Take(account.Pick(regular: 4, veteran: 10, leader: 8)).ToArray();
        // The highest goal for a deed also covers the lower ones: won goals of 1 and 10 leave a
        // tally of 10.
        laurels.Done = won.GroupBy(row => row.Deed).ToDictionary(rows => rows.Key, rows => rows.Max(row => row.Goal));
        // The account's real level replaces the goal, so that later levels count on from the
        // truth.
        laurels.Done[Deed.LevelReached] = call.User.level;
        var reported = account.Kind == AccountKind.Regular ? won[..^1] : won;
        // Dividing by one more than the number won keeps the last time before now. Ten won in 110
        // days are 10 days apart, from day 0 to day 90.
        var apart = (account.Now - account.Began) / (won.Length + 1);
        foreach (var (index, row) in reported.Index()) laurels.Reported[row.Key] = account.Began + apart * index;
    }

    static IReadOnlyList<AchievementMstRecord> Rows(Call call) => call.Master.Rows<AchievementMstRecord>();

    static int Done(Call call, AchievementMstRecord row) => call.Player.Get<Laurels>().Done.GetValueOrDefault(row.Deed);
    static bool IsComplete(Call call, AchievementMstRecord row) => Done(call, row) >= row.Goal;
    /// <summary>
    /// In percent and capped: 3 of 4 gives 75, 7 of 4 gives 100.
    /// </summary>
    static double Progress(Call call, AchievementMstRecord row) => Math.Min(100, 100.0 * Done(call, row) / row.Goal);

    /// <summary>
    /// Without a report, wonTime is the default DateTime.
    /// </summary>
    static AchievementEntry Entry(Call call, AchievementMstRecord row) => new()
    {
        achievementId = row.Key,
        name = row.Name,
        line = row.Line,
        wonTime = call.Player.Get<Laurels>().Reported.GetValueOrDefault(row.Key),
    };
}
