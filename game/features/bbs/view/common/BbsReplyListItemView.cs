/*
 * Fills one cell with a reply or an opening post and works out how high that cell must be. Both
 * Setup overloads begin with Blank, which resets the cell and switches its optional controls off,
 * then switch on what this post and this player call for, and end with PlaceText. Cells come from
 * a recycling list, so a control that Blank did not reset would keep the state of the post shown
 * before. HeightAt reads the state that Setup left behind, so it has to come after it;
 * BbsReplyCells does this on a hidden copy before the list shows anything.
 */
using Duzoru.Model.Bbs;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Bbs.Common;

/// <summary>A reply or an opening post, with the controls that the player may use on it. Each set-up decides all of them anew.</summary>
public sealed class BbsReplyListItemView : BbsThreadSummaryView
{
    /// <summary>
    /// Indexes into bgImageList, so the sprites in the template must stand in this order.
    /// </summary>
    const int ThreadPaper = 0, OthersPaper = 1, OwnPaper = 2;
    const float SideMargins = 64, AboveText = 76, QuoteLine = 48, ButtonLine = 92, BareFoot = 30;
    const string DeletedByAdmin = "不適切な表現が含まれているため削除されました", DeletedByUser = "投稿者により削除されました";

    static readonly Color Ink = Color.Parse("#3b2a4a"), QuietInk = Color.Parse("#8a7796");

    [Authored] BbsReplyListItemHeaderView activeHeader = null!;
    [Authored] Image bbsBgImage = null!;
    [Authored] Sprite[] bgImageList = [];
    [Authored] BbsPlayerNameButton playerNameButton = null!;
    [Authored] BbsOrgPlayerNameButton bbsReplyUserButton = null!;
    [Authored] Text userValueText = null!;
    [Authored] BbsReportReplyPopupButton replyReportOnButton = null!;
    [Authored] Node replyReportOffButton = null!;
    [Authored] BbsReportThreadPopupButton threadReportOnButton = null!;
    [Authored] Node threadReportOffButton = null!;
    [Authored] BbsDeletePopupButton deleteButton = null!;
    [Authored] BbsConversationButton conversationButton = null!;

    /// <summary>The reply's, or the thread's for the opening post: the two never meet.</summary>
    public new int Id { get; private set; }

    public int Number { get; private set; }

    /// <summary>
    /// The text starts at 76, or at 124 when the quote line stands above it. It reads the button's
    /// state, so it is right only once the set-up has decided on that line.
    /// </summary>
    float TextTop => AboveText + (bbsReplyUserButton.Node.Active ? QuoteLine : 0);

    /// <param name="readOnlyItem">Neither answered nor followed from here.</param>
    /// <param name="isGrandChild">Its quote line leads no further.</param>
    public void Setup(BbsReplyModel reply, int bbsThreadDataId, bool isOwn, bool readOnlyItem, bool isGrandChild)
    {
        Blank(reply.Id, reply.Number, isOwn ? OwnPaper : OthersPaper, reply.CreatedTime);
        // A deleted reply gets nothing beyond what Blank left: no name button, no report, no
        // delete, no answer, no quote count. It keeps its number and its paper, so the count of
        // the page has no hole.
        if (reply.DeleteFlag != BbsReplyDeleteFlag.NotDelete) SetupByDeletedReplyData(reply);
        else
        {
            SetupByReplyData(reply, bbsThreadDataId, isGrandChild, isOwn);
            conversationButton.Node.Active = !isOwn && !readOnlyItem;
            // A count of 0 hides the button, which is how a read-only cell loses it even when the
            // reply was quoted.
            activeHeader.ShowQuotes(reply.Number, readOnlyItem ? 0 : reply.ReceiveCount);
        }
        // Comes last because the quote line, decided just above, moves the top of the text.
        PlaceText();
    }

    public void Setup(BbsThreadModel thread, bool isOwn)
    {
        // Number 0 marks the opening post and gives the node its name; replies pass their own
        // number.
        Blank(thread.Id, 0, ThreadPaper, thread.CreatedTime);
        SetupByThreadData(thread, isOwn);
        PlaceText();
    }

    public void SetReplyReportButtonActive(bool isOn)
    {
        replyReportOnButton.Node.Active = isOn;
        replyReportOffButton.Active = !isOn;
    }

    public void SetThreadReportButtonActive(bool isOn)
    {
        threadReportOnButton.Node.Active = isOn;
        threadReportOffButton.Active = !isOn;
    }

    public void SetDeleteButtonActive(bool isOn) => deleteButton.Node.Active = isOn;
    public void SetNameButtonDisplay(bool isOn) => playerNameButton.SetUsable(isOn);
    public Area GetTextRectRansform() => replyText.Node.Area!;

    public void SetAllReportButtonOff()
    {
        // Hides both halves of each pair. SetReplyReportButtonActive(false) would not do, since it
        // shows the off half in place of the on half.
        foreach (var control in ReportControls) control.Active = false;
    }

    /// <summary>How high it must be for what it shows now.</summary>
    public float HeightAt(float width)
    {
        // The off halves count too, so a post that is already reported still keeps room for the
        // button row.
        var hasButtons = deleteButton.Node.Active || ReportControls.Any(static control => control.Active);
        // At a width of 400 the text is measured at 336. If that makes it 50 high, without a quote
        // line but with buttons, the cell is 76 + 50 + 92 = 218 high; without buttons it is 156.
        return TextTop + replyText.Measure(width - SideMargins).Y + (hasButtons ? ButtonLine : BareFoot);
    }

    Node[] ReportControls => [replyReportOnButton.Node, replyReportOffButton, threadReportOnButton.Node, threadReportOffButton];

    void Blank(int id, int number, int paper, DateTime created)
    {
        Id = id;
        Number = number;
        bbsBgImage.Sprite = bgImageList[paper];
        // A deleted reply shown earlier in this cell has left the quiet colour behind.
        replyText.Color = Ink;
        Node.Name = number == 0 ? "OpeningPost" : $"Reply{number}";
        SetCreatedTime(created);
        SetAllReportButtonOff();
        SetDeleteButtonActive(false);
        SetNameButtonDisplay(false);
        activeHeader.ShowQuotes(number, 0);
        bbsReplyUserButton.Node.Active = conversationButton.Node.Active = false;
    }

    void SetupByThreadData(BbsThreadModel thread, bool isOwn)
    {
        SetUserName(thread.UserName);
        SetDescription(thread.Description);
        // The player's own thread and an official one stop here, with the name button and both
        // report controls off as Blank left them.
        if (isOwn || thread.IsOfficial) return;
        SetNameButtonDisplay(true);
        playerNameButton.SetUserId(thread.UserId);
        SetThreadReportButtonActive(!thread.IsReport);
        threadReportOnButton.SetThreadReportData(thread.Id, thread.UserName);
    }

    void SetupByReplyData(BbsReplyModel reply, int threadId, bool isGrandChild, bool isOwn)
    {
        SetUserName($"{reply.Number}.{reply.UserName}");
        SetDescription(reply.Comment);
        SetNameButtonDisplay(!isOwn);
        SetDeleteButtonActive(isOwn);
        // Skipped for the player's own reply: passing false would show the off half, while here
        // neither may be seen.
        if (!isOwn) SetReplyReportButtonActive(!reply.IsReported);
        replyReportOnButton.SetReportReplyData(reply.Id, reply.UserName);
        playerNameButton.SetUserId(reply.UserId);
        deleteButton.SetId(reply.Id);
        conversationButton.Setup(reply.Id, reply.Number);
        if (!reply.IsChildReply()) return;
        bbsReplyUserButton.Node.Active = true;
        // Written both ways, because the same cell may have held a grandchild before.
        bbsReplyUserButton.Get<Button>()!.Interactable = !isGrandChild;
        bbsReplyUserButton.SetUp(reply.ToNumber);
        userValueText.SetLine(reply.GetReplyUserText(threadId));
    }

    void SetupByDeletedReplyData(BbsReplyModel reply)
    {
        SetUserName($"{reply.Number}");
        // Any flag other than DeleteByAdmin ends up with the player's wording; NotDelete never
        // gets here, as Setup sorts it out.
        SetDescription(reply.DeleteFlag == BbsReplyDeleteFlag.DeleteByAdmin ? DeletedByAdmin : DeletedByUser);
        replyText.Color = QuietInk;
    }

    /// <summary>
    /// Changes only the upper edge and leaves the right one. It uses the same TextTop as HeightAt,
    /// so the text and the measured height agree.
    /// </summary>
    void PlaceText() => GetTextRectRansform().OffsetMax = GetTextRectRansform().OffsetMax with { Y = -TextTop };
}
