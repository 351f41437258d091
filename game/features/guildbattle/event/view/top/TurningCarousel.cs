/*
 * Turns a row of pages on a timer. SetPages gives the count, and ScrollStart runs PlayScroll,
 * which waits, steps one page on and goes back to the first after the last. Enabling, the end of a
 * drag and SetPages all go through ScrollStart, so each of them begins a full wait.
 */
using System.Collections;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>Pages that turn by themselves, from the last back to the first. A drag begins the wait anew.</summary>
public abstract class TurningCarousel : Component
{
    Routine? scrollCoroutine;
    int pages, viewIndex;

    [Authored] protected ScrollSnapSelector scrollSnapSelector = null!;
    [Authored] ScrollSnapPager scrollSnapPager = null!;
    [Authored(Optional = true)] float scrollTime = 3;
    [Authored(Optional = true)] bool isScroll = true;

    public void ScrollStart()
    {
        // Without this stop the old loop would go on beside the new one, and pages would turn too
        // often.
        scrollCoroutine?.Stop();
        // A drag moves the selector without telling viewIndex, so the count is taken from it
        // again.
        viewIndex = scrollSnapSelector.HIndex;
        if (isScroll && IsRunning) scrollCoroutine = Run(PlayScroll());
    }

    public IEnumerator PlayScroll()
    {
        while (pages > 1)
        {
            yield return Wait.Seconds(scrollTime);
            // With three pages the index runs 0, 1, 2, 0, and the return to 0 resets the pager.
            viewIndex = (viewIndex + 1) % pages;
            if (viewIndex == 0) scrollSnapPager.Reset();
            else scrollSnapPager.Next();
        }
    }

    protected override void OnCreated() => scrollSnapSelector.onDragEndDelegate += ScrollStart;
    protected override void OnEnabled() => ScrollStart();

    protected void SetPages(int count)
    {
        scrollSnapSelector.HorizontalPages = pages = count;
        scrollSnapSelector.UpdateParPage();
        scrollSnapPager.UpdatePager();
        scrollSnapSelector.Enabled = scrollSnapPager.Node.Active = count > 1;
        ScrollStart();
    }
}
