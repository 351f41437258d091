using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

public sealed partial class Material
{
    static readonly SKShader everything = SKShader.CreateColor(SKColors.White), nothing = SKShader.CreateColor(SKColors.Transparent);
    static readonly Lazy<SKShader> noise = new(static () => LookProgram.Noise.Effect.ToShader());

    // by picture and mask: ten covers that show one card, each with a material of its own, share its pixels
    static readonly ConditionalWeakTable<Texture, ConditionalWeakTable<Texture, Texture>> masked = [];

    readonly Dictionary<Texture, Texture> mixed = [];
    readonly Dictionary<Sprite, Sprite> sprites = [];
    readonly Dictionary<Texture, (Patch Patch, SKShader Shader)> shaders = [];
    bool changes;

    /// <summary>
    /// The finished picture, mixed once and then drawn like any other. Nothing for a look with a program, and for a material
    /// that changes while it's shown: those are mixed anew for each frame, by the graphics card.
    /// </summary>
    internal Texture? Mix(Texture main)
    {
        // one that repeats would lose its details
        if (look.Program != null || changes || Find(MainPicture) is { IsPlain: false } || Find(Mask) is { IsPlain: false }) return null;
        if (mixed.TryGetValue(main, out var known)) return known;
        var (mask, filter) = (GetTexture(Mask), Tones.Filter(this));
        if (filter != null) return mixed[main] = Mixture();
        return mixed[main] = mask == null ? main : masked.GetOrCreateValue(main).GetValue(mask, _ => Mixture());

        Texture Mixture() => new($"{main} as {look}", main.Size, scale => Mix(main, mask, filter, scale));
    }

    internal Sprite? Mix(Sprite sprite)
    {
        if (Mix(sprite.Texture) is not { } texture) return null;
        if (texture == sprite.Texture) return sprite;
        if (!sprites.TryGetValue(sprite, out var known))
            sprites[sprite] = known = new Sprite(texture, sprite.Source, sprite.Pivot, sprite.Border);
        return known;
    }

    static SKImage Mix(Texture picture, Texture? shape, SKColorFilter? filter, float scale)
    {
        using var main = picture.Draw(scale);
        using var mask = shape?.Draw(scale);
        var area = SKRect.Create(main.Width, main.Height);
        using var surface = SKSurface.Create(new SKImageInfo(main.Width, main.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var tones = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.Src };
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        surface.Canvas.DrawImage(main, area, SKSamplingOptions.Default, tones);
        if (mask == null) return surface.Snapshot();
        var fits = mask.Width == main.Width && mask.Height == main.Height;
        surface.Canvas.DrawImage(mask, area, new SKSamplingOptions(fits ? SKFilterMode.Nearest : SKFilterMode.Linear), within);
        return surface.Snapshot();
    }

    /// <summary>Mixes on the way from the sheet that holds the main picture to the screen.</summary>
    internal SKShader Shader(Texture main, Patch patch, Sheets sheets)
    {
        if (shaders.TryGetValue(main, out var known) && known.Patch == patch) return known.Shader;
        var picture = Placed(main, Find(MainPicture), SKShaderTileMode.Decal, sheets);
        var shader = look.Program is { } program
            ? program.With(name => name == MainPicture ? picture : Further(name, sheets), GetNumber)
            : SKShader.CreateCompose(picture, Further(Mask, sheets), SKBlendMode.DstIn);
        if (look.Program == null && Tones.Filter(this) is { } filter) shader = shader.WithColorFilter(filter);

        // from parts of the picture to pixels of the sheet
        var size = main.Size * patch.Scale;
        shader = shader.WithLocalMatrix(new SKMatrix(size.X, 0, patch.Corner.X, 0, -size.Y, patch.Corner.Y + size.Y, 0, 0, 1));
        shaders[main] = (patch, shader);
        return shader;
    }

    /// <summary>The same material with a picture wherever its look takes one that it wasn't given.</summary>
    internal Material WithAllPictures(Texture picture)
    {
        var full = new Material(look, this);
        foreach (var name in look.Program?.Effect.Children ?? [])
            if (full.GetTexture(name) == null) full.SetTexture(name, picture);
        return full;
    }

    SKShader Further(string name, Sheets sheets)
    {
        if (Find(name) is { Texture: { } texture } picture) return Placed(texture, picture, SKShaderTileMode.Clamp, sheets);
        // without a mask all of it is seen
        return name switch { Mask or "_AlphaTex" => everything, "_Noise" => noise.Value, _ => nothing };
    }

    /// <summary>Lets a look ask for a picture's pixels by the place in the shown picture, 0 to 1 from the lower left.</summary>
    static SKShader Placed(Texture texture, MaterialPicture? picture, SKShaderTileMode edge, Sheets sheets)
    {
        // a sheet of its own: one that it shared would be kept in memory for it as it was at that moment
        if (picture is { IsPlain: false }) edge = SKShaderTileMode.Repeat;
        var patch = sheets.FindTile(texture, repeats: edge == SKShaderTileMode.Repeat);
        var (offset, tiling) = (picture?.Offset ?? default, picture?.Tiling ?? Vector2.One);
        // a picture that has shrunk to nothing still needs a place
        tiling = new Vector2(tiling.X == 0 ? 0.001f : tiling.X, tiling.Y == 0 ? 0.001f : tiling.Y);
        var size = texture.Size * patch.Scale * tiling;
        return patch.Sheet.Image.ToShader(edge, edge, new SKSamplingOptions(SKFilterMode.Linear), new SKMatrix(
            1 / size.X, 0, -offset.X / tiling.X,
            0, -1 / size.Y, (1 - offset.Y) / tiling.Y,
            0, 0, 1));
    }

    void Forget()
    {
        // a picture that was never drawn wasn't seen to change
        changes |= mixed.Values.Any(static texture => texture.Patch != null);
        mixed.Clear();
        sprites.Clear();
        shaders.Clear();
    }
}
