/*
 * Moves an account here in three stages. LaunchAgreePopup tries a login to see how the present
 * account stands, the agreement popup leads to the input popup, and OnClickOk starts a
 * GameLibMigrationSequence with the ID and password. The sequence reports back through
 * IGameLibMigrationEventHandler. Busy begins in ExecuteMigration, so the success handler and
 * FailMigration must each end it.
 */
using System.Collections;
using Duzoru.Config.Common;
using Duzoru.Core.Login;
using Duzoru.EventHandler.Transfer;
using Duzoru.Net.Common;
using Duzoru.View.Login;
using Engine;
using HarkinGameLib;
using Zephan.GameLib.Migration;

namespace Duzoru.Controller.Login;

// Takes over the account of another device.
public sealed partial class LoginController : ITransferInputEventHandler, IGameLibMigrationEventHandler
{
    const string AskTakeOver = "データ引き継ぎが完了しているアカウントです\nこの端末に他端末からのデータ引継ぎを行える状態にしますか？\n";
    const string TakenOver = "データ引継ぎが完了しました。\nタイトル画面に移動します";

    /// <summary>
    /// Kept from OnClickOk so that OnMigrationSuccess can close the same popup.
    /// </summary>
    TransferInputPopupParts? transfertResultView;

    /// <summary>A device whose own account has moved away must let go of that first: a login tells.</summary>
    public override void LaunchAgreePopup() => Run(CheckMigrationUser());

    public override void OnClickAgreeOk() => OnShowPopup("TransferInputPopupParts", null);

    public void OnClickOk(TransferInputPopupParts view)
    {
        // Input that doesn't pass the check starts nothing, and the popup stays open for another
        // try.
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
        // The moved-away case is tested first, as it leads to a question and not to the error
        // popup. Only a login without either problem opens the agreement.
        if (operation.GetIsGameLibMigrationError()) yield return ConfirmResetGameLib(AskTakeOver, ResetDone);
        else if (operation.Error is { } error) OnErrorLogin(error);
        else OnShowPopup("DataTransferAgreePopup", null);
    }

    /// <summary>
    /// The player isn't asked again here: the balance goes to the log and the sequence is confirmed
    /// at once.
    /// </summary>
    void IGameLibMigrationEventHandler.OnConfirmRequired(MigrationCodeVerifyResult result, Action confirmed)
    {
        Log.Info($"The account to come has {result.balance.getTotal()} crystals");
        confirmed();
    }

    void IGameLibMigrationEventHandler.OnVerifyFailure(int errorCode, string errorDescription) => FailMigration(errorCode);
    void IGameLibMigrationEventHandler.OnMigrationFailure(int errorCode, string errorDescription) => FailMigration(errorCode);
    void IGameLibMigrationEventHandler.OnGameLibServerMaintenance() => FailMigration(CommonMessageConfig.MaintenanceError);

    void IGameLibMigrationEventHandler.OnMigrationSuccess()
    {
        Busy.End(this);
        OnHidePopup(transfertResultView, () => OnShowOkPopup(TakenOver, null, null));
    }

    /// <summary>Only of a full disk is the player told the reason.</summary>
    void FailMigration(int errorCode) => FailMigration(
        errorCode == NetErrorCode.DB_REGISTER_ERROR ? CommonMessageConfig.NotSaved : CommonMessageConfig.OnNonRecoverableError);

    /// <summary>
    /// The common end of a failed transfer. Busy is ended before the popup comes up, as in
    /// OnMigrationSuccess.
    /// </summary>
    void FailMigration(string told)
    {
        Busy.End(this);
        OnCommonBackToTopPopup(told);
    }
}
