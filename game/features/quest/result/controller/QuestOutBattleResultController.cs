using Duzoru.Config.QuestBattle;
using Duzoru.Config.QuestMenu;
using Duzoru.Controller.Common;
using Duzoru.Controller.QuestMenu;
using Duzoru.EventHandler.QuestOutBattleResult;
using Duzoru.Manager.QuestBattle;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.QuestOutBattle;
using Duzoru.View.Common;
using Duzoru.View.QuestOutBattleResult;
using Engine;
using LumoCommon.Manager.Sound;
using static Duzoru.Config.AppDefine;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Controller.QuestOutBattleResult;

/// <summary>
/// What a quest has brought, page by page. The server has paid long before: this only tells of it. Each page has a file of its own;
/// it says that it is through by its end state, and the next tap turns to the page after it.
/// </summary>
public sealed partial class QuestOutBattleResultController : BaseController, IQuestOutBattleResultButtonEventHandller
{
    /// <summary>The battle hands over only its number: the result asks the server how it ended.</summary>
    public sealed record InitialData(int QuestDataId) : BaseInitialData
    {
        /// <summary>Stands in for the server's answer in the gallery.</summary>
        internal GetResultRes? Sample { get; init; }
    }

    public enum AnimationState
    {
        Idle = 1, SlideInParam, CoachExp, CoachLvUp, RingExp, RingLvUp, Gold, OrvendPoint, FirstReward, DropReward, EndDropReward,
        Stamp, EndStamp, RankingEvent, EndRankingEvent, LovePoint, LovePointRankUp, EndLovePoint, CoachList, EndCoachList, AnimEnd,
    }

    public enum ResultPhase { Detail, DetailEnd, Stamp, StampEnd }

    public const string LevelMaxText = LevelGauge.TopText;

    AnimationState animState = AnimationState.Idle;
    bool nextAnimationLock, hasEnded;
    SoundPlayData? nowSeData;

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;
    public override bool IsAutoTransition => false;

    public bool IsOkButtonEnable => okButton.Active;

    static IQuestBattleSoundConfig soundConfig => BattleSounds.Config;

    public void NextAnimation()
    {
        if (nextAnimationLock || hasEnded) return;
        nextAnimationLock = true;
        switch (animState)
        {
            case AnimationState.CoachExp or AnimationState.RingExp or AnimationState.Gold or AnimationState.OrvendPoint:
            case AnimationState.DropReward: SkipExpAndRewardAnimation(); break;
            case AnimationState.EndDropReward when IsStampView(): Run(StartStamp()); break;
            case AnimationState.EndDropReward or AnimationState.EndStamp:
                Run(isQuestEvent ? StartRankingEventPointSlide() : StartLovePointSlide());
                break;
            case AnimationState.Stamp: targetStampItemParts?.ForceFastAnimation(); break;
            case AnimationState.EndRankingEvent: Run(StartLovePointSlide()); break;
            case AnimationState.LovePoint: SkipLovePointAnimation(); break;
            case AnimationState.EndLovePoint: Run(StartCoachList()); break;
            case AnimationState.EndCoachList or AnimationState.AnimEnd: EndResultAnimation(); break;
            default: nextAnimationLock = false; break;
        }
    }

    public void OnSelectQuestBattleResult(ResultPhase resultPhase) => EndResultAnimation();

    public override void OnTransitionSceneBackStart()
    {
        if (popupParts?.Popup == null && IsOkButtonEnable) NextAnimation();
    }

    /// <summary>Once, and whatever is on ends with it.</summary>
    public void EndResultAnimation()
    {
        if (hasEnded) return;
        hasEnded = true;
        animState = AnimationState.AnimEnd;
        firstRewardEndAction = null;
        StopRoutines();
        Tween.Stop(this);
        StopSe(nowSeData);
        MemberVoices.StopAll();
        OnHidePopupAll(null);
        foreach (var part in (Node[])[avatarPosition, overlays, rewardItemListParts]) part.Active = false;
        foreach (var panel in coachPlayerInfoPartsList) panel.DisableAvatar();
        CoachMenuTransitionAnimation();
        Leave();
    }

    public void PlaySe(SoundPlayData data) => BattleSounds.Play(nowSeData = data);

    /// <summary>Stops the effect that was played last, whichever is named.</summary>
    public void StopSe(SoundPlayData? data)
    {
        if (nowSeData != null) SoundManager.Instance?.Stop(nowSeData);
    }

    void Leave()
    {
        var isLastStage = QuestModelRepository.Instance.GetStageType(questResult.questStageMstId)
            is QuestMenuConfig.StageType.NormalMapLastStage or QuestMenuConfig.StageType.NormalAreaLastStage;
        var list =
            new QuestMenuBaseController.InitialData(questStageMstModel.QuestAreaMstId, questResult.rankingEvent?.questEventMstId ?? 0);
        if (IsTutorial) TutorialManager.Instance!.TutorialTransition();
        else if (!questResult.isHost) OnTransitionSceneStart(SceneType.QuestMenuTop);
        else if (isLastStage && questResult.clearCountAfter == 1) OnTransitionSceneStart(SceneType.QuestMenuWorldSelect);
        else GoTo(SceneType.QuestMenuStageSelect, list);
    }

    /// <summary>A page is through, and waits for the player.</summary>
    void Rest(AnimationState state) => (animState, nextAnimationLock) = (state, false);

    Tween Later(float seconds, Action action) => new Sequence().Wait(seconds).Call(action).On(this);

    /// <summary>A number runs up, to the sound of counting.</summary>
    Tween Count(int from, int to, float seconds, Action<int> show, Action done)
    {
        PlaySe(soundConfig.SeExpCountUp);
        return Tween.Count(from, to, seconds, show).On(this).OnComplete(() =>
        {
            StopSe(nowSeData);
            done();
        });
    }

    void Say(int voice)
    {
        MemberVoices.StopAll();
        PlayVoice(userModel.FavoriteQiraMember1, voice);
    }
}
