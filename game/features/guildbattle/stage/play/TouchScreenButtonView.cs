using Duzoru.Manager.GvgBattle;
using Engine;
using static Duzoru.Manager.GvgBattle.GvgBattleStageCameraManager;

namespace Duzoru.View.GvgBattle;

/// <summary>A swipe across the stage pulls the next stop of the camera into view.</summary>
public sealed class TouchScreenButtonView : Component, IPressHandler, IDragHandler, IReleaseHandler
{
    const float cameraMoveStartLimit = 70;

    float screenDragStartX;
    bool isSwipe;

    public void OnPointerDown(Pointer pointer) => screenDragStartX = pointer.At.X;

    public void OnBeginDrag(Pointer pointer) { }
    public void OnDrag(Pointer pointer) => isSwipe |= Math.Abs(pointer.At.X - screenDragStartX) > cameraMoveStartLimit;
    public void OnEndDrag(Pointer pointer) { }

    public void OnPointerUp(Pointer pointer)
    {
        if (!isSwipe) return;
        GvgBattleStageCameraManager.Instance?.MoveRelative(pointer.At.X > screenDragStartX ? DirectionType.Left : DirectionType.Right);
        (screenDragStartX, isSwipe) = (0, false);
        GvgSounds.Play(static sounds => sounds.SeSwipe);
    }

    // a drama can take the stage away under the player's finger
    protected override void OnDisabled() => isSwipe = false;
}
