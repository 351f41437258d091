using Engine;

namespace Duzoru.View.Common;

static class ImageFitting
{
    /// <summary>Shows a picture as large as the object around it allows, undistorted. Without one the image goes.</summary>
    public static void Fit(this Image image, Sprite? sprite)
    {
        image.Sprite = sprite;
        image.Enabled = sprite != null;
        if (sprite == null) return;
        var room = image.Node.Parent!.Area!.Size / sprite.Size;
        image.Node.Area!.Size = sprite.Size * MathF.Min(room.X, room.Y);
    }
}
