/*
 * Holds the transfer's popups, the buttons on them and the interfaces through which a press
 * reaches a controller. A button only passes the press on: the controller gets it through its
 * event handler interface and, for the input popup, reads the fields back through the view it is
 * handed. That popup leaves checks and error texts to its TransferCommonView.
 */
using Duzoru.EventHandler.Transfer;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Login
{
    /// <summary>Tells what a transfer means; only who has ticked that they read it may go on.</summary>
    public sealed class DataTransferAgreePopupView : PopupView
    {
        /// <summary>The button that can't be pressed, then the one that can.</summary>
        [Authored] ViewChanger agreeButton = null!;

        public void OnAgreeRuleToggleValueChanged(bool agreed) => agreeButton.Current = agreed ? 1 : 0;

        /// <summary>
        /// Runs the toggle's handler once with false, so the popup opens at index 0, the button
        /// that can't be pressed, until the player ticks the box.
        /// </summary>
        protected override void OnCreated() => OnAgreeRuleToggleValueChanged(false);
    }

    /// <summary>On the title: the code and the password that the old device has issued.</summary>
    public sealed class TransferInputPopupParts : PopupView
    {
        public sealed record InitialData;

        [Authored] TransferCommonView fields = null!;

        public bool CheckInputFields(out string id, out string password, bool isInputMigration) =>
            fields.CheckInputFields(out id, out password, isInputMigration);

        public void SetTransferErrorView(TransferErrorCode code, string message) => fields.SetTransferErrorView(code, message);
    }

    /// <summary>On the old device: what to write down.</summary>
    public sealed class TransferSettingConfirmPopupView : PopupView
    {
        public sealed record InitData(string idStr, string passwordStr);

        [Authored] Text idText = null!;
        [Authored] Text passwordText = null!;

        public override void Show<T>(Node container, T data, Action? action)
        {
            // Data of another type ends the call before the base class is reached, so nothing is
            // filled in and the base never shows the popup.
            if (data is not InitData issued) return;
            idText.Content = issued.idStr;
            passwordText.Content = issued.passwordStr;
            base.Show(container, data, action);
        }
    }

    public sealed class TransferAgreeButton : BaseButton<ITransferAgreeEventHandler>
    {
        public override void Execute(ITransferAgreeEventHandler controller) => controller.OnClickAgreeOk();
    }

    public sealed class TransferInputOkButton : BaseButton<ITransferInputEventHandler>
    {
        /// <summary>
        /// The popup is searched for upwards from the button's own node, so this button has to sit
        /// somewhere below a TransferInputPopupParts; otherwise the handler would receive null.
        /// </summary>
        public override void Execute(ITransferInputEventHandler controller) =>
            controller.OnClickOk(Node.FindUp<TransferInputPopupParts>()!);
    }

    public sealed class TransferSettingIdPasswordConfirmButton : BaseButton<ITransferSettingEventHandler>
    {
        public override void Execute(ITransferSettingEventHandler controller) => controller.OnIdPasswordConfirmClick();
    }
}

namespace Duzoru.EventHandler.Transfer
{
    public interface ITransferInputEventHandler
    {
        void OnClickOk(View.Login.TransferInputPopupParts view);
    }

    public interface ITransferSettingEventHandler
    {
        void OnIdPasswordConfirmClick();
    }
}
