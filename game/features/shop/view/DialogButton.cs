using Duzoru.Controller.Common;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Shop;

/// <summary>The OK of a dialog: it closes the dialog, and the scene hears of it then.</summary>
public abstract class DialogButton<T> : BaseButton<T> where T : class
{
    protected PopupView popupView => Node.FindUp<PopupView>()!;

    public override void OnPointerClick(Pointer pointer)
    {
        if (Button.IsInteractable) BaseController.Instance?.OnHidePopup(popupView, () => BaseController.Tell<T>(Execute));
    }
}
