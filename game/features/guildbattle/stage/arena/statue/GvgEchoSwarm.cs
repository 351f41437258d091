using System.Numerics;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>
/// The small echoes that a statue was made of. From the moment that it is shown they fly apart, hang in the air, and then wheel one
/// after the other into one point. Particles can't be told where to arrive, so each has its way worked out.
/// </summary>
public sealed class GvgEchoSwarm : Renderer
{
    const float ScatterTime = 0.6f, FirstCall = 0.8f, LastCall = 1.45f, FlightTime = 0.6f;

    /// <summary>Radians by which each goes round the goal on its way in.</summary>
    const float Wheel = -1.8f;

    /// <summary>Turning by this from one to the next spreads any number evenly, as a sunflower does its seeds.</summary>
    const float GoldenAngle = 2.39996f;

    const int TrailLength = 6;
    const float TrailStep = 0.022f;

    [Authored] Sprite echo = null!, spark = null!;
    [Authored] int count;

    /// <summary>The middle of the cloud, and how far it reaches across and upwards; in the object's own units, like the goal.</summary>
    [Authored] Vector2 middle, reach, goal;

    [Authored] Color trail;

    float time;

    protected override Rect? Bounds => null;

    protected override void OnEnabled() => time = 0;

    protected override void OnFrame()
    {
        if (time > LastCall + FlightTime) return;
        time += World.Delta;
        World.Touch();
    }

    protected override void Draw(Painter painter)
    {
        for (var i = 0; i < count; i++)
        {
            if (Flown(i, time) >= 1) continue;
            for (var step = 1; step <= TrailLength; step++)
            {
                var left = 1 - step / (TrailLength + 1f);
                painter.Draw(spark, At(i, Math.Max(time - step * TrailStep, 0), left * 0.8f), trail.WithAlpha(left));
            }
        }
        for (var i = 0; i < count; i++)
        {
            var dance = Matrix3x2.CreateRotation(MathF.Sin(time * 7 + i) * 0.3f);
            if (Flown(i, time) < 1) painter.Draw(echo, dance * At(i, time, 1), Color.White);
        }
    }

    /// <summary>0 until the echo is called, the innermost first; 1 when it has arrived.</summary>
    float Flown(int index, float at) => Math.Clamp((at - float.Lerp(FirstCall, LastCall, (float)index / count)) / FlightTime, 0, 1);

    Matrix3x2 At(int index, float at, float size)
    {
        var scattered = 1 - MathF.Pow(1 - Math.Min(at / ScatterTime, 1), 3);
        var (sin, cos) = MathF.SinCos(index * GoldenAngle + at * 0.25f);
        var hover = (middle + new Vector2(cos, sin) * reach * MathF.Sqrt((index + 1f) / count)) * scattered;

        var drawn = MathF.Pow(Flown(index, at), 2);
        var place = goal + Vector2.Transform(hover - goal, Matrix3x2.CreateRotation(drawn * Wheel)) * (1 - drawn);
        var own = 0.7f + index % 4 * 0.15f;
        return Matrix3x2.CreateScale(size * own * scattered * (1 - drawn * 0.5f)) * Matrix3x2.CreateTranslation(place);
    }
}
