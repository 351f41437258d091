using System.Numerics;

namespace Engine;

/// <summary>Shows which part of a content is seen, and moves it. Upright ones count from the bottom.</summary>
public sealed class ScrollBar : Control, IPressHandler, IDragHandler
{
    const float ShortestKnob = 48;

    ScrollView? view;
    int axis = 1;
    float value = 1;
    bool? needed;
    Vector2 grabbed;

    /// <summary>Stands directly in the bar's own rectangle.</summary>
    [Authored] Node knob = null!;

    /// <summary>0 at the bottom or the left, 1 at the top or the right; values beyond are set to these.</summary>
    public float Value
    {
        get => view != null ? Math.Clamp(view.Position[axis], 0, 1) : value;
        set
        {
            this.value = Math.Clamp(value, 0, 1);
            if (view == null) return;
            var position = view.Position;
            position[axis] = this.value;
            view.Position = position;
            Refresh();
        }
    }

    internal void Follow(ScrollView moved, int along)
    {
        (view, axis) = (moved, along);
        Refresh();
    }

    protected internal override void Refresh()
    {
        base.Refresh();
        if (view == null) return;
        var seen = view.Seen(axis);
        // only when that changes, since screens also show and hide their bars themselves
        if (needed != seen < 0.999f) Node.Active = (needed = seen < 0.999f).Value;
        var length = Node.Area!.Size[axis];
        var part = length > 0 ? Math.Clamp(MathF.Max(seen, ShortestKnob / length), 0, 1) : 1;
        var start = (1 - part) * Value;
        var (min, max) = (knob.Area!.AnchorMin, knob.Area.AnchorMax);
        (min[axis], max[axis]) = (start, start + part);
        Measuring.Put(knob.Area, min, max, knob.Area.SizeDelta, knob.Area.AnchoredPosition);
    }

    public void OnPointerDown(Pointer pointer)
    {
        var on = pointer.On(Node);
        // beside the knob, its middle jumps there
        if (!KnobRect.Contains(on)) MoveTo(on - KnobRect.Size / 2);
        grabbed = on - KnobRect.Min;
    }

    public void OnBeginDrag(Pointer pointer) { }
    public void OnDrag(Pointer pointer) => MoveTo(pointer.On(Node) - grabbed);
    public void OnEndDrag(Pointer pointer) { }

    Rect KnobRect
    {
        get
        {
            var rect = knob.Area!.Rect;
            return rect with { X = rect.X + knob.Position.X, Y = rect.Y + knob.Position.Y };
        }
    }

    void MoveTo(Vector2 corner)
    {
        var room = Node.Area!.Rect.Size[axis] - KnobRect.Size[axis];
        if (IsInteractable && room > 0) Value = (corner[axis] - Node.Area.Rect.Min[axis]) / room;
    }
}
