using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class Material
{
    static readonly SKShader everything = SKShader.CreateColor(SKColors.White), nothing = SKShader.CreateColor(SKColors.Transparent);

    static readonly Lazy<SKShader> noise = new(static () => LookProgram.Noise.Effect.ToShader());

    readonly Dictionary<Texture, (Patch Patch, SKShader Shader)> shaders = [];
    readonly Dictionary<Sprite, Cut> composed = [];
    bool settled;

    /// <summary>
    /// The finished picture, once the material has stayed the same from one drawing to the next: from then on it is drawn
    /// like any other. Until then nothing.
    /// </summary>
    internal Cut? Compose(Sprite sprite, Patch patch, Sheets sheets)
    {
        if (composed.TryGetValue(sprite, out var cut) && cut.Patch.Owner == sheets) return cut;
        // one that repeats would lose its details
        if (Find(MainPicture) is { IsPlain: false }) return null;
        if (!settled)
        {
            settled = true;
            return null;
        }
        var size = sprite.Texture.Size * patch.Scale;
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var paint = new SKPaint { Shader = Shader(sprite.Texture, patch, sheets) };
        surface.Canvas.Translate(-patch.Corner.X, -patch.Corner.Y);
        surface.Canvas.DrawPaint(paint);
        var image = surface.Snapshot();
        var texture = new Texture($"{sprite.Texture} as {look}", sprite.Texture.Size, _ => image);
        return composed[sprite] = Cut.Of(sheets.Find(texture), texture.Size, sprite.Source);
    }

    /// <summary>Works on the pixels of the sheet that holds the texture.</summary>
    internal SKShader Shader(Texture main, Patch patch, Sheets sheets)
    {
        if (shaders.TryGetValue(main, out var known) && known.Patch == patch) return known.Shader;
        var effect = look.Program.Effect;
        using var uniforms = new SKRuntimeEffectUniforms(effect);
        foreach (var name in effect.Uniforms) uniforms[name] = GetNumber(name);
        using var children = new SKRuntimeEffectChildren(effect);
        foreach (var name in effect.Children)
            children[name] = name == MainPicture ? Main(main, patch, sheets) : Further(name, sheets);

        // from parts of the picture to pixels of the sheet
        var size = main.Size * patch.Scale;
        var shader = effect.ToShader(uniforms, children, new SKMatrix(size.X, 0, patch.Corner.X, 0, -size.Y, patch.Corner.Y + size.Y, 0, 0, 1));
        if (tint != Color.White) shader = shader.WithColorFilter(SKColorFilter.CreateBlendMode((SKColor)tint.ToSkia(), SKBlendMode.Modulate));
        shaders[main] = (patch, shader);
        return shader;
    }

    SKShader Main(Texture main, Patch patch, Sheets sheets) => Find(MainPicture) is { IsPlain: false } moved
        ? Placed(sheets.FindTile(main), main, moved, SKShaderTileMode.Repeat)
        : Placed(patch, main, null, SKShaderTileMode.Clamp);

    SKShader Further(string name, Sheets sheets)
    {
        if (Find(name) is { Texture: { } texture } picture)
            return Placed(sheets.FindTile(texture), texture, picture, picture.IsPlain ? SKShaderTileMode.Clamp : SKShaderTileMode.Repeat);
        // without a mask all of it is seen
        return name switch { "_MaskTex" or "_AlphaTex" => everything, "_Noise" => noise.Value, _ => nothing };
    }

    /// <summary>Lets a program ask for a picture's pixels by the place in the shown picture.</summary>
    static SKShader Placed(Patch patch, Texture texture, MaterialPicture? picture, SKShaderTileMode edge)
    {
        var (offset, tiling) = (picture?.Offset ?? default, picture?.Tiling ?? Vector2.One);
        // a picture that has shrunk to nothing still needs a place
        tiling = new Vector2(tiling.X == 0 ? 0.001f : tiling.X, tiling.Y == 0 ? 0.001f : tiling.Y);
        var size = texture.Size * patch.Scale * tiling;
        return patch.Sheet.Image.ToShader(edge, edge, new SKSamplingOptions(SKFilterMode.Linear), new SKMatrix(
            1 / size.X, 0, -(patch.Corner.X / size.X) - offset.X / tiling.X,
            0, -1 / size.Y, (1 - offset.Y) / tiling.Y + patch.Corner.Y / size.Y,
            0, 0, 1));
    }

    void Forget()
    {
        settled = false;
        shaders.Clear();
        composed.Clear();
    }
}
