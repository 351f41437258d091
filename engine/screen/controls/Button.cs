namespace Engine;

public sealed class Button : Control, ITapHandler
{
    [Authored(Optional = true)] public Calls OnClick { get; private set; } = new();

    public void OnPointerClick(Pointer pointer)
    {
        if (IsInteractable) OnClick.Invoke(this);
    }
}
