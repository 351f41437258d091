namespace Zephan;

/// <summary>Where a tool that hunts leaks may listen. The framework's own operations and connections report nothing to it.</summary>
public sealed class DisposableHooks
{
    [Spare] public Action<IDisposable> OnDisposableCreated { get; set; } = static _ => { };
    [Spare] public Action<IDisposable> OnDisposableDisposed { get; set; } = static _ => { };
    [Spare] public Action<IDisposable> OnDisposableDrained { get; set; } = static _ => { };
}
