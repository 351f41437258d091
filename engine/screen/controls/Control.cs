namespace Engine;

/// <summary>Something to operate: a button, a switch, a slider.</summary>
public abstract class Control : Component
{
    bool interactable = true;
    Sprite? usual;

    /// <summary>Takes the place of the object's own picture while it can't be operated.</summary>
    [Authored(Optional = true)] Sprite? disabled;

    /// <summary>How clearly all of it shows then, by the group beside it.</summary>
    [Authored(Optional = true)] float disabledAlpha = 1;

    [Authored(Optional = true)]
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            Refresh();
        }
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
    protected internal virtual void Refresh()
    {
        if (disabledAlpha < 1 && IsRunning && Get<Group>() is { } group) group.Alpha = IsInteractable ? 1 : disabledAlpha;
        if (disabled == null || !IsRunning || Get<Image>() is not { } image) return;
        var isOff = image.Sprite == disabled;
        if (isOff != IsInteractable) return;
        if (!isOff) usual = image.Sprite;
        image.Sprite = isOff ? usual : disabled;
    }

    protected internal override void OnEnabled() => Refresh();
}
