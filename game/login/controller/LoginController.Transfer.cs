using System.Collections;
using Duzoru.Config.Common;
using Duzoru.Core.Login;
using Duzoru.EventHandler.Transfer;
using Duzoru.Net.Common;
using Duzoru.View.Login;
using Engine;
using HarkinGameLib;
using Zephan.GameLib;
using Zephan.GameLib.Migration;
using static Zephan.GameLib.GameLibPaymentError;

namespace Duzoru.Controller.Login;

// Takes over the account of another device.
public sealed partial class LoginController : ITransferInputEventHandler, IGameLibMigrationEventHandler
{
    const string AskTakeOver = "データ引き継ぎが完了しているアカウントです\nこの端末に他端末からのデータ引継ぎを行える状態にしますか？\n";
    const string TakenOver = "データ引継ぎが完了しました。\nタイトル画面に移動します";

    /// <summary>What the player can do something about herself.</summary>
    static readonly Dictionary<int, string> Refusals = new()
    {
        [(int)VERIFY_MIGRATION_CODE_NOT_EXIST] =
            "この引き継ぎ用IDは見つかりませんでした。\nIDが使えるのは、発行したのと同じパソコンの\n同じユーザーだけです",
        [(int)VERIFY_MIGRATION_INCORRECT_PASSWORD] = "パスワードが違います",
        [(int)VERIFY_MIGRATION_LOCKED] = "間違いが続いたため、このIDは使えません。\nもとのデータフォルダで、\nパスワードを決め直してください",
        [(int)MIGRATION_USER_LOCKED] = "このIDのコーチは、もう引き継がれています。\nいま遊んでいるデータフォルダで、\nパスワードを決め直してください",
        [(int)GameLibCommonError.COMMON_NOT_EXIST_USER] = "このIDのコーチは、もう残っていません。\nいまのデータはそのままです",
        [NetErrorCode.DB_REGISTER_ERROR] = CommonMessageConfig.NotSaved,
    };

    TransferInputPopupParts? transfertResultView;

    /// <summary>A device whose own account has moved away must let go of that first: a login tells.</summary>
    public override void LaunchAgreePopup() => Run(CheckMigrationUser());

    public override void OnClickAgreeOk() => OnShowPopup("TransferInputPopupParts", null);

    public void OnClickOk(TransferInputPopupParts view)
    {
        if (!view.CheckInputFields(out var id, out var password, isInputMigration: true)) return;
        transfertResultView = view;
        ExecuteMigration(id, password);
    }

    void ExecuteMigration(string id, string password)
    {
        Busy.Begin(this);
        new GameLibMigrationSequence(id, password, this).Execute(retryLeft: 1);
    }

    IEnumerator CheckMigrationUser()
    {
        var operation = new LoginOperation(null);
        yield return Model.Carry(operation);
        if (operation.GetIsGameLibMigrationError()) yield return ConfirmResetGameLib(AskTakeOver, ResetDone);
        else if (operation.Error is { } error) OnErrorLogin(error);
        else OnShowPopup("DataTransferAgreePopup", null);
    }

    void IGameLibMigrationEventHandler.OnConfirmRequired(MigrationCodeVerifyResult result, Action confirmed)
    {
        Log.Info($"The account to come has {result.balance.getTotal()} crystals");
        confirmed();
    }

    /// <summary>What was typed stays, so that it can be mended.</summary>
    void IGameLibMigrationEventHandler.OnVerifyFailure(int errorCode, string errorDescription)
    {
        if (!Refusals.TryGetValue(errorCode, out var told))
        {
            FailMigration(CommonMessageConfig.OnNonRecoverableError);
            return;
        }
        Busy.End(this);
        OnShowOkPopup(told, null, null);
    }

    void IGameLibMigrationEventHandler.OnMigrationFailure(int errorCode, string errorDescription) =>
        FailMigration(Refusals.GetValueOrDefault(errorCode, CommonMessageConfig.OnNonRecoverableError));
    void IGameLibMigrationEventHandler.OnGameLibServerMaintenance() => FailMigration(CommonMessageConfig.MaintenanceError);

    void IGameLibMigrationEventHandler.OnMigrationSuccess()
    {
        Busy.End(this);
        OnHidePopup(transfertResultView, () => OnShowOkPopup(TakenOver, null, null));
    }

    void FailMigration(string told)
    {
        Busy.End(this);
        OnCommonBackToTopPopup(told);
    }
}
