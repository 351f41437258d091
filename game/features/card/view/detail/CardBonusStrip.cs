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
    const float fadeAnimationWaitTime = 3, fadeAnimationTime = 0.2f;

    [Authored] Text eventNameText = null!;
    [Authored] Text bonusPointText = null!;
    [Authored] Group group = null!;

    (string Event, string Bonus)[] bonuses = [];

    public void SetView(CardModel card)
    {
        bonuses = [.. BonusesOf(card)];
        Node.Active = bonuses.Length > 0;
    }

    // begins anew whenever the page that it stands on is turned to
    protected override void OnEnabled() => Run(TakeTurns());

    static IEnumerable<(string Event, string Bonus)> BonusesOf(CardModel card)
    {
        var quest = QuestEventMstModelRepository.Instance.GetOpenEvent();
        if (quest != null && card.GetQuestEventCardBonus(quest.QuestEventMstId) is > 0 and var points)
            yield return (quest.Name, $"獲得ポイント+{points}%");
        if (GvgEventMstModelRepository.Instance.GetGvgEventMstModel() is not { } gvg) yield break;
        var ratio = GvgEventCardBonusMstModelRepository.Instance.GetGvgEventCardBonusMstModel(gvg.GvgEventMstId, card.SeriesMstId)
            .GetGvgEventCardBonusRatio(card.LimitBreakCount);
        if (ratio > 0) yield return (gvg.Name, string.Create(CultureInfo.InvariantCulture, $"獲得エール +{ratio * 100:0.##}%"));
    }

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
