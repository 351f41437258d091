/*
 * Runs as a loop over the ladder's rungs: StartRewardExpGaugeBarAnimation looks up the rung at
 * announcedPoint, the gauge fills to its end or to the final total, and NextTargetRewardLoop
 * announces the reward and moves announcedPoint up before the next round. A round that falls
 * short, or that finds no rung, goes to EndRankingEvent. Because announcedPoint moves up only with
 * a popup, SkipRankingEventAnimation can restart the loop from it; the popups then follow each
 * other without the gauge moving. CanBeSkipped is off while a reward is announced.
 */
using System.Collections;
using Duzoru.Model.QuestOutBattle;
using Engine;

namespace Duzoru.Controller.QuestOutBattleResult;

// The event's gauge fills from reward to reward, and each that it reaches is announced: once, also when the player skips.
public sealed partial class QuestOutBattleResultController
{
    const float GaugeTime = 0.4f, GaugePause = 0.2f;

    /// <summary>The total up to which every reward has had its popup.</summary>
    int announcedPoint;

    public int GetTargetPoint(QuestRankingMstModel targetModel) => ladder.SpanOf(targetModel);

    public void StartRewardExpGaugeBarAnimation(bool isSkipAnimation)
    {
        // Points are counted from the rung's start here. With 150 announced, a final total of 320
        // and a rung from 100 to 300, the gauge runs from 50 to min(220, 200) = 200; 300 is
        // announced, and the next round begins at 0 with 20 points left.
        if (ladder.At(announcedPoint) is (var target, var start, _))
            PlayRewardExpGaugeBarAnimation(target, announcedPoint - start, Points.afterPoint - start, start, isSkipAnimation);
        else EndRankingEvent();
    }

    /// <param name="beforePoint">Counted from <paramref name="baseTotalVal"/>, where the target's span begins; as is the next.</param>
    public void PlayRewardExpGaugeBarAnimation(QuestRankingMstModel targetModel, int beforePoint, int afterPoint, int baseTotalVal,
        bool isSkipAnimation)
    {
        var span = GetTargetPoint(targetModel);
        var reward = rankingEventRewardData[targetModel.QuestRankingMstId];
        if (isSkipAnimation)
        {
            GoOn();
            return;
        }
        SetQuestEventIconImage(reward.objectType, reward.sprite);
        Show(beforePoint);
        rankingEventTweener = Count(beforePoint, Math.Min(afterPoint, span), GaugeTime, Show, GoOn);

        void Show(int value) => eventPage.ShowGauge(value, span, baseTotalVal + value);
        void GoOn() => RewardAnimationSequence(targetModel, reward, span, afterPoint, ladder.Highest, baseTotalVal, isSkipAnimation);
    }

    public void RewardAnimationSequence(QuestRankingMstModel targetModel, RewardData rewardData, int targetPoint, int afterPoint,
        int maxRewardPoint, int baseTotalVal, bool isSkipAnimation)
    {
        if (afterPoint < targetPoint) EndRankingEvent();
        else NextTargetRewardLoop(targetModel, rewardData, afterPoint, targetPoint, maxRewardPoint, baseTotalVal, isSkipAnimation);
    }

    public void NextTargetRewardLoop(QuestRankingMstModel targetModel, RewardData rewardData, int afterPoint, int targetPoint,
        int maxRewardPoint, int baseTotalVal, bool isSkipAnimation)
    {
        announcedPoint = baseTotalVal + targetPoint;
        eventPage.CanBeSkipped = false;
        // Nothing follows when the total ends exactly on the target, or when the highest target is
        // done and the ladder doesn't loop. Going on in the first case would play another round
        // with no points left.
        var isLast = afterPoint == targetPoint || targetModel.Value == maxRewardPoint && ladder.Loop == null;
        StartQuestEventRewardAnimation(announcedPoint, rewardData, isLast ? EndRankingEvent : () =>
        {
            // A run that was already skipped stays unskippable.
            eventPage.CanBeSkipped = !isSkipAnimation;
            rankingEventTweener = Later(GaugePause, () => StartRewardExpGaugeBarAnimation(isSkipAnimation));
        }, isSkipAnimation);
    }

    public void StartQuestEventRewardAnimation(int point, RewardData rewardData, Action action, bool isSkipAnimation) =>
        Run(AsyncStartQuestEventRewardAnimation(point, rewardData, action, isSkipAnimation));

    public IEnumerator AsyncStartQuestEventRewardAnimation(int point, RewardData rewardData, Action action, bool isSkipAnimation)
    {
        // The follow-up isn't called here but left in firstRewardEndAction; the loop stands still
        // until it is run from there.
        firstRewardEndAction = action;
        PlaySe(soundConfig.SeGetReward);
        var isActivePopup = true;
        OnHidePopupAll(() => isActivePopup = false);
        yield return Wait.Until(() => !isActivePopup);
        Open(GetItemPopup, new(rewardData.sprite, rewardData.name, rewardData.num, $"累計獲得Pt{point.Grouped()}達成報酬", rewardData.objectType));
    }

    /// <summary>The numbers jump to their ends; the rewards that are left are still announced.</summary>
    public void SkipRankingEventAnimation()
    {
        if (!eventPage.CanBeSkipped) return;
        eventPage.CanBeSkipped = false;
        StopSe(nowSeData);
        // The routine has to stop before the panels are skipped, or, once the lines had reported,
        // it would schedule a count-up beside the skipped run.
        eventPanels?.Stop();
        rankingEventTweener?.Stop();
        foreach (var panel in eventPage.Lines.Append(eventPage.Total)) panel.SkipAnimation();
        eventPage.ShowGained(Points.totalPoint);
        SetFixRankingEventGauge(false);
        StartRewardExpGaugeBarAnimation(true);
    }

    public void SetFixRankingEventGauge(bool isInit)
    {
        if (!isInit) ShowGaugeAt(Points.afterPoint);
    }

    /// <summary>Where nothing more is to be had, it is full.</summary>
    void ShowGaugeAt(int total)
    {
        if (ladder.At(total) is not (var target, var start, var span))
        {
            // For example, a total of 320 past a last target of 300 with no loop gives 1 of 1,
            // with 320 as the total.
            eventPage.ShowGauge(1, 1, total);
            return;
        }
        eventPage.ShowGauge(total - start, span, total);
        if (rankingEventRewardData.TryGetValue(target.QuestRankingMstId, out var next))
            SetQuestEventIconImage(next.objectType, next.sprite);
    }

    void EndRankingEvent()
    {
        eventPage.CanBeSkipped = false;
        // a total that has just reached a reward leaves its gauge full
        if (announcedPoint < Points.afterPoint) SetFixRankingEventGauge(false);
        Rest(AnimationState.EndRankingEvent);
    }
}
