/*
 * Handles the popups over a thread's replies: conversations, deletion and reports. An opening
 * method shows a popup with its data, and the popup's confirmation comes back as OnDeleteReply or
 * one of the report methods, which call BbsApi. After a success the page beneath and an open
 * conversation are both brought up to date, since both may show the same reply.
 */
using Duzoru.EventHandler.Bbs;
using Duzoru.Net.Http.Bbs;
using Duzoru.View.Bbs.ReplyList;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Controller.Bbs;

// Quotes and conversations, deleting and reporting.
public sealed partial class BbsReplyListController : IBbsShowConversationEventHandler, IBbsDeletePopupEventHandler,
    IBbsDeleteReplyEventHandler, IBbsReportEventHandler
{
    static readonly PlainPopup Replies = new("ResPopup");
    static readonly Popup<BbsReplyDeletePopupView.InitData> Deletion = new("BbsReplyDeletePopup");
    static readonly Popup<BbsReportPopupView.InitData> ReplyReport = new("BbsReportReplyPopup"), ThreadReport = new("BbsReportThreadPopup");

    /// <summary>
    /// Looked up among the open popups at each use, and null while no conversation is open.
    /// </summary>
    BbsReplyPopupView? bbsReplyPopupView => popupParts?.CurrentPopupList.OfType<BbsReplyPopupView>().FirstOrDefault();

    public void OnShowConversation(int number) => ShowInPopup(number, mainResOnly: false);
    public void OpenPopupMainRes(int number) => ShowInPopup(number, mainResOnly: true);
    public void OnOpenDeletePopup(int id) => Open(Deletion, new(id));
    public void OnOpenReportReplyPopup(int id, string userName) => Open(ReplyReport, new(id, userName));
    public void OnOpenReportThreadPopup(int id, string userName) => Open(ThreadReport, new(id, userName));

    /// <summary>A conversation comes whole, and has no pages.</summary>
    public void OnPagingPopup(PagingType type) { }

    /// <summary>
    /// The question is closed first, and the request goes out from its callback. Afterwards the
    /// page is fetched even if it is whole in the store, which TurnTo would not do.
    /// </summary>
    public void OnDeleteReply(int id) => OnHidePopup(Deletion.Name, () => BbsApi.DeleteReply(bbsThreadDataId, id, answer =>
    {
        Tell(answer.message);
        Fetch(mainView.GetCurrentPageNum());
    }, OnShowErrorPopup));

    /// <summary>
    /// The popup stays open until the report is accepted, so after a failure the player is back at
    /// her reason.
    /// </summary>
    public void OnReportReply(int id, string reason, string userName) =>
        BbsApi.ReportReply(bbsThreadDataId, id, reason, answer => OnReported(ReplyReport.Name, answer.message), OnShowErrorPopup);

    public void OnReportThread(int id, string reason, string userName) =>
        BbsApi.ReportThread(id, reason, answer => OnReported(ThreadReport.Name, answer.message), OnShowErrorPopup);

    /// <summary>The store knows of it by now: page and summary are drawn again, and so its buttons go off wherever they stand.</summary>
    void OnReported(string popup, string? message)
    {
        // a conversation may have brought newer replies meanwhile, and left a gap below them
        TurnTo(mainView.GetCurrentPageNum());
        // The message waits until the report popup is gone.
        OnHidePopup(popup, () => Tell(message));
    }

    void Tell(string? message)
    {
        OnShowOkPopup((message ?? "").Literal(), null, null);
        // An open conversation draws its replies itself, so the page's redraw doesn't reach it.
        bbsReplyPopupView?.UpdateCurrentPage();
    }

    void ShowInPopup(int number, bool mainResOnly)
    {
        // An open popup is reused for the next number; otherwise Load waits until the new one is
        // open, as it finds the view among the open popups.
        if (bbsReplyPopupView == null) Open(Replies, Load);
        else Load();

        void Load()
        {
            bbsReplyPopupView?.Setup(bbsThreadDataId, number, mainResOnly);
            bbsReplyPopupView?.LoadData();
        }
    }
}
