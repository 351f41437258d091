/*
 * Checks the bulletin board from two sides: what it holds, read inside Do through a Board made for
 * the call, and what it answers to the Visitor under /api/bbs. The tests call Enter first, some
 * with a kind of account, and let time pass by restarting the server at a later moment. Begin,
 * Reply and Page wrap the requests that tests share.
 */
using System.Text.Json.Nodes;
using Duzoru.Model.Bbs;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Bbs;
using Server;
using Server.Bbs;

namespace Tests;

public sealed class BoardTests : InTown
{
    [Fact]
    public async Task A_new_board_has_its_threads_and_every_quote_points_upwards()
    {
        await Enter();
        var threads = Do(call => new Board(call).Threads);
        Assert.Equal(30, threads.Count(thread => thread is { Category: BbsThreadCategoryType.Official, Author: 0 }));
        Assert.Equal(45, threads.Count(thread => thread.Category == BbsThreadCategoryType.Strategy));
        // The order counts as well as the lengths, since the two sequences are compared item by
        // item.
        Assert.Equal([0, 20, 21, 45, 1000], threads.Where(thread => thread.IsQuiet).Select(thread => thread.Replies.Count));
        // Replies count from 1, and a quote of 0 points at none of them. Reply 5 may hold 0 to 4,
        // and reply 1 only 0.
        Assert.All(threads.SelectMany(thread => thread.Replies), reply => Assert.InRange(reply.Quotes, 0, reply.Number - 1));
        Assert.All(threads, thread => Assert.True(thread.Title.Length <= 30 && thread.Updated <= Wednesday, thread.Title));
    }

    [Fact]
    public async Task She_neither_deletes_anothers_reply_nor_writes_as_the_operator()
    {
        await Enter(AccountKind.Regular);
        var thread = Do(call => new Board(call).Threads[0]);
        var theirs = new { bbsThreadDataId = thread.Id, bbsReplyDataId = thread.Replies[0].Id };
        Assert.Equal(NetErrorCode.BBS_DELETE_REPLY_FAILED, (await Visitor.Call("/api/bbs/delete_reply", theirs)).Code);
        Assert.Equal(NetErrorCode.BBS_NEW_THREAD_FAILED, (await Begin(BbsThreadCategoryType.Official)).Code);
        var report = new { bbsThreadDataId = thread.Id, reason = "公式ですが" };
        Assert.Equal(NetErrorCode.BBS_REPORT_FAILED, (await Visitor.Call("/api/bbs/report_thread", report)).Code);
        var complaint = new { theirs.bbsThreadDataId, theirs.bbsReplyDataId, reason = "きついです" };
        // The same complaint goes out twice: the first is taken with code 0, the second refused.
        foreach (var answer in (int[])[0, NetErrorCode.BBS_REPORT_FAILED])
            Assert.Equal(answer, (await Visitor.Call("/api/bbs/report_reply", complaint)).Code);
    }

    /// <summary>
    /// The penalised player is refused both thread and reply. The leader is refused only the
    /// thread, so the limit on threads must not stop replies.
    /// </summary>
    [Theory]
    [InlineData(AccountKind.Penalised, NetErrorCode.BBS_NEW_THREAD_FAILED, NetErrorCode.BBS_NEW_REPLY_FAILED)]
    [InlineData(AccountKind.Leader, NetErrorCode.BBS_REGIST_THREAD_EXCEED_MAX, 0)]
    public async Task A_penalty_and_the_days_limit_hold_whatever_the_client_does(AccountKind player, int thread, int reply)
    {
        await Enter(player);
        Assert.Equal((thread, reply), ((await Begin(BbsThreadCategoryType.Strategy)).Code, (await Reply(threadId: 1)).Code));
    }

    [Fact]
    public async Task Numbers_stay_gapless_while_player_and_fellows_write_in_turn_across_restarts()
    {
        await Enter(AccountKind.Regular);
        var id = (int)(await Begin(BbsThreadCategoryType.Strategy)).Payload!["bbsThreadData"]!["bbsThreadDataId"]!;
        for (var round = 1; round <= 3; round++)
        {
            Assert.Equal(0, (await Reply(id)).Code);
            // The times count from Wednesday, not from the last restart: 40, 80 and 120 minutes
            // after it.
            await Restart(Wednesday.AddMinutes(40 * round));
        }
        await Reply(id);

        var replies = Do(call => new Board(call).Find(id).Replies);
        Assert.Equal(Enumerable.Range(1, replies.Count), replies.Select(reply => reply.Number));
        // OrderBy is stable, so replies of the same moment keep their places, and this fails only
        // where a later number has an earlier time.
        Assert.Equal(replies.OrderBy(reply => reply.Created), replies);
        // Each of her replies must be quoted by some other, except her last, after which no time
        // has passed for anyone to answer.
        Assert.All(replies.Where(reply => reply.Author == Visitor.UserId).SkipLast(1),
            hers => Assert.Contains(replies, other => other.Quotes == hers.Number));
        var newer = (await Page(id, DateDirection.Newer, from: 2))["bbsReplyDataList"]!.AsArray();
        // Paging newer from 2 leaves out number 2 itself. With 10 replies it must bring 3 to 10,
        // which are 8, in one page.
        Assert.Equal(Enumerable.Range(3, replies.Count - 2), newer.Select(reply => (int)reply!["number"]!));
    }

    [Fact]
    public async Task After_a_long_absence_three_days_are_filled_in_and_a_starred_thread_has_news()
    {
        await Enter(AccountKind.Veteran);
        var before = Do(Written);
        Assert.False(Do(call => new Board(call).HasNews));
        await Restart(Wednesday.AddDays(40));
        // 60 to 110 replies over three days are at least 20 a day. At that rate all forty days
        // would bring 800 or more, so the upper bound shows that the gap is not filled in whole.
        Assert.InRange(Do(Written) - before, 60, 110);
        Assert.True(Do(call => new Board(call).HasNews));
        // Asking for the newest page also marks the thread as read, which the next assertion
        // relies on.
        foreach (var id in Do(call => new Board(call).Marks.Read.Keys.ToArray())) await Page(id, DateDirection.Newest);
        Assert.False(Do(call => new Board(call).HasNews), "her starred threads still have news after she has read their ends");

        static int Written(Call call) => new Board(call).Threads.Sum(thread => thread.Replies.Count);
    }

    [Fact]
    public async Task Fifty_threads_may_have_her_star_and_one_that_loses_it_makes_room()
    {
        await Enter(AccountKind.Regular);
        // Threads that already have her star are left out, so each request below adds a new one.
        int[] ids = [.. Do(call => new Board(call).Threads.Select(thread => thread.Id).Except(new Board(call).Marks.Stars.Keys).ToArray())];
        // With 3 stars there are 47 free: ids[0] to ids[46] are accepted, and ids[47], which is
        // ids[free], is the first one too many.
        var free = 50 - Do(call => new Board(call).Marks.Stars.Count);
        foreach (var id in ids.Take(free)) Assert.Equal(0, await Ask("new", id));
        Assert.Equal(NetErrorCode.BBS_REGIST_FAVORITE_EXCEED_MAX, await Ask("new", ids[free]));
        // The tuple is evaluated from left to right, so the star is taken away before the refused
        // thread asks again.
        Assert.Equal((0, 0), (await Ask("delete", ids[0]), await Ask("new", ids[free])));

        async Task<int> Ask(string change, int id) =>
            (await Visitor.Call($"/api/bbs/{change}_favorite_thread", new { bbsThreadDataId = id })).Code;
    }

    Task<Visitor.Reply> Begin(BbsThreadCategoryType category) =>
        Visitor.Call("/api/bbs/new_thread", new { category = (int)category, icon = 0, title = "題", description = "本文" });

    async Task<JsonNode> Page(int threadId, DateDirection type, int from = 0) =>
        (await Visitor.Call("/api/bbs/reply_list", new { bbsThreadDataId = threadId, fromNumber = from, type = (int)type })).Payload!;

    Task<Visitor.Reply> Reply(int threadId) => Visitor.Call("/api/bbs/new_reply", new { bbsThreadDataId = threadId, comment = "返事" });
}
