using Engine;

namespace Duzoru.View.Battle;

public static class SpriteChoice
{
    /// <summary>A number that has no picture changes nothing.</summary>
    public static void ShowOneOf(this Image image, IReadOnlyList<Sprite> sprites, int index)
    {
        if (index >= 0 && index < sprites.Count) image.Sprite = sprites[index];
    }
}
