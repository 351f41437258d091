/*
 * A pager that shows for each direction either a live node or a disabled one, and the two buttons
 * that pass its taps on to the handler.
 */
using Duzoru.EventHandler.Chat;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Chat;

/// <summary>A small pager whose buttons ask the scene for the page before and after.</summary>
public sealed class ChatPagerParts : SmallPager
{
    [Authored] Node nextButton = null!, nextButtonDisable = null!;
    [Authored] Node prevButton = null!, prevButtonDisable = null!;

    /// <summary>
    /// With hasPrev false and hasNext true the left side shows its disabled node and the right side
    /// its live one.
    /// </summary>
    protected override void SetWays(bool hasPrev, bool hasNext)
    {
        prevButton.Active = hasPrev;
        prevButtonDisable.Active = !hasPrev;
        nextButton.Active = hasNext;
        nextButtonDisable.Active = !hasNext;
    }
}

/// <summary>
/// Knows no page number, so the handler has to keep the current page.
/// </summary>
public sealed class ChatNextPagerButton : BaseButton<IChatPagerEventHandler>
{
    public override void Execute(IChatPagerEventHandler controller) => controller.OnNextPageButton();
}

public sealed class ChatPrevPagerButton : BaseButton<IChatPagerEventHandler>
{
    public override void Execute(IChatPagerEventHandler controller) => controller.OnPrevPageButton();
}
