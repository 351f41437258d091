using Engine;

namespace Creative;

/// <summary>Sets the pace of all particle systems on and below its object, hidden ones too.</summary>
public sealed class ParticleSystemPlayBackSpeedControllView : Component
{
    [Authored(Optional = true)] public float Speed = 1;

    List<ParticleSystem> particleSystemList = [];
    float beforeSpeed;

    protected override void OnStarted() => particleSystemList = Node.FindAllDown<ParticleSystem>(inactiveToo: true);

    protected override void OnFrame()
    {
        if (Speed == beforeSpeed) return;
        beforeSpeed = Speed;
        foreach (var system in particleSystemList) system.PlaybackSpeed = Speed;
    }
}
