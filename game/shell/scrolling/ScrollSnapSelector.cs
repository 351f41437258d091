using System.Numerics;
using Engine;

namespace Duzoru.View.Common;

/// <summary>
/// A scroll view that only rests on whole pages. A flick turns one page, a slow drag ends on the nearest. Give it a new
/// count of pages with <see cref="HorizontalPages"/> and <see cref="UpdateParPage"/>.
/// </summary>
public sealed class ScrollSnapSelector : ScrollView
{
    public enum FlickType { None = 0, Left = 1, Right = 2, Top = 3, Bottom = 4 }

    public delegate void OnDragDelegate();
    public delegate void OnDragEndDelegate();
    public delegate void DragUpdateEndDelegate();

    const float FlickDistancePerSecond = 100;
    const float UsualSmooth = 10, AtOnce = 1000;

    /// <summary>As good as there, in parts of the whole way.</summary>
    const float Near = 0.009f;

    Vector2 targetPosition, startPos, touchStartPos;
    double startTime;
    float hPerPage, vPerPage;
    bool dragging, tmpHorizontal, tmpVertical;

    public ScrollSnapSelector() => Inertia = false;

    public int HIndex { get; set; }

    /// <summary>Counts from the bottom.</summary>
    public int VIndex { get; set; }

    /// <summary>Set it after changing an index by hand: the next frame takes that page as its target.</summary>
    [Authored(Optional = true)] public bool ForcePositionUpdate { get; set; }

    [Authored(Optional = true)] public int HorizontalPages { get; set; } = 3;
    [Authored(Optional = true)] public int VerticalPages { get; set; } = 3;

    /// <summary>How fast it glides.</summary>
    [Authored(Optional = true)] public float Smooth { get; set; } = UsualSmooth;

    /// <summary>How far the content follows the finger; 1 is just as far.</summary>
    [Authored(Optional = true)] float velocity = 1;

    public Action? onBeginDragDelegate { get; set; }
    public OnDragDelegate? onDragDelegate { get; set; }

    /// <summary>The page is chosen, and the content on its way there.</summary>
    public OnDragEndDelegate? onDragEndDelegate { get; set; }

    /// <summary>The content has come to rest.</summary>
    public DragUpdateEndDelegate? dragUpdateEndDelegate { get; set; }

    public void UpdateParPage()
    {
        hPerPage = PerPage(HorizontalPages);
        vPerPage = PerPage(VerticalPages);
        // the chosen page lies elsewhere among more or fewer pages
        ForcePositionUpdate = true;
    }

    public void InitScrollFlg() => (tmpHorizontal, tmpVertical) = (Horizontal, Vertical);
    public void SetScrollFlg() => (Horizontal, Vertical) = (tmpHorizontal, tmpVertical);

    /// <summary>Keeps fingers off until the end of the next drag or <see cref="SetScrollFlg"/>. A glide goes on.</summary>
    public void ScrollLock() => Horizontal = Vertical = false;

    /// <summary>Shows a page without gliding there, also one that the count of pages doesn't reach yet.</summary>
    public void SetHorizontalIndex(int index)
    {
        if (index == HIndex) return;
        (HIndex, Smooth) = (index, AtOnce);
        targetPosition = GetSnapPosition();
    }

    public Vector2 GetSnapPosition()
    {
        var now = Position;
        return new Vector2(
            GlidesHorizontally && HorizontalPages >= 1 ? Math.Clamp(HIndex * hPerPage, 0, 1) : now.X,
            GlidesVertically && VerticalPages >= 1 ? Math.Clamp(VIndex * vPerPage, 0, 1) : now.Y);
    }

    bool GlidesHorizontally => Horizontal || tmpHorizontal;
    bool GlidesVertically => Vertical || tmpVertical;

    protected override Vector2 Placeable(Vector2 step) => new(GlidesHorizontally ? step.X : 0, GlidesVertically ? step.Y : 0);

    /// <summary>Glides to a page; beyond the first and the last there is none.</summary>
    internal void GoTo(int horizontal, int vertical)
    {
        HIndex = Math.Clamp(horizontal, 0, Math.Max(HorizontalPages - 1, 0));
        VIndex = Math.Clamp(vertical, 0, Math.Max(VerticalPages - 1, 0));
        targetPosition = GetSnapPosition();
    }

    /// <summary>The same, so fast that the whole way takes this long.</summary>
    internal void GoTo(int horizontal, int vertical, float seconds)
    {
        Smooth = -MathF.Log(Near) / seconds;
        GoTo(horizontal, vertical);
    }

    public override void OnBeginDrag(Pointer pointer)
    {
        base.OnBeginDrag(pointer);
        dragging = true;
        startPos = Position;
        touchStartPos = pointer.At;
        startTime = World.Now;
        onBeginDragDelegate?.Invoke();
    }

    public override void OnDrag(Pointer pointer)
    {
        base.OnDrag(pointer);
        if (velocity != 1) Position += (Position - startPos) * (velocity - 1);
        onDragDelegate?.Invoke();
    }

    public override void OnEndDrag(Pointer pointer)
    {
        base.OnEndDrag(pointer);
        var (horizontal, vertical) = PageAfter(FlickOf(pointer.At - touchStartPos, (float)(World.Now - startTime)));
        GoTo(horizontal, vertical);
        dragging = false;
        onDragEndDelegate?.Invoke();
        SetScrollFlg();
    }

    /// <summary>Pages turn one by one: a wheel that moved the content would fight with its way back.</summary>
    public override void OnScroll(Pointer pointer) { }

    protected override void OnStarted()
    {
        UpdateParPage();
        InitScrollFlg();
        targetPosition = GetSnapPosition();
    }

    protected override void OnFrame()
    {
        if (ForcePositionUpdate) (targetPosition, ForcePositionUpdate) = (GetSnapPosition(), false);
        var now = Position;
        var target = new Vector2(GlidesHorizontally ? targetPosition.X : now.X, GlidesVertically ? targetPosition.Y : now.Y);
        if (dragging || IsSame(now, target)) return;
        var next = Vector2.Lerp(now, target, Math.Clamp(Smooth * World.Delta, 0, 1));
        var arrived = Vector2.Distance(next, target) < Near;
        Position = arrived ? target : next;
        if (!arrived) return;
        Smooth = UsualSmooth;
        dragUpdateEndDelegate?.Invoke();
    }

    FlickType FlickOf(Vector2 way, float seconds)
    {
        var least = FlickDistancePerSecond * seconds;
        if (Horizontal && HorizontalPages >= 1 && MathF.Abs(way.X) > least) return way.X < 0 ? FlickType.Left : FlickType.Right;
        if (Vertical && VerticalPages >= 1 && MathF.Abs(way.Y) > least) return way.Y < 0 ? FlickType.Bottom : FlickType.Top;
        return FlickType.None;
    }

    (int Horizontal, int Vertical) PageAfter(FlickType flick) => flick switch
    {
        FlickType.Left => (HIndex + 1, VIndex),
        FlickType.Right => (HIndex - 1, VIndex),
        FlickType.Top => (HIndex, VIndex - 1),
        FlickType.Bottom => (HIndex, VIndex + 1),
        _ => (Horizontal ? Nearest(Position.X, hPerPage) : HIndex, Vertical ? Nearest(Position.Y, vPerPage) : VIndex),
    };

    static float PerPage(int pages) => pages < 2 ? 0 : 1f / (pages - 1);
    static int Nearest(float position, float perPage) => perPage == 0 ? 0 : (int)MathF.Round(position / perPage);
    static bool IsSame(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < 1e-10f;
}
