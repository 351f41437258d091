/*
 * Reads values from short texts and evaluates them: numbers and colours over time, and random
 * ranges. Curve.Read splits the text and checks the times for both Curve and Gradient, which then
 * turn each value into a number or a colour. Their At methods mix the two keys around a time, and
 * hold the first or last value outside the keys.
 */
using System.Globalization;

namespace Engine;

/// <summary>A value that changes over time, straight from key to key: "0:0 0.2:1 1:0".</summary>
public sealed class Curve(params (float Time, float Value)[] keys)
{
    public static readonly Curve One = new((0, 1));

    public IReadOnlyList<(float Time, float Value)> Keys => keys;

    public float At(float time)
    {
        if (keys.Length == 0) return 0;
        if (time <= keys[0].Time) return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            // The first key later than the time ends the stretch, so keys must be in order. With
            // "0:0 0.2:1 1:0", time 0.6 gives 1 + (0 - 1) * 0.4 / 0.8 = 0.5.
            if (time >= keys[i].Time) continue;
            var (from, to) = (keys[i - 1], keys[i]);
            return from.Value + (to.Value - from.Value) * (time - from.Time) / (to.Time - from.Time);
        }
        return keys[^1].Value;
    }

    public static Curve Parse(string text) => new([.. Read(text).Select(static key => (key.Time, Number(key.Value)))]);

    internal static float Number(string text) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
        ? number : throw new FormatException($"\"{text}\" is no number.");

    /// <summary>A text without times is one value for all of it.</summary>
    internal static IEnumerable<(float Time, string Value)> Read(string text)
    {
        var last = float.MinValue;
        foreach (var key in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = key.Split(':');
            var time = parts.Length == 2 ? Number(parts[0]) : 0;
            // A key without a time counts as 0, so "1 2" is refused: its second time doesn't rise
            // above the first. Only parsed keys are checked, not those given to a constructor.
            if (parts.Length > 2 || time <= last)
                throw new FormatException($"\"{text}\" must be keys in order of time, such as \"0:1 0.5:2 1:0\".");
            last = time;
            yield return (time, parts[^1]);
        }
    }
}

/// <summary>A colour that changes over time: "0:#ffffff 1:#ff4f8b00".</summary>
public sealed class Gradient(params (float Time, Color Color)[] keys)
{
    public static readonly Gradient White = new((0, Color.White));

    public Color At(float time)
    {
        // Without keys it's white, which leaves a colour multiplied by it unchanged; a Curve gives
        // 0 then.
        if (keys.Length == 0 || time <= keys[0].Time) return keys.Length == 0 ? Color.White : keys[0].Color;
        for (var i = 1; i < keys.Length; i++)
            if (time < keys[i].Time)
                return Color.Lerp(keys[i - 1].Color, keys[i].Color, (time - keys[i - 1].Time) / (keys[i].Time - keys[i - 1].Time));
        return keys[^1].Color;
    }

    public static Gradient Parse(string text) => new([.. Curve.Read(text).Select(static key => (key.Time, Color.Parse(key.Value)))]);
}

/// <summary>Any value from the one to the other: "0.5 1.2", or always the same: "1".</summary>
public readonly record struct Between(float From, float To)
{
    public Between(float always) : this(always, always) { }

    /// <summary>
    /// NextSingle stays below 1, so From can come up but To, rounding aside, can't. From may be the
    /// larger of the two.
    /// </summary>
    public float Pick(Random random) => From + (To - From) * random.NextSingle();

    public static Between Parse(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries) switch
    {
        [var always] => new(Curve.Number(always)),
        [var from, var to] => new(Curve.Number(from), Curve.Number(to)),
        _ => throw new FormatException($"\"{text}\" must be one number or two."),
    };
}
