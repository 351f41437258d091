/*
 * Takes the quest's number through a chain of requests and then builds the screen. InitialSequence
 * hands over to Fetch, which gets the result, the player and, after a win, the ring; a failure
 * leads to OfferAgain, which can start Fetch anew, and success to Begin, which runs LoadWin or
 * LoadLoss. Finished parts are noted in completeLoadFlg, and the IsStart conditions read it to let
 * the animations begin. questResult, userModel and jobModel are null until Fetch has filled them,
 * so nothing that reads them may run earlier.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Data.Card;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Job;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Duzoru.Net.Http.Coin;
using Duzoru.Net.Http.Item;
using Duzoru.Net.Http.User;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Manager.Sound;
using Zephan.Attribution;
using Zephan.Http;
using static Duzoru.Config.AppDefine;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Controller.QuestOutBattleResult;

// From the quest's number to a screen that can begin. Pictures come side by side; each page waits only for its own.
public sealed partial class QuestOutBattleResultController
{
    public enum AsyncLoadDataType
    { Backgound, Avatar, FavoriteEmotion, FavoriteStandard, Exp, Reward, Stamp, RankingEvent, LovePoint, Coach }

    const string FirstClearToken = "k0dam1";
    const string NotShown = "結果を表示できませんでした。", AskAgain = "ごほうびはちゃんと届いています。\nもう一度読み込みますか？";

    readonly HashSet<AsyncLoadDataType> completeLoadFlg = [];
    InitialData? bridgeData;
    GetResultRes questResult = null!;
    UserModel userModel = null!;
    /// <summary>
    /// Filled only after a win, so code that a loss also runs must not read it.
    /// </summary>
    JobModel jobModel = null!;
    QuestStageMstModel questStageMstModel = null!;

    [Authored] Node questTopBackgroundParts = null!;

    public bool IsStartTransitionLoseAnimation => Has(AsyncLoadDataType.Backgound);
    /// <summary>
    /// The conditions for a win build on each other: transition, slide in, event, then love points
    /// or coach list. A part missing early therefore holds back the later steps too.
    /// </summary>
    public bool IsStartTransitionWinAnimation =>
        Has(AsyncLoadDataType.Backgound, AsyncLoadDataType.FavoriteEmotion, AsyncLoadDataType.Avatar);
    public bool IsStartLovePointAnimation => IsStartRankingEventAnimation() && Has(AsyncLoadDataType.LovePoint);
    public bool IsStartCoachAnimation => IsStartRankingEventAnimation() && Has(AsyncLoadDataType.Coach);

    public bool IsStartSlideInParamAnimation =>
        IsStartTransitionWinAnimation && Has(AsyncLoadDataType.FavoriteStandard, AsyncLoadDataType.Exp, AsyncLoadDataType.Reward);

    bool IsWin => questResult.result == (int)QuestResultType.Win;
    bool isQuestEvent => questResult.rankingEvent != null;

    public override void Initialize(BaseInitialData data) => bridgeData = data as InitialData;

    /// <summary>A rich win for developers to look at.</summary>
    public void SetDummyResult() => bridgeData = new(0) { Sample = QuestResultSamples.Dummy() };

    protected override void OnStarted() => Run(InitialSequence());

    bool Has(params AsyncLoadDataType[] parts) => completeLoadFlg.IsSupersetOf(parts);

    IEnumerator InitialSequence()
    {
        yield return Wait.Until(static () => IsLoadCommonScene && SoundManager.Instance is { IsReady: true });
        // Only a scene opened with no scene before it gets the sample; coming from another scene
        // without data leads back to MyPage.
        if (bridgeData == null && SceneBefore == null) SetDummyResult();
        if (bridgeData == null)
        {
            Log.Warning("[QuestOutBattleResultController] InitialData is null.");
            OnTransitionSceneStart(SceneType.MyPage);
            yield break;
        }
        yield return TutorialManager.Instance!.AsyncGetNowTutorial(step => tutorialType = step, onError: null);
        // Started outside Fetch, so that a retry doesn't load the background again.
        Run(SetBackground(questTopBackgroundParts.Copy(), () => completeLoadFlg.Add(AsyncLoadDataType.Backgound)));
        yield return Fetch(bridgeData);
    }

    IEnumerator Fetch(InitialData quest)
    {
        IEnumerable<NubboResError>? refusal = null;
        // A null list is turned into an empty one, because null in refusal means that nothing has
        // failed.
        Errors fail = errors => refusal = errors ?? [];
        if (quest.Sample is { } sample) questResult = sample;
        else yield return GetResult(quest.QuestDataId, answer => questResult = answer, fail);
        if (refusal == null) yield return FetchPlayer(fail);
        // refusal is tested first because IsWin reads questResult, which is still null if the
        // first request failed.
        if (refusal == null && IsWin) yield return FetchRing(fail);
        if (refusal != null) OfferAgain(quest, refusal.FirstOrDefault()?.reason);
        else Begin();
    }

    IEnumerator FetchPlayer(Errors onError)
    {
        // what the player has won shall be there on the next screen
        ItemApi.GetItemDataList(null, null);
        if (IsWin) CoinApi.Instance.Refresh(null);
        Rdb.Instance.DeleteAll<CardDataRecord>();
        // Only this request is waited for; the item and coin calls above run on by themselves and
        // don't report to onError.
        yield return UserApi.GetUserData(answer => userModel = UserModelFactory.Instance.Instantiate(answer!.userData!)!, onError);
    }

    IEnumerator FetchRing(Errors onError)
    {
        // a stored ring is that of before the quest
        JobModelRepository.Instance.DeleteJobDataRecord();
        yield return JobModelRepository.Instance.GetByJobMstIdFromCacheOrDownload(userModel.CurrentJobMstId,
            ring => jobModel = ring, onError);
        // Dropped again so that the ring just downloaded isn't kept in the store either; this
        // screen goes on with jobModel.
        JobModelRepository.Instance.DeleteJobDataRecord();
        JobBonusModelRepository.Instance.DeleteJobBonusRecord();
    }

    /// <summary>There are no bars here to leave by.</summary>
    void OfferAgain(InitialData quest, string? reason)
    {
        // TransitionIn, which otherwise starts the entrance, isn't reached after a failure.
        StartTransitionInAnimation();
        OnShowConfirmPopup($"{reason?.Literal() ?? NotShown}\n{AskAgain}", () => Run(Fetch(quest)), () =>
        {
            if (IsTutorial) TutorialManager.Instance!.TutorialTransition();
            else OnTransitionSceneStart(SceneType.MyPage);
        }, null);
    }

    void Begin()
    {
        if (IsTutorial) EventMask.Instance?.Show(MaskType.Scene);
        // Has to be set before the load routines run, since InitializeCommonView reads the stage's
        // name from it.
        questStageMstModel = QuestModelRepository.Instance.GetStageMstByQuestStageMstId(questResult.questStageMstId);
        foreach (var sheet in (string[])["login/se_quest_common", "login/se_common_20171127"])
            SoundManager.Instance!.LoadCueSheet(sheet, isStreamingFiles: false);
        SetupVoice(userModel.FavoriteQiraMember1);
        Run(IsWin ? LoadWin() : LoadLoss());
        // clearCountAfter includes this win, so a second clear of the stage gives 2 and isn't
        // reported.
        if (IsWin && questResult is { questStageMstId: 1, clearCountAfter: 1 }) ZephanAttribution.TrackEvent(FirstClearToken);
    }

    IEnumerator LoadWin()
    {
        InitializeWinResultView();
        Run(InitializeAvatar());
        completeLoadFlg.Add(AsyncLoadDataType.Exp);
        yield return GetStageReward(questResult.questStageMstId,
            answer => stampRewardList = answer.stampRewardList ?? [], OnShowErrorPopup);
        SetupSpriteLoadData();
        // the curtain call goes on meanwhile: nothing may cover the favourite's face
        var loading = Run(new[]
        {
            LoadItem(), LoadCard(), LoadFavoriteSprite(), LoadCostume(), LoadCostumeRewardSprite(), LoadCrystalSprite(),
        }.GetEnumerator());
        // Goes on when the time is up even if pictures are missing. The loading isn't stopped
        // then, so the views below may be built before it has ended.
        yield return Together.AwaitAtMost(Pictures.Patience, () => loading.Ended);
        SetWinResultRewardView();
        InitializeWinResultReawrdListView();
        SetWinResultStampView();
        // Comes before the RankingEvent flag: with the ladder still empty, the wait for its
        // rewards would be over at once.
        if (isQuestEvent) SetGetRankingEventPointText();
        Run(InitializeLovePoint());
        CreateCoachPanels();
        SetFriendMedalLimitText();
        // Marked without stamps or an event too, as later conditions ask for these flags. They
        // come last, so that no animation starts on a half-built page.
        completeLoadFlg.UnionWith([AsyncLoadDataType.Reward, AsyncLoadDataType.Stamp, AsyncLoadDataType.RankingEvent,
            AsyncLoadDataType.Coach]);
    }

    /// <summary>
    /// Has no yield of its own, so the set-up is done before Run gets the routine of TransitionIn.
    /// </summary>
    IEnumerator LoadLoss()
    {
        InitializeLoseResultView();
        CreateCoachPanels();
        SetFriendMedalLimitText();
        return TransitionIn();
    }

    IEnumerator TransitionIn()
    {
        yield return Wait.Until(() => IsWin ? IsStartTransitionWinAnimation : IsStartTransitionLoseAnimation);
        StartTransitionInAnimation();
        PlayBgm(soundConfig.BgmQuestResult);
        if (IsWin) Later(1, StartAvatarAnimation);
        else
        {
            // A loss has nothing to count, so it opens in the last state, and the mask that Begin
            // shows in the tutorial is lifted here.
            EventMask.Instance?.Hide(MaskType.Scene);
            animState = AnimationState.EndCoachList;
        }
    }
}
