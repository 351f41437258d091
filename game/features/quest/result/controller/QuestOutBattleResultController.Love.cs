/*
 * Runs the result's love page, from loading its pictures to celebrating new ranks.
 * InitializeLovePoint fills the views and then sets the LovePoint load flag; StartLovePointSlide
 * waits until the page may start, turns to it and lets the points count up. When the count ends or
 * is skipped, StartLovePointRankUp plays the celebration or goes straight to EndLovePoint, from
 * which the next tap leads to the partners. What a tap does depends on animState and
 * nextAnimationLock, which the other pages share.
 */
using System.Collections;
using Duzoru.AssetBundle.Emotion;
using Duzoru.Util;
using Duzoru.View.QuestOutBattleResult;
using Engine;
using static Duzoru.Manager.Tutorial.TutorialManager;

namespace Duzoru.Controller.QuestOutBattleResult;

// The page of the favourites' love, and the celebration of each new rank.
public sealed partial class QuestOutBattleResultController
{
    const float RankUpDelay = 1;

    [Authored] QuestOutBatleLovePointView questOutBatleLovePointView = null!;
    [Authored] IntimacyLevelUpAnimation intimacyLevelUpAnimation = null!;

    public IEnumerator InitializeLovePoint()
    {
        var gains = questResult.lovePointRewardList ?? [];
        questOutBatleLovePointView.SetLovePointParts(questResult.lovePointFavoriteMemberBonus, gains);
        Dictionary<int, MixImageHolder> holders = [];
        // The members with a new rank are loaded one after the other, so that holders is filled
        // before SetData receives it.
        foreach (var member in gains.Where(IntimacyLevelUpAnimation.HasNewRank).Select(static gain => gain.qiraMemberMstId))
            yield return EmotionAssetLoader.Instance.LoadQiraMemberEmotionSprite(member, Glad, picture => holders[member] = picture);
        intimacyLevelUpAnimation.SetData(gains, holders);
        completeLoadFlg.Add(AsyncLoadDataType.LovePoint);
    }

    public IEnumerator StartLovePointSlide()
    {
        // The lock taken by NextAnimation stays on through the wait and the page turn;
        // StartLovePointAnimation releases it, and from then on a tap skips the count.
        animState = AnimationState.LovePoint;
        yield return Wait.Until(() => IsStartLovePointAnimation);
        StartLovePointSlideAnimation();
    }

    public void StartLovePointSlideAnimation() => TurnPage(StartLovePointAnimation);

    public void StartLovePointAnimation()
    {
        nextAnimationLock = false;
        PlaySe(soundConfig.SeExpCountUp);
        questOutBatleLovePointView.StartAnimation(() =>
        {
            // After a skip outside the tutorial the state is already LovePointRankUp, so a late
            // end of the count stops here and cannot start the celebration a second time.
            if (animState != AnimationState.LovePoint) return;
            StopSe(nowSeData);
            nextAnimationLock = true;
            if (tutorialType == TutorialType.QuestPlay2) CheckTutorial();
            else StartLovePointRankUp();
        });
    }

    /// <summary>In the tutorial the page then ends as it would have by itself, so that the guide has her say.</summary>
    public void SkipLovePointAnimation()
    {
        nextAnimationLock = true;
        questOutBatleLovePointView.SkipAnimation();
        StopSe(nowSeData);
        if (IsTutorial) return;
        animState = AnimationState.LovePointRankUp;
        Later(RankUpDelay, StartLovePointRankUp);
    }

    public void StartLovePointRankUp()
    {
        animState = AnimationState.LovePointRankUp;
        if (!intimacyLevelUpAnimation.IsNecessaryAnimation())
        {
            Rest(AnimationState.EndLovePoint);
            return;
        }
        avatarPosition.Get<Animator>()!.Enabled = false;
        animationQiraMemberImage.FadeTo(0, Slow);
        intimacyLevelUpAnimation.StartAnimation(() =>
        {
            animationQiraMemberImage.FadeTo(1, Slow);
            Rest(AnimationState.EndLovePoint);
        });
    }
}
