/*
 * Connects the buttons around the title and login to the scene's controller. Each button is typed
 * by a handler interface, and its Execute makes one call on the controller it is given. The
 * buttons hold no state and decide nothing; what a press leads to lies with whoever implements the
 * interface.
 */
using Duzoru.EventHandler.Login;
using Duzoru.EventHandler.Transfer;
using Duzoru.View.Common;

namespace Duzoru.View.Login
{
    /// <summary>The whole title screen.</summary>
    public sealed class LoginButton : BaseButton<ILoginEventHandler>
    {
        public override void Execute(ILoginEventHandler controller) => controller.ExecuteLogin();
    }

    public sealed class AccountResetButton : BaseButton<IResetAccountEventHandler>
    {
        public override void Execute(IResetAccountEventHandler controller) => controller.OnAccountReset();
    }

    public sealed class OfficialSiteButton : BaseButton<IOfficialSiteEventHandler>
    {
        public override void Execute(IOfficialSiteEventHandler controller) => controller.OnClickOfficialSiteOpen();
    }

    /// <summary>
    /// Reports the consent only; sending it on and closing the terms are left to the handler.
    /// </summary>
    public sealed class LegalAgreeButton : BaseButton<ILegalAgreeEventHandler>
    {
        public override void Execute(ILegalAgreeEventHandler controller) => controller.OnAgree();
    }

    public sealed class IntroductionOkButton : BaseButton<ITutorialLoginEventHandler>
    {
        public override void Execute(ITutorialLoginEventHandler controller) => controller.OnIntroductionOk();
    }

    /// <summary>
    /// Opens the way to the agreement popup and is not the agreement itself.
    /// </summary>
    public sealed class TransferLaunchAgreePopupButton : BaseButton<ITransferAgreeEventHandler>
    {
        public override void Execute(ITransferAgreeEventHandler controller) => controller.LaunchAgreePopup();
    }
}

namespace Duzoru.EventHandler.Login
{
    /// <summary>
    /// Kept apart from the other handlers, so a controller takes on just the presses it can answer.
    /// </summary>
    public interface ILoginEventHandler
    {
        void ExecuteLogin();
    }

    public interface IResetAccountEventHandler
    {
        void OnAccountReset();
    }

    public interface ILegalAgreeEventHandler
    {
        void OnAgree();
    }

    public interface ITutorialLoginEventHandler
    {
        void OnIntroductionOk();
    }
}
