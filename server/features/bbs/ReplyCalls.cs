/*
 * Answers the client's calls for reading, writing, deleting and reporting replies, and for
 * reporting threads. Most build a Board, which brings the thread up to date, find the thread and
 * refuse what isn't allowed before they change anything. Lists carry the quoted replies and the
 * authors along, so that the client can draw them without asking again. Two things happen later by
 * appointment: a fellow's answer to a new reply, through Chatter, and the Review of a reported
 * one.
 */
using Duzoru.Config;
using Duzoru.Model.Bbs;
using Duzoru.Net.Http.Bbs;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Bbs;

static class ReplyCalls
{
    const int Page = BbsConfig.ItemCountInPage, LongestConversation = 100;
    const string NoSuchReply = "書き込みが見つかりません";

    static readonly TimeSpan ReviewTakes = TimeSpan.FromMinutes(10);

    sealed record Paging(int BbsThreadDataId, int FromNumber, DateDirection Type);
    sealed record Talk(int BbsThreadDataId, int OwnerNumber);
    /// <summary>
    /// LastNumber is the last reply the client has; ToNumber is the quoted one, or 0 for none.
    /// </summary>
    sealed record Draft(int BbsThreadDataId, int LastNumber, int ToNumber, string Comment);
    sealed record Named(int BbsThreadDataId, int BbsReplyDataId);
    /// <summary>
    /// Serves both kinds of report; the one for threads ignores BbsReplyDataId.
    /// </summary>
    sealed record Report(int BbsThreadDataId, int BbsReplyDataId, string Reason);

    /// Somebody reads a reported reply, and takes it down if its words are doubtful.
    sealed record Review(int ThreadId, int Number) : Appointment
    {
        public override void Keep(Call call)
        {
            // Looks the reply up again when the time has come. If its author has deleted it
            // meanwhile, it is left alone, or the flag would name the operator instead of her.
            if (new Board(call).Find(ThreadId).At(Number) is { IsLive: true } reply && call.Judge(reply.Text) != Verdict.Good)
                reply.Delete(BbsReplyDeleteFlag.DeleteByAdmin);
        }
    }

    [Answers("/api/bbs/reply_list", Changes = true)]
    static object List(Call call, Paging paging)
    {
        var board = new Board(call);
        var thread = board.Find(paging.BbsThreadDataId);
        // Every page runs upwards and joins on to what the client has: from number 40, Newer
        // starts at 41 and the last case ends at 39. Newest and Oldest ignore FromNumber.
        Reply[] page = [.. Require.Known(paging.Type) switch
        {
            DateDirection.Newest => thread.Replies.TakeLast(Page),
            DateDirection.Oldest => thread.Replies.Take(Page),
            DateDirection.Newer => thread.Replies.Where(reply => reply.Number > paging.FromNumber).Take(Page),
            _ => thread.Replies.Where(reply => reply.Number < paging.FromNumber).TakeLast(Page),
        }];
        // Numbers have no gaps, so the last one equals the count. A page that ends earlier leaves
        // the thread unread, and so does an empty one, whose null equals no count.
        if (page.LastOrDefault()?.Number == thread.Replies.Count) board.NoteRead(thread);
        var quoted = QuotedBy(thread, page);
        return new
        {
            bbsReplyDataList = board.Show(thread, page),
            originalReplyDetailList = board.Show(thread, quoted),
            bbsUserDataList = Authors(board, thread, [.. page, .. quoted]),
        };
    }

    [Answers("/api/bbs/conversation_list", Changes = true)]
    static object Conversation(Call call, Talk talk)
    {
        var board = new Board(call);
        var thread = board.Find(talk.BbsThreadDataId);
        // A deleted owner is still shown, as its answers remain; only a number outside the thread
        // is refused.
        var owner = thread.At(talk.OwnerNumber).OrRefuse(NoSuchReply, BBS_LOAD_CONVERSATION_FAILED);
        // The owner leads, followed by the latest hundred answers at most, deleted ones among
        // them.
        Reply[] replies = [owner, .. thread.Replies.Where(reply => reply.Quotes == owner.Number).TakeLast(LongestConversation)];
        // what the owner quotes travels apart, or the client would list it among the answers
        var quoted = QuotedBy(thread, [owner]);
        return new
        {
            bbsReplyDataList = board.Show(thread, replies),
            originalReplyDetailList = board.Show(thread, quoted),
            bbsUserDataList = Authors(board, thread, [.. replies, .. quoted]),
        };
    }

    [Answers("/api/bbs/new_reply", Changes = true)]
    static object Write(Call call, Draft draft)
    {
        var board = new Board(call);
        var thread = board.Find(draft.BbsThreadDataId);
        // All checks come before the writing. The limit is tested after the Board is built, since
        // that may itself have added replies.
        Require.That(!call.IsPenalised, BbsConfig.RestrictedFuntion, BBS_NEW_REPLY_FAILED);
        ThreadCalls.RequireFit(call.FaultOf(draft.Comment, BbsConfig.LongestReply, mayBreakLines: true));
        Require.That(thread.Replies.Count < Board.MostReplies, "このスレッドにはもう書き込めません", BBS_REPLY_LIMIT);
        // Number 0 quotes nothing. A deleted reply can't be quoted, though it can still be listed.
        Require.That(draft.ToNumber == 0 || thread.At(draft.ToNumber) is { IsLive: true }, NoSuchReply, BBS_NEW_REPLY_FAILED);

        // The inner call writes first; its result carries the number that the fellow's answer will
        // quote.
        Chatter.Answer(call, thread, board.Write(thread, call.UserId, draft.Comment, call.Now.DateTime, draft.ToNumber));
        call.Announce(Deed.Posted, thread.Id);
        // Has to follow the writing, or the player's own reply would count as news to her.
        board.NoteRead(thread);
        // Holds the new reply and whatever others wrote meanwhile: with LastNumber 10 and the new
        // one at 14, it is 11 to 14. If there are more than a page, the earliest drop out.
        Reply[] newer = [.. thread.Replies.Where(reply => reply.Number > draft.LastNumber).TakeLast(Page)];
        // This answer has no list of its own for quoted replies, so they go in with the rest.
        // Union keeps one that is also among the newer from being sent twice.
        Reply[] sent = [.. newer.Union(QuotedBy(thread, newer))];
        return new
        {
            bbsThreadData = board.Show(thread), bbsReplyDataList = board.Show(thread, sent),
            bbsUserDataList = Authors(board, thread, sent)
        };
    }

    [Answers("/api/bbs/delete_reply", Changes = true)]
    static object Delete(Call call, Named named)
    {
        var board = new Board(call);
        var thread = board.Find(named.BbsThreadDataId);
        // Matches by id, not by number. Somebody else's reply and one already deleted are refused
        // alike.
        var reply = thread.Replies.Find(reply => reply.Id == named.BbsReplyDataId && reply.IsLive && reply.Author == call.UserId)
            .OrRefuse("その書き込みは削除できません", BBS_DELETE_REPLY_FAILED);
        reply.Delete(BbsReplyDeleteFlag.DeleteByUser);
        // The field bbsThreadData carries the reply's record here, with its words gone and its
        // flag set.
        return new { bbsThreadData = board.Show(thread, [reply])[0], message = "書き込みを削除しました" };
    }

    [Answers("/api/bbs/report_reply", Changes = true)]
    static object ReportReply(Call call, Report report)
    {
        var board = new Board(call);
        var thread = board.Find(report.BbsThreadDataId);
        var reply = thread.Replies.Find(reply => reply.Id == report.BbsReplyDataId && reply.IsLive)
            .OrRefuse(NoSuchReply, BBS_REPORT_FAILED);
        // The appointment names the reply by thread and number, which stay valid because replies
        // never leave the list.
        call.Appoint(ReviewTakes, new Review(thread.Id, reply.Number));
        return File(call, reply.Id, reply.Author, report.Reason);
    }

    [Answers("/api/bbs/report_thread", Changes = true)]
    static object ReportThread(Call call, Report report)
    {
        var thread = new Board(call).Find(report.BbsThreadDataId);
        // Only leaves a mark with the player; no review is appointed for a thread.
        return File(call, thread.Id, thread.Author, report.Reason);
    }

    /// <summary>
    /// Takes threads and replies alike: their ids come from one counter, so one set of reported ids
    /// can't mix them up.
    /// </summary>
    static object File(Call call, int postId, int author, string reason)
    {
        Require.Within(reason.Length, BbsConfig.ShortestReason, BbsConfig.LongestReason, BbsConfig.ReasonLength,
            NOT_SET_BBS_AND_CHAT_REPORT_REASON_LENGTH);
        // Author 0 is the operator, whose posts can't be reported, nor can the player's own.
        Require.That(author != 0 && author != call.UserId, "その書き込みは通報できません", BBS_REPORT_FAILED);
        // Add both tests and marks: it is false for a post reported before. It stands last, so
        // that a report refused above leaves no mark.
        Require.That(call.Player.Get<BoardMarks>().Reported.Add(postId), "すでに通報しています", BBS_REPORT_FAILED);
        return new { isSuccess = true, message = "通報を受け付けました。\nご協力ありがとうございます" };
    }

    /// <summary>
    /// Number 0 finds nothing and OfType drops it. Distinct compares the objects themselves, so a
    /// reply quoted twice is sent once.
    /// </summary>
    static Reply[] QuotedBy(Topic thread, Reply[] replies) =>
        [.. replies.Select(reply => thread.At(reply.Quotes)).OfType<Reply>().Distinct()];

    /// Also the thread's author: after a new thread, or from the favourites, no other answer has named her.
    static object Authors(Board board, Topic thread, Reply[] replies) =>
        board.Authors(replies.Select(reply => reply.Author).Append(thread.Author));
}
