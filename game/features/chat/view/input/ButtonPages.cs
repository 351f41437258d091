using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Chat;

/// <summary>Buttons on pages that lie side by side.</summary>
public sealed class ButtonPages : Component
{
    [Authored] ScrollSnapSelector selector = null!;
    [Authored] ScrollSnapPager pager = null!;
    /// <summary>An empty page, with the grid for its buttons.</summary>
    [Authored] Node page = null!;
    /// <summary>Says why there is nothing to press.</summary>
    [Authored] Node none = null!;

    public void Clear()
    {
        foreach (var old in selector.Content.Children.ToArray()) old.DestroyNow();
        selector.HIndex = 0;
        none.Active = true;
        Count();
    }

    public T Add<T>(T template, int perPage) where T : Component
    {
        if (selector.Content.Children is not [.., var last] || last.Children.Count == perPage)
        {
            last = page.Copy(selector.Content);
            last.Active = true;
            none.Active = false;
            Count();
        }
        return template.Node.Copy(last).Get<T>()!;
    }

    void Count()
    {
        selector.HorizontalPages = selector.Content.Children.Count;
        selector.UpdateParPage();
        if (pager.IsRunning) pager.UpdatePager();
    }
}
