/*
 * Gives prepared accounts a past with their members. GrowClose writes love levels straight into
 * the save, because Love.Add would send a present for each level passed. Compete likewise records
 * award points through Enter, which sends no crystals. Only the leader's step from silver to gold
 * goes through Awards.Add, which does.
 */
using Duzoru.Data.Mst;

namespace Server.Members;

/// The prepared accounts' favourites, love and awards. The rewards of all that were taken long ago, but for this morning's gold.
static class MemberShare
{
    const int Second = 7, Third = 13, TopLevel = 50;

    /// In the awards before the running one, from the latest back. The veteran missed one.
    static readonly int[] VeteransSeasons = [31_480, 9_120, 0, 22_650, 3_300, 640, 14_970, 45_210];

    [Prepares(Stage.Belongings)]
    static void GrowClose(Call call, Account account)
    {
        var user = call.User;
        var love = new Love(call);
        var levels = call.Player.Get<LoveLevels>().ByMember;
        var first = user.favoriteQiraMember1;
        (user.favoriteQiraMember2, user.favoriteQiraMember3) = account.Pick(regular: (0, 0), veteran: (Second, Third), leader: (Second, 0));
        if (account.IsRegular) levels[first] = new(6, love.Needed(6) / 3);
        if (account.IsLeader) levels[first] = levels[Second] = new(20, love.Needed(20) - 10);
        if (!account.IsVeteran) return;

        // Levels run from 2 to 24: member 8 gets 2 + 56 % 23 = 12. The favourites' own levels are
        // set afterwards, as the loop would overwrite them.
        foreach (var member in love.All.Select(row => row.qiraMemberMstId).Where(member => member % 6 != 0))
            levels[member] = new(2 + member * 7 % 23, Exp: 10);
        levels[first] = new(TopLevel, 0);
        levels[Second] = new(34, love.Needed(34) / 2);
        levels[Third] = new(25, 1);
    }

    [Prepares(Stage.Play)]
    static void Compete(Call call, Account account)
    {
        var book = call.Player.Get<AwardBook>();
        // Counts this week's report as seen, so that none is offered.
        book.WeeklySeen.To(call.Calendar.Monday);
        var earlier = call.Master.Rows<OrvendMstRecord>().Where(award => account.Began < award.endTime && award.endTime < account.Now);
        // Zip stops at the shorter side, so a regular gets nothing, and awards beyond the listed
        // points stay without an entry.
        foreach (var (award, points) in earlier.Reverse().Zip(account.Pick(regular: [], veteran: VeteransSeasons, leader: [15_800, 4_200])))
            if (points > 0) Enter(call, award, points, award.endTime.AddHours(-1)).IsResultSeen = true;
        if (new Awards(call).Running is not { } running) return;

        // Points count only if gained before the count, hence the minute. An award that began
        // later moves the time to its start.
        var beforeCount = call.Calendar.Last(AwardRanks.CountedAt).AddMinutes(-1);
        var played = beforeCount < running.startTime ? running.startTime : beforeCount;
        if (!account.IsLeader)
        {
            Enter(call, running, account.IsVeteran ? 7860 : 1020, played);
            return;
        }
        var third = new AwardRanks(call, running).Fellows.OrderDescending().ElementAtOrDefault(2);
        Enter(call, running, Medal.Silver.Points, played);
        // Silver is already entered, so only the difference is added. The total is at least 460
        // above gold and one more than the third-best fellow, as a tie would go to the fellow.
        new Awards(call.At(played)).Add(running, Math.Max(third + 1, Medal.Gold.Points + 460) - Medal.Silver.Points);
        // also for a game that begins before the morning's count
        if (played < call.Calendar.Today) book.Entries[running.orvendMstId].GoldReached = call.Calendar.Today;
    }

    static AwardEntry Enter(Call call, OrvendMstRecord award, int points, DateTime time)
    {
        var entry = call.Player.Get<AwardBook>().Entries[award.orvendMstId] = new();
        entry.Gain(points, call.User.favoriteQiraMember1, time);
        return entry;
    }
}
