using Duzoru.Data.Mst;
using Duzoru.Model.Bbs;

namespace Server.Bbs;

/// <param name="Occasion">The name of a category, or "quote", "answer" or "welcome".</param>
sealed record BoardTalkMstRecord(string Occasion, string Text);

/// What the fellows write: by themselves, and in answer to the player.
static class Chatter
{
    /// Somebody writes so often, if anybody is awake: some thirty times a day.
    static readonly TimeSpan Pause = TimeSpan.FromMinutes(42), LongestAbsence = TimeSpan.FromDays(3);

    sealed record Post(int ThreadId, int Fellow, string Occasion, int Quotes) : Appointment
    {
        public override void Keep(Call call)
        {
            var board = new Board(call);
            var thread = board.Find(ThreadId);
            if (thread.Replies.Count >= Board.MostReplies || thread.At(Quotes) is { IsLive: false }) return;
            board.Write(thread, Fellow, Line(call, Occasion, thread), call.Now.DateTime, Quotes);
        }
    }

    /// <returns>Up to when all is written now.</returns>
    public static DateTime FillIn(Call call, Board board, DateTime filledUntil)
    {
        var now = call.Now.DateTime;
        var since = filledUntil > now - LongestAbsence ? filledUntil : now - LongestAbsence;
        var last = now.Ticks / Pause.Ticks;
        for (var turn = since.Ticks / Pause.Ticks + 1; turn <= last; turn++)
        {
            var at = new DateTime(turn * Pause.Ticks);
            var awake = call.Fellows.Where(coach => coach.Fellow!.IsOnlineAt(call, at)).ToArray();
            var open = board.Threads.Where(thread => !thread.IsQuiet && thread.Created < at && thread.Replies.Count < Board.MostReplies);
            if (awake.Length == 0 || open.ToArray() is not { Length: > 0 } threads) continue;

            var thread = Pick(call, threads, "board thread", turn);
            var author = Pick(call, awake, "board author", turn).Id;
            var quoted = call.Luck("board quote", 0, turn) < 1.0 / 3
                ? thread.Replies.LastOrDefault(r => r.IsLive && r.Author != author)
                : null;
            board.Write(thread, author, Line(call, quoted != null ? "quote" : $"{thread.Category}", thread), at, quoted?.Number ?? 0);
        }
        var reached = new DateTime(last * Pause.Ticks);
        return reached > filledUntil ? reached : filledUntil;
    }

    /// A fellow whom the player has quoted answers herself, unless she is one of the silent; otherwise somebody else does.
    public static void Answer(Call call, Topic thread, Reply reply)
    {
        var quoted = thread.At(reply.Quotes) is { } before ? call.Coach(before.Author).Fellow : null;
        var answers = quoted is { Temper: not Temper.Silent } ? quoted.Id : Anybody(call);
        var post = new Post(thread.Id, answers, answers == quoted?.Id ? "answer" : "quote", reply.Number);
        call.Appoint(TimeSpan.FromSeconds(call.Dice.Next(60, 301)), post);
    }

    public static void Welcome(Call call, Topic thread)
    {
        for (var left = call.Dice.Next(2, 5); left > 0; left--)
            call.Appoint(TimeSpan.FromMinutes(call.Dice.Next(2, 30)), new Post(thread.Id, Anybody(call), "welcome", 0));
    }

    /// A thread goes through the lines of an occasion one by one, so that none stands twice on a page.
    public static string Line(Call call, string occasion, Topic thread)
    {
        var lines = call.Master.Rows<BoardTalkMstRecord>().Where(row => row.Occasion == occasion).ToArray();
        var member = thread.Category == BbsThreadCategoryType.Official ? call.Master.Row<QiraMemberMstRecord>(thread.Icon).nickName : "";
        return lines[(thread.Id + thread.Replies.Count) % lines.Length].Text.Replace("{member}", member, StringComparison.Ordinal);
    }

    static int Anybody(Call call)
    {
        var talkers = call.Fellows.Where(coach => coach.Fellow!.Temper != Temper.Silent).ToArray();
        var near = talkers.Where(coach => coach.IsOnline).DefaultIfEmpty(talkers[0]).ToArray();
        return near[call.Dice.Next(near.Length)].Id;
    }

    static T Pick<T>(Call call, T[] among, string matter, long turn) => among[(int)(call.Luck(matter, 0, turn) * among.Length)];
}
