/*
 * Fills a thread summary, a conversation and a reply form when it starts. It asks for the strategy
 * threads, takes the first of the answer, and then asks for that thread's replies. The
 * conversation and the form wait for this second answer, because the form's target is looked up
 * among the stored replies.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Bbs;
using Duzoru.Model.Bbs;
using Duzoru.Net.Http.Bbs;
using Duzoru.View.Bbs.Common;
using Duzoru.View.Bbs.ReplyList;
using Engine;

namespace Duzoru.Controller.Bbs;

/// <summary>The parts of the board that no screen uses, filled from the newest strategy thread.</summary>
public sealed class BbsGalleryController : BaseController, IBbsHideConversationEventHandler
{
    [Authored] BbsThreadSummaryView summary = null!;
    [Authored] BbsConversationScrollView conversation = null!;
    [Authored] BbsNewReplyFormParts form = null!;

    /// <summary>
    /// Flips the node's state, so a second tap brings the conversation back.
    /// </summary>
    public void OnHideConversation() => conversation.Node.Active = !conversation.Node.Active;

    protected override void OnStarted() => BbsApi.ThreadList((int)BbsThreadCategoryType.Strategy, answer =>
    {
        var thread = BbsThreadFactory.Instance.Create(answer.bbsThreadDataList![0]);
        summary.SetUserName(thread.UserName);
        summary.SetCreatedTime(thread.CreatedTime);
        summary.SetDescription(thread.Description);
        BbsApi.ReplyList(thread.Id, 0, (int)DateDirection.Oldest, () =>
        {
            conversation.Setup(thread.Id, 1, [2, 3], offset: 0);
            form.Setup();
            // Number 1 is the thread's first reply; the id is 0 when none is stored.
            form.SetToReplyDataId(BbsReplyRepository.Instance.GetByNumber(thread.Id, 1)?.Id ?? 0);
        }, OnShowErrorPopup);
    }, OnShowErrorPopup);
}
