/*
 * Checks what lies over what and which camera sees it, by drawing small scenes and reading pixels
 * back. The helpers build canvases, panels and sprite figures that overlap in the middle of the
 * screen, and FrontToBack turns such a pile into a list of names. Two properties are kept apart
 * throughout: a node's Layer decides which cameras see it, while SortingLayer and Order decide its
 * place in the pile. Further tests cover clips, turned objects, the conversion of points and the
 * notice a component gets when it is seen.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tests;

public class OrderTests
{
    readonly TestWorld test = new();

    /// <summary>
    /// White, so that a tint comes out unchanged and FrontToBack can read it as a number.
    /// </summary>
    static readonly Texture white = White();

    static Texture White()
    {
        using var bitmap = new SKBitmap(100, 100);
        bitmap.Erase(SKColors.White);
        return Texture.Of("white", SKImage.FromBitmap(bitmap));
    }

    /// <summary>
    /// The node stays on the layer MainUI whatever sorting layer is asked for, so these canvases
    /// differ in their order and not in who sees them.
    /// </summary>
    Node Canvas(string layer, int order, Node? parent = null)
    {
        var node = new Node("Canvas") { Layer = Layers.Index("MainUI") };
        node.MakeArea();
        var canvas = node.Add<Canvas>();
        (canvas.SortingLayer, canvas.Order) = (Layers.Index(layer), order);
        if (parent != null) node.SetParent(parent);
        else test.Scene.Add(node);
        return node;
    }

    /// <summary>
    /// Centred and 200 wide, so panels of one canvas overlap at the pixel that FrontToBack reads.
    /// </summary>
    static Node Panel(Node parent, string name)
    {
        var node = parent.AddChild(name);
        node.Area!.Size = new Vector2(200);
        node.Add<Image>();
        return node;
    }

    Node Figure(Node? parent, string name, string layer, int order, string seenOn = "MainUI")
    {
        var node = new Node(name);
        var shown = node.Add<SpriteRenderer>();
        (shown.Sprite, shown.SortingLayer, shown.Order) = (new Sprite(white), Layers.Index(layer), order);
        if (parent != null) node.SetParent(parent);
        else test.Scene.Add(node);
        node.Layer = Layers.Index(seenOn);
        return node;
    }

    /// <summary>Takes away what lies on top in the middle of the screen, until nothing is left.</summary>
    string FrontToBack(params Node[] all)
    {
        var found = new List<string>();
        // Works on a copy of the list, but the nodes themselves are switched off one by one and
        // stay so afterwards.
        for (var left = all.ToList(); left.Count > 0;)
        {
            // Numbers start at 1 because 0 means that nothing was hit. They are given anew in each
            // round, as taking one away shifts the others.
            for (var i = 0; i < left.Count; i++) Paint(left[i], i + 1);
            test.World.Step(0);
            using var shot = test.Shot();
            // Red carries the number times 20: the third node gives 60, and 60 / 20 - 1 is index
            // 2. An empty pixel gives -1. As red ends at 255, this holds for up to twelve nodes.
            var top = shot.GetPixel(375, 667).Red / 20 - 1;
            if (top < 0) break;
            found.Add(left[top].Name);
            left[top].Active = false;
            left.RemoveAt(top);
        }
        return string.Join(' ', found);
    }

    /// <summary>
    /// Goes through the interface that images and sprite renderers share, so panels and figures can
    /// stand in one list.
    /// </summary>
    static void Paint(Node node, int number) => node.Get<IColored>()!.Color = new Color(number * 20 / 255f, 0, 0);

    [Fact]
    public void Panels_figures_and_cameras_lie_in_one_order()
    {
        var main = Canvas("MainUI", 0);
        var over = Canvas("MainUI", 1000);
        var popup = Canvas("PopupUI", 0);
        var (low, high) = (Panel(main, "low"), Panel(main, "high"));
        // A canvas inside another with an order of its own: its 700 lifts the panel above the
        // avatar's 500, though its parent has 0.
        var pinned = Panel(Canvas("MainUI", 700, main), "pinned");
        var label = Panel(over, "label");
        var window = Panel(popup, "window");
        // stands below the canvas, so that the canvas's camera draws it whatever its own layer
        var avatar = Figure(main, "avatar", "MainUI", 500, seenOn: "FrontSprite");
        avatar.Scale = new Vector3(100);
        // The sorting layer comes before the order, so even 9999 on Default stays below the
        // canvases.
        var back = Figure(null, "back", "Default", 9999);
        var far = test.Scene.Add("Far").Add<Camera>();
        (far.Depth, far.Mask) = (-1, 1u << Layers.Index("BackSprite"));
        // Takes from the main camera what the far one sees, so "behind" is drawn once. The far
        // camera's lower depth puts it under everything else, in spite of its sorting layer.
        test.World.CameraOf("MainUI")!.Mask = ~far.Mask;
        var behind = Figure(null, "behind", "SystemUI", 0, seenOn: "BackSprite");

        Assert.Equal("window label pinned avatar high low back behind",
            FrontToBack(low, high, pinned, label, window, avatar, back, behind));
    }

    [Fact]
    public void The_order_follows_what_changes()
    {
        var canvas = Canvas("MainUI", 0);
        var (a, b, c) = (Panel(canvas, "a"), Panel(canvas, "b"), Panel(canvas, "c"));
        test.World.Step(0);
        // Draws once in the old order, so that the changes below have to renew an order that was
        // already in use.
        test.Shot().Dispose();

        a.MoveToFront();
        // As a child of c, b is now drawn over it, which turns their old order round.
        b.SetParent(c);
        canvas.AddChild("hidden").Add<Group>().Alpha = 0;
        // Not in the list below: if it were drawn, it would lie over the middle and spoil the
        // reading.
        Panel(canvas.Find("hidden")!, "unseen");

        Assert.Equal("a b c", FrontToBack(a, b, c));
    }

    [Fact]
    public void Text_stands_among_the_figures_of_the_world()
    {
        var figure = Figure(null, "figure", "MainUI", 0);
        var name = new Node("name");
        name.MakeArea();
        // Text is measured in canvas units; a hundredth of that brings it to the size of the world
        // around the figure.
        name.Scale = new Vector3(0.01f);
        name.SetParent(figure);
        name.Layer = figure.Layer;
        var text = name.Add<Text>();
        (text.Content, text.Size, text.Align, text.Color, text.SortingLayer) =
            ("■■■", 60, TextAlign.Center, new Color(1, 0, 0), Layers.Index("MainUI"));
        test.World.Step(0);

        using var shot = test.Shot();
        // The figure is one world unit high, some 133 pixels, so row 620 is still within it but
        // above the text.
        Assert.Equal((SKColors.Red, SKColors.White), (shot.GetPixel(375, 667), shot.GetPixel(375, 620)));
    }

    /// <summary>A wide child of a round clip within a low one: only where both overlap is it seen.</summary>
    [Fact]
    public void Clips_cut_off_what_lies_below_them()
    {
        var canvas = Canvas("MainUI", 0);
        var outer = canvas.AddChild("outer");
        outer.Area!.Size = new Vector2(400, 100);
        outer.Add<Clip>();
        var inner = outer.AddChild("inner");
        inner.Area!.Size = new Vector2(200, 200);
        // A corner of 100 makes a circle of the square of 200.
        inner.Add<Clip>().Corner = 100;
        var child = Panel(inner, "child");
        child.Area!.Size = new Vector2(600, 600);
        var beside = Panel(canvas, "beside");
        (beside.Area!.Size, beside.Area.AnchoredPosition) = (new Vector2(20), new Vector2(-300, 0));
        test.World.Step(0);

        using var shot = test.Shot();
        // The low clip ends at 50 up and the round one at 100 from the middle. At 95, 5 the
        // distance is about 95 and the child is seen; at 95, 45 it is about 105 and it is cut,
        // though still within the low clip. The panel at -300 hangs on no clip.
        bool Seen(int x, int y) => shot.GetPixel(375 + x, 667 - y).Alpha > 128;
        Assert.Equal([true, false, false, true, false, true],
            [Seen(0, 45), Seen(0, 55), Seen(105, 0), Seen(95, 5), Seen(95, 45), Seen(-300, 0)]);
    }

    [Fact]
    public void Turned_objects_show_both_faces_and_vanish_edge_on()
    {
        var figure = Figure(null, "card", "Default", 0);
        // A quarter turn leaves no width to see, and a half turn shows the back. The angle is
        // compared with itself so that a failure names it.
        foreach (var (turn, seen) in new[] { (0f, true), (90f, false), (180f, true), (270f, false) })
        {
            figure.Turn = new Vector3(0, turn, 0);
            test.World.Step(0);
            using var shot = test.Shot();
            Assert.Equal((turn, seen), (turn, shot.GetPixel(375, 667).Alpha > 0));
        }
    }

    /// <summary>What is turned in depth is drawn another way, and must not take its neighbours along.</summary>
    [Fact]
    public void Flat_and_deep_objects_stand_side_by_side()
    {
        // A field of view gives the camera perspective, so the turn of the middle figure shows as
        // depth while its neighbours stay flat.
        var eye = test.World.CameraOf("Default")!;
        (eye.FieldOfView, eye.Node.Position) = (60, new Vector3(0, 0, -8));
        var places = new[] { -1.5f, 0, 1.5f };
        foreach (var x in places)
        {
            var figure = Figure(null, "figure", "Default", 0, seenOn: "Default");
            (figure.Position, figure.Turn) = (new Vector3(x, 0, 0), new Vector3(0, x == 0 ? 40 : 0, 0));
        }
        test.World.Step(0);

        using var shot = test.Shot();
        foreach (var x in places)
        {
            var at = eye.ToScreen(new Vector3(x, 0, 0));
            // Screen points count upwards from the lower edge and bitmap rows downwards, hence
            // 1334 - y.
            Assert.Equal((x, 255), (x, shot.GetPixel((int)at.X, 1334 - (int)at.Y).Alpha));
        }
    }

    sealed class Watcher : Component, IWatchesCameras
    {
        /// <summary>
        /// Keeps the order of the calls, so the test can tell which camera came first.
        /// </summary>
        public readonly List<string> Seen = [];
        public void OnSeenBy(Camera camera) => Seen.Add(camera.Node.Name);
    }

    [Fact]
    public void Points_are_converted_between_cameras_and_canvases()
    {
        // A size of 13 is half the height seen, so this camera shows 26 units from top to bottom.
        var stage = test.Scene.Add("Stage").Add<Camera>();
        (stage.Size, stage.Mask) = (13, 1u << Layers.Index("FrontSprite"));
        var deep = test.Scene.Add("Deep").Add<Camera>();
        (deep.FieldOfView, deep.Mask) = (60, 1u << Layers.Index("CutinSprite"));
        deep.Node.Position = new Vector3(1, 2, -20);
        var screen = test.World.CameraOf("MainUI")!;
        var label = Panel(Canvas("MainUI", 0), "label");
        label.Area!.AnchoredPosition = new Vector2(50, 0);
        test.World.Step(0);

        var head = new Vector3(2, 6.5f, 0);
        // Across, 26 * 750 / 1334 = 14.6 units are seen, so x = 2 lies at 0.5 + 2 / 14.6; upwards,
        // 6.5 of 26 give 0.5 + 0.25.
        Near(new Vector3(0.5f + 2 / (26 * 750 / 1334f), 0.75f, 0), stage.ToViewport(head));
        Near(head, stage.ToWorld(stage.ToViewport(head)));
        // With perspective the place on the screen depends on the depth, so the way there and back
        // is checked instead of a fixed number.
        Near(head, deep.ToWorld(deep.ToViewport(head)));
        // The same point of the view lies 5 / 13 as far from the middle for the interface camera,
        // whose size is 5.
        Near(new Vector3(head.X, head.Y, 0) * 5 / 13, screen.ToWorld(stage.ToViewport(head)));
        var at = stage.ToScreen(head);
        // The label's middle is at 375 + 50 = 425 across and 667 up, and points on it are counted
        // from there.
        Near(new Vector3(at - new Vector2(425, 667), 0), new Vector3(screen.On(label, at)!.Value, 0));

        static void Near(Vector3 expected, Vector3 actual) =>
            Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{expected} {actual}");
    }

    [Fact]
    public void A_component_learns_which_cameras_see_its_renderer()
    {
        // Shows just 2 units up and down, so a figure at 4 is outside its view but still inside
        // that of the other camera, which reaches 5.
        var front = test.Scene.Add("Front").Add<Camera>();
        (front.Size, front.Mask) = (2, 1);
        var figure = Figure(null, "figure", "Default", 0, seenOn: "Default");
        var watcher = figure.Add<Watcher>();
        figure.Position = new Vector3(0, 4, 0);
        test.World.Step(0);
        test.Shot().Dispose();
        figure.Position = Vector3.Zero;
        // Drawn without a step in between: who sees the figure is found out while drawing, from
        // where it stands then.
        test.Shot().Dispose();

        // The first shot gives one "Eye", the second "Eye" and "Front".
        Assert.Equal(["Eye", "Eye", "Front"], watcher.Seen);
    }
}
