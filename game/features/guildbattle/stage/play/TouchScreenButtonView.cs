using Duzoru.Manager.GvgBattle;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>A swipe across the stage pulls the next stop of the camera into view.</summary>
public sealed class TouchScreenButtonView : Component, IReleaseHandler, IPressHandler
{
    const float SwipeDistance = 70;

    float screenDragStartX;

    public void OnPointerDown(Pointer pointer) => screenDragStartX = pointer.On(Node).X;

    public void OnPointerUp(Pointer pointer)
    {
        var distance = pointer.On(Node).X - screenDragStartX;
        if (Math.Abs(distance) <= SwipeDistance) return;
        GvgBattleStageCameraManager.Instance?.MoveRelative((GvgBattleStageCameraManager.DirectionType)(-Math.Sign(distance)));
        GvgSounds.Play(static sounds => sounds.SeSwipe);
    }
}
