namespace Engine;

/// <summary>Fades all below it together, and can take it out of the player's reach.</summary>
public sealed class Group : Component
{
    float alpha = 1;
    bool catchesTaps = true;
    bool interactable = true;

    [Authored(Optional = true)]
    public float Alpha
    {
        get => alpha;
        set { if (alpha != value) { alpha = value; Node?.Rearrange(); } }
    }

    /// <summary>Off: buttons below are greyed out and can't be pressed.</summary>
    [Authored(Optional = true)]
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            RefreshControls();
        }
    }

    /// <summary>Off: taps go through to what lies behind.</summary>
    [Authored(Optional = true)]
    public bool CatchesTaps
    {
        get => catchesTaps;
        set { catchesTaps = value; Node?.Rearrange(); }
    }

    protected internal override void OnEnabled()
    {
        if (!interactable) RefreshControls();
    }

    protected internal override void OnDisabled() => OnEnabled();

    void RefreshControls()
    {
        if (Node is not { InWorld: true }) return;
        foreach (var control in Node.FindAllDown<Control>()) control.Refresh();
    }
}
