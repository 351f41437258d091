using Engine;

namespace Duzoru.Util;

/// <summary>A picture with its mask, on the way from a loader to an image of a screen.</summary>
public sealed class MixImageHolder
{
    const string UGUIShader = "Custom/UGUIMixTexture", UGUIMonoShader = "Custom/UGUIMixTextureMonoColor";
    const string SpriteRendererShader = "Custom/SpriteMixTexture", SpriteRendererMonoShader = "Custom/SpriteMixTextureMonoColor";

    /// <summary>Where it will be shown.</summary>
    public enum ImageMode
    {
        Image = 0,
        SpriteRenderer = 1,
        SpriteRendererNoCreateMaterial = 2,
    }

    /// <summary>As a rectangle: all of the picture.</summary>
    public static readonly Rect Whole = new(-1, -1, 0, 0);

    /// <summary>Stays empty when the picture or its mask is missing.</summary>
    /// <param name="imageRect">The part that is shown, from the lower left; the whole when x or y is negative.</param>
    public MixImageHolder(Texture? textureMain, Texture? textureMask, Rect imageRect, ImageMode mode, float pivotX, float pivotY)
    {
        if (textureMain == null || textureMask == null) return;
        (ImageMain, ImageMask) = (textureMain, textureMask);
        if (mode != ImageMode.SpriteRendererNoCreateMaterial)
        {
            ImageMaterial = Mix(mode switch { ImageMode.Image => UGUIShader, ImageMode.SpriteRenderer => SpriteRendererShader, _ => "" });
            if (ImageMaterial == null) return;
        }
        if (imageRect.X < 0 || imageRect.Y < 0) imageRect = new(0, 0, textureMain.Size.X, textureMain.Size.Y);
        ImageSprite = new Sprite(textureMain, imageRect, new(pivotX, pivotY));
    }

    /// <summary>A picture that needs no mask.</summary>
    public MixImageHolder(Sprite? sprite) => ImageSprite = sprite;

    public Sprite? ImageSprite { get; set; }
    public Material? ImageMaterial { get; }
    public Texture? ImageMain { get; }
    public Texture? ImageMask { get; }

    public static ImageMode RendererMode(bool createMaterial) =>
        createMaterial ? ImageMode.SpriteRenderer : ImageMode.SpriteRendererNoCreateMaterial;

    public void SetImage(Image image) => (image.Sprite, image.Material) = (ImageSprite, ImageMaterial);
    public void SetImage(SpriteRenderer renderer) => (renderer.Sprite, renderer.Material) = (ImageSprite, ImageMaterial);

    /// <summary>With another look. One that doesn't exist changes nothing.</summary>
    public void SetImage(Image image, string shaderName)
    {
        if (Mix(shaderName) is { } material) (image.Sprite, image.Material) = (ImageSprite, material);
    }

    public void SetImage(SpriteRenderer renderer, string shaderName)
    {
        if (Mix(shaderName) is { } material) (renderer.Sprite, renderer.Material) = (ImageSprite, material);
    }

    public void SetMonoImage(Image image) => SetImage(image, UGUIMonoShader);
    public void SetMonoImage(SpriteRenderer renderer) => SetImage(renderer, SpriteRendererMonoShader);

    Material? Mix(string shaderName)
    {
        if (Look.Find(shaderName) is not { } look)
        {
            Log.Error($"Shaderが読み込めません。 Shader:{shaderName}");
            return null;
        }
        var material = new Material(look);
        material.SetTexture("_MainTex", ImageMain);
        material.SetTexture("_MaskTex", ImageMask);
        return material;
    }
}
