/*
 * Leads from a successful login to the next scene. AfterLoginSequence loads the user's data, waits
 * for the agreement and prepares the asset bundles, one step after the other. Then tutorialType
 * decides: either the DataDownload scene takes over the fetching, or the pictures and files are
 * fetched here and LoginPhaseAllLoadComplete finishes the login.
 */
using System.Collections;
using Duzoru.Config.Login;
using Duzoru.Controller.MyPage;
using Duzoru.Manager.Tutorial;
using Duzoru.View.Common;
using Zephan.GameLib;
using Zephan.Http;
using Zephan.ZephanPush;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Login;

public sealed partial class LoginController
{
    /// <summary>Nothing to do is all done.</summary>
    protected override void ShowProgress() =>
        loginParts.SetLoadingProgress(LoadingGaugeText, LoadingGaugeMax > 0 ? (float)LoadingGaugeValue / LoadingGaugeMax : 1);

    IEnumerator AfterLoginSequence()
    {
        BeginLoading();
        loginParts.HideButtonOnLoading();
        BackCanvas.Instance?.Add(commonBackgroundPartsTemplate.Copy(), null);

        // The 8 are the seven Load steps and the keyword filter below. A step added or removed
        // here must change this number too, or the gauge ends short of full or runs past it.
        BeginPhase(LoginConstConfig.ProgressMsgLoadUserData, 8);
        yield return Load(Model.AsyncGetMstData);
        yield return Load(Model.AsyncGetUserData);
        yield return Load(Model.AsyncGetConfig);
        yield return Load(Model.AsyncGetCoin);
        yield return Load(Model.AsyncGetTipsMstList);
        yield return Load(Model.AsyncGetPenaltyUserData);
        yield return Load(Model.AsyncGetPushNotificationConfig);
        yield return AsyncLoad(KeywordFilter.Load, Advance);
        ZephanPush.SetIntTag("35-User", (int)NubboUserInfo.UserId);
        // Must come before Agreement(), which reads tutorialType to choose whom to ask and what to
        // show.
        yield return FindTutorialStep();
        yield return Agreement();

        BeginPhase(LoginConstConfig.ProgressMsgInitAssetBundle, 2);
        yield return Load(Model.AsyncInitializeAssetBundle);
        yield return AsyncLoad(Model.AsyncGetCrcList, Advance);
        // the agreement may have led on
        yield return FindTutorialStep();
        if (tutorialType == TutorialManager.TutorialType.DataDownload)
        {
            World.Device.KeepAwake = false;
            OnTransitionSceneStart(SceneType.DataDownload);
        }
        else
        {
            yield return FetchPictures();
            // also without a new list: files get lost and damaged
            yield return ResourceFileDownload();
            LoginPhaseAllLoadComplete();
        }
        EndLoading();
    }

    void LoginPhaseAllLoadComplete()
    {
        BeginPhase(LoginConstConfig.ProgressMsgComplete, 1);
        Advance();
        NoteLogin(succeeded: true);
        // The scene changes only in the callback, after the tips have been hidden.
        HideLoadingTips(LoginPhaseAllLoadCompleteSend);
    }

    void LoginPhaseAllLoadCompleteSend()
    {
        // While the tutorial is unfinished, TutorialManager picks the scene and sceneName is
        // ignored.
        if (tutorialType != TutorialManager.TutorialType.Finish)
        {
            TutorialManager.Instance!.TutorialTransition();
            return;
        }
        World.Device.KeepAwake = false;
        // MyPage is told that the player comes from a login. Another scene, such as one set by
        // StartUp for a test, is opened by its name alone.
        if (sceneName != nameof(SceneType.MyPage)) OnTransitionSceneStart(sceneName);
        else GoTo(sceneName, new MyPageController.InitialData(transitionFromLogin: true));
    }

    IEnumerator FindTutorialStep() =>
        AsyncLoadRoutine<TutorialManager.TutorialType>(TutorialManager.Instance!.AsyncGetNowTutorial, step => tutorialType = step);
}
