using Engine;

namespace Zephan;

/// <summary>Ends a process-wide routine when the object that it works for is destroyed.</summary>
public sealed class AttachedCoroutine : Component
{
    internal Routine? Routine { get; set; }

    protected override void OnDestroyed() => Routine?.Stop();
}
