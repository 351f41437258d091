namespace Engine;

/// <summary>Shows one choice, and all of them in a list when it's tapped.</summary>
public sealed class DropDown : Control, ITapHandler
{
    int value;
    Node? opened;

    [Authored] Text label = null!;

    /// <summary>A hidden scroll view with one toggle in it, which is copied for each choice.</summary>
    [Authored] ScrollView list = null!;

    [Authored(Optional = true)] public List<string> Options { get; private set; } = [];

    /// <summary>Another choice was made, by the player or by code.</summary>
    [Authored(Optional = true)] public Calls<int> OnChange { get; private set; } = new();

    public bool IsOpen => opened.IsAlive();

    /// <summary>The number of the choice, from 0.</summary>
    [Authored(Optional = true)]
    public int Value
    {
        get => value;
        set
        {
            // in a file, the choice may stand before the options
            var next = Node is { InWorld: true } ? Math.Clamp(value, 0, Math.Max(Options.Count - 1, 0)) : value;
            var changed = this.value != next;
            this.value = next;
            Refresh();
            if (changed && Node is { InWorld: true }) OnChange.Invoke(next, this);
        }
    }

    public void SetOptions(IEnumerable<string> options)
    {
        Options = [.. options];
        Close();
        Value = value;
    }

    public void OnPointerClick(Pointer pointer)
    {
        if (IsInteractable && !IsOpen) opened = DropDownList.Open(this, list, Options, value);
    }

    public void Close()
    {
        if (opened.IsAlive()) opened.Destroy();
        opened = null;
    }

    internal void Choose(int index)
    {
        Close();
        Value = index;
    }

    protected internal override void Refresh()
    {
        base.Refresh();
        if (label != null) label.Content = value < Options.Count ? Options[value] : "";
    }

    protected internal override void OnDisabled() => Close();
}
