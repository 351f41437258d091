using Duzoru.Util;
using Engine;

namespace Duzoru.View.GvgBattle;

static class Showing
{
    /// <summary>Shows it, with its animation from the beginning.</summary>
    public static void Replay(this Node node)
    {
        node.Active = false;
        node.Active = true;
    }

    /// <summary>On those of the images that are still there. They are off until then, so that none is seen empty.</summary>
    public static void ShowOn(this MixImageHolder picture, params ReadOnlySpan<Image> images)
    {
        foreach (var image in images)
        {
            if (!image.IsAlive()) continue;
            picture.SetImage(image);
            image.Enabled = image.Sprite != null;
        }
    }
}
