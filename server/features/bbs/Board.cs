/*
 * Gives one call its view of the town's board: threads and replies come from the BoardState that
 * the world shares, stars, reports and read counts from the caller's own BoardMarks. Building one
 * is more than a look, since the constructor hangs the first threads on an empty board and then
 * has Chatter write what is due since the last look. Begin and Write add to the shared state, Star
 * and NoteRead change the marks, and the Show methods and Authors turn both into the client's
 * records.
 */
using Duzoru.Data.Bbs;
using Duzoru.Data.Mst;
using Duzoru.Model.Bbs;
using Duzoru.Net.Common;

namespace Server.Bbs;

/// The board as it is now, with all that the fellows have written meanwhile, and as the caller sees it.
sealed class Board
{
    /// <summary>
    /// Deleted replies count too, as they keep their place in the list.
    /// </summary>
    public const int MostReplies = 1000;

    /// The client sorts upwards, and the threads of the player's favourites must lead.
    const int NoFavourite = 4;

    readonly Call call;
    readonly BoardState state;

    public Board(Call call)
    {
        (this.call, state) = (call, call.World.Shared<BoardState>());
        // The state must be set before this, because PinUp already writes through this half-built
        // board. The first threads come before the filling in, which needs open threads to write
        // into.
        if (state.Threads.Count == 0) FirstThreads.PinUp(call, this);
        state.FilledUntil = Chatter.FillIn(call, this, state.FilledUntil);
    }

    public IReadOnlyList<Topic> Threads => state.Threads;
    public BoardMarks Marks => call.Player.Get<BoardMarks>();

    /// Whether a starred thread has replies that the player hasn't fetched.
    public bool HasNews => Marks.Read.Any(read => Find(read.Key).Replies.Count > read.Value);

    /// <summary>
    /// Refuses the call on an unknown id, so callers needn't test for null.
    /// </summary>
    public Topic Find(int id) =>
        state.Threads.Find(thread => thread.Id == id).OrRefuse("スレッドが見つかりません", NetErrorCode.BBS_LOAD_THREAD_FAILED);

    /// <summary>
    /// The thread goes to the end of the list, which is therefore in order of creation and not of
    /// date.
    /// </summary>
    public Topic Begin(BbsThreadCategoryType category, int author, int icon, string title, string post, DateTime at)
    {
        state.Threads.Add(new()
        { Id = ++state.LastId, Category = category, Author = author, Icon = icon, Title = title, Post = post, Created = at });
        return state.Threads[^1];
    }

    /// <summary>
    /// Doesn't test MostReplies or whether the quoted number exists; that is up to the caller.
    /// </summary>
    public Reply Write(Topic thread, int author, string text, DateTime at, int quotes = 0)
    {
        // a clock that was set back must not put a reply before the one above it
        var created = at > thread.Updated ? at : thread.Updated;
        // Topic.At finds reply n at n - 1, so the number must be the count before adding, plus
        // one: the first reply gets 1.
        var number = thread.Replies.Count + 1;
        thread.Replies.Add(new()
        { Id = ++state.LastId, Number = number, Author = author, Quotes = quotes, Text = text, Created = created });
        return thread.Replies[^1];
    }

    public void Star(Topic thread)
    {
        // A thread that is starred already keeps its first date and its read count. The star has
        // to be there before NoteRead, which passes over threads without one.
        if (Marks.Stars.TryAdd(thread.Id, call.Now.DateTime)) NoteRead(thread);
    }

    public void NoteRead(Topic thread)
    {
        // After this HasNews is silent about the thread until its next reply. Only starred threads
        // get an entry, so the marks don't grow with every thread opened.
        if (Marks.Stars.ContainsKey(thread.Id)) Marks.Read[thread.Id] = thread.Replies.Count;
    }

    public BbsThreadDataRecord Show(Topic thread)
    {
        // An official thread keeps its member's id in Icon. The client gets that as
        // qiraMemberMstId and an icon of 0.
        var member = thread.Category == BbsThreadCategoryType.Official ? call.Master.Row<QiraMemberMstRecord>(thread.Icon) : null;
        // The place in this array plus one is the rank: the second favourite stands at 1 and gets
        // 2. Whoever isn't found gets 4.
        int[] favourites = [call.User.favoriteQiraMember1, call.User.favoriteQiraMember2, call.User.favoriteQiraMember3];
        return new()
        {
            bbsThreadDataId = thread.Id,
            userId = thread.Author,
            icon = member == null ? thread.Icon : 0,
            category = (int)thread.Category,
            qiraMemberMstId = member?.qiraMemberMstId ?? 0,
            title = thread.Title,
            kanaName = member?.kanaName ?? "",
            favoriteQiraMember = member != null && Array.IndexOf(favourites, thread.Icon) is >= 0 and var place ? place + 1 : NoFavourite,
            description = thread.Post,
            replyCount = thread.Replies.Count,
            isFavorite = Marks.Stars.ContainsKey(thread.Id),
            lastBbsReplyDataId = thread.Replies.LastOrDefault()?.Id ?? 0,
            reportFlag = Marks.Reported.Contains(thread.Id) ? 1 : 0,
            favoriteCreatedTime = Marks.Stars.GetValueOrDefault(thread.Id),
            createdTime = thread.Created,
            updatedTime = thread.Updated,
        };
    }

    /// <summary>
    /// Each receiveCount goes through the whole thread, and answers that were deleted still count.
    /// </summary>
    public BbsReplyDataRecord[] Show(Topic thread, IEnumerable<Reply> replies) => [.. replies.Select(reply => new BbsReplyDataRecord
    {
        bbsReplyDataId = reply.Id,
        userId = reply.Author,
        bbsThreadDataId = thread.Id,
        number = reply.Number,
        toNumber = reply.Quotes,
        receiveCount = thread.Replies.Count(other => other.Quotes == reply.Number),
        comment = reply.Text,
        isReported = Marks.Reported.Contains(reply.Id),
        deleteFlag = (int)reply.Deleted,
        createdTime = reply.Created,
    })];

    /// The operator has no row: an author without one is shown as the operator.
    public BbsUserDataRecord[] Authors(IEnumerable<int> ids) => [.. ids.Distinct().Where(id => id != 0).Select(id => call.Coach(id).User)
        .Select(user => new BbsUserDataRecord
        {
            userId = user.userId,
            name = user.name,
            currentCharacterMstId = user.currentCharacterMstId,
            currentJobMstId = user.currentJobMstId,
            currentCostumeMstId = user.currentCostumeMstId,
            currentUserTitleMstId = user.currentUserTitleMstId,
            leaderCardMstId = user.leaderCardMstId,
        })];
}
