using System.Collections;
using Duzoru.Config.Common;
using Duzoru.Config.Login;
using Duzoru.EventHandler.Login;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.User;
using Duzoru.Net.Common;
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;
using Zephan.GameLib.Login;
using Zephan.NativeInterfaces;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Login;

public sealed partial class LoginController : IResetAccountEventHandler
{
    const string AskNewGame = "データ引継ぎの完了しているアカウントです。\n新しくゲームをはじめますか？";
    const string AskReset = "{0}の\nデータをリセットして、はじめから遊びますか？\n";
    const string NeedsNote = "引き継ぎ用IDとパスワードの控えがない場合、\n元には戻せません";
    const string HasNoPassword = "引き継ぎ用のパスワードを決めていないため、\n元には戻せません";
    const string ResetDone = "データのリセットを行いました。\nタイトル画面に移動します";
    const string NoRoom = "ディスクの空きが足りません。\n空きを作ってから、\nもう一度はじめてください";

    /// <summary>In bytes: for the game's data and a few copies of its save.</summary>
    const int LeastRoom = 30 << 20;

    /// <summary>The coach whom the player would give up.</summary>
    static string Played => UserModelRepository.Instance.GetOwn() is { } coach
        ? $"{(coach.Name ?? "").Literal()}（コーチLv.{coach.Level}）"
        : "この端末のコーチ";

    public void ExecuteLogin() => Login();

    public void Login()
    {
        if (NativeUtilitiesPluginInterface.GetFreeStorageSize() < LeastRoom)
        {
            OnShowOkPopup(NoRoom, ToTitle, null);
            return;
        }
        World.Device.KeepAwake = true;
        // a login is a dozen short waits, and each ends with a frame
        World.FrameRate = TargetFpsForDataDownload;
        AppMsgPackDataApi.RestConnectionCount();
        loginParts.SetTouchDisable();
        TutorialManager.ResetCurrentTutorialType();
        Run(Model.AsyncLogin(false, OnSuccessLogin, OnErrorLogin, () => Run(ConfirmResetGameLib(AskNewGame, ResetDone))));
    }

    /// <summary>Lets go of the account for good, so never without a question. Only the service knows whether there is a way back.</summary>
    public void OnAccountReset()
    {
        Busy.Begin(this);
        Payment.requestMigrationCode(0, _ => Ask(GameLibDevice.Instance.HasTransferPassword ? NeedsNote : HasNoPassword),
            (_, _) => Ask(NeedsNote));

        void Ask(string wayBack)
        {
            Busy.End(this);
            OnShowConfirmPopup(AskReset.Filled(Played) + wayBack, Reset, null, null);
        }
    }

    void Reset()
    {
        loginParts.SetTouchDisable();
        loginParts.HideButtonOnLoading();
        BeginPhase(LoginConstConfig.ProgressMsgLogin, 1);
        // an account that has moved away is let go of just the same
        Run(Model.AsyncLogin(true, OnSuccessAccountResetLogin, OnErrorLogin, OnSuccessAccountResetLogin));
    }

    void OnSuccessAccountResetLogin()
    {
        ForgetDebugUuid();
        LetGo(ResetDone);
    }

    void LetGo(string told)
    {
        GameLibLoginSequence.ResetAuthorization();
        // a newcomer takes the coach's place now, not at the next tap: by then the player may have put a backup there, to have her back
        Payment.authorize("", Tell, (_, _) => Tell());

        void Tell() => OnShowOkPopup(told, ToTitle, null);
    }

    void OnSuccessLogin() => Run(AfterLoginSequence());

    /// <summary>Whoever knows the reason has told it by now; then this popup stays away.</summary>
    void OnErrorLogin(Exception error)
    {
        Log.Warning($"データを取得できませんでした、回線状況のよい所で云々 && Retry {error.Message}");
        NoteLogin(succeeded: false);
        OnCommonBackToTopPopup(CommonMessageConfig.OnNonRecoverableError);
    }

    /// <summary>The account plays on another device: this one may begin anew.</summary>
    IEnumerator ConfirmResetGameLib(string confirmMessage, string resultMessage)
    {
        yield return Wait.Seconds(0.5f);
        EventMask.Instance?.Hide(MaskType.Api);
        OnShowConfirmPopup(confirmMessage, () => LetGo(resultMessage), () =>
        {
            World.FrameRate = TargetFps;
            loginParts.SetTouchAble();
            loginParts.ViewTapToStartImage();
        }, null);
    }
}
