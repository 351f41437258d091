using Engine;
using LumoCommon.Util;

namespace Duzoru.View.Common;

/// <summary>
/// Marks a canvas that shall stay 750 wide and grow in height with the screen. Every <see cref="Canvas"/> does that by itself.
/// </summary>
public sealed class IPhoneXCanvasScaler : Component;

/// <summary>Moves an object of the world away from the camera, or towards it.</summary>
public sealed class IPhoneXShiftPosition : Component
{
    protected override void OnCreated()
    {
        if (!PlatformUtil.IsTallerThanBaseResolution()) return;
        var ratio = PlatformUtil.GetResolutionRatio();
        var place = Node.WorldPosition;
        Node.Position = place with { Z = place.Z > 0 ? place.Z * ratio : place.Z / ratio };
    }
}

/// <summary>Makes the particles below it as much smaller as the screen is narrower.</summary>
public sealed class IPhoneXParticleScaler : Component
{
    /// <summary>Off: only those of its own object.</summary>
    [Authored(Optional = true)] bool containChild = true;

    protected override void OnCreated()
    {
        if (!PlatformUtil.IsTallerThanBaseResolution()) return;
        var ratio = PlatformUtil.GetResolutionRatio();
        foreach (var system in containChild ? Node.FindAllDown<ParticleSystem>(inactiveToo: true) : Node.GetAll<ParticleSystem>())
            system.Size = new Between(system.Size.From * ratio, system.Size.To * ratio);
    }
}
