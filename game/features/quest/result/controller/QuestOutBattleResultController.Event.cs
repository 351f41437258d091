/*
 * Sets up the event's page after a win and plays its first half. SetGetRankingEventPointText
 * builds the ladder and starts loading the rewards within reach; StartRankingEventPointSlide waits
 * for them, then the lines open, the gained points count up, and StartRewardExpGaugeBarAnimation
 * takes over. That gauge run shares ladder and rankingEventRewardData and reads a reward without
 * checking for it, so the wait must come first. rankingEventTweener holds the current step, so
 * that a skip can stop it.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Model.Card;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Util;
using Duzoru.View.QuestOutBattleResult;
using Engine;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Controller.QuestOutBattleResult;

// The page of a ranking event: what the quest's points are made of, and how many they are. Its gauge follows in the next file.
public sealed partial class QuestOutBattleResultController
{
    public sealed record RewardData(Sprite? sprite, string name, string description, int num, ObjectType objectType);

    const float EventPause = 0.5f;

    /// <summary>By the id of the threshold. One that is missing is still on its way.</summary>
    readonly Dictionary<int, RewardData> rankingEventRewardData = [];
    PointLadder ladder = new([]);

    /// <summary>The count-up, gauge or pause that is on.</summary>
    Tween? rankingEventTweener;
    Routine? eventPanels;

    [Authored] EventPointPage eventPage = null!;

    /// <summary>
    /// Only for a result with an event: without one, rankingEvent is null and reading a member
    /// throws. LoadWin checks isQuestEvent first.
    /// </summary>
    RankingEventRecord Points => questResult.rankingEvent!;

    /// <summary>
    /// LoadWin sets the RankingEvent flag without an event too, because the love point and coach
    /// pages wait on this same condition.
    /// </summary>
    public bool IsStartRankingEventAnimation() => IsStartSlideInParamAnimation && Has(AsyncLoadDataType.RankingEvent);

    public bool IsCardBonusTargetQuest() => questResult.rankingEvent is { questEventMstId: var id }
        && RankingQuestEventCardBonusMstModelRepository.Instance.GetQuestEventCardSeriesBonusMstIdList(id).Count > 0;

    public void SetGetRankingEventPointText()
    {
        ladder = new(QuestRankingMstModelRepository.Instance.GetListByQuestEventMstId(Points.questEventMstId));
        announcedPoint = Points.beforePoint;
        eventPage.Show(Points, IsCardBonusTargetQuest());
        ShowGaugeAt(Points.beforePoint);
        var rewards = QuestRankingRewardMstModelRepository.Instance.GetListByQuestEventMstId(Points.questEventMstId);
        // A threshold without a reward row is loaded as well, with kind, id and number 0, so that
        // it too can get the entry that is waited for.
        foreach (var target in TargetsInReach) Run(LoadEventReward(target, rewards.Find(row => row.QuestRankingMstId == target)));
    }

    public void SetQuestEventIconImage(ObjectType objectType, Sprite? sprite) => eventPage.ShowReward(objectType, sprite);

    public IEnumerator StartRankingEventPointSlide()
    {
        animState = AnimationState.RankingEvent;
        yield return Wait.Until(() => IsStartRankingEventAnimation() && TargetsInReach.All(rankingEventRewardData.ContainsKey));
        // Drawn again because the first call came before the rewards were loaded and could find no
        // picture for the icon.
        ShowGaugeAt(Points.beforePoint);
        StartRankingEventPointSlideAnimation();
    }

    public void StartRankingEventPointSlideAnimation() => TurnPage(() => eventPanels = Run(StartRankingEventPointAnimation()));

    public IEnumerator StartRankingEventPointAnimation()
    {
        nextAnimationLock = false;
        eventPage.CanBeSkipped = true;
        // Counts the lines still to report, and is set before any animation starts so that a line
        // reporting at once is counted too.
        var closed = eventPage.Lines.Count;
        foreach (var line in eventPage.Lines) line.SetPanelAnim(() =>
        {
            closed--;
            if (!hasEnded) PlaySe(soundConfig.SeEventScoreOpen);
        });
        yield return Wait.Until(() => closed == 0);
        rankingEventTweener = Later(EventPause, StartRankingEventGetNowPointAnimation);
    }

    public void StartRankingEventGetNowPointAnimation() =>
        rankingEventTweener = Count(0, Points.totalPoint, CountTime, eventPage.ShowGained, () =>
        {
            PlaySe(soundConfig.SeEventScoreOpen);
            eventPage.Total.SetPanelAnim(null);
            rankingEventTweener = Later(EventPause, () => StartRewardExpGaugeBarAnimation(false));
        });

    /// <summary>
    /// If a threshold stands on more than one rung, Distinct keeps its reward from being loaded
    /// twice.
    /// </summary>
    IEnumerable<int> TargetsInReach =>
        ladder.Between(Points.beforePoint, Points.afterPoint).Select(static rung => rung.Target.QuestRankingMstId).Distinct();

    IEnumerator LoadEventReward(int target, QuestRankingRewardMstModel? reward)
    {
        var kind = (ObjectType)(reward?.ObjectType ?? 0);
        return ObjectSpriteUtil.Instance.GetObjectMixImageHolder(kind, reward?.ObjectId ?? 0, ObjectSpriteUtil.SpriteSize.LSize,
            (picture, name, about) => rankingEventRewardData[target] = new(picture?.ImageSprite, name, about, reward?.Num ?? 0, kind));
    }
}
