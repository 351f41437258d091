/*
 * Shows the longer text of one how-to-play page in a scrolling popup. Show fills in title and text
 * before the base opens the popup, and does nothing for data of another type. OnFrame keeps
 * switching vertical scrolling to suit the text's length.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

public sealed class GvgBattleEventHowToDetailPopupView : PopupView
{
    public sealed record InitialData(string? titleString, string? detailString);

    [Authored] Text title = null!;
    [Authored] HyphenationTextComponent content = null!;
    [Authored] ScrollView scrollRect = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData page) return;
        Setup(page);
        base.Show(container, data, action);
    }

    public void Setup(InitialData initData)
    {
        title.Content = initData.titleString ?? "";
        content.SetText(initData.detailString);
    }

    // a text that fits can't be dragged about
    protected override void OnFrame() => scrollRect.Vertical = scrollRect.Seen(1) < 1;
}
