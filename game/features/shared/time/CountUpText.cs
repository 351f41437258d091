using System.Numerics;
using Engine;

namespace Duzoru.View.Common;

/// <summary>Beside a <see cref="Text"/>: a number that runs to its new value, and gives a small hop when it's there.</summary>
public sealed class CountUpText : Component
{
    const float Hop = 0.18f, HopSeconds = 0.25f;

    Tween? counting, hopping;
    int shown;

    /// <summary>What is shown now. Setting it ends a count.</summary>
    public int Value
    {
        get => shown;
        set
        {
            counting?.Stop();
            Write(value);
        }
    }

    public void CountTo(int goal, float seconds = 1)
    {
        counting?.Stop();
        counting = Tween.Count(shown, goal, seconds, Write).On(this).OnComplete(() =>
        {
            hopping?.Finish();
            hopping = Node.PunchScale(new Vector3(Hop, Hop, 0), HopSeconds, vibrato: 4);
        });
    }

    void Write(int value) => Get<Text>()!.Content = (shown = value).Grouped();
}
