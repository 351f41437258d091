/*
 * Shows one card or item by changing the sprite and the textures of a single material. Init comes
 * first, since it makes that material and notes the resting place. The methods for before and
 * after the turn go through Put, which sets place, scale, figure and question marks, and then
 * through Mix, which sets ground, frame and shape. SetChanceUpShaderAfter only mixes, so the
 * figure and the marks stay as they were.
 */
using System.Numerics;
using Duzoru.Util;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>A card or an item before and after it turns: a ground, a figure and a frame, mixed within a shape.</summary>
public sealed class GachaAnimationShaderView : Component
{
    const string Figure = "_CharaTex", Frame = "_FrameTex", Shape = "_AlphaTex";
    const float ShownCardScale = 10;

    /// <summary>A card's picture is placed by its lower left corner.</summary>
    static readonly Vector3 afterCardLocalPosition = new(-37.5f, -52, 0), afterItemLocalPosition = Vector3.Zero;

    /// <summary>The question marks on a silhouette.</summary>
    [Authored] SpriteRenderer[] whoSpriteRenderList = [];

    [Authored] Sprite whoSprite = null!, transparencySprite = null!;
    [Authored] Texture cardMaskImage = null!, itemMaskImage = null!;

    // only the card that may be an item has these
    [Authored(Optional = true)] SpriteRenderer? itemImage;
    [Authored(Optional = true)] Node? valueBackroudImage;
    [Authored(Optional = true)] Text? valueText;

    SpriteRenderer cardSpriteRenderer = null!;
    Material cardSpriteMaterial = null!;
    Vector3 beforeCardLocalPosition;

    public void Init()
    {
        cardSpriteRenderer = Get<SpriteRenderer>()!;
        // A new material with the same look, so that the textures set below belong to this
        // renderer.
        cardSpriteRenderer.Material = cardSpriteMaterial = new(cardSpriteRenderer.Material!.Look);
        // Has to be read before Put moves the node; a second Init after the turn would take the
        // shown place for the resting one.
        beforeCardLocalPosition = Node.Position;
        World.ExpectLook(cardSpriteMaterial);
    }

    /// <summary>
    /// Without a silhouette there is no figure, and the question marks stay transparent too.
    /// </summary>
    public void SetCardShaderBefore(Sprite? backgroundSprite, Sprite? silhouetteSprite, Texture? frameTexture, float scale)
    {
        Put(beforeCardLocalPosition, new(scale), figure: silhouetteSprite?.Texture, isUnknown: silhouetteSprite != null);
        SetChanceUpShaderAfter(backgroundSprite, frameTexture);
    }

    public void SetItemShaderBefore(Texture backgroundSprite, float scale)
    {
        Put(beforeCardLocalPosition, new(scale), figure: null, isUnknown: false);
        Mix(new(backgroundSprite), frame: null, itemMaskImage);
    }

    public void SetChanceUpShaderAfter(Sprite? backgroundSprite, Texture? frameTexture) =>
        Mix(backgroundSprite, frameTexture, cardMaskImage);

    /// <summary>
    /// The holder's picture becomes the ground and brings its own mask, while the transparent
    /// texture blanks both figure and frame.
    /// </summary>
    public void SetCardShaderAfter(MixImageHolder cardMixImageHolder, Texture transparentTexture)
    {
        // The offset is half of 75 by 104, so a picture of that size, placed by its corner, ends
        // up centred.
        Put(afterCardLocalPosition, new(ShownCardScale), transparentTexture, isUnknown: false);
        Mix(cardMixImageHolder.ImageSprite, transparentTexture, cardMixImageHolder.ImageMask);
    }

    /// <summary>
    /// Needs the optional item image, value background and value text, and throws on a card without
    /// them.
    /// </summary>
    public void SetItemShaderAfter(Sprite itemTexture, Texture backgroundSprite, Texture transparentTexture, Vector3 scale, int value)
    {
        Put(afterItemLocalPosition, scale, transparentTexture, isUnknown: false);
        Mix(new(backgroundSprite), transparentTexture, itemMaskImage);
        (itemImage!.Node.Active, itemImage.Sprite) = (true, itemTexture);
        // The item image goes on only after Put, which hides it.
        valueBackroudImage!.Active = true;
        valueText!.Content = "×" + value.Grouped();
    }

    void Put(Vector3 position, Vector3 scale, Texture? figure, bool isUnknown)
    {
        (Node.Position, Node.Scale) = (position, scale);
        // Clears away an item shown before; a card without an item image passes over this.
        itemImage?.Node.Active = false;
        cardSpriteMaterial.SetTexture(Figure, figure);
        foreach (var mark in whoSpriteRenderList) mark.Sprite = isUnknown ? whoSprite : transparencySprite;
    }

    void Mix(Sprite? ground, Texture? frame, Texture? shape)
    {
        cardSpriteRenderer.Sprite = ground;
        cardSpriteMaterial.SetTexture(Frame, frame);
        cardSpriteMaterial.SetTexture(Shape, shape);
    }
}
