/*
 * Opens the report popups for replies and threads, and sends the finished reports. Aim stores the
 * post's id and its author's name, and must run before a tap. The popup buttons hand these two to
 * the scene; the send buttons add Reason, which the shared Execute checks before Send chooses the
 * call for a reply or a thread.
 */
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Bbs;
using Duzoru.View.Common;

namespace Duzoru.View.Bbs.Common;

/// <summary>A button that knows whose post is reported.</summary>
public abstract class BbsReportingButton : BaseButton<IBbsReportEventHandler>
{
    protected int id;
    protected string userName = "";

    /// <summary>
    /// The author may be null, as a thread's UserName can be; the handlers then get an empty name.
    /// </summary>
    public void Aim(int postId, string? author) => (id, userName) = (postId, author ?? "");
}

public sealed class BbsReportReplyPopupButton : BbsReportingButton
{
    public void SetReportReplyData(int replyId, string? author) => Aim(replyId, author);
    public override void Execute(IBbsReportEventHandler controller) => controller.OnOpenReportReplyPopup(id, userName);
}

public sealed class BbsReportThreadPopupButton : BbsReportingButton
{
    public void SetThreadReportData(int threadId, string? author) => Aim(threadId, author);
    public override void Execute(IBbsReportEventHandler controller) => controller.OnOpenReportThreadPopup(id, userName);
}

/// <summary>Sends a report. It answers a tap also while it looks disabled, so that the player learns the rule.</summary>
public abstract class BbsSendReportButton : BbsReportingButton
{
    public string Reason { get; set; } = "";

    /// <summary>
    /// Sealed, so that a subclass can't pass by the check of the length; what differs between reply
    /// and thread belongs in Send.
    /// </summary>
    public sealed override void Execute(IBbsReportEventHandler controller)
    {
        // Both limits are themselves allowed. Outside them nothing is sent, and the popup tells
        // the rule.
        if (Reason.Length is >= BbsConfig.ShortestReason and <= BbsConfig.LongestReason) Send(controller, Reason);
        else BaseController.Instance?.OnShowOkPopup(BbsConfig.ReasonLength, null, null);
    }

    protected abstract void Send(IBbsReportEventHandler controller, string why);
}

public sealed class BbsReportReplyButton : BbsSendReportButton
{
    protected override void Send(IBbsReportEventHandler controller, string why) => controller.OnReportReply(id, why, userName);
}

public sealed class BbsReportThreadButton : BbsSendReportButton
{
    protected override void Send(IBbsReportEventHandler controller, string why) => controller.OnReportThread(id, why, userName);
}
