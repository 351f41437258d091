/*
 * Declares calls that footer, login and transfer code can make without knowing the concrete type
 * that answers them. The two footer interfaces work as a pair, one being handed an instance of the
 * other.
 */
using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.View.Common;

namespace Duzoru.EventHandler.Common
{
    public interface IFooterEventHandler
    {
        void OnSetFooterPopup(PopupView[] popupViews);
        void OnClickFooterButton(BaseController.FooterButtonType type);
    }

    public interface IFooterFromControllerEventHandler
    {
        /// <summary>
        /// Returns nothing: popups can reach callController through its OnSetFooterPopup.
        /// </summary>
        void OnGetFooterPopup(IFooterEventHandler callController);
    }

    /// <summary>Runs a routine for as long as the scene lives.</summary>
    public interface ICoroutineEventHandler
    {
        /// <summary>
        /// Gives back no handle, so a caller can't stop the routine through this interface.
        /// </summary>
        void StartCoroutineFromController(IEnumerator routine);
    }
}

namespace Duzoru.EventHandler.Login
{
    public interface IStoreOpenEventHandler
    {
        void OnClickStoreOpen();
    }

    public interface IOfficialSiteEventHandler
    {
        void OnClickOfficialSiteOpen();
    }
}

namespace Duzoru.EventHandler.Transfer
{
    public interface ITransferAgreeEventHandler
    {
        void LaunchAgreePopup();
        void OnClickAgreeOk();
    }
}
