using Engine;

namespace Duzoru.View.Common;

/// <summary>A popup that is one field and its OK. It has the caret whenever it is in front, and Enter presses the button.</summary>
public abstract class EntryPopup : PopupView
{
    [Authored] TextInput input = null!;
    [Authored] protected Button okButton = null!;

    public override void DoShow(Node container, Action? action)
    {
        base.DoShow(container, action);
        input.OnSubmit.Add(_ => Submit());
        input.Focus();
    }

    public override void OnPopupSuspend() => input.Leave();
    public override void OnPopupResume() => input.Focus();

    void Submit()
    {
        if (okButton.IsInteractable) okButton.Node.Tell<ITapHandler>(handler => handler.OnPointerClick(World.Pointer));
        // Enter ends the typing, and there is more to type
        else After(0, input.Focus);
    }
}
