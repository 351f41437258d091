/*
 * Fills a new board with threads from the master and with recruitment notices of guilds that
 * fellows lead, and gives prepared accounts their stars and threads. PinUp runs inside the Board
 * constructor while there are no threads; Prepare runs for an account and gets a filled board by
 * building one. Both write through Board, so ids, reply numbers and times follow the same rules as
 * in play.
 */
using Duzoru.Model.Bbs;
using Server.Social;

namespace Server.Bbs;

/// <param name="Replies">A quiet thread is filled up to so many, and gets no more from fellows; -1 for all others.</param>
sealed record BoardThreadMstRecord(int BoardThreadMstId, BbsThreadCategoryType Category, int Icon, int DaysOld, int Replies,
    string Title, string Post);

/// <summary>
/// The rows of one thread become its replies 1, 2, 3 in the order they stand in, and Quotes names
/// such a number.
/// </summary>
sealed record BoardReplyMstRecord(int BoardReplyMstId, int BoardThreadMstId, int Quotes, BbsReplyDeleteFlag Deleted, string Text);

/// What hangs on the board of a new world, and what the prepared accounts have done there.
static class FirstThreads
{
    /// <summary>
    /// guild.Id % Pins gives a pin from 0 to 11, the range that ThreadCalls accepts from players.
    /// </summary>
    const int Pins = 12, Lantern = 3;

    /// The fellows' own talk begins so long before anybody looks.
    static readonly TimeSpan Quiet = TimeSpan.FromDays(3);

    /// <summary>
    /// Must use the board it is given: with no thread hung yet, building another would call PinUp
    /// again without end.
    /// </summary>
    public static void PinUp(Call call, Board board)
    {
        var fellows = call.Fellows.Select(coach => coach.Fellow!).ToArray();
        var written = call.Master.Rows<BoardReplyMstRecord>().ToLookup(row => row.BoardThreadMstId);
        // Chatter.FillIn looks back three days as well on a new board, so its replies follow on
        // from those written here. Change both spans together.
        var until = call.Now.DateTime - Quiet;
        foreach (var row in call.Master.Rows<BoardThreadMstRecord>())
        {
            // Number 0 draws for the opening post, replies draw with 1 and up. Official threads
            // need a fellow too, for the pass in their text, though the operator stands as author.
            var author = Somebody(row.BoardThreadMstId, 0);
            var post = row.Post.Replace("{pass}", $"{FellowPass.Of(author)}", StringComparison.Ordinal);
            // Puts the start between 8:00 and 22:59, differently from thread to thread: id 1 gives
            // 137 + 480 = 617 minutes, or 10:17; id 7 gives 959 % 900 + 480 = 539, or 8:59.
            var began = until.Date.AddDays(-row.DaysOld).AddMinutes(row.BoardThreadMstId * 137 % 900 + 480);
            var thread =
                board.Begin(row.Category, row.Category == BbsThreadCategoryType.Official ? 0 : author.Id, row.Icon, row.Title, post, began);
            thread.IsQuiet = row.Replies >= 0;

            var script = written[row.BoardThreadMstId].ToArray();
            // A script is never cut short. Five scripted lines with Replies at 20 leave 15 to be
            // made up; with -1 there are just the five.
            var count = Math.Max(script.Length, row.Replies);
            for (var number = 1; number <= count; number++)
            {
                var line = script.ElementAtOrDefault(number - 1);
                // Beyond the script, a thread that is to be full counts its own replies; others
                // take stock lines of their category.
                var text = line?.Text ?? (count == Board.MostReplies ? $"{number}こだま！" : Chatter.Line(call, $"{row.Category}", thread));
                // Spreads the replies evenly and ends before until: three replies in a thread
                // begun eight days earlier come after two, four and six days.
                var at = began + (until - began) * number / (count + 1);
                var reply = board.Write(thread, Somebody(row.BoardThreadMstId, number).Id, text, at, line?.Quotes ?? 0);
                // Written first and deleted then, so that it keeps its number and later quotes
                // still point to the right reply.
                if (line is { Deleted: not BbsReplyDeleteFlag.NotDelete }) reply.Delete(line.Deleted);
            }
        }
        // A guild led by a player, or by nobody who can be found, gets no notice. The ids set the
        // dates apart: guild 1 posts 7 hours before until, guild 2 14 hours.
        foreach (var guild in new Guilds(call).All.Where(guild => guild.IsRecruiting && call.FindCoach(guild.MasterId)?.Fellow != null))
            board.Begin(BbsThreadCategoryType.Recruitment, guild.MasterId, guild.Id % Pins, $"【ギルド】{guild.Name} 団員募集", Notice(guild),
                until.AddHours(-7 * guild.Id));

        Fellow Somebody(int thread, int number) => fellows[(int)(call.Luck("board", thread, number) * fellows.Length)];
    }

    [Prepares(Stage.Play)]
    static void Prepare(Call call, Account account)
    {
        var board = new Board(call);
        // Both are arrays taken before anything is begun below, so the account doesn't star its
        // own new threads.
        var strategy = Of(BbsThreadCategoryType.Strategy);
        var official = Of(BbsThreadCategoryType.Official);
        foreach (var thread in strategy.Take(account.Pick(regular: 2, veteran: 18, leader: 0))) board.Star(thread);
        if (account.IsLeader)
            foreach (var title in (string[])["今日の作戦会議", "前衛の交代について", "クイズの勉強会"])
                board.Begin(BbsThreadCategoryType.Strategy, call.UserId, Lantern, title, "気づいたことを書いていきましょう。", account.Now);
        if (!account.IsVeteran) return;

        // Takes the threads of members 1, 7, 13 and so on.
        foreach (var thread in official.Where(thread => thread.Icon % 6 == 1)) board.Star(thread);
        var began = account.Now.AddHours(-5);
        var own = board.Begin(BbsThreadCategoryType.Strategy, call.UserId, Lantern, "2年続けてわかったこと",
            "あせらなくて大丈夫。\n推しのカードを育てるのが、いちばんの近道でした。", began);
        // This is reply 1, which the fellows quote one and two hours after the start. Write moves
        // an early time up to that of the reply before, so they must be written in order of time.
        var mine = board.Write(own, call.UserId, "質問があれば、なんでもどうぞ。", began.AddMinutes(3));
        foreach (var (index, fellow) in call.Fellows.Take(2).Index())
            board.Write(own, fellow.Id, Chatter.Line(call, "quote", own), began.AddHours(index + 1), mine.Number);

        Topic[] Of(BbsThreadCategoryType category) => [.. board.Threads.Where(thread => thread.Category == category)];
    }

    static string Notice(Guild guild)
    {
        // Starts at 8:05 and 21:30 give "8:05 と 21:30".
        var hours = string.Join(" と ", BattleSlot.In(guild.Slots).Select(slot => $"{slot.Start.Hours}:{slot.Start.Minutes:D2}"));
        var entry = guild.IsAutoAccept ? "申請すると、すぐに入れます。" : "申請は、マスターが見てからお返事します。";
        return $"{guild.Description}\n{guild.RecruitComment}\n\nバトルは{hours}。\n{entry}";
    }
}
