using SkiaSharp;

namespace Engine;

/// <summary>
/// What a graphics card does for each pixel. A program gets the place in the picture, 0 to 1 from the lower left, and takes
/// its other pictures and numbers by the names that materials know them by.
/// </summary>
sealed class LookProgram(string text)
{
    readonly Lazy<SKRuntimeEffect> effect = new(() =>
        SKRuntimeEffect.CreateShader(text, out var mistakes)
            ?? throw new InvalidOperationException($"A look is written wrongly: {mistakes}"));

    public SKRuntimeEffect Effect => effect.Value;

    public SKShader With(Func<string, SKShader> picture, Func<string, float> number)
    {
        using var uniforms = new SKRuntimeEffectUniforms(Effect);
        foreach (var name in Effect.Uniforms) uniforms[name] = number(name);
        using var children = new SKRuntimeEffectChildren(Effect);
        foreach (var name in Effect.Children) children[name] = picture(name);
        return Effect.ToShader(uniforms, children);
    }

    /// <summary>A card: a figure on a ground, in a frame, within a shape.</summary>
    public static readonly LookProgram Card = new("""
        uniform shader _MainTex;
        uniform shader _CharaTex;
        uniform shader _FrameTex;
        uniform shader _AlphaTex;

        half4 main(float2 at) {
            half4 figure = _CharaTex.eval(at);
            half4 frame = _FrameTex.eval(at);
            half4 seen = figure + _MainTex.eval(at) * (1 - figure.a);
            return (frame + seen * (1 - frame.a)) * _AlphaTex.eval(at).a;
        }
        """);

    /// <summary>
    /// A picture that comes in field by field like a chess board, the dark ones first; without fields, from the left behind a leaning edge.
    /// </summary>
    public static readonly LookProgram Wipe = new("""
        uniform shader _MainTex;
        uniform float _Disp, _Fields, _Slope;

        half4 main(float2 at) {
            float2 field = at * _Fields;
            float2 fromMiddle = abs(fract(field) - 0.5) * 2;
            float turn = mod(floor(field.x) + floor(field.y), 2);
            bool shown = _Fields > 0
                ? max(fromMiddle.x, fromMiddle.y) < _Disp * 2 - turn
                : at.x + (at.y - 0.5) * _Slope < _Disp;
            return shown ? _MainTex.eval(at) : half4(0);
        }
        """);

    /// <summary>Soft spots without any order, for looks that were given no noise of their own.</summary>
    public static readonly LookProgram Noise = new("""
        // no sine: graphics cards and processors disagree in its last digits, and these are all that would be left
        float dice(float2 cell) {
            float2 a = fract(cell * float2(0.1371, 0.2113) + 0.37);
            a += dot(a, a.yx + 19.19);
            return fract(a.x * a.y * 7.31);
        }

        float spots(float2 at) {
            float2 cell = floor(at), part = at - cell;
            part = part * part * (3 - 2 * part);
            return mix(mix(dice(cell), dice(cell + float2(1, 0)), part.x), mix(dice(cell + float2(0, 1)), dice(cell + 1), part.x), part.y);
        }

        half4 main(float2 at) { return half4(half3(spots(at * 9) * 0.65 + spots(at * 23) * 0.35), 1); }
        """);

    /// <summary>A body that burns away along a noise, its edge coloured by a gradient, or that turns to stone.</summary>
    public static readonly LookProgram Dissolve = new("""
        uniform shader _MainTex;
        uniform shader _Noise;
        uniform shader _Ggradient;
        uniform float _Disp, _Value;

        half4 main(float2 at) {
            const float edge = 0.15;
            half4 seen = _MainTex.eval(at);
            half light = dot(seen.rgb, half3(0.3, 0.59, 0.11));
            seen.rgb = mix(seen.rgb, half3(0.62, 0.66, 0.82) * light, half(_Value));
            float left = _Disp * (1 + edge) - _Noise.eval(at).r;
            if (left <= 0) return half4(0);
            half burnt = half(clamp(left / edge, 0, 1));
            return half4(mix(_Ggradient.eval(float2(burnt, 0.5)).rgb * seen.a, seen.rgb, burnt), seen.a);
        }
        """);
}
