using System.Numerics;
using Engine;

namespace Duzoru.View.Common;

/// <summary>
/// A row of covers that is dragged sideways and comes to rest with one in the middle, largest and in front. An endless one
/// goes round, with a few covers that are filled anew as they come in from the side. Derive from it for another shape.
/// </summary>
public class CoverFlow : Component, IDragHandler
{
    /// <summary>How far a flick carries, as the time for which its speed would last.</summary>
    const float Carry = 0.22f;

    /// <summary>A finger that leaves more slowly, in units a second, has let the row rest.</summary>
    const float Still = 5;

    readonly List<(Node Node, int Index)> covers = [];
    Action<Node, int>? fill;
    Tween? glide;
    float middle, grabbedAt, speed, middleBefore;
    bool isDragged;

    /// <summary>From one cover to the next.</summary>
    [Authored(Optional = true)] protected float pitch = 165;

    /// <summary>At this distance from the middle and beyond, covers have <see cref="farScale"/> and <see cref="farColor"/>.</summary>
    [Authored(Optional = true)] protected float reach = 250;

    [Authored(Optional = true)] protected float farScale = 0.65f;
    [Authored(Optional = true)] protected Color farColor = new(0.5f, 0.5f, 0.5f, 1);
    [Authored(Optional = true)] protected float glideSeconds = 0.5f;
    [Authored(Optional = true)] protected bool inertia;

    /// <summary>How many covers an endless row has; 0 for a row with two ends.</summary>
    [Authored(Optional = true)] protected int endlessCovers;

    public int Count { get; private set; }

    /// <summary>The entry in front.</summary>
    public int Current => EntryOf((int)MathF.Round(middle));

    public Node? Front { get; private set; }
    public IEnumerable<Node> Covers => covers.Select(static cover => cover.Node);

    public Calls DragBegun { get; } = new();

    /// <summary>Another cover has come to the front; hands on its entry.</summary>
    public Calls<int> FrontChanged { get; } = new();

    public Calls<int> Stopped { get; } = new();

    bool IsEndless => endlessCovers > 0;

    /// <param name="fillCover">Puts an entry on a cover, which may have shown another.</param>
    public void Show(Node template, int count, Action<Node, int> fillCover, int first = 0)
    {
        StopMove();
        foreach (var cover in covers) cover.Node.DestroyNow();
        covers.Clear();
        for (var i = 0; i < (IsEndless && count > 0 ? endlessCovers : count); i++) covers.Add((template.Copy(Node), int.MinValue));
        Begin(count, fillCover, first);
    }

    /// <summary>For a row with two ends whose covers somebody else has made: its children, in their order.</summary>
    protected void ShowChildren(Action<Node, int> fillCover, int first)
    {
        covers.Clear();
        covers.AddRange(Node.Children.Select(static child => (child, int.MinValue)));
        Begin(covers.Count, fillCover, first);
    }

    /// <summary>Glides on by so many covers, to the left for less than 0.</summary>
    public void Step(int by) => GlideTo(MathF.Round(middle) + by);

    /// <summary>Leaves the row where it is now.</summary>
    public void StopMove() => glide?.Stop();

    /// <summary>Ends a glide at once, with the cover in the middle that is in front.</summary>
    public void Settle()
    {
        if (glide is not { Ended: false }) return;
        StopMove();
        Place(MathF.Round(middle));
        Stopped.Invoke(Current, this);
    }

    public virtual void OnBeginDrag(Pointer pointer)
    {
        StopMove();
        isDragged = true;
        grabbedAt = middle + pointer.On(Node).X / pitch;
        middleBefore = middle;
        speed = 0;
        DragBegun.Invoke(this);
    }

    public virtual void OnDrag(Pointer pointer) => Place(Within(grabbedAt - pointer.On(Node).X / pitch));

    public virtual void OnEndDrag(Pointer pointer)
    {
        isDragged = false;
        GlideTo(inertia ? Carried() : MathF.Round(middle));
    }

    protected override void OnFrame()
    {
        if (!isDragged || World.Delta <= 0) return;
        // smoothed, since fingers and frames are uneven
        speed = float.Lerp(speed, (middle - middleBefore) / World.Delta, 0.4f);
        middleBefore = middle;
    }

    /// <param name="x">How far the cover is from the middle; less than 0 on the left.</param>
    protected virtual void Shape(Node cover, float x)
    {
        var far = MathF.Min(MathF.Abs(x) / reach, 1);
        cover.Scale = new Vector3(float.Lerp(1, farScale, far));
        cover.Get<Image>()?.Color = Color.Lerp(Color.White, farColor, far);
    }

    /// <param name="goal">The entry that shall lie in the middle.</param>
    public void GlideTo(float goal)
    {
        StopMove();
        glide = Tween.Value(middle, Within(goal), glideSeconds, Place).Ease(Ease.OutCubic).On(this)
            .OnComplete(() => Stopped.Invoke(Current, this));
    }

    /// <summary>However short a flick is, it takes the next cover in its direction.</summary>
    float Carried()
    {
        var nearest = MathF.Round(middle + speed * Carry);
        if (MathF.Abs(speed * pitch) < Still) return nearest;
        return speed > 0 ? MathF.Max(nearest, MathF.Ceiling(middle)) : MathF.Min(nearest, MathF.Floor(middle));
    }

    /// <summary>Places one cover, so far from the middle.</summary>
    public void Drag(float x, Node card)
    {
        card.Area!.AnchoredPosition = card.Area.AnchoredPosition with { X = x };
        Shape(card, x);
    }

    void Begin(int count, Action<Node, int> fillCover, int first)
    {
        Count = count;
        fill = fillCover;
        Front = null;
        Place(Within(first));
    }

    void Place(float at)
    {
        middle = at;
        if (covers.Count == 0) return;
        for (var slot = 0; slot < covers.Count; slot++)
        {
            var (node, shown) = covers[slot];
            // of all the places that a cover serves on an endless row, it takes the nearest
            var index = IsEndless ? slot + covers.Count * (int)MathF.Round((middle - slot) / covers.Count) : slot;
            covers[slot] = (node, index);
            if (index != shown) fill!(node, EntryOf(index));
            Drag((index - middle) * pitch, node);
        }
        Order();
    }

    /// <summary>The nearer a cover is to the middle, the farther in front it lies.</summary>
    public void Order()
    {
        var nearest = covers.MinBy(cover => MathF.Abs(cover.Index - middle));
        if (nearest.Node == Front) return;
        foreach (var cover in covers.OrderByDescending(cover => Math.Abs(cover.Index - nearest.Index))) cover.Node.MoveToFront();
        Front = nearest.Node;
        FrontChanged.Invoke(EntryOf(nearest.Index), this);
    }

    float Within(float at) => IsEndless ? at : Math.Clamp(at, 0, Math.Max(Count - 1, 0));

    int EntryOf(int index) => Count == 0 ? 0 : (index % Count + Count) % Count;
}
