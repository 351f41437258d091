using System.Numerics;
using Engine;

namespace Zephan.ZephanWebView;

/// <summary>
/// A page that can be framed by distances from the screen's edges, by a size, or by following a rectangle elsewhere on the
/// screen. Until it's given a frame it fills its own object.
/// </summary>
public sealed class WebViewEx : PageView
{
    WebViewLayout.ScaleMode mode;
    WebViewLayout.Size frame = new(WebViewLayout.Anchor.Center, 240, 80);
    WebViewEdgeInsets edges;
    Vector2 screen;

    /// <summary>The rectangle to follow, and its canvas.</summary>
    public Canvas? targetCanvas { get; set; }
    public Area? targetRectTransform { get; set; }

    /// <summary>Which of the two a turned screen leaves as it is. The page stays where it was.</summary>
    public WebViewLayout.ScaleMode scaleMode
    {
        get => mode;
        set
        {
            if (mode == value) return;
            if (value == WebViewLayout.ScaleMode.BySize) ForceUpdateSize(edges.ToSize(frame.Anchor));
            else ForceUpdateInsets(frame.ToInsets());
            mode = value;
        }
    }

    public WebViewLayout.Size size
    {
        get => frame;
        set
        {
            if (frame != value) ForceUpdateSize(value);
        }
    }

    public void ForceUpdateSize(WebViewLayout.Size size)
    {
        frame = size;
        ForceUpdateInsets(size.ToInsets());
    }

    public void ForceUpdateInsets(WebViewEdgeInsets insets)
    {
        (edges, screen) = (insets, World.ScreenSize);
        PlaceOnScreen(
            new Vector2(screen.X - insets.left - insets.right, screen.Y - insets.top - insets.bottom),
            new Vector2(insets.left - insets.right, insets.top - insets.bottom) / 2);
    }

    public void UpdateLayout()
    {
        if (targetCanvas is not { ScaleFactor: var scale } || targetRectTransform is not { Size: var target, Node.Position: var place })
            return;
        size = new(WebViewLayout.Anchor.Center, (int)(scale * target.X), (int)(scale * target.Y), (int)(scale * place.X),
            -(int)(scale * place.Y));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        UpdateLayout();
    }

    protected override void OnFrame()
    {
        if (mode == WebViewLayout.ScaleMode.BySize && screen != World.ScreenSize) ForceUpdateSize(frame);
        UpdateLayout();
    }

    protected override Texture OwnPicture(string name) => DefaultContainer.Resolve<Sprites>().Get(name).Texture;
}
