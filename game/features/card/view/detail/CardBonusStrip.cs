/*
 * Collects what a card gains in the quest event and in the Gvg event, and shows the entries in
 * turn by fading. Show refills the shared list and then switches the node on or off; OnEnabled
 * starts TakeTurns, which walks through that list. The list must therefore be filled before the
 * node is enabled.
 */
using System.Collections;
using System.Globalization;
using Duzoru.Model.Card;
using Duzoru.Model.GvgEvent;
using Duzoru.Model.QuestOutBattle;
using Engine;

namespace Duzoru.View.CardDetail;

/// <summary>Tells in which events a card brings more, one after the other.</summary>
public sealed class CardBonusStrip : Component
{
    /// <summary>
    /// With several entries, each takes about 0.2 + 3 + 0.2 = 3.4 seconds.
    /// </summary>
    const float fadeAnimationWaitTime = 3, fadeAnimationTime = 0.2f;

    [Authored] Text eventNameText = null!;
    [Authored] Text bonusPointText = null!;
    [Authored] Group group = null!;

    readonly List<(string Event, string Bonus)> bonuses = [];

    /// <returns>Whether there is anything to tell.</returns>
    public bool Show(CardModel card)
    {
        bonuses.Clear();
        SetQuestEventCardBonus(card);
        SetGvgCardBonus(card);
        return Node.Active = bonuses.Count > 0;
    }

    // begins anew whenever the page that it stands on is turned to
    protected override void OnEnabled() => Run(TakeTurns());

    void SetQuestEventCardBonus(CardModel card)
    {
        if (QuestEventMstModelRepository.Instance.GetOpenEvent() is not { } quest) return;
        var percent = card.GetQuestEventCardBonus(quest.QuestEventMstId);
        if (percent > 0) bonuses.Add((quest.Name, $"獲得ポイント+{percent}%"));
    }

    void SetGvgCardBonus(CardModel card)
    {
        if (GvgEventMstModelRepository.Instance.GetGvgEventMstModel() is not { } gvg) return;
        var ratio = GvgEventCardBonusMstModelRepository.Instance.GetGvgEventCardBonusMstModel(gvg.GvgEventMstId, card.SeriesMstId)
            .GetGvgEventCardBonusRatio(card.LimitBreakCount);
        // The ratio is a fraction: 0.125 reads as 12.5% and 0.1 as 10%, as the format drops
        // trailing zeros. The invariant culture keeps the decimal sign a point.
        if (ratio > 0) bonuses.Add((gvg.Name, string.Create(CultureInfo.InvariantCulture, $"獲得エール +{ratio * 100:0.##}%")));
    }

    IEnumerator TakeTurns()
    {
        // An earlier run may have stopped in the middle of a fade. Without this reset a single
        // entry, which is never faded in, could stay half transparent.
        Tween.Stop(group);
        group.Alpha = 1;
        // Two entries give 0, 1, 0, 1 and so on. If the list is empty at the start, the loop isn't
        // entered.
        for (var index = 0; bonuses.Count > 0; index = (index + 1) % bonuses.Count)
        {
            SetCurrentIndex(index);
            if (bonuses.Count == 1) yield break;
            yield return FadeIn();
            yield return FadeOut();
        }
    }

    void SetCurrentIndex(int index) => (eventNameText.Content, bonusPointText.Content) = bonuses[index];

    Tween FadeIn()
    {
        group.Alpha = 0;
        return group.FadeTo(1, fadeAnimationTime);
    }

    IEnumerator FadeOut()
    {
        // The wait comes first, so the text stays readable before it fades.
        yield return Wait.Seconds(fadeAnimationWaitTime);
        yield return group.FadeTo(0, fadeAnimationTime);
    }
}
