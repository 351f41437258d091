using System.Numerics;

namespace Engine;

/// <summary>
/// A rectangle on a canvas. Its edges hang on two anchors, given as parts (0 to 1) of the parent's rectangle;
/// <see cref="SizeDelta"/> is what it has beyond the distance of the anchors, and <see cref="AnchoredPosition"/>
/// is where its pivot lies from the anchors' own pivot point.
/// </summary>
public sealed class Area(Node node)
{
    Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f), sizeDelta, anchoredPosition;

    public Node Node { get; } = node;

    public Vector2 AnchorMin { get => anchorMin; set { anchorMin = value; SizeChanged(); } }
    public Vector2 AnchorMax { get => anchorMax; set { anchorMax = value; SizeChanged(); } }
    public Vector2 Pivot { get => pivot; set { pivot = value; Node.PlaceChanged(); } }
    public Vector2 SizeDelta { get => sizeDelta; set { sizeDelta = value; SizeChanged(); } }
    public Vector2 AnchoredPosition { get => anchoredPosition; set { anchoredPosition = value; Node.PlaceChanged(); } }

    public Vector2 Size
    {
        get => ParentRect.Size * (anchorMax - anchorMin) + sizeDelta;
        set => SizeDelta = value - ParentRect.Size * (anchorMax - anchorMin);
    }

    /// <summary>In the object's own coordinates, whose origin is the pivot.</summary>
    public Rect Rect
    {
        get
        {
            var size = Size;
            return new Rect(-pivot.X * size.X, -pivot.Y * size.Y, size.X, size.Y);
        }
    }

    /// <summary>How far its lower left corner lies from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>How far its upper right corner lies from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set => SetOffsets(OffsetMin, value);
    }

    Rect ParentRect => Node.Parent?.Area?.Rect ?? default;

    void SetOffsets(Vector2 min, Vector2 max)
    {
        sizeDelta = max - min;
        anchoredPosition = min + sizeDelta * pivot;
        SizeChanged();
    }

    void SizeChanged()
    {
        Node.PlaceChanged();
        Node.LayoutChanged();
    }

    internal void Resolve(ref Vector3 position)
    {
        var point = AnchorPoint + anchoredPosition;
        position.X = point.X;
        position.Y = point.Y;
    }

    internal void MoveTo(Vector2 position) => anchoredPosition = position - AnchorPoint;

    Vector2 AnchorPoint
    {
        get
        {
            var parent = ParentRect;
            return parent.Min + parent.Size * (anchorMin + (anchorMax - anchorMin) * pivot);
        }
    }

    internal void CopyFrom(Area other)
    {
        anchorMin = other.anchorMin;
        anchorMax = other.anchorMax;
        pivot = other.pivot;
        sizeDelta = other.sizeDelta;
        anchoredPosition = other.anchoredPosition;
    }
}
