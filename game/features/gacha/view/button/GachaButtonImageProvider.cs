using Engine;

namespace Duzoru.View.Gacha;

/// <summary>The faces of draw buttons and the plates of their prices: green for one card, yellow for more, black for none.</summary>
public sealed class GachaButtonImageProvider : Component
{
    [Authored] public Sprite GreenButtonColorImage { get; private set; } = null!;
    [Authored] public Sprite GreenButtonPriceColorImage { get; private set; } = null!;
    [Authored] public Sprite YellowButtonColorImage { get; private set; } = null!;
    [Authored] public Sprite YellowButtonPriceColorImage { get; private set; } = null!;
    [Authored] public Sprite BlackButtonColorSprite { get; private set; } = null!;
    [Authored] public Sprite BlackButtonPriceColorSprite { get; private set; } = null!;
}
