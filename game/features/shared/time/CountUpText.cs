using System.Globalization;
using System.Numerics;
using Engine;

namespace Duzoru.View.Common;

/// <summary>Beside a <see cref="Text"/>: a number that runs to its new value, and gives a small hop when it's there.</summary>
public sealed class CountUpText : Component
{
    const float Hop = 0.18f, HopSeconds = 0.25f;

    Tween? counting, hopping;
    int shown;

    [Authored(Optional = true)] string format = "{0:#,0}";

    /// <summary>What is shown now. Setting it ends a count without a word to anybody.</summary>
    public int Value
    {
        get => shown;
        set
        {
            counting?.Stop();
            Write(value);
        }
    }

    public bool IsCounting => counting is { IsPlaying: true };

    /// <param name="step">Hears of every value on the way and of the last, as a gauge beside the number needs.</param>
    public void CountTo(int goal, float seconds = 1, Action? done = null, Action<int>? step = null)
    {
        counting?.Stop();
        counting = Tween.Count(shown, goal, seconds, value =>
        {
            Write(value);
            step?.Invoke(value);
        }).On(this).OnComplete(() =>
        {
            hopping?.Finish();
            hopping = Node.PunchScale(new Vector3(Hop, Hop, 0), HopSeconds, vibrato: 4);
            done?.Invoke();
        });
    }

    /// <summary>Ends a count at once, just as it would have ended.</summary>
    public void Skip()
    {
        if (IsCounting) counting!.Finish();
    }

    void Write(int value) => Get<Text>()!.Content = string.Format(CultureInfo.InvariantCulture, format, shown = value);
}
