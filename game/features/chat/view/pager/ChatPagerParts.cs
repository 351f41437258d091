using Duzoru.EventHandler.Chat;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Chat;

/// <summary>A small pager whose buttons ask the scene for the page before and after.</summary>
public sealed class ChatPagerParts : Component
{
    [Authored] Text pagerText = null!;
    [Authored] Node nextButton = null!, nextButtonDisable = null!;
    [Authored] Node prevButton = null!, prevButtonDisable = null!;

    /// <param name="pageNo">From 1.</param>
    public void SetView(int pageNo, int maxPageNo)
    {
        (nextButton.Active, nextButtonDisable.Active) = (pageNo < maxPageNo, pageNo >= maxPageNo);
        (prevButton.Active, prevButtonDisable.Active) = (pageNo > 1, pageNo <= 1);
        SetPagerTest(maxPageNo < 1 ? "1 / 1" : FormattableString.Invariant($"{pageNo} / {maxPageNo}"));
    }

    public void SetPagerTest(string? text)
    {
        if (string.IsNullOrEmpty(text)) Log.Error("値が存在しない");
        else pagerText.Content = text;
    }
}

public sealed class ChatNextPagerButton : BaseButton<IChatPagerEventHandler>
{
    public override void Execute(IChatPagerEventHandler controller) => controller.OnNextPageButton();
}

public sealed class ChatPrevPagerButton : BaseButton<IChatPagerEventHandler>
{
    public override void Execute(IChatPagerEventHandler controller) => controller.OnPrevPageButton();
}
