namespace Engine;

/// <summary>A value that the player pulls along a rail. Switched off, it serves as a gauge.</summary>
public sealed class Slider : Control, IPressHandler, IReleaseHandler, IDragHandler
{
    float min, max = 1, value;
    bool whole;

    /// <summary>Covers the rail up to the value; stands directly in the rail's rectangle, as the knob does.</summary>
    [Authored(Optional = true)] Node? fill;

    [Authored(Optional = true)] Node? knob;

    [Authored(Optional = true)] public float Min { get => min; set { min = value; Value = this.value; } }
    [Authored(Optional = true)] public float Max { get => max; set { max = value; Value = this.value; } }

    /// <summary>Rests only on whole numbers.</summary>
    [Authored(Optional = true)] public bool Whole { get => whole; set { whole = value; Value = this.value; } }

    /// <summary>It has another value, by the player or by code.</summary>
    [Authored(Optional = true)] public Calls<float> OnChange { get; private set; } = new();

    /// <summary>The player has let it go.</summary>
    [Authored(Optional = true)] public Calls<float> OnRelease { get; private set; } = new();

    [Authored(Optional = true)]
    public float Value
    {
        get => value;
        set
        {
            // in a file, the value may stand before its limits
            var next = Node is { InWorld: true } ? Math.Clamp(whole ? MathF.Round(value) : value, min, MathF.Max(min, max)) : value;
            var changed = this.value != next;
            this.value = next;
            Refresh();
            if (changed && Node is { InWorld: true }) OnChange.Invoke(next, this);
        }
    }

    /// <summary>How far along its way it is, 0 to 1.</summary>
    float Part => max > min ? (value - min) / (max - min) : 0;

    /// <summary>The knob stays within the rail, so its middle can't reach the ends.</summary>
    float Inset => knob?.Area is { } area ? area.Size.X / 2 : 0;

    public void OnPointerDown(Pointer pointer) => MoveTo(pointer);

    public void OnPointerUp(Pointer pointer)
    {
        if (IsInteractable) OnRelease.Invoke(value, this);
    }

    public void OnBeginDrag(Pointer pointer) { }
    public void OnDrag(Pointer pointer) => MoveTo(pointer);
    public void OnEndDrag(Pointer pointer) { }

    void MoveTo(Pointer pointer)
    {
        var rail = Node.Area!.Rect.Grow(-Inset);
        if (IsInteractable && rail.Width > 0) Value = min + (max - min) * Math.Clamp((pointer.On(Node).X - rail.X) / rail.Width, 0, 1);
    }

    protected internal override void Refresh()
    {
        base.Refresh();
        if (Node?.Area is not { Size.X: > 0 and var width }) return;
        var middle = (Inset + (width - Inset * 2) * Part) / width;
        if (knob?.Area is { } at) Anchor(at, middle, middle);
        if (fill?.Area is not { } bar) return;
        fill.Active = Part > 0;
        // its round ends need some length, or it would be pinched
        var least = MathF.Min(bar.Size.Y / width, 1);
        Anchor(bar, 0, knob != null ? middle : least + (1 - least) * Part);
    }

    protected internal override void OnCreated() => Value = value;

    protected internal override void OnResized() => Refresh();

    static void Anchor(Area area, float min, float max) =>
        Measuring.Put(area, area.AnchorMin with { X = min }, area.AnchorMax with { X = max }, area.SizeDelta, area.AnchoredPosition);
}
