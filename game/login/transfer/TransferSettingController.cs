/*
 * Runs the screen on the old device that shows a transfer code and registers a password for it.
 * Opening the screen requests a code; confirming checks the password's form, passes it through the
 * keyword filter, requests a code if there is none yet, and registers the password. The chain is
 * made of callbacks, and onProcess stays set from the confirming press until the filter rejects
 * the password or End runs.
 */
using Duzoru.Config.Common;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Transfer;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Mission;
using Duzoru.View.Login;
using Engine;
using HarkinGameLib;
using HarkinGameLib.KeywordFilter;
using Zephan.GameLib;
using Zephan.NativeInterfaces;

namespace Duzoru.Controller.Login;

/// <summary>Issues the code with which the player's account can be taken over on another device.</summary>
public sealed class TransferSettingController : BaseController, ITransferSettingEventHandler
{
    const string TransferSettingConfirmPopupName = "DataTransferSettingPopup";
    const string errorStr = "登録に失敗しました。\nしばらく時間を置いてから再度登録をお試しください";
    const string Copied = "引き継ぎ用IDとパスワードを\nクリップボードにコピーしました\nメモ帳などに保存しお控えください";
    const string CopiedId = "引き継ぎ用IDを\nクリップボードにコピーしました\nパスワードの控えは、そのまま残してください";
    const string IsChosen = "パスワードは決めてあるっす！\n忘れたときは、ここで新しく\n決め直してほしいっす。";

    string idStr = "", passwordStr = "";

    /// <summary>A password is on its way.</summary>
    bool onProcess;

    [Authored] TransferSettingView transferSettingView = null!;
    [Authored] Text words = null!;

    /// <summary>The id alone, and with its password. Neither is there while they lead nowhere.</summary>
    [Authored] Node copyId = null!, copyBoth = null!;

    public void OnIdPasswordConfirmClick()
    {
        // The check itself shows the mistake beside the field, so a failed one needs no popup
        // here.
        if (onProcess || !transferSettingView.CheckInputFields(out var password)) return;
        onProcess = true;
        KeywordFilter.Filter(password, result =>
        {
            // A filter that fails with ERROR blocks the password just as a forbidden word does.
            if (result is not (Result.BLACK or Result.ERROR))
            {
                // without its id a password is worth nothing
                if (idStr == "") Issue(() => Register(password), Refuse);
                else Register(password);
                // onProcess stays true here, because the registration has only begun.
                return;
            }
            onProcess = false;
            OnShowOkPopup(CommonMessageConfig.NgWordIncluded, null, null);
        });
    }

    public void OnCopyButton()
    {
        // passwordStr is filled only by a registration in this visit; until then the id is copied
        // alone.
        var password = passwordStr == "" ? "" : $"\n\nパスワード:\n{passwordStr}";
        NativeUtilitiesPluginInterface.SetClipBoard($"引き継ぎ用ID:\n{idStr}{password}");
        OnShowOkPopup(password == "" ? CopiedId : Copied, null, null);
    }

    protected override void OnStarted()
    {
        Initializer.Initialize();
        // A failure here brings no popup. idStr stays empty, and so the next confirmation asks for
        // a code again.
        Issue(null, null);
    }

    void Issue(Action? then, Action<int, string>? failed) => Payment.requestMigrationCode(0, id =>
    {
        idStr = id;
        transferSettingView.SetId(id);
        if (GameLibDevice.Instance.HasTransferPassword) ShowChosen();
        then?.Invoke();
    }, (code, reason) =>
    {
        transferSettingView.SetId("");
        failed?.Invoke(code, reason);
    });

    void Register(string password)
    {
        Busy.Begin(this);
        Payment.registerMigrationPassword(password, () =>
        {
            // Has to come before ShowChosen, which picks the copy button by whether passwordStr is
            // empty.
            passwordStr = password;
            ShowChosen();
            OnShowPopup(TransferSettingConfirmPopupName, new TransferSettingConfirmPopupView.InitData(idStr, password), null);
            MissionApi.CountUpDataTranferMission(_ => End(), errors =>
            {
                // The password is registered by now, so a failed mission count shows its error but
                // undoes nothing.
                End();
                OnShowErrorPopup(errors);
            });
        }, Refuse);
    }

    void Refuse(int code, string reason)
    {
        End();
        // Puts the code into the message: "Error {0}" with code 12 becomes "Error 12". An empty
        // message gives way to errorStr.
        var told = Payment.getError(code).ErrorMessage.Replace("{0}", $"{code}", StringComparison.Ordinal);
        OnShowOkPopup(told == "" ? errorStr : told, null, null);
    }

    /// <summary>A password of an earlier visit can't be told again: nobody but the player knows it.</summary>
    void ShowChosen()
    {
        words.Content = IsChosen;
        copyId.Active = passwordStr == "";
        copyBoth.Active = passwordStr != "";
    }

    void End()
    {
        onProcess = false;
        Busy.End(this);
    }
}
