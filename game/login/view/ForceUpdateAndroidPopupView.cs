/*
 * Asks the player to update and offers a button that passes the press on to the controller as
 * OnClickStoreOpen. The popup itself only sets the text and what closing does.
 */
using Duzoru.EventHandler.Login;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Login.Popup;

/// <summary>The game is too old for its server.</summary>
public sealed class ForceUpdateAndroidPopupView : PopupView
{
    const string popupText = "新しいバージョンがあります\nバージョンアップしますか？";

    public sealed record InitData(Action? closeAction);

    [Authored] Text forceUpdatePopupText = null!;
    [Authored(Optional = true)] HidePagePopupButton? closeButton;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Other data leaves the popup unopened, and base.Show is never reached.
        if (data is not InitData notice) return;
        forceUpdatePopupText.Content = popupText;
        // The template may lack the button, and the caller may give no action.
        if (notice.closeAction != null) closeButton?.SetAction(notice.closeAction);
        base.Show(container, data, action);
    }
}

/// <summary>Leads to the game's page in the store.</summary>
public sealed class StoreOpenButton : BaseButton<IStoreOpenEventHandler>
{
    public override void Execute(IStoreOpenEventHandler controller) => controller.OnClickStoreOpen();
}
