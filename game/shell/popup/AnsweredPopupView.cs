using Duzoru.Controller.Common;
using Engine;

namespace Duzoru.View.Common.Popup;

/// <summary>A popup that the player agrees to or, where it has a second button, declines.</summary>
public abstract class AnsweredPopupView : PopupView
{
    Action? okAct, cancelAct;

    [Authored(Optional = true)] HidePagePopupButton? okBtn;
    [Authored(Optional = true)] HidePagePopupButton? cancelBtn;

    /// <summary>The same as declining, or as agreeing where nothing can be declined.</summary>
    public override void Close() => BaseController.Instance?.OnHidePopup(this, cancelBtn != null ? cancelAct : okAct);

    public override void DoShow(Node container, Action? action)
    {
        SilenceInTitle(okBtn, cancelBtn);
        base.DoShow(container, action);
    }

    /// <summary>Actions that aren't given leave the buttons as they are.</summary>
    protected void SetActions(Action? ok, Action? cancel)
    {
        Set(okBtn, ok, ref okAct);
        Set(cancelBtn, cancel, ref cancelAct);
    }

    protected void SetActions(int objectId, Action<int>? ok, Action<int>? cancel) =>
        SetActions(ok == null ? null : () => ok(objectId), cancel == null ? null : () => cancel(objectId));

    static void Set(HidePagePopupButton? button, Action? action, ref Action? kept)
    {
        if (button == null || action == null) return;
        button.SetAction(action);
        kept = action;
    }
}
