/*
 * Turns a page number and a page count into a label and tells the subclass which of its two ways
 * is open.
 */
using Engine;

namespace Duzoru.View.Common;

/// <summary>"2 / 5" between two buttons.</summary>
public abstract class SmallPager : Component
{
    [Authored] Text pagerText = null!;

    /// <param name="pageNo">From 1.</param>
    public void SetView(int pageNo, int maxPageNo)
    {
        SetWays(hasPrev: pageNo > 1, hasNext: pageNo < maxPageNo);
        // With no pages, page 1 of 0 reads "1 / 1", and SetWays has closed both ways.
        SetPagerTest(maxPageNo < 1 ? "1 / 1" : FormattableString.Invariant($"{pageNo} / {maxPageNo}"));
    }

    public void SetPagerTest(string? text)
    {
        if (string.IsNullOrEmpty(text)) Log.Error("値が存在しない");
        else pagerText.Content = text;
    }

    protected abstract void SetWays(bool hasPrev, bool hasNext);
}
