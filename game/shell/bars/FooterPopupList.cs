using Duzoru.EventHandler.Common;
using Engine;
using LumoCommon;

namespace Duzoru.View.Common.Footer;

/// <summary>The popups that the footer opens. Every scene is given them.</summary>
public sealed class FooterPopupList : SceneSingleton<FooterPopupList>, IFooterFromControllerEventHandler
{
    [Authored] PopupView[] popupViews = [];

    /// <summary>Handed to the scene that asks: while it comes in, the one before may still be the current one.</summary>
    public void OnGetFooterPopup(IFooterEventHandler callController) => callController.OnSetFooterPopup(popupViews);
}
