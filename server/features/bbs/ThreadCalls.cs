/*
 * Answers the client's calls for listing, searching, starring and beginning threads. Lists by
 * category and by search share Listed, which sorts and cuts them; the starred ones come straight
 * from the player's marks. A new thread passes the daily limit, then the checks on place and text,
 * and is then hung up and given a welcome by the fellows through Chatter. RequireFit turns a fault
 * in typed text into a refusal, for replies as well.
 */
using System.Text.RegularExpressions;
using Duzoru.Config;
using Duzoru.Config.Common;
using Duzoru.Model.Bbs;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Bbs;

/// Looking at the board makes the fellows write, so even the calls that read are saved.
static class ThreadCalls
{
    /// <summary>
    /// LastIcon is the last of twelve pins, counted from 0.
    /// </summary>
    const int MostListed = 200, MostFound = 100, MostStars = 50, ThreadsADay = 3, LastIcon = 11;

    static readonly object Done = new { isSuccess = true };

    sealed record Tab(BbsThreadCategoryType Category);
    sealed record Named(int BbsThreadDataId);
    sealed record Search(string Title);
    sealed record Draft(BbsThreadCategoryType Category, int Icon, string Title, string Description);

    [Answers("/api/bbs/thread_list", Changes = true)]
    static object List(Call call, Tab tab) => Listed(new Board(call), thread => thread.Category == tab.Category, MostListed);

    [Answers("/api/bbs/favorite_thread_list", Changes = true)]
    static object Starred(Call call)
    {
        var board = new Board(call);
        // No authors go along here; the thread's author is sent once its replies are opened.
        return new { bbsThreadDataList = board.Marks.Stars.Keys.Select(board.Find).Select(board.Show) };
    }

    [Answers("/api/bbs/search_thread", Changes = true)]
    static object Find(Call call, Search search)
    {
        Require.Within(search.Title.Trim().Length, 1, BbsConfig.LongestTitle, BbsConfig.NoSearchWord, BBS_SEARCH_FAILED);
        // % stands for any letters and _ for one, as in the game's own store, which chooses again from what is found
        var beginning = "^" + Regex.Escape(search.Title).Replace("%", ".*").Replace('_', '.');
        // The pattern is tied to the start only: "a%b" becomes "^a.*b" and finds "A big day".
        // Without backtracking, a search full of % can't make the matching time explode.
        var title = new Regex(beginning, RegexOptions.IgnoreCase | RegexOptions.CultureInvariant | RegexOptions.NonBacktracking);
        return Listed(new Board(call), thread => title.IsMatch(thread.Title), MostFound);
    }

    [Answers("/api/bbs/new_favorite_thread", Changes = true)]
    static object Star(Call call, Named named)
    {
        var board = new Board(call);
        // Starred first and counted then, so a thread that already has its star passes at 50,
        // while a new one makes 51 and is refused. This relies on a refusal undoing what the call
        // has changed.
        board.Star(board.Find(named.BbsThreadDataId));
        Require.That(board.Marks.Stars.Count <= MostStars, $"お気に入りは{MostStars}件までです", BBS_REGIST_FAVORITE_EXCEED_MAX);
        return Done;
    }

    [Answers("/api/bbs/delete_favorite_thread", Changes = true)]
    static object Unstar(Call call, Named named)
    {
        var marks = call.Player.Get<BoardMarks>();
        marks.Stars.Remove(named.BbsThreadDataId);
        // Must go together with the star: NoteRead no longer updates an unstarred thread, so a
        // count left behind could report news for good.
        marks.Read.Remove(named.BbsThreadDataId);
        return Done;
    }

    [Answers("/api/bbs/check_thread_count_limit", Changes = true)]
    static object MayBegin(Call call)
    {
        Require.That(!call.IsPenalised, BbsConfig.RestrictedFuntion, BBS_NEW_THREAD_FAILED);
        // Counts what the player has begun since the calendar's today began: with two the next is
        // allowed, with three it is refused.
        var today = new Board(call).Threads.Count(thread => thread.Author == call.UserId && thread.Created >= call.Calendar.Today);
        Require.That(today < ThreadsADay, $"スレッドを立てられるのは\n1日に{ThreadsADay}つまでです", BBS_REGIST_THREAD_EXCEED_MAX);
        return Done;
    }

    [Answers("/api/bbs/new_thread", Changes = true)]
    static object Begin(Call call, Draft draft)
    {
        // The client can ask for this check by itself, but nothing makes it do so; hence it is
        // repeated here.
        MayBegin(call);
        // Players can write into official threads but not begin any.
        var isOpen = draft.Category is BbsThreadCategoryType.Strategy or BbsThreadCategoryType.Recruitment;
        Require.That(isOpen && draft.Icon is >= 0 and <= LastIcon, "そこにはスレッドを立てられません", BBS_NEW_THREAD_FAILED);
        RequireFit(call.FaultOf(draft.Title, BbsConfig.LongestTitle));
        RequireFit(call.FaultOf(draft.Description, BbsConfig.LongestOpeningPost, mayBreakLines: true));

        var board = new Board(call);
        var thread = board.Begin(draft.Category, call.UserId, draft.Icon, draft.Title, draft.Description, call.Now.DateTime);
        // Only appoints the fellows' replies, so the thread goes back to the client without any.
        Chatter.Welcome(call, thread);
        call.Announce(Deed.Posted, thread.Id);
        return new { bbsThreadData = board.Show(thread) };
    }

    public static void RequireFit(TextFault fault)
    {
        Require.That(fault != TextFault.Forbidden, TypedText.Unfit, BBS_NGWORD);
        Require.That(fault != TextFault.TooLong, "文字数が多すぎます", COMMON_OVER_WORDS);
        Require.That(fault != TextFault.LineBreak, "タイトルは1行で書いてください", COMMON_NOT_TEXT);
        // Catches whatever fault the lines above haven't named, so it must stay last, or its
        // message would hide theirs.
        Require.That(fault == TextFault.None, CommonMessageConfig.SpaceErrorMessage, COMMON_NOT_TEXT);
    }

    static object Listed(Board board, Func<Topic, bool> which, int most)
    {
        // Sorted before it is cut, so the threads left out are those quiet the longest; a new
        // reply lifts an old thread to the top. The array spares sorting again for the authors.
        var threads = board.Threads.Where(which).OrderByDescending(thread => thread.Updated).Take(most).ToArray();
        return new
        { bbsThreadDataList = threads.Select(board.Show), bbsUserDataList = board.Authors(threads.Select(thread => thread.Author)) };
    }
}
