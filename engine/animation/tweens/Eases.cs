namespace Engine;

public static class Eases
{
    /// <summary>What everything takes that names no ease.</summary>
    public const Ease Default = Ease.OutQuad;

    const float Overshoot = 1.70158f;
    const float ElasticPeriod = 0.3f;
    const int Flashes = 3;

    /// <summary>The part of the way that is done after a part (0 to 1) of the time. Some eases leave 0 to 1 in between.</summary>
    public static float At(Ease ease, float time)
    {
        if (time <= 0) return 0;
        if (time >= 1) return 1;
        if (ease == Ease.Linear) return time;

        // the rest come in threes: In, Out, InOut
        var (kind, end) = Math.DivRem((int)ease - 1, 3);
        return end switch
        {
            0 => In(kind, time),
            1 => 1 - In(kind, 1 - time),
            _ when time < 0.5f => In(kind, time * 2) / 2,
            _ => 1 - In(kind, 2 - time * 2) / 2,
        };
    }

    static float In(int kind, float t) => kind switch
    {
        0 => 1 - MathF.Cos(t * MathF.PI / 2),
        1 => t * t,
        2 => t * t * t,
        3 => t * t * t * t,
        4 => t * t * t * t * t,
        5 => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
        6 => 1 - MathF.Sqrt(1 - t * t),
        7 => t * t * ((Overshoot + 1) * t - Overshoot),
        8 => Elastic(t),
        9 => 1 - Bounce(1 - t),
        _ => Flash(t),
    };

    static float Elastic(float t) =>
        t is <= 0 or >= 1 ? t : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1 - ElasticPeriod / 4) * MathF.Tau / ElasticPeriod);

    /// <summary>Four falls, each after a lower leap: a parabola through 1 at both ends of each leap.</summary>
    static float Bounce(float t)
    {
        const float steep = 7.5625f, unit = 1 / 2.75f;
        return t switch
        {
            < unit => steep * t * t,
            < 2 * unit => Leap(t - 1.5f * unit, 0.75f),
            < 2.5f * unit => Leap(t - 2.25f * unit, 0.9375f),
            _ => Leap(t - 2.625f * unit, 0.984375f),
        };
        static float Leap(float fromLowest, float lowest) => steep * fromLowest * fromLowest + lowest;
    }

    /// <summary>There and back again, further each time, and there at last.</summary>
    static float Flash(float t)
    {
        if (t >= 1) return 1;
        var swing = (int)(t * Flashes);
        var part = t * Flashes - swing;
        return (swing % 2 == 0 ? part : 1 - part) * (swing / 2 + 1) / ((Flashes + 1) / 2);
    }
}
