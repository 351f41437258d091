using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Login;
using Duzoru.EventHandler.Login;
using Duzoru.Manager.Common;
using Duzoru.Manager.Tutorial;
using Duzoru.View.Common;
using Duzoru.View.Login;
using Engine;
using LumoCommon.Manager.Sound;
using Zephan;
using Zephan.GameLib;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Login;

/// <summary>The title: the first scene, and the one that every failure leads back to. Each time it gets the game ready anew.</summary>
public sealed partial class LoginController : LoadingController, ILoginEventHandler
{
    TutorialManager.TutorialType tutorialType;

    [Authored] LoginParts loginParts = null!;

    /// <summary>Stands behind the scenes that bring none of their own.</summary>
    [Authored] Node commonBackgroundPartsTemplate = null!;

    /// <summary>Where a finished login leads.</summary>
    [Authored(Optional = true)] string sceneName = nameof(SceneType.MyPage);

    /// <summary>The opening film was seen to its end, or skipped.</summary>
    public static ref bool isFinishTutorialMovie => ref RunningGame.Keeps<bool>();

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    /// <summary>A tutorial that isn't over decides itself which popups may be closed.</summary>
    public override void OnTransitionSceneBackStart()
    {
        if (popupParts?.Popup is not { } popup) OnShowAppQuitPopup();
        else if (tutorialType == TutorialManager.TutorialType.Finish) popup.Close();
    }

    protected override void OnCreated()
    {
        AppConfig.Initialize();
        base.OnCreated();
    }

    protected override void OnStarted() => Run(StartUp());

    IEnumerator StartUp()
    {
        Model.IsAppStartup = true;
        AddDebugMenu();
        ClearAwayDamage();
        var isReviewed = false;
        CheckAppVersion(() => isReviewed = true);
        yield return Wait.Until(() => isReviewed);
        World.Device.KeepAwake = false;
        Model.InitializeAppData();
        Initializer.Initialize();
        yield return Wait.Until(static () => IsLoadCommonScene && BackCanvas.Instance != null);
        yield return SetResolutionForDevice();
        BackCanvas.Instance!.Add(loginParts.BackgroundImage, null);
        SetupExceptionViewer();
        yield return Model.AsyncInitSoundManager(() =>
        {
            Model.InitCommonSound();
            SoundManager.Instance!.StopAll();
        });
        loginParts.SetView(false, EngineApplicationVariables.version, Model.PlayerId);
        if (Model.TestOtherSceneName is { Length: > 0 } other)
        {
            sceneName = other;
            Login();
        }
        Model.IsAppStartup = false;
        Model.TestOtherSceneName = null;
    }

    /// <summary>A screen with more lines than the pictures were made for would only cost memory.</summary>
    public IEnumerator SetResolutionForDevice()
    {
        var screen = World.ScreenSize;
        if (screen.Y <= AppDefine.ResolutionHeight) yield break;
        // what isn't seen meanwhile isn't drawn for both sizes
        var main = CameraManager.Instance.MainUiCamera;
        var others = SceneObjects.All<Camera>().Where(camera => camera != main && camera.Enabled).ToList();
        others.ForEach(static camera => camera.Enabled = false);
        yield return Wait.EndOfFrame;
        var ratio = AppDefine.ResolutionHeight / screen.Y;
        World.Resolution = new((int)(screen.X * ratio), (int)(screen.Y * ratio));
        yield return Wait.EndOfFrame;
        others.ForEach(static camera => camera.Enabled = true);
    }

    public void BackToTitle() => OnShowOkPopup(LoginConstConfig.BackToTitleMessage, ToTitle, null);
}
