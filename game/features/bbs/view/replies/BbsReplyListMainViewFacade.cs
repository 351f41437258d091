/*
 * Shows one window of a thread's reply numbers and rolls the thread's summary down over it. Setup
 * stores the thread and the window, SetPageText tells the pager where it stands, and
 * ResizeScroller fills the cells; SetPage does all three in that order. The order matters, because
 * ResizeScroller asks the pager whether this is page 1, where the opening post leads the list.
 * Threads and replies are read from their repositories. The summary moves on its own, with onWork
 * set while it slides.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.Model.Bbs;
using Duzoru.View.Bbs.Common;
using Engine;
using LumoCommon.Config;

namespace Duzoru.View.Bbs.ReplyList;

/// <summary>A page of one thread, the newest reply first, and the summary that unrolls over it.</summary>
public sealed class BbsReplyListMainViewFacade : Component
{
    const float UnrollSeconds = 0.3f;

    /// <summary>
    /// The window as BbsPaging.ReplyWindow gives it: on page 1 maxNumber is one beyond the newest
    /// reply.
    /// </summary>
    int bbsThreadDataId, minNumber, maxNumber;
    bool onWork, staysPut;

    [Authored] Text threadTitleText = null!;
    [Authored] BbsReplyCells cells = null!;
    [Authored] BbsPagerView pager = null!;
    [Authored] Node pageBottomParts = null!;
    [Authored] Node closeButtonArea = null!;
    [Authored] Node threadSummaryContent = null!;
    [Authored] BbsReplyListThreadSummaryItemView threadSummaryItem = null!;
    [Authored] BbsReplyListPullButton bbsReplyListPullButton = null!;

    public bool isOpenThreadSummary { get; private set; }

    /// <summary>All replies of the window must be in the store. The same window again keeps its place.</summary>
    public void Setup(int threadId, int min, int max)
    {
        // Compared before the next line overwrites the old window.
        staysPut = (threadId, min, max) == (bbsThreadDataId, minNumber, maxNumber);
        (bbsThreadDataId, minNumber, maxNumber) = (threadId, min, max);
        pager.Blank();
        threadTitleText.Content = (Thread?.Title ?? "").Literal();
        threadSummaryItem.Setup(threadId);
    }

    public void SetPageText(int current, int max) => pager.SetPage(max, current);

    public void SetPage(int min, int max)
    {
        Setup(bbsThreadDataId, min, max);
        var newest = GetLastNumber();
        // With 45 replies and twenty to a page, page 2 is the window 6 to 25, and (45 - 25) / 20 +
        // 1 = 2. On page 1 the highest is 46; -1 / 20 rounds to 0, so the result is still 1.
        SetPageText(BbsPaging.Clamp((newest - max) / BbsConfig.ItemCountInPage + 1, newest), BbsPaging.LastPage(newest));
        ResizeScroller(null);
    }

    public void ResizeScroller(Action? onFinish)
    {
        var isFirstPage = GetCurrentPageNum() == 1;
        // The extra number of page 1 is left out, as the opening post takes its place: 26 to 46
        // gives 45 down to 26, while 6 to 25 gives all twenty. A thread without replies has the
        // window 1 to 1 and gives none. Range throws on a negative count, hence the Max.
        var numbers = Enumerable.Range(minNumber, Math.Max(0, maxNumber - minNumber + (isFirstPage ? 0 : 1))).Reverse();
        cells.Show(bbsThreadDataId, isFirstPage ? Thread : null, numbers, staysPut);
        onFinish?.Invoke();
    }

    public int GetCurrentPageNum() => pager.CurrentPage;
    /// <summary>
    /// 0 when the thread has no reply in the store, which still makes one page.
    /// </summary>
    public int GetLastNumber() => BbsReplyRepository.Instance.GetLast(bbsThreadDataId)?.Number ?? 0;
    public int GetLastPage() => BbsPaging.LastPage(GetLastNumber());
    public (int Min, int Max) GetNumberMinMax(int page) => BbsPaging.ReplyWindow(GetLastNumber(), page);
    [Spare] public BbsReplyListItemView? GetBbsReplyListItemViewById(int id) => cells.Find(id);
    [Spare] public void SetThreadSummaryReportButtonActive(bool isOn) => threadSummaryItem.SetThreadReportButtonActive(isOn);
    public void CloseThreadSummary() => SetThreadSummaryOpen(false, isAnimation: true);

    public void OnPagingValueChange(string text)
    {
        // This only asks the scene for the page. Text that isn't a number is cleared without a
        // sound.
        if (pager.AskForPage(text)) BbsSounds.Play(CommonSeType.SeButtonClick);
    }

    public void OnSwitchThreadSummary()
    {
        // A tap during the slide is dropped, so the summary doesn't turn round halfway.
        if (onWork) return;
        BbsSounds.Play(isOpenThreadSummary ? CommonSeType.SeButtonCancelClick : CommonSeType.SeButtonClick);
        SetThreadSummaryOpen(!isOpenThreadSummary, isAnimation: true);
    }

    BbsThreadModel? Thread => BbsThreadRepository.Instance.GetByBbsThreadDataId(bbsThreadDataId);

    void SetThreadSummaryOpen(bool isOpen, bool isAnimation)
    {
        var scroll = threadSummaryContent.Area!;
        (isOpenThreadSummary, onWork) = (isOpen, true);
        closeButtonArea.Active = isOpen;
        pageBottomParts.Active = !isOpen;
        bbsReplyListPullButton.Switch(isOpen);
        // Shown and shifted by its own height before the slide, so that it has a way to travel to
        // 0.
        if (isOpen) (threadSummaryContent.Active, scroll.AnchoredPosition) = (true, new Vector2(0, scroll.Size.Y));
        // When closing, the summary stays active until the slide has ended, or it would vanish at
        // once instead of rolling up.
        scroll.SlideYTo(isOpen ? 0 : scroll.Size.Y, isAnimation ? UnrollSeconds : 0)
            .OnComplete(() => (threadSummaryContent.Active, onWork) = (isOpen, false));
    }
}
