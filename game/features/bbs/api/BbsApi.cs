/*
 * Posts the board's requests under /api/bbs/ and turns the answers into callbacks for the
 * controllers. A public method fills a request and calls Send, which joins it with the path and
 * with the step that registers the answer's records locally. Favourites and reports go further:
 * the stored thread or reply is altered here and saved before the caller is told, so that a redraw
 * from the store shows the change. Failures go to the caller's onError.
 */
using Duzoru.Model.Bbs;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;

namespace Duzoru.Net.Http.Bbs;

/// <summary>Every answer's threads, replies and authors are in the local store before its caller hears of it.</summary>
public static class BbsApi
{
    public static void ThreadList(int category, Action<BbsThreadListRes> callBack, Errors? onError) =>
        Send("thread_list", new BbsThreadListReq { category = category }, callBack, onError);

    public static void FavoriteThreadList(Action<BbsFavoriteThreadListRes> callBack, Errors? onError) =>
        Send("favorite_thread_list", new BbsFavoriteThreadListReq(), callBack, onError);

    /// <summary>
    /// The answer has just a flag and no thread, so the stored one is marked here; callBack runs
    /// after the save.
    /// </summary>
    public static void NewFavoriteThread(int bbsThreadDataId, Action callBack, Errors? onError) =>
        Send("new_favorite_thread", new BbsNewFavoriteThreadReq { bbsThreadDataId = bbsThreadDataId },
            (BbsNewFavoriteThreadRes _) => Change(bbsThreadDataId, static thread => thread.SetFavorite(true), callBack), onError);

    public static void DeleteFavoriteThread(int bbsThreadDataId, Action onSuccess, Errors? onError) =>
        Send("delete_favorite_thread", new BbsDeleteFavoriteThreadReq { bbsThreadDataId = bbsThreadDataId },
            (BbsDeleteFavoriteThreadRes _) => Change(bbsThreadDataId, static thread => thread.SetFavorite(false), onSuccess), onError);

    /// <summary>
    /// The callback gets the new thread's id, or 0 if the answer holds no thread.
    /// </summary>
    public static void NewThread(int category, int icon, string title, string description, Action<int> onSuccess, Errors? onError) =>
        Send("new_thread", new BbsNewThreadReq { category = category, icon = icon, title = title, description = description },
            (BbsNewThreadRes answer) => onSuccess(answer.bbsThreadData?.bbsThreadDataId ?? 0), onError);

    /// <summary>
    /// Borrows the favourite call's request and answer: bbsThreadDataId stays 0, and a refusal
    /// arrives through onError.
    /// </summary>
    public static void CheckThreadCountLimit(Action onSuccess, Errors? onError) =>
        Send("check_thread_count_limit", new BbsNewFavoriteThreadReq(), (BbsNewFavoriteThreadRes _) => onSuccess(), onError);

    /// <summary>
    /// The callback gets no list; what was found has to be read from the store.
    /// </summary>
    public static void SearchThread(string title, Action onSuccess, Errors? onError) =>
        Send("search_thread", new BbsSearchThreadReq { title = title }, (BbsSearchThreadRes _) => onSuccess(), onError);

    /// <param name="onSuccess">Gets the numbers of the conversation's replies, ascending and without the owner's.</param>
    public static void ConversationList(int bbsThreadDataId, int ownerNumber, int offset, int type, Action<IEnumerable<int>> onSuccess,
        Errors? onError)
    {
        var request =
            new BbsConversationListReq { bbsThreadDataId = bbsThreadDataId, ownerNumber = ownerNumber, offset = offset, type = type };
        // Except drops repeated numbers along with the owner's: with owner 5, the replies 9, 5, 7,
        // 7 give 7, 9. A missing list gives an empty sequence. It is evaluated lazily, anew for
        // each pass over it.
        Send("conversation_list", request, (BbsConversationListRes answer) =>
            onSuccess((answer.bbsReplyDataList ?? []).Select(static reply => reply.number).Except([ownerNumber]).Order()), onError);
    }

    /// <summary>
    /// The type is a DateDirection as a number. The reply list opens with fromNumber 0 and Newest,
    /// and loads a page with the number before its lowest reply and Newer.
    /// </summary>
    public static void ReplyList(int bbsThreadDataId, int fromNumber, int type, Action onSuccess, Errors? onError) =>
        Send("reply_list", new BbsReplyListReq { bbsThreadDataId = bbsThreadDataId, fromNumber = fromNumber, type = type },
            (BbsReplyListRes _) => onSuccess(), onError);

    /// <summary>
    /// Takes the last reply number the caller has in its store, 0 for none, and in toNumber the
    /// number of the reply that is answered, 0 for the thread itself.
    /// </summary>
    public static void NewReply(int bbsThreadDataId, int lastNumber, int toNumber, string comment, Action onSuccess, Errors? onError)
    {
        var request =
            new BbsNewReplyReq { bbsThreadDataId = bbsThreadDataId, lastNumber = lastNumber, toNumber = toNumber, comment = comment };
        Send("new_reply", request, (BbsNewReplyRes _) => onSuccess(), onError);
    }

    public static void DeleteReply(int bbsThreadDataId, int bbsReplyDataId, Action<BbsDeleteReplyRes> onSuccess, Errors? onError) =>
        Send("delete_reply",
            new BbsDeleteReplyReq { bbsThreadDataId = bbsThreadDataId, bbsReplyDataId = bbsReplyDataId }, onSuccess, onError);

    public static void ReportReply(int bbsThreadDataId, int bbsReplyDataId, string reason, Action<BbsReportReplyRes> onSuccess,
        Errors? onError)
    {
        var request = new BbsReportReplyReq { bbsThreadDataId = bbsThreadDataId, bbsReplyDataId = bbsReplyDataId, reason = reason };
        Send("report_reply", request, (BbsReportReplyRes answer) =>
        {
            if (!answer.isSuccess) return;
            var replies = BbsReplyRepository.Instance;
            // A reply that isn't in the store has nothing to mark, and the caller is still told.
            // What SetReport returns is saved here, whereas Change saves the same thread object
            // that it altered.
            if (replies.GetByBbsReplyDataId(bbsReplyDataId) is { } reply) replies.Save(reply.SetReport());
            onSuccess(answer);
        }, onError);
    }

    public static void ReportThread(int bbsThreadDataId, string reason, Action<BbsReportThreadRes> onSuccess, Errors? onError) =>
        Send("report_thread", new BbsReportThreadReq { bbsThreadDataId = bbsThreadDataId, reason = reason }, (BbsReportThreadRes answer) =>
        {
            // The callback waits inside Change, so the thread is already saved as reported when
            // the caller redraws.
            if (answer.isSuccess) Change(bbsThreadDataId, static thread => thread.SetReport(), () => onSuccess(answer));
        }, onError);

    /// <summary>
    /// TRes is inferred from the callback, which is why the lambdas above spell out their
    /// parameter's type even where they ignore the value. Changing that type changes the class the
    /// answer is read into.
    /// </summary>
    static void Send<TReq, TRes>(string call, TReq request, Action<TRes> onSuccess, Errors? onError) where TRes : class, new() =>
        FeatureApi.Post($"/api/bbs/{call}", request, onSuccess, onError, store: Rdb.Instance.RegistrationDataAtLocalDB);

    /// <summary>
    /// Alters a stored thread and saves it, then goes on. A thread that isn't in the store is
    /// passed over, and the callback runs all the same.
    /// </summary>
    static void Change(int threadId, Action<BbsThreadModel> change, Action then)
    {
        if (BbsThreadRepository.Instance.GetByBbsThreadDataId(threadId) is { } thread)
        {
            change(thread);
            BbsThreadRepository.Instance.Save(thread);
        }
        then();
    }
}
