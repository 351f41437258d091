using System.Collections;
using Engine;

namespace Duzoru.View.Card;

/// <summary>Badges that stand in one place. One alone stays; of several each comes and goes in turn.</summary>
public sealed class BadgeTurns : Component
{
    const float FadeSeconds = 0.3f, StaySeconds = 1.4f;

    [Authored] Image[] badges = [];

    Color color;
    Routine? turns;

    /// <param name="which">Whether the card has the first badge, the second and so on.</param>
    public void Show(Color color, params ReadOnlySpan<bool> which)
    {
        this.color = color;
        for (var i = 0; i < badges.Length; i++) badges[i].Node.Active = which[i];
        Begin();
    }

    /// <summary>From the first badge on.</summary>
    public void Begin()
    {
        turns?.Stop();
        Image[] shown = [.. badges.Where(static badge => badge.Node.Active)];
        foreach (var badge in shown) badge.Color = shown.Length > 1 ? color.WithAlpha(0) : color;
        if (shown.Length > 1 && Node.ActiveInTree) turns = Run(TakeTurns(shown));
    }

    // hidden, they had to stop
    protected override void OnEnabled() => Begin();

    IEnumerator TakeTurns(Image[] shown)
    {
        for (var i = 0; ; i = (i + 1) % shown.Length)
        {
            shown[i].FadeTo(1, FadeSeconds);
            yield return Wait.Seconds(FadeSeconds + StaySeconds);
            shown[i].FadeTo(0, FadeSeconds);
            yield return Wait.Seconds(FadeSeconds);
        }
    }
}
