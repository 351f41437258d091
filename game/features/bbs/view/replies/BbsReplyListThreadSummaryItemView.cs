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
        if (BbsThreadRepository.Instance.GetByBbsThreadDataId(threadId) is not { } thread) return;
        SetUserName(thread.UserName);
        SetCreatedTime(thread.CreatedTime);
        SetDescription(thread.Description);
        playerNameButton.SetUserId(thread.UserId);
        threadReportOnButton.SetThreadReportData(thread.Id, thread.UserName);

        var isAnothers = !thread.IsOfficial && thread.UserId != BbsReplyCells.OwnUserId;
        SetNameButtonDisplay(isAnothers);
        if (isAnothers) SetThreadReportButtonActive(!thread.IsReport);
        else threadReportOnButton.Node.Active = threadReportOffButton.Active = false;
    }

    public void SetThreadReportButtonActive(bool isOn) => (threadReportOnButton.Node.Active, threadReportOffButton.Active) = (isOn, !isOn);
    public void SetNameButtonDisplay(bool isOn) => playerNameButton.SetUsable(isOn);
}

/// <summary>The tassel on which the summary is pulled down.</summary>
public sealed class BbsReplyListPullButton : Component
{
    [Authored] Node onButtonImage = null!;
    [Authored] Node offButtonImage = null!;

    public void Switch(bool isOpen) => (onButtonImage.Active, offButtonImage.Active) = (!isOpen, isOpen);
}
