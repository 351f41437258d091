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

    string idStr = "", passwordStr = "";

    /// <summary>A password is on its way.</summary>
    bool onProcess;

    [Authored] TransferSettingView transferSettingView = null!;

    public void OnIdPasswordConfirmClick()
    {
        if (onProcess || !transferSettingView.CheckInputFields(out var password)) return;
        onProcess = true;
        KeywordFilter.Filter(password, result =>
        {
            if (result is not (Result.BLACK or Result.ERROR))
            {
                // without its id a password is worth nothing
                if (idStr == "") Issue(() => Register(password));
                else Register(password);
                return;
            }
            onProcess = false;
            OnShowOkPopup(CommonMessageConfig.NgWordIncluded, null, null);
        });
    }

    public void OnCopyButton()
    {
        NativeUtilitiesPluginInterface.SetClipBoard($"引き継ぎ用ID:\n{idStr}\n\nパスワード:\n{passwordStr}");
        OnShowOkPopup(Copied, null, null);
    }

    protected override void OnStarted()
    {
        Initializer.Initialize();
        Issue(null);
    }

    void Issue(Action? then) => Payment.requestMigrationCode(0, id =>
    {
        idStr = id;
        transferSettingView.SetId(id);
        then?.Invoke();
    }, (_, _) =>
    {
        transferSettingView.SetId("");
        then?.Invoke();
    });

    void Register(string password)
    {
        Busy.Begin(this);
        Payment.registerMigrationPassword(password, () =>
        {
            passwordStr = password;
            OnShowPopup(TransferSettingConfirmPopupName, new TransferSettingConfirmPopupView.InitData(idStr, password), null);
            MissionApi.CountUpDataTranferMission(_ => End(), errors =>
            {
                End();
                OnShowErrorPopup(errors);
            });
        }, (code, _) =>
        {
            End();
            var told = Payment.getError(code).ErrorMessage.Replace("{0}", $"{code}", StringComparison.Ordinal);
            OnShowOkPopup(told == "" ? errorStr : told, null, null);
        });
    }

    void End()
    {
        onProcess = false;
        Busy.End(this);
    }
}
