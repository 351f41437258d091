using Duzoru.Controller.Common;
using Engine;

namespace Duzoru.View.Common;

/// <summary>Opens something while a finger rests, and closes the popup that came of it when the finger leaves the screen.</summary>
public sealed class LongPressEventTrigger : Component, IPressHandler, IReleaseHandler, IExitHandler
{
    const float durationToBecomeALongPress = 0.5f;

    bool isPointerDown, longPressTriggered;
    double timePressStarted;

    [Authored] Calls onLongPress = new();

    /// <summary>Where the popup comes to stand.</summary>
    [Authored] Node popupParts = null!;

    public void OnPointerDown(Pointer pointer)
    {
        timePressStarted = World.Now;
        isPointerDown = true;
        longPressTriggered = false;
    }

    public void OnPointerExit(Pointer pointer) => isPointerDown = false;

    public void OnPointerUp(Pointer pointer)
    {
        isPointerDown = false;
        if (popupParts.FindDown<PopupView>() is { } popup)
            BaseController.Tell<BaseController>(controller => controller.OnHidePopup(popup, null));
    }

    protected override void OnFrame()
    {
        if (!isPointerDown || longPressTriggered || World.Now - timePressStarted <= durationToBecomeALongPress) return;
        longPressTriggered = true;
        onLongPress.Invoke(this);
    }
}
