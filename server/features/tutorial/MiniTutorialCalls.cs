/*
 * Serves explanation pages from the master rows and keeps one seen flag for each explanation in
 * the player's UserMiniTutorialDataRecord. The page requests filter the rows by id, which is fixed
 * for the guild battle. Finish and SetSeen reach the flags by member name through Shape, while
 * SeenBy stamps the user id on the record before it is sent out.
 */
using System.Globalization;
using Duzoru.Data.Mst;
using Duzoru.Data.Tutorial;

namespace Server.Tutorial;

/// The first explanations of each screen, and who has seen which.
static class MiniTutorialCalls
{
    const int GuildBattle = 1, GuildBattleFilm = 13;
    const int FilmReward = 300;

    sealed record Chosen(int MiniTutorialMstId);

    [Answers("/api/tutorial/get_mini_tutorial_tips_mst_list")]
    static object Pages(Call call, Chosen chosen) => new { miniTutorialTipsMstList = PagesOf(call, chosen.MiniTutorialMstId) };

    [Answers("/api/tutorial/get_gvg_mini_tutorial_tips_mst_list")]
    static object GuildBattlePages(Call call) => new { miniTutorialTipsMstList = PagesOf(call, GuildBattle) };

    [Answers("/api/tutorial/get_user_mini_tutorial_data")]
    static object Seen(Call call) => new { userMiniTutorialData = SeenBy(call) };

    /// The guild battle's film is rewarded, once.
    [Answers("/api/tutorial/finish_mini_tutorial", Changes = true)]
    static object Finish(Call call, Chosen chosen)
    {
        var (seen, presents) = (SeenBy(call), new Presents(call));
        // The id is padded to two digits to match the record's members: 1 gives t01, 13 gives t13.
        // An id without such a member is refused below, before anything is sent or set.
        var name = string.Create(CultureInfo.InvariantCulture, $"t{chosen.MiniTutorialMstId:00}");
        if (!Shape.Of(typeof(UserMiniTutorialDataRecord)).Find(name, out var flag))
            return new { success = false, message = "説明が見つかりません" };
        // This must read t13 before the flag is set below, or the film would never be rewarded.
        if (chosen.MiniTutorialMstId == GuildBattleFilm && !seen.t13) presents.Send(Reward.Crystals(FilmReward), "ギルドバトルの動画を見てくれたお礼");
        flag.Set(seen, true);
        return new { success = true, message = "", userMiniTutorialData = seen, presentBoxValue = presents.Value };
    }

    /// For players who know the game. The film is offered to them like to everybody.
    internal static void Skip(Drawer player) => SetSeen(player, flag => flag is not ("t01" or "t13"));

    /// <summary>
    /// Overwrites every bool member, so a flag for which isSeen returns false is cleared even if it
    /// was set.
    /// </summary>
    internal static void SetSeen(Drawer player, Func<string, bool> isSeen)
    {
        var seen = player.Get<UserMiniTutorialDataRecord>();
        foreach (var flag in Shape.Of(typeof(UserMiniTutorialDataRecord)).Members)
            if (flag.Type == typeof(bool)) flag.Set(seen, isSeen(flag.Name));
    }

    static IEnumerable<MiniTutorialTipsMstRecord> PagesOf(Call call, int id) =>
        call.Master.Rows<MiniTutorialTipsMstRecord>().Where(page => page.miniTutorialMstId == id);

    static UserMiniTutorialDataRecord SeenBy(Call call)
    {
        var seen = call.Player.Get<UserMiniTutorialDataRecord>();
        seen.userId = call.UserId;
        return seen;
    }
}
