using Engine;

namespace Duzoru.View.Chat;

/// <summary>A dot for each of a few pages, of which one is lit.</summary>
public sealed class PagerDotParts : Component
{
    Node? currentPagerDotSelectedImage;

    [Authored] Node[] pagerDotSelectedImageList = [];

    public void ChangePage(int pageId, Action? callback)
    {
        if (pagerDotSelectedImageList.ElementAtOrDefault(pageId) is not { } dot)
        {
            Log.Info("no such page object");
            return;
        }
        currentPagerDotSelectedImage?.Active = false;
        (currentPagerDotSelectedImage, dot.Active) = (dot, true);
        callback?.Invoke();
    }
}
