using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Login;
using Duzoru.Controller.Common;
using Duzoru.Controller.MyPage;
using Duzoru.Manager.Tutorial;
using Engine;
using Zephan;
using Zephan.GameLib;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Login;

public sealed partial class LoginController
{
    int loadingGaugeMax, loadingGaugeValue;

    string LoadingGaugeText { get; set; } = "";

    int LoadingGaugeMax
    {
        get => loadingGaugeMax;
        set
        {
            loadingGaugeMax = value;
            ShowProgress();
        }
    }

    int LoadingGaugeValue
    {
        get => loadingGaugeValue;
        set
        {
            loadingGaugeValue = value;
            ShowProgress();
        }
    }

    /// <summary>Nothing to do is all done.</summary>
    void ShowProgress() => loginParts.SetLoadingProgress(LoadingGaugeText, loadingGaugeMax > 0 ? (float)loadingGaugeValue / loadingGaugeMax : 1);

    void BeginPhase(string text, int max)
    {
        (LoadingGaugeText, loadingGaugeMax) = (text, max);
        LoadingGaugeValue = 0;
    }

    IEnumerator AfterLoginSequence()
    {
        World.FrameRate = TargetFpsForDataDownload;
        var connection = (ConnectionConfig)DefaultContainer.Resolve<IConnectionConfig>();
        connection.SetRequestTimeout(TargetTimeOutForDataDownload);
        loginParts.HideButtonOnLoading();

        BeginPhase(LoginConstConfig.ProgressMsgLoadUserData, 8);
        yield return Load(Model.AsyncGetMstData);
        yield return Load(Model.AsyncGetUserData);
        yield return Load(Model.AsyncGetConfig);
        yield return Load(Model.AsyncGetCoin);
        yield return Load(Model.AsyncGetTipsMstList);
        yield return Load(Model.AsyncGetPenaltyUserData);
        yield return Load(Model.AsyncGetPushNotificationConfig);
        yield return Load(static (done, failed) =>
        {
            KeywordFilter.Load(done, failed);
            return null;
        });
        yield return FindTutorialStep();
        yield return Agreement();

        BeginPhase(LoginConstConfig.ProgressMsgInitAssetBundle, 2);
        yield return Load(Model.AsyncInitializeAssetBundle);
        yield return Load((done, failed) =>
        {
            Model.AsyncGetCrcList(done, failed);
            return null;
        });
        // the agreement may have moved a new player on
        yield return FindTutorialStep();
        if (tutorialType == TutorialManager.TutorialType.DataDownload)
        {
            World.Device.KeepAwake = false;
            OnTransitionSceneStart(SceneType.DataDownload);
            yield break;
        }
        yield return FetchPictures();
        if (Model.HasResourceFileUpdate) yield return ResourceFileDownload();

        BeginPhase(LoginConstConfig.ProgressMsgComplete, 1);
        LoadingGaugeValue = 1;
        World.FrameRate = TargetFps;
        connection.SetRequestTimeout(TargetTimeOut);
        if (tutorialType != TutorialManager.TutorialType.Finish)
        {
            TutorialManager.Instance!.TutorialTransition();
            yield break;
        }
        World.Device.KeepAwake = false;
        if (sceneName == nameof(SceneType.MyPage)) OnTransitionSceneStart<MyPageController>(sceneName, new MyPageController.InitialData(transitionFromLogin: true), null, TransitionTime);
        else OnTransitionSceneStart(sceneName);
    }

    IEnumerator FindTutorialStep() => Try((done, failed) => TutorialManager.Instance!.AsyncGetNowTutorial(step =>
    {
        tutorialType = step;
        done();
    }, failed));

    /// <summary>One step of the gauge.</summary>
    IEnumerator Load(Func<Action, Action, IEnumerator?> step)
    {
        yield return Try(step);
        LoadingGaugeValue++;
    }

    /// <summary>Again and again, until it succeeds or the player goes back to the title. An earlier try that ends well after all counts too.</summary>
    IEnumerator Try(Func<Action, Action, IEnumerator?> step)
    {
        var finished = false;
        while (!finished)
        {
            var retry = false;
            if (step(() => finished = true, () => OnErrorRetry(() => retry = true)) is { } steps) Run(steps);
            yield return Wait.Until(() => finished || retry);
        }
    }

    void OnErrorRetry(Action okAct) => OnShowErrorRetryPopup(LoginConstConfig.RetryMessage, okAct, isLock: false);
}
