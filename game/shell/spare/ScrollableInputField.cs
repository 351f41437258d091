using Engine;

/// <summary>A field within a list: a button over it takes the drags, and lets the field have the focus only after a tap.</summary>
public sealed class ScrollableInputField : Component
{
    [Authored] TextInput targetInputField = null!;
    [Authored] Button guardButton = null!;

    [Authored(Optional = true)] public Calls onFocus = new();

    protected override void OnStarted() => guardButton.OnClick.Add(() =>
    {
        targetInputField.Focus();
        onFocus.Invoke(this);
    });
}
