/*
 * Gives the frame and the background of an unturned card by its rarity. A rarity outside 1 to 5 is
 * logged and gives null, so callers must cope without a picture.
 */
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>How a card of each rarity looks before it turns.</summary>
public sealed class GachaAnimationCardImageProvider : Component
{
    public const int minRarity = 1, maxRarity = 5;

    /// <summary>
    /// Rarity 1 is at index 0 and rarity 5 at index 4; with fewer than five entries a valid rarity
    /// would throw.
    /// </summary>
    [Authored] Sprite[] cardFrames = [], cardBackgrounds = [];

    [Authored] public Texture TransparentText2D { get; private set; } = null!;

    public static bool CheckRarity(int rarity)
    {
        if (rarity is >= minRarity and <= maxRarity) return true;
        Log.Error($"不正のレアリティ : {rarity}");
        return false;
    }

    public Texture? GetFrame(int rarity) => CheckRarity(rarity) ? cardFrames[rarity - minRarity].Texture : null;
    public Sprite? GetBackground(int rarity) => CheckRarity(rarity) ? cardBackgrounds[rarity - minRarity] : null;
}
