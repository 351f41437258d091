namespace Engine;

/// <summary>A switch that is on or off: a check box, a tab. Those below one <see cref="ToggleGroup"/> switch each other off.</summary>
public sealed class Toggle : Control, ITapHandler
{
    bool on;

    /// <summary>Shown while it's on: a tick, or the page of a tab.</summary>
    [Authored(Optional = true)] Node[] whileOn = [];

    [Authored(Optional = true)] Node[] whileOff = [];

    /// <summary>It was switched, by the player or by code.</summary>
    [Authored(Optional = true)] public Calls<bool> OnChange { get; private set; } = new();

    [Authored(Optional = true)]
    public bool On
    {
        get => on;
        set
        {
            if (on == value || !value && Node != null && IsRunning && Group is { } group && !group.MayGoOff(this)) return;
            on = value;
            Refresh();
            // not before it is part of a screen: a file sets how it starts
            if (Node is not { InWorld: true }) return;
            if (on) Group?.SwitchOffOthers(this);
            OnChange.Invoke(on, this);
        }
    }

    ToggleGroup? Group => Node.FindUp<ToggleGroup>();

    public void OnPointerClick(Pointer pointer)
    {
        if (IsInteractable) On = !On;
    }

    protected internal override void Refresh()
    {
        base.Refresh();
        foreach (var node in whileOn) node.Active = on;
        foreach (var node in whileOff) node.Active = !on;
    }
}
