using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Login.Popup;

/// <summary>The game is too old for its server, told in the template's own words.</summary>
public sealed class ForceUpdateIosPopupView : PopupView
{
    public sealed record InitData(Action? closeAction);

    [Authored(Optional = true)] HidePagePopupButton? closeButton;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData notice) return;
        if (notice.closeAction != null) closeButton?.SetAction(notice.closeAction);
        base.Show(container, data, action);
    }
}
