namespace Engine;

/// <summary>Something to operate: a button, a switch, a slider. Greyed out while it can't be.</summary>
public abstract class Control : Component
{
    bool interactable = true;

    [Authored(Optional = true)]
    public bool Interactable
    {
        get => interactable;
        set { if (interactable != value) { interactable = value; Refresh(); } }
    }

    /// <summary>Switched on itself, and by all groups above it.</summary>
    public bool IsInteractable
    {
        get
        {
            if (!interactable || !IsRunning) return false;
            for (var node = Node; node != null; node = node.Parent)
                foreach (var component in node.ComponentList)
                    if (component is Group { Interactable: false, IsRunning: true }) return false;
            return true;
        }
    }

    /// <summary>Shows the state that it's in.</summary>
    protected internal virtual void Refresh() { }

    protected internal override void OnEnabled() => Refresh();
}
