/*
 * Keeps a row of dots and two cursors in step with a ScrollSnapSelector along one axis.
 * UpdatePager rebuilds the dots and remembers the count of pages; ChangePage then lights the dot
 * of the current index, at the start and whenever the selector reports a move. Next, Prev and
 * Reset only send the selector to a page, and the dots follow from its moves. After the count of
 * pages changes, UpdatePager must run again.
 */
using Engine;
using LumoCommon.Util;

namespace Duzoru.View.Common;

/// <summary>Shows with a row of dots which page of a <see cref="ScrollSnapSelector"/> is seen, and leads to the others.</summary>
public sealed class ScrollSnapPager : Component
{
    public enum Axis { Horizontal = 0, Vertical = 1 }

    readonly List<Node> pagerDotSelectedImageList = [];
    Node? currentPagerDotSelectedImage;
    int page;

    [Authored] ScrollSnapSelector scrollSnapSelector = null!;
    [Authored(Optional = true)] Axis axis;

    /// <summary>Its first child marks the page that is shown.</summary>
    [Authored(Optional = true)] Node? pagerDotPrefab;

    [Authored(Optional = true)] Node? pagerDotParent;
    [Authored(Optional = true)] Node? prevCursor;
    [Authored(Optional = true)] Node? nextCursor;

    int Index => axis == Axis.Horizontal ? scrollSnapSelector.HIndex : scrollSnapSelector.VIndex;
    int Pages => axis == Axis.Horizontal ? scrollSnapSelector.HorizontalPages : scrollSnapSelector.VerticalPages;

    public void Next() => Show(Index + 1);
    public void Prev() => Show(Index - 1);
    public void Reset() => Show(0);

    public void UpdatePager()
    {
        if (pagerDotParent != null) SceneObjectUtil.DeleteAllChildren(pagerDotParent);
        pagerDotSelectedImageList.Clear();
        // The old mark went with its dot, so it is forgotten before ChangePage would switch it
        // off.
        currentPagerDotSelectedImage = null;
        page = Pages;
        for (var i = 0; i < page && pagerDotPrefab != null; i++)
        {
            var mark = pagerDotPrefab.Copy(pagerDotParent).Children[0];
            mark.Active = false;
            pagerDotSelectedImageList.Add(mark);
        }
        ChangePage();
    }

    public void ChangePage()
    {
        var index = Index;
        // With fewer dots than pages, or none, the last mark stays as it was and only the cursors
        // change.
        if (index < pagerDotSelectedImageList.Count)
        {
            currentPagerDotSelectedImage?.Active = false;
            currentPagerDotSelectedImage = pagerDotSelectedImageList[index];
            currentPagerDotSelectedImage.Active = true;
        }
        UpdateCursor(index);
    }

    public void UpdateCursor(int index)
    {
        prevCursor?.Active = index > 0;
        // Of 3 pages, index 0 shows only the next cursor, 1 shows both and 2 only the previous
        // one.
        nextCursor?.Active = index + 1 < page;
    }

    protected override void OnStarted()
    {
        UpdatePager();
        scrollSnapSelector.OnMove.Add(_ => ChangePage());
    }

    void Show(int index)
    {
        // The other axis keeps its index. GoTo clamps, so Next on the last page stays there.
        if (axis == Axis.Horizontal) scrollSnapSelector.GoTo(index, scrollSnapSelector.VIndex);
        else scrollSnapSelector.GoTo(scrollSnapSelector.HIndex, index);
    }
}
