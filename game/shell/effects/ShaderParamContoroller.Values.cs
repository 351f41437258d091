/*
 * Moves a colour along a gradient and a material's number along a curve or by steps, a frame's
 * time at each call. The colour has a clock of its own, colorTime, and goes to mat or, without
 * one, to the object's IColored. The number is read from the material and written back each time,
 * so a value set elsewhere is carried on from.
 */
using Engine;

namespace SPC;

public sealed partial class ShaderParamContoroller
{
    [Authored(Optional = true)] ShaderColorLabelType ColorLabel;
    [Authored(Optional = true)] ShaderParamColorAnimeType colorAnimetype;
    [Authored(Optional = true)] Gradient gradient = Gradient.White;

    /// <summary>Seconds for all colours.</summary>
    [Authored(Optional = true)] float timeScale = 1;

    [Authored(Optional = true)] ShaderParamLabelType ParamLabel;
    [Authored(Optional = true)] ShaderParamAddType paramAdd;
    [Authored(Optional = true)] ShaderParamColorAnimeType paramAnimetype;
    [Authored(Optional = true)] Curve animationCurve = new((0, 0), (1, 1));

    /// <summary>So much in a second, between the two bounds.</summary>
    [Authored(Optional = true)] float addNum;
    [Authored(Optional = true)] float addNumMin, addNumMax = 1;

    /// <summary>
    /// A looping number starts again from defultParamNum.
    /// </summary>
    float colorTime, defultParamNum;
    bool isColorTimeReverse, isParamTimeReverse;

    void AnimateColor()
    {
        switch (colorAnimetype)
        {
            case ShaderParamColorAnimeType.Clamp:
                // The last step may pass the end: with a timeScale of 1 and frames of 0.4, the
                // clock stops at 1.2.
                if (colorTime <= timeScale) colorTime += World.Delta;
                break;
            case ShaderParamColorAnimeType.Loop:
                colorTime += World.Delta;
                if (colorTime > timeScale) colorTime = 0;
                break;
            default:
                colorTime += isColorTimeReverse ? -World.Delta : World.Delta;
                // Set back onto the end it passed, so that the way back starts exactly there.
                if (colorTime > timeScale) (isColorTimeReverse, colorTime) = (true, timeScale);
                else if (colorTime < 0) (isColorTimeReverse, colorTime) = (false, 0);
                break;
        }
        var color = gradient.At(colorTime / timeScale);
        if (mat != null) mat.Tint = color;
        else if (Get<IColored>() is { } shown) shown.Color = color;
    }

    void AnimateParam(Material material, string name)
    {
        var (value, step) = (material.GetNumber(name), addNum * World.Delta);
        // The curve gives the value itself: addNum and the bounds play no part.
        if (paramAdd == ShaderParamAddType.Curve) value = animationCurve.At(totalTime);
        else switch (paramAnimetype)
            {
                // one that stands on a bound never leaves it
                case ShaderParamColorAnimeType.Clamp:
                    if (value > addNumMin && value < addNumMax) value += step;
                    break;
                case ShaderParamColorAnimeType.Loop:
                    // Tested before the step, so a number beyond a bound is written once before it
                    // starts again.
                    if (value < addNumMin || value > addNumMax) value = defultParamNum;
                    value += step;
                    break;
                default:
                    // With addNum at -1 the number falls to addNumMin; then the flag turns the
                    // step round and it rises to addNumMax.
                    value += isParamTimeReverse ? -step : step;
                    // made for falling numbers: a rising one stays at the top
                    if (value < addNumMin) (isParamTimeReverse, value) = (true, addNumMin);
                    else if (value > addNumMax) (isParamTimeReverse, value) = (false, addNumMax);
                    break;
            }
        material.SetNumber(name, value);
    }
}
