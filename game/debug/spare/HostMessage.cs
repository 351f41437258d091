using Engine;

namespace Zephan.DebugUtilities;

public interface IHostSelectedHandler
{
    void OnHostSelected(Node host);
}

/// <summary>Marks the object that a host's row reports to. It listens to nothing itself: the title has its own selection.</summary>
public sealed class HostSelectorController : Component;

public sealed class HostMessage : Component
{
    [Authored(Optional = true)] public Node? HostSelectorController { get; set; }

    public void OnHostClicked() => HostSelectorController?.Tell<IHostSelectedHandler>(handler => handler.OnHostSelected(Node));
}
