namespace Zephan;

/// <summary>Where a tool that hunts leaks may listen. The framework's own operations and connections report nothing to it.</summary>
public sealed class DisposableHooks
{
    public Action<IDisposable> OnDisposableCreated { get; set; } = static _ => { };
    public Action<IDisposable> OnDisposableDisposed { get; set; } = static _ => { };
    public Action<IDisposable> OnDisposableDrained { get; set; } = static _ => { };
}
