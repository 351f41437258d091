/*
 * Fills the summary of a thread from the store and decides what the player may do with its author.
 * BbsReplyListMainViewFacade sets it up with each window, and switches the pull button's two
 * images as the summary opens and closes.
 */
using Duzoru.Model.Bbs;
using Duzoru.View.Bbs.Common;
using Engine;

namespace Duzoru.View.Bbs.ReplyList;

/// <summary>The opening post, for the pages that don't begin with it.</summary>
public sealed class BbsReplyListThreadSummaryItemView : BbsThreadSummaryView
{
    [Authored] BbsReplyPopupPlayerNameButton playerNameButton = null!;
    [Authored] BbsReportThreadPopupButton threadReportOnButton = null!;
    [Authored] Node threadReportOffButton = null!;

    public void Setup(int threadId)
    {
        // A thread that isn't in the store leaves the earlier content standing.
        if (BbsThreadRepository.Instance.GetByBbsThreadDataId(threadId) is not { } thread) return;
        SetUserName(thread.UserName);
        SetCreatedTime(thread.CreatedTime);
        SetDescription(thread.Description);
        playerNameButton.SetUserId(thread.UserId);
        threadReportOnButton.SetThreadReportData(thread.Id, thread.UserName);
        SetThreadSummaryDisplay(thread);
    }

    public void SetThreadReportButtonActive(bool isOn)
    {
        // One of the two is shown at a time: the button while the thread can be reported, the
        // other node once it has been.
        threadReportOnButton.Node.Active = isOn;
        threadReportOffButton.Active = !isOn;
    }

    public void SetNameButtonDisplay(bool isOn) => playerNameButton.SetUsable(isOn);

    void SetThreadSummaryDisplay(BbsThreadModel thread)
    {
        // OwnUserId is 0 while the player's own data is missing.
        if (thread.IsOfficial || thread.UserId == BbsReplyCells.OwnUserId) SetOfficialCategoryType();
        else
        {
            SetNameButtonDisplay(true);
            SetThreadReportButtonActive(!thread.IsReport);
        }
    }

    /// <summary>Nobody to visit or to report; the player's own thread looks the same.</summary>
    void SetOfficialCategoryType()
    {
        SetNameButtonDisplay(false);
        // Set directly, since SetThreadReportButtonActive(false) would show the off node.
        threadReportOnButton.Node.Active = threadReportOffButton.Active = false;
    }
}

/// <summary>The tassel on which the summary is pulled down.</summary>
public sealed class BbsReplyListPullButton : Component
{
    [Authored] Node onButtonImage = null!;
    [Authored] Node offButtonImage = null!;

    /// <summary>
    /// The on image belongs to the closed summary, the off image to the open one.
    /// </summary>
    public void Switch(bool isOpen) => (onButtonImage.Active, offButtonImage.Active) = (!isOpen, isOpen);
}
