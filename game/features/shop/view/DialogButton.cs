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

/// <summary>A button and the grey one that stands in its place while it can't be pressed.</summary>
public sealed class ButtonTwins : Component
{
    [Authored] Node working = null!;
    [Authored] Node greyed = null!;

    public void Switch(bool on) => (working.Active, greyed.Active) = (on, !on);
}
