using Engine;

namespace Zephan.ZephanWebView;

/// <summary>A page that always fills its own object.</summary>
public sealed class CanvasWebView : PageView
{
    [Authored(Optional = true)] string url = "";
    [Authored(Optional = true)] bool loadOnStart;

    protected override void OnStarted()
    {
        if (!loadOnStart) return;
        Url = url;
        Load();
    }
}
