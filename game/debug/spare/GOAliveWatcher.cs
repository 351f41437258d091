namespace Zephan.DebugUtilities;

/// <summary>Marks places where an object is expected to be alive. The marks cost nothing, and check nothing.</summary>
public sealed class GOAliveWatcher : IDisposable
{
    static readonly GOAliveWatcher shared = new();

    public static GOAliveWatcher Create(object? caller) => shared;

    public void Checkpoint(int checkpointNumber) { }
    public void Dispose() { }
}
