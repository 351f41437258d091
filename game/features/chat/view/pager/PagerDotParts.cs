using Engine;

namespace Duzoru.View.Chat;

/// <summary>A dot for each of a few pages, of which one is lit.</summary>
public class PagerDotParts : Component
{
    [Authored] Node[] pagerDotSelectedImageList = [];

    public void ChangePage(int pageId, Action? callback)
    {
        if (pagerDotSelectedImageList.ElementAtOrDefault(pageId) is not { } dot)
        {
            Log.Warning("no such page object");
            return;
        }
        foreach (var other in pagerDotSelectedImageList) other.Active = other == dot;
        callback?.Invoke();
    }
}
