/*
 * Holds the buttons that turn a list's pages. PagingPartsView gives itself to them with SetData
 * and calls UpdateView whenever its page changes. The base class does the work, and each button
 * only says when it is usable and where it leads. A tap asks the scene for that page through
 * ChangePage; the pager's own number stays until the scene updates it.
 */
using Duzoru.EventHandler.Common;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Common;

/// <summary>Leads to another page of the list that a pager belongs to.</summary>
public abstract class PagingButton : BaseButton<IPagingEventHandler>
{
    /// <summary>
    /// Null until SetData is called; until then UpdateView disables the button and a tap does
    /// nothing.
    /// </summary>
    protected PagingPartsView? pagingPartsView;

    protected abstract bool IsUsable(PagingPartsView pager);
    protected abstract int PageOf(PagingPartsView pager);

    public void SetData(PagingPartsView pager) => pagingPartsView = pager;

    public virtual void UpdateView()
    {
        var usable = pagingPartsView != null && IsUsable(pagingPartsView);
        Button.Interactable = usable;
        SetButtonAnimationType(usable ? ButtonAnimationType.Basic : ButtonAnimationType.None);
    }

    public override void Execute(IPagingEventHandler controller)
    {
        // Asked again at the tap, so the page requested lies within the pager's range even if
        // UpdateView hasn't run since the page changed.
        if (pagingPartsView is { } pager && IsUsable(pager)) controller.ChangePage(PageOf(pager));
    }

    /// <summary>
    /// Takes its colour from the button's state, so base.UpdateView must have set that first.
    /// </summary>
    protected void Paint(Image arrow) => arrow.Color = GetRgbColor(Button.Interactable ? TextColor.Navy : TextColor.DarkGray);
}

public sealed class PagingFirstButton : PagingButton
{
    protected override bool IsUsable(PagingPartsView pager) => pager.IsPrevPage();
    protected override int PageOf(PagingPartsView pager) => pager.GetFirstPage();
}

public sealed class PagingPrevButton : PagingButton
{
    [Authored] Image prevButtonArrowImage = null!;

    /// <summary>
    /// On page 1 the previous page would be 0, below the first, so this button and the one to the
    /// first page are both off.
    /// </summary>
    protected override bool IsUsable(PagingPartsView pager) => pager.IsPrevPage();
    protected override int PageOf(PagingPartsView pager) => pager.GetPrevPage();

    public override void UpdateView()
    {
        base.UpdateView();
        Paint(prevButtonArrowImage);
    }
}

public sealed class PagingNextButton : PagingButton
{
    [Authored] Image nextButtonArrowImage = null!;

    protected override bool IsUsable(PagingPartsView pager) => pager.IsNextPage();
    protected override int PageOf(PagingPartsView pager) => pager.GetNextPage();

    public override void UpdateView()
    {
        base.UpdateView();
        Paint(nextButtonArrowImage);
    }
}

public sealed class PagingLastButton : PagingButton
{
    /// <summary>
    /// On page 5 of 5 the next would be 6, beyond the last, so there is nowhere further to lead.
    /// </summary>
    protected override bool IsUsable(PagingPartsView pager) => pager.IsNextPage();
    protected override int PageOf(PagingPartsView pager) => pager.GetLastPage();
}
