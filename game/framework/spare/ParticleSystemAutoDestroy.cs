using Engine;

namespace LumoCommon.Core.Common;

/// <summary>Takes its object away when the last of its particles has gone, those of the systems below it included.</summary>
public sealed class ParticleSystemAutoDestroy : Component
{
    ParticleSystem? particleSystem;

    protected override void OnStarted() => particleSystem = Get<ParticleSystem>();

    protected override void OnFrame()
    {
        if (particleSystem is { IsAliveWithChildren: false }) Node.Destroy();
    }
}
