/*
 * Takes the outcomes of one login sequence and turns them into questions, another try or the end
 * of the LoginOperation. Questions go through Talk, which lifts Busy so that the player can tap;
 * what goes on with the login after a yes begins it again. Errors with no way on end in Fail.
 * Success and a moved account are handed to the operation, which ignores them once it's done.
 */
using Duzoru.Config.Common;
using Duzoru.Controller.Common;
using Duzoru.Net.Common;
using Duzoru.View.Common;
using Duzoru.View.Common.Popup;
using Engine;
using HarkinGameLib;
using Zephan.GameLib;
using Zephan.GameLib.Login;
using Zephan.Http;

namespace Duzoru.Core.Login;

/// <summary>Tells the player how their login went wrong. What the SDK says of it stands in the log only.</summary>
public sealed class GameLibLoginHandler(LoginOperation operation) : IGameLibLoginEventHandler
{
    const string SaveIsLost = "セーブデータが壊れていて、\n使える控えも見つかりませんでした。\nはじめから遊びますか？";

    static readonly Popup<GeneralPopupView.InitData> ClockPopup = new("ClockPopup");

    public void OnGameLibRestrationRequired(Action confirmed) => Ask(CommonMessageConfig.RestrationConfirmMessage, confirmed);

    // the settings belong to the other device
    public void OnGameLibRestorationSuccess() => World.Current.Preferences.DeleteAll();

    public void OnGameLibRestorationFailure(int code, string error) => OnShowErrorOkPopup(code, error);
    public void OnGameLibServerMaintenance() => Fail(CommonMessageConfig.MaintenanceError, "maintenance of the payment service");
    public void OnGameLibInvalidUser() => OnShowErrorOkPopup(14, "the player is locked out");
    /// <summary>
    /// Asks nothing: the operation marks the migration, cancels itself and calls its failureAction.
    /// </summary>
    public void OnGameLibMigratedDevice() => operation.OnGameLibRestrationRequired();
    public void OnPaymentLoginSuccess() => Log.Debug("Known to the payment service");
    public void OnModerationLoginSuccess() => Log.Debug("Known to the moderation");
    public void OnNubboBannedUser() => OnShowErrorOkPopup(0, "the player is banned");
    public void OnNubboLoginFailure(NubboResError error, LoginRes? res) => OnShowErrorOkPopup(error.code, error.reason ?? "");

    public void OnGameLibLoginFailure(int code, string message)
    {
        // A missing user and a clock error leave the player a choice; other codes end the login.
        if (code == (int)GameLibCommonError.COMMON_NOT_EXIST_USER) Ask(SaveIsLost, BeginAnew);
        else if (code == NetErrorCode.ACTION_TIME_ERROR)
            Talk(title => title.Open(ClockPopup, new(message, () => JudgeClock(true), () => JudgeClock(false))));
        else OnShowErrorOkPopup(code, message);
    }

    public void OnLoginSuccess()
    {
        // With a notice, the operation succeeds only after the player's OK.
        if (GameLibDevice.Instance.Notice is { } notice) Talk(title => title.OnShowOkPopup(notice, operation.OnLoginSuccess, null));
        else operation.OnLoginSuccess();
    }

    /// <summary>
    /// The code only chooses between two texts for the player; code and message go into the log and
    /// the operation's error.
    /// </summary>
    public void OnShowErrorOkPopup(int code, string message) =>
        Fail(code == NetErrorCode.DB_REGISTER_ERROR ? CommonMessageConfig.NotSaved : CommonMessageConfig.OnNonRecoverableError,
            $"code={code}, desc={message}");

    void JudgeClock(bool isRight)
    {
        // Talk has ended Busy for the popup, so it begins again before the call.
        Busy.Begin(operation);
        // Either judgement starts the whole sequence anew once the service has taken it. A failed
        // call comes back to OnGameLibLoginFailure, which may ask again.
        GameLibDevice.Instance.Call("judgeClock", new() { ["isRight"] = isRight }, _ => operation.Prepare(), OnGameLibLoginFailure);
    }

    void BeginAnew()
    {
        // Comes before Prepare, so that the new sequence doesn't start with the old authorization.
        GameLibLoginSequence.ResetAuthorization();
        operation.Prepare();
    }

    /// <summary>Whoever says no is back at the title, with nothing changed.</summary>
    void Ask(string question, Action agreed) => Talk(title => title.OnShowConfirmPopup(question, () =>
    {
        Busy.Begin(operation);
        agreed();
    }, title.ToTitle, null));

    /// <summary>The login keeps the player's fingers away, but now she has to answer.</summary>
    void Talk(Action<BaseController> open)
    {
        Busy.End(operation);
        if (BaseController.Instance is { } title) open(title);
    }

    void Fail(string told, string reason)
    {
        Log.Warning($"GameLib login failed: {reason}");
        // also when the game server has let the player in meanwhile: without moderation nobody plays
        BaseController.Instance?.OnCommonBackToTopPopup(told);
        // Set even when no controller is there to show the popup, so that AsyncLogin can still
        // pass the error on.
        operation.Error = new InvalidOperationException(reason);
    }
}
