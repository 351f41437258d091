using System.Collections;
using Engine;

namespace Duzoru.View.CardDetail;

/// <summary>Tells in which events a card brings more, one after the other.</summary>
public sealed class CardBonusStrip : Component
{
    const float fadeAnimationWaitTime = 3, fadeAnimationTime = 0.2f;

    [Authored] Text eventNameText = null!;
    [Authored] Text bonusPointText = null!;
    [Authored] Group group = null!;

    (string Event, string Bonus)[] bonuses = [];

    public void SetView(params (string Event, string Bonus)[] bonuses)
    {
        this.bonuses = bonuses;
        Node.Active = bonuses.Length > 0;
    }

    // begins anew whenever the page that it stands on is turned to
    protected override void OnEnabled() => Run(TakeTurns());

    IEnumerator TakeTurns()
    {
        for (var i = 0; bonuses.Length > 0; i = (i + 1) % bonuses.Length)
        {
            (eventNameText.Content, bonusPointText.Content) = bonuses[i];
            if (bonuses.Length == 1) yield break;
            group.Alpha = 0;
            group.FadeTo(1, fadeAnimationTime);
            yield return Wait.Seconds(fadeAnimationTime + fadeAnimationWaitTime);
            group.FadeTo(0, fadeAnimationTime);
            yield return Wait.Seconds(fadeAnimationTime);
        }
    }
}
