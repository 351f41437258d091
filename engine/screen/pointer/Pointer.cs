using System.Numerics;

namespace Engine;

/// <summary>
/// The one finger, or the mouse: turns what the device reports into calls to the objects below it.
/// Handlers get it to ask where it is.
/// </summary>
public sealed class Pointer
{
    /// <summary>How far a finger trembles, in canvas units, before it counts as dragging.</summary>
    public const float DragThreshold = 10;

    readonly World world;
    readonly HitTest hits;
    // the innermost first
    readonly List<Node> entered = [];
    Node? tapped;
    Vector3 scaleWhenPressed;
    long pressedFrame = -1;
    double pressedTime = double.MinValue;
    Unread? unread;

    internal Pointer(World world)
    {
        this.world = world;
        hits = new HitTest(world);
    }

    /// <summary>In pixels of the told screen, from its lower left corner.</summary>
    public Vector2 At { get; private set; }

    /// <summary>Where it was pressed last.</summary>
    public Vector2 PressedAt { get; private set; }

    /// <summary>How far it has come since the event before.</summary>
    public Vector2 Step { get; private set; }

    /// <summary>How many notches the wheel turned last; upwards and to the right are positive.</summary>
    public Vector2 Wheel { get; private set; }

    public bool IsDown { get; private set; }

    public bool WentDown => pressedFrame == world.Frame;

    /// <summary>The object in front below it, with or without handlers.</summary>
    public Node? Over { get; private set; }

    /// <summary>The object that was told of the press and will be told of the release.</summary>
    public Node? Pressed { get; private set; }

    /// <summary>The object that is being dragged, or would be.</summary>
    public Node? Dragged { get; private set; }

    public bool IsDragging { get; private set; }

    /// <summary>Where it points on an object, in the object's own coordinates.</summary>
    public Vector2 On(Node node) => hits.On(node, At) ?? Vector2.Zero;

    /// <summary>A tap made by code: tells the object's own handlers, whatever covers it.</summary>
    public void Tap(Node node) => node.Tell<ITapHandler, Pointer>(static (handler, pointer) => handler.OnPointerClick(pointer), this);

    /// <summary>An object is about to show something else. A press on it, or on what it holds, was not meant for that.</summary>
    internal void Forget(Node node)
    {
        if (Contains(node, Pressed)) LetGo();
        if (Contains(node, tapped)) tapped = null;
    }

    internal void Handle(InputEvent input)
    {
        switch (input)
        {
            case PointerPressed press:
                Move(press.At);
                Lose();
                if (!IsTooSoon(Over, At)) Press();
                break;
            case PointerMoved move:
                Move(move.At);
                break;
            case PointerReleased release:
                Move(release.At);
                if (IsDown) Release();
                break;
            case WheelTurned wheel:
                Move(wheel.At);
                Wheel = wheel.Notches;
                Over?.NearestWith<IScrollHandler>()?.Tell<IScrollHandler, Pointer>(static (handler, pointer) =>
                    handler.OnScroll(pointer), this);
                break;
        }
    }

    void Press()
    {
        IsDown = true;
        PressedAt = At;
        (pressedFrame, pressedTime) = (world.Frame, world.Now);
        tapped = Over?.NearestWith<ITapHandler>();
        Dragged = Over?.NearestWith<IDragHandler>();
        Pressed = Over?.NearestWith<IPressHandler>() ?? tapped;
        scaleWhenPressed = Pressed?.Scale ?? Vector3.One;
        Pressed?.Tell<IPressHandler, Pointer>(static (handler, pointer) => handler.OnPointerDown(pointer), this);
    }

    /// <summary>The release won't come, or never came: the window has lost the mouse. Nothing is tapped by that.</summary>
    internal void Lose()
    {
        if (!IsDown) return;
        tapped = null;
        Release();
    }

    void Release()
    {
        IsDown = false;
        var released = tapped;
        LetGo();
        if (released != null && released == Over?.NearestWith<ITapHandler>()) Tap(released);
        EndDrag();
    }

    /// <summary>Something has come to the front of what the finger was about: it drags nothing more until it is pressed again.</summary>
    public void Interrupt(Node front)
    {
        unread = new Unread(front, PressedAt, pressedTime);
        EndDrag();
    }

    /// <summary>Whether a press there would be the second half of a double click, which doesn't count.</summary>
    internal bool IsTooSoon(Node? over, Vector2 at) => unread?.IsHit(over, at) == true;

    void EndDrag()
    {
        var dragged = IsDragging ? Dragged : null;
        (IsDragging, Dragged) = (false, null);
        dragged?.Tell<IDragHandler, Pointer>(static (handler, pointer) => handler.OnEndDrag(pointer), this);
    }

    /// <summary>The pressed object hears of its release, once.</summary>
    void LetGo()
    {
        var pressed = Pressed;
        (Pressed, tapped) = (null, null);
        pressed?.Tell<IReleaseHandler, Pointer>(static (handler, pointer) => handler.OnPointerUp(pointer), this);
    }

    void Move(Vector2 at)
    {
        (Step, At) = (at - At, at);
        Hover(Find());
        if (!IsDown || Dragged == null || Step == Vector2.Zero) return;
        if (!IsDragging)
        {
            var threshold = DragThreshold * world.ScreenSize.X / Canvas.Width;
            if (Vector2.Distance(At, PressedAt) < threshold) return;
            IsDragging = true;
            // a button in a list gives the finger up to the list
            if (Pressed != Dragged) LetGo();
            tapped = null;
            // takes hold where the drag began to count: in a long frame the finger has come much further
            At = PressedAt + Vector2.Normalize(at - PressedAt) * threshold;
            Dragged?.Tell<IDragHandler, Pointer>(static (handler, pointer) => handler.OnBeginDrag(pointer), this);
            At = at;
        }
        Dragged?.Tell<IDragHandler, Pointer>(static (handler, pointer) => handler.OnDrag(pointer), this);
    }

    /// <summary>A button that shrinks under the finger still counts with the size it had, or it would slip away at its edge.</summary>
    Node? Find()
    {
        if (!Pressed.IsAlive() || Pressed.Scale == scaleWhenPressed) return hits.Find(At);
        var scale = Pressed.Scale;
        Pressed.Scale = scaleWhenPressed;
        var found = hits.Find(At);
        Pressed.Scale = scale;
        return found;
    }

    void Hover(Node? over)
    {
        if (over == Over) return;
        Over = over;
        for (var i = 0; i < entered.Count;)
        {
            var left = entered[i];
            if (Contains(left, over))
            {
                i++;
                continue;
            }
            entered.RemoveAt(i);
            left.Tell<IExitHandler, Pointer>(static (handler, pointer) => handler.OnPointerExit(pointer), this);
        }
        var inner = 0;
        for (var node = over; node != null; node = node.Parent)
        {
            if (entered.Contains(node)) break;
            entered.Insert(inner++, node);
            node.Tell<IEnterHandler, Pointer>(static (handler, pointer) => handler.OnPointerEnter(pointer), this);
        }
    }

    internal static bool Contains(Node outer, Node? node)
    {
        while (node != null && node != outer) node = node.Parent;
        return node != null;
    }
}
