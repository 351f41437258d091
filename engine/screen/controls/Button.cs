using System.Numerics;

namespace Engine;

/// <summary>Calls what is bound to it when it's tapped.</summary>
public sealed class Button : Control, ITapHandler, IPressHandler, IReleaseHandler
{
    const float ShrinkTime = 0.1f;

    // taken off, not multiplied: large buttons shrink by as much as small ones
    const float ShrinkBy = 0.1f;

    Vector3? size;
    Tween? shrinking;

    [Authored(Optional = true)] public Calls OnClick { get; private set; } = new();

    /// <summary>Gets smaller under the finger, also while it's switched off.</summary>
    [Authored(Optional = true)] public bool Shrinks { get; set; } = true;

    public void OnPointerClick(Pointer pointer)
    {
        if (IsInteractable) OnClick.Invoke(this);
    }

    public void OnPointerDown(Pointer pointer)
    {
        // the size of the first press: a later one may come while it still grows back
        size ??= Node.Scale;
        if (Shrinks) ScaleTo(size.Value - new Vector3(ShrinkBy));
    }

    public void OnPointerUp(Pointer pointer)
    {
        if (Shrinks) ScaleTo(size ?? Vector3.One);
    }

    protected internal override void OnDisabled()
    {
        // hidden under the finger, it would come back small
        if (shrinking == null || size is not { } full) return;
        shrinking.Stop();
        shrinking = null;
        Node.Scale = full;
    }

    void ScaleTo(Vector3 scale)
    {
        shrinking?.Stop();
        shrinking = Node.ScaleTo(scale, ShrinkTime);
    }
}
