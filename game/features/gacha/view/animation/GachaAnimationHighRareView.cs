/*
 * Puts the favourite's two pictures on their sprites: the surprised one on the "before" set and
 * the smiling one on the "after" set. Both setters let Show fill the figure and her blue and pink
 * echoes, and then fill the bright copy themselves. Init empties the figures and echoes
 * beforehand.
 */
using Duzoru.Util;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>Before a rare draw the favourite looks up in surprise, and then smiles. Coloured echoes of her follow.</summary>
public sealed class GachaAnimationHighRareView : Component
{
    const string Filled = "ZadizivaRozod/Sprite/FillColorForMixTexture", Additive = "ZadizivaRozod/Sprite/Additive";

    [Authored] SpriteRenderer characterBefore = null!, characterBeforeBright = null!;
    [Authored] SpriteRenderer characterBeforeBlue = null!, characterBeforePink = null!;
    [Authored] SpriteRenderer characterAfter = null!, characterAfterBright = null!;
    [Authored] SpriteRenderer characterAfterBlue = null!, characterAfterPink = null!;

    public void Init() => characterBefore.Sprite = characterBeforeBlue.Sprite = characterBeforePink.Sprite =
        characterAfter.Sprite = characterAfterBlue.Sprite = characterAfterPink.Sprite = null;

    public void SetSupriseEmotionSprite(MixImageHolder imageHolder)
    {
        Show(imageHolder, characterBefore, characterBeforeBlue, characterBeforePink);
        imageHolder.SetImage(characterBeforeBright);
    }

    public void SetDefaultEmotionSprite(MixImageHolder imageHolder)
    {
        Show(imageHolder, characterAfter, characterAfterBlue, characterAfterPink);
        // Unlike the bright copy of the surprise, this one is given the additive look.
        imageHolder.SetImage(characterAfterBright, Additive);
    }

    static void Show(MixImageHolder picture, SpriteRenderer herself, SpriteRenderer blue, SpriteRenderer pink)
    {
        picture.SetImage(herself);
        // Must come before the pink echo is set, which copies the sprite and the material that
        // blue has just received.
        picture.SetImage(blue, Filled);
        pink.Sprite = blue.Sprite;
        // one material, so that the favourite's outline is filled once
        pink.Material = blue.Material;
    }
}
