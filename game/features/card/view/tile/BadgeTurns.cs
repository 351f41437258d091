using System.Collections;
using Engine;

namespace Duzoru.View.Card;

/// <summary>Badges that stand in one place. One alone stays; of several each comes and goes in turn.</summary>
public sealed class BadgeTurns : Component
{
    const float FadeSeconds = 0.3f, StaySeconds = 1.4f;

    [Authored] Image[] badges = [];

    /// <summary>A badge has had its turn; whoever owns them calls <see cref="Next"/>.</summary>
    [Authored] Calls onTurnEnded = new();

    Routine? turn;
    int current;

    public Image this[int index] => badges[index];

    public Image[] Shown => Array.FindAll(badges, static badge => badge.Node.Active);

    /// <summary>Stands still until the next <see cref="Begin"/>.</summary>
    public void Show(int index, bool isShown)
    {
        Rest();
        badges[index].Node.Active = isShown;
    }

    /// <summary>From the first badge on.</summary>
    public void Begin() => Play(0);

    public void Next() => Play(current + 1);

    // hidden, they had to stop
    protected override void OnEnabled() => Begin();

    void Play(int index)
    {
        Rest();
        var shown = Shown;
        if (shown.Length < 2 || !Node.ActiveInTree) return;
        foreach (var badge in shown) badge.RenderAlpha = 0;
        current = index % shown.Length;
        turn = Run(Turn(shown[current]));
    }

    void Rest()
    {
        turn?.Stop();
        Tween.Stop(this);
        foreach (var badge in badges) badge.RenderAlpha = 1;
    }

    IEnumerator Turn(Image badge)
    {
        Tween.Value(0f, 1, FadeSeconds, alpha => badge.RenderAlpha = alpha).On(this);
        yield return Wait.Seconds(FadeSeconds + StaySeconds);
        yield return Tween.Value(1f, 0, FadeSeconds, alpha => badge.RenderAlpha = alpha).On(this);
        turn = null;
        onTurnEnded.Invoke(this);
    }
}
