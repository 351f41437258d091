using Engine;

namespace Duzoru.View.Common;

/// <summary>A popup that is one field and its OK. It has the caret whenever it is in front, and Enter presses the button.</summary>
public abstract class EntryPopup : PopupView
{
    [Authored] TextInput input = null!;
    [Authored] protected Button okButton = null!;

    bool hasArrived, isSubmitted;

    public override void DoShow(Node container, Action? action)
    {
        base.DoShow(container, action + Arrive);
        input.OnSubmit.Add(_ => Submit());
        input.Focus();
    }

    public override void OnPopupSuspend() => input.Leave();
    public override void OnPopupResume() => input.Focus();

    void Arrive()
    {
        hasArrived = true;
        if (isSubmitted) After(0, Submit);
        // the second half of a double click may have fallen beside the field
        else input.Focus();
    }

    void Submit()
    {
        // a quick Enter waits: whoever opened the popup hears of it only when it has come to rest, and couldn't close it before
        if (!hasArrived) isSubmitted = true;
        else if (okButton.IsInteractable) okButton.Node.Tell<ITapHandler>(handler => handler.OnPointerClick(World.Pointer));
        // Enter ends the typing, and there is more to type
        else After(0, input.Focus);
    }
}
