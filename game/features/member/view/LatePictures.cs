using Engine;

namespace Duzoru.View.MemberLibrary;

static class LatePictures
{
    const float Seconds = 0.3f;

    /// <summary>Shows a picture that has come after its screen. Nothing happens when it didn't, or when its image has gone.</summary>
    public static Tween? FadeIn(this Image image, Sprite? sprite)
    {
        if (!image.IsAlive() || sprite == null) return null;
        image.Sprite = sprite;
        image.Color = Color.White.WithAlpha(0);
        image.Enabled = true;
        return image.FadeTo(1, Seconds);
    }
}
