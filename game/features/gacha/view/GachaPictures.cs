using System.Collections;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>Pictures come after their views. They are loaded by the scene, since views are filled while they are hidden.</summary>
static class GachaPictures
{
    public static void Load(IEnumerator load) => AssetBundle.Pictures.RunWithScene(load);

    /// <summary>False for a picture that didn't come, or came too late for its image.</summary>
    public static bool Reveal(this Image image, Sprite? sprite, MiniLoadingParts? loading = null)
    {
        if (sprite == null || !image.IsAlive()) return false;
        (image.Sprite, image.Enabled) = (sprite, true);
        loading?.EndLoading(null);
        return true;
    }

    public static void Reveal(this Image image, MixImageHolder picture, MiniLoadingParts? loading = null)
    {
        if (image.Reveal(picture.ImageSprite, loading)) picture.SetImage(image);
    }
}
