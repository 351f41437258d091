using System.Numerics;

namespace Engine;

/// <summary>
/// Lets the player move a content about behind a window. The window is what the content stands in; give it a
/// <see cref="Clip"/>. Games derive from it what moves in its own way.
/// </summary>
public class ScrollView : Component, IDragHandler, IScrollHandler
{
    /// <summary>How far a notch of the wheel goes, in canvas units.</summary>
    const float WheelStep = 120;

    readonly Coasting coasting = new();
    Vector2 grabbed, contentWhenGrabbed, lastPlace, wheelLeft;
    bool wasMoving;

    [Authored] public Node Content { get; protected set; } = null!;

    [Authored(Optional = true)] public bool Horizontal { get; set; }
    [Authored(Optional = true)] public bool Vertical { get; set; } = true;

    /// <summary>Goes on by itself when it's let go.</summary>
    [Authored(Optional = true)] public bool Inertia { get; set; } = true;

    /// <summary>Can be pulled beyond its ends, and springs back.</summary>
    [Authored(Optional = true)] public bool Elastic { get; set; } = true;

    /// <summary>Has no ends: for contents that bring on new objects wherever they are moved.</summary>
    [Authored(Optional = true)] public bool Endless { get; set; }

    [Authored(Optional = true)] protected ScrollBar? verticalBar, horizontalBar;

    /// <summary>The content moved; hands on its <see cref="Position"/>.</summary>
    [Authored(Optional = true)] public Calls<Vector2> OnMove { get; private set; } = new();

    /// <summary>True when the content starts to move or is taken hold of, false when it has come to rest.</summary>
    [Authored(Optional = true)] public Calls<bool> OnMoving { get; private set; } = new();

    public bool IsDragged { get; private set; }

    /// <summary>Canvas units a second.</summary>
    public Vector2 Velocity { get => coasting.Velocity; set => coasting.Velocity = value; }

    protected Area Window => Content.Parent!.Area!;

    /// <summary>
    /// The part of the content that is seen: 0 at the left and the bottom, 1 at the right and the top. From beyond these it springs back.
    /// A content that has room enough stays at the upper left.
    /// </summary>
    public Vector2 Position
    {
        get
        {
            var (place, hidden) = (Place, Hidden);
            return new Vector2(Part(0), Part(1));

            float Part(int axis) => hidden[axis] > 0 ? (Window.Rect.Min[axis] - place.Min[axis]) / hidden[axis] : axis;
        }
        set
        {
            BringUpToDate();
            var hidden = Hidden;
            if (hidden.X <= 0) value.X = 0;
            if (hidden.Y <= 0) value.Y = 1;
            Move(Placeable(Window.Rect.Min - hidden * value - Place.Min));
            coasting.Velocity = wheelLeft = Vector2.Zero;
        }
    }

    /// <summary>The content's rectangle in the window's coordinates.</summary>
    protected Rect Place
    {
        get
        {
            var (rect, scale) = (Content.Area!.Rect, Content.Scale);
            var x = Content.Position.X + rect.X * scale.X;
            var y = Content.Position.Y + rect.Y * scale.Y;
            return new Rect(x, y, rect.Width * scale.X, rect.Height * scale.Y);
        }
    }

    Vector2 Hidden => Place.Size - Window.Rect.Size;

    public virtual void OnBeginDrag(Pointer pointer)
    {
        IsDragged = true;
        grabbed = pointer.On(Window.Node);
        contentWhenGrabbed = Content.Area!.AnchoredPosition;
        coasting.Velocity = wheelLeft = Vector2.Zero;
    }

    public virtual void OnDrag(Pointer pointer)
    {
        if (!IsDragged) return;
        var step = Allowed(contentWhenGrabbed + pointer.On(Window.Node) - grabbed - Content.Area!.AnchoredPosition);
        var beyond = Beyond(step);
        Move(step - beyond + (Elastic ? Coasting.Stretch(beyond, Window.Rect.Size) : Vector2.Zero));
    }

    public virtual void OnEndDrag(Pointer pointer)
    {
        IsDragged = false;
        // a quick flick may begin and end within one frame
        if (Content.Area!.AnchoredPosition != lastPlace) coasting.Watch(Content.Area.AnchoredPosition - lastPlace, World.Delta);
        if (!Inertia) coasting.Velocity = Vector2.Zero;
    }

    public virtual void OnScroll(Pointer pointer)
    {
        // a wheel without a second axis also turns lists that lie on their side
        var notches = Horizontal && !Vertical && pointer.Wheel.X == 0 ? new Vector2(-pointer.Wheel.Y, 0) : pointer.Wheel;
        wheelLeft -= Allowed(notches * WheelStep);
        coasting.Velocity = Vector2.Zero;
    }

    protected internal override void OnEnabled()
    {
        verticalBar?.Follow(this, 1);
        horizontalBar?.Follow(this, 0);
    }

    protected internal override void OnDisabled()
    {
        IsDragged = false;
        coasting.Velocity = wheelLeft = Vector2.Zero;
    }

    protected internal override void OnLateFrame()
    {
        BringUpToDate();
        var at = Content.Area!.AnchoredPosition;
        if (IsDragged) coasting.Watch(at - lastPlace, World.Delta);
        else if (wheelLeft != Vector2.Zero) TurnByWheel();
        else Move(Allowed(coasting.Step(-Beyond(Vector2.Zero), World.Delta)));
        Report();
    }

    void TurnByWheel()
    {
        var step = Vector2.Abs(wheelLeft) is { X: < 1, Y: < 1 } ? wheelLeft : wheelLeft * (1 - MathF.Exp(-18 * World.Delta));
        wheelLeft -= step;
        var beyond = Beyond(step);
        if (beyond != Vector2.Zero) wheelLeft = Vector2.Zero;
        Move(step - beyond);
    }

    void Report()
    {
        var at = Content.Area!.AnchoredPosition;
        var moved = at != lastPlace;
        lastPlace = at;
        verticalBar?.Refresh();
        horizontalBar?.Refresh();
        if (moved && !OnMove.IsEmpty) OnMove.Invoke(Position, this);
        if (wasMoving == (moved || IsDragged)) return;
        wasMoving = !wasMoving;
        OnMoving.Invoke(wasMoving, this);
    }

    /// <summary>How much of the content a bar should show as seen.</summary>
    public float Seen(int axis) => Place.Size[axis] is > 0 and var length ? MathF.Min(Window.Rect.Size[axis] / length, 1) : 1;

    void Move(Vector2 by)
    {
        if (by != Vector2.Zero) Content.Area!.AnchoredPosition += by;
    }

    /// <summary>What is left of a step that code asks for: as for a finger, unless a kind of view knows better.</summary>
    protected virtual Vector2 Placeable(Vector2 step) => Allowed(step);

    Vector2 Allowed(Vector2 step) => new(Horizontal ? step.X : 0, Vertical ? step.Y : 0);

    /// <summary>How far the content would lie beyond its ends after such a step. A short one belongs to the upper left.</summary>
    Vector2 Beyond(Vector2 step)
    {
        if (Endless) return Vector2.Zero;
        var (window, place) = (Window.Rect, Place);
        var (min, max) = (place.Min + step - window.Min, place.Max + step - window.Max);
        return Allowed(new Vector2(
            min.X > 0 || place.Width <= window.Width ? min.X : MathF.Min(max.X, 0),
            max.Y < 0 || place.Height <= window.Height ? max.Y : MathF.Max(min.Y, 0)));
    }

    /// <summary>Rows that came just now count, also while the list isn't shown yet.</summary>
    void BringUpToDate()
    {
        if (IsRunning) World.LayOutNow();
        else Node.LayOut();
    }
}
