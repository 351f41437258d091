/*
 * Adds to a deck's summary what matters for a quest: a lock when its power is too low, and badges
 * for love points and event points. SetQuestView needs the deck and totalPower from SetView, sets
 * both badges and then calls StartTween. When both badges are active, two endless routines fade
 * them in turn; a single badge stays fully visible. The active flags of the badge nodes are the
 * state that decides between the two.
 */
using System.Collections;
using Duzoru.Config.QuestMenu;
using Engine;

namespace Duzoru.View.Deck;

/// <summary>A deck that is offered for a quest: whether it's strong enough, and which bonuses it would bring.</summary>
public sealed class DeckQuestParts : DeckBaseParts
{
    [Authored] Node playLockImage = null!, bonusParts = null!;
    [Authored] Group questEventCardBonusCanvasGroup = null!, deckLovePointBonusCanvasGroup = null!;
    [Authored] Text questEventCardBonusText = null!, deckLovePointText = null!;
    [Authored] float bonusFlipAnimationTime, bonusFlipIntervalTime, bonusFlipStartWaitingTime;

    bool HasBothBonuses => questEventCardBonusCanvasGroup.Node.Active && deckLovePointBonusCanvasGroup.Node.Active;

    /// <summary>After <see cref="DeckBaseParts.SetView"/>.</summary>
    public void SetQuestView(int favoriteQiraMemberCount, int questEventMstId, List<int>? questEventCardSeriesBonusMstIdList,
        bool isViewBonusIcon, int necessaryPower)
    {
        deckButton.SetBunusData(isViewBonusIcon, questEventCardSeriesBonusMstIdList);
        // Power equal to what is needed is enough; the lock shows only below it.
        playLockImage.Active = totalPower < necessaryPower;
        SetLovePoint(favoriteQiraMemberCount != 0, favoriteQiraMemberCount * QuestMenuConfig.LovePercentForACard);
        // Without a deck the bonus is 0, which hides the badge.
        SetEventQuestBonusParts(deckModel?.GetQuestPointBonus(questEventMstId) ?? 0);
        StartTween();
    }

    public void SetLovePoint(bool isActive, int lovePoint) =>
        Show(deckLovePointBonusCanvasGroup, deckLovePointText, isActive, "親密度Pt", lovePoint);

    public void SetEventQuestBonusParts(int bonusPoint) => SetQuestEventBonusPoint(bonusPoint > 0, bonusPoint);

    public void SetQuestEventBonusPoint(bool isActive, int bonusPoint) =>
        Show(questEventCardBonusCanvasGroup, questEventCardBonusText, isActive, "獲得Pt", bonusPoint);

    /// <summary>Two badges share their place by turns.</summary>
    public void StartTween()
    {
        StopRoutines();
        // Routines are started only while the node is active in the tree; OnEnabled calls this
        // again when it appears.
        if (!HasBothBonuses || !Node.ActiveInTree) return;
        Run(Flip(questEventCardBonusCanvasGroup, after: 0));
        Run(Flip(deckLovePointBonusCanvasGroup, bonusFlipStartWaitingTime));
    }

    protected override void OnEnabled() => StartTween();

    void Show(Group badge, Text label, bool isActive, string what, int percent)
    {
        // A fade still running would go on changing the alpha that is set next.
        Tween.Stop(badge);
        (badge.Node.Active, badge.Alpha) = (isActive, 1);
        label.Content = $"{what}<color=#fffc01>{percent}%UP</color>";
        // The shared frame stays as long as either badge is active, so this comes after the
        // badge's own flag is set.
        bonusParts.Active = questEventCardBonusCanvasGroup.Node.Active || deckLovePointBonusCanvasGroup.Node.Active;
    }

    /// <summary>
    /// Runs until StopRoutines ends it, with alpha going 1, 0, 1 and so on. With a fade of 0.5 and
    /// an interval of 2 seconds it turns every 2.5 seconds; a starting wait of 2.5 would then let
    /// one badge rise as the other falls.
    /// </summary>
    IEnumerator Flip(Group badge, float after)
    {
        Tween.Stop(badge);
        badge.Alpha = 0;
        yield return Wait.Seconds(after);
        for (var alpha = 1; ; alpha = 1 - alpha)
        {
            badge.FadeTo(alpha, bonusFlipAnimationTime);
            yield return Wait.Seconds(bonusFlipAnimationTime + bonusFlipIntervalTime);
        }
    }
}
