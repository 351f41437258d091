using System.Numerics;
using Engine;

namespace Duzoru.Manager.GvgBattle;

/// <summary>
/// The dressing room of a besieged guild: a lamp over the door for each who stands again, and the statue on a small screen.
/// </summary>
public sealed class GvgBattleBackgroundRevivalView : Component
{
    const float SlideTime = 0.7f, Slide = 1.5f;

    [Authored] Node[] lamps = [];
    [Authored] Node doorLeft = null!, doorRight = null!, screenStatue = null!, gloom = null!;

    public void Activate(bool active) => Node.Active = active;

    public void PrepareRecovery()
    {
        CloseDoor();
        RecoveryModeStartSituation();
    }

    public void RecoveryModeStartSituation() => (screenStatue.Active, gloom.Active) = (true, false);
    public void RecoveryModeStatueBrokenSituation() => (screenStatue.Active, gloom.Active) = (false, true);

    public void LightLamps(int count)
    {
        for (var i = 0; i < lamps.Length; i++) lamps[i].Active = i < count;
    }

    public void OpenDoor()
    {
        LightLamps(lamps.Length);
        doorLeft.MoveTo(-Vector3.UnitX * Slide, SlideTime).Ease(Ease.InOutCubic);
        doorRight.MoveTo(Vector3.UnitX * Slide, SlideTime).Ease(Ease.InOutCubic);
    }

    public void CloseDoor()
    {
        LightLamps(0);
        doorLeft.Position = doorRight.Position = Vector3.Zero;
    }
}
