/*
 * Drives scroll views and recycling lists with simulated pointers, wheel turns and frames, and
 * checks where their content comes to lie. Window builds the view under test, Frames lets time
 * pass, and Up or Seen reads the outcome back in whole units, so that exact comparison works.
 * Within a test the order of steps matters, as each begins from the position and speed that the
 * one before has left.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class ScrollTests
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no test sees the world of another.
    /// </summary>
    readonly TestWorld test = new();

    /// <summary>A window of 300 by 400 at the lower left corner, with what it shows.</summary>
    T Window<T>(float contentHeight) where T : ScrollView, new()
    {
        var window = test.Canvas.Box("Window", 0, 0, 300, 400);
        window.Add<Clip>();
        var content = window.AddChild("Content");
        // Anchored to the whole upper edge with its pivot there, the content is as wide as the
        // window and hangs from its top. Its anchored Y is therefore 0 at the top and grows as the
        // list is scrolled down.
        var area = content.Area!;
        (area.AnchorMin, area.AnchorMax, area.Pivot) = (new Vector2(0, 1), Vector2.One, new Vector2(0.5f, 1));
        area.SizeDelta = new Vector2(0, contentHeight);
        var view = new T();
        // The content is filled in before the view joins its node, so the view never sits there
        // without it.
        view.Fill(nameof(ScrollView.Content), content);
        window.Add(view);
        return view;
    }

    void Frames(int count)
    {
        for (var i = 0; i < count; i++) test.World.Step(1 / 30f);
    }

    float Up(ScrollView view) => MathF.Round(view.Content.Area!.AnchoredPosition.Y);

    [Fact]
    public void A_flick_runs_on_and_ends_spring_back()
    {
        // 1400 of content in a window of 400 leaves 1000 to travel, so Up runs from 0 at the top
        // to 1000 at the bottom.
        var view = Window<ScrollView>(1400);
        test.Drag(new Vector2(100, 100), new Vector2(100, 300));
        // what a finger needs to count as dragging is lost to the content
        Assert.InRange(Up(view), 160, 230);
        Assert.True(view.Velocity.Y > 500);
        Frames(5);
        Assert.True(Up(view) > 250);

        // Taking the speed away must stop the run at once, without any glide left over.
        view.Velocity = Vector2.Zero;
        var at = Up(view);
        Frames(5);
        Assert.Equal(at, Up(view));

        // Position counts from the bottom: a Y of 1 is the top, where Up is 0.
        view.Position = new Vector2(0, 1);
        Assert.Equal(0, Up(view));
        test.Do(new PointerPressed(new Vector2(100, 390)));
        test.Do(new PointerMoved(new Vector2(100, 370)));
        // The content is at its top already, so this pull of 320 in all leads beyond the end. It
        // follows only part of the way and springs back after the release.
        test.Do(new PointerMoved(new Vector2(100, 70)));
        Assert.InRange(Up(view), -200, -50);
        test.Do(new PointerReleased(new Vector2(100, 70)));
        Frames(40);
        Assert.Equal(0, Up(view));

        // A view at rest must not touch the world any more, so the count of changes has to stand
        // still.
        var drawn = test.World.Changes;
        Frames(10);
        Assert.Equal(drawn, test.World.Changes);
    }

    [Fact]
    public void Code_wheel_and_bar_move_the_content()
    {
        var view = Window<ScrollView>(1400);
        var rail = test.Canvas.Box("Bar", 310, 0, 10, 400);
        var bar = new ScrollBar();
        bar.Fill("knob", rail.Box("Knob", 0, 0, 10, 0));
        rail.Add(bar);
        // The view already sits on its node when it gets the bar, so it is switched off and on
        // again afterwards to start anew with it.
        view.Fill("verticalBar", bar);
        (view.Enabled, view.Enabled) = (false, true);
        // The cases below share one view and run in order. A bar or position value v stands for (1
        // - v) * 1000, so 0.5 gives 500; two notches from there lead to 740, which is 120 a notch.
        Frames(1);

        (string Case, Action Do, float Up)[] table =
        [
            ("bottom", () => bar.Value = 0, 1000),
            ("far beyond the top", () => bar.Value = float.MaxValue, 0),
            ("middle", () => view.Position = new Vector2(0, 0.5f), 500),
            ("two notches down", () => { test.Do(new WheelTurned(new Vector2(50, 50), new Vector2(0, -2))); Frames(20); }, 740),
            ("the bar pulled down to its end", () => test.Drag(new Vector2(315, 150), new Vector2(315, 10)), 1000),
            ("scrolling switched off",
                () => { view.Vertical = false; test.Drag(new Vector2(50, 300), new Vector2(50, 50)); Frames(5); }, 1000),
            ("moved directly", () => { view.Content.Area!.AnchoredPosition = new Vector2(0, 123); Frames(2); }, 123),
            ("without ends", () =>
            {
                (view.Vertical, view.Endless) = (true, true);
                // Far past the 1000 there is to travel: only because the view is endless does
                // nothing pull it back.
                view.Content.Area!.AnchoredPosition = new Vector2(0, 5000);
                Frames(5);
            }, 5000),
            ("too short to scroll", () => { view.Endless = false; view.Content.Area!.SizeDelta = new Vector2(0, 200); Frames(40); }, 0),
        ];
        foreach (var (name, act, up) in table)
        {
            act();
            // The name stands on both sides so that a failure tells which case it was.
            Assert.Equal((name, up), (name, Up(view)));
        }
        // The last case left 200 of content in a window of 400, and with nothing to scroll the
        // bar's node is switched off.
        Assert.False(rail.Active);
    }

    /// <summary>Rests only on whole pages, as games have them.</summary>
    sealed class Pages : ScrollView
    {
        float target;

        public override void OnEndDrag(Pointer pointer)
        {
            base.OnEndDrag(pointer);
            // Pages lie at 0, 0.5 and 1. A position of 0.37 doubles to 0.74, rounds to 1 and
            // halves to 0.5. The clamp keeps a pull beyond either end on the outermost page.
            target = Math.Clamp(MathF.Round(Position.X * 2) / 2, 0, 1);
        }

        protected internal override void OnLateFrame()
        {
            // Covers a share of the remaining way, a third at 30 frames a second. The limit of 1
            // keeps a frame longer than 0.1 seconds from overshooting, and while a finger drags,
            // the finger alone leads.
            if (!IsDragged) Position = Vector2.Lerp(Position, new Vector2(target, 0), MathF.Min(World.Delta * 10, 1));
            base.OnLateFrame();
        }
    }

    [Fact]
    public void A_view_of_the_games_own_snaps_to_pages()
    {
        var view = Window<Pages>(400);
        (view.Horizontal, view.Vertical) = (true, false);
        // The width adds to the 300 of the stretched anchors: 900 in all, three pages with 600 to
        // travel. The first drag of 220 is roughly 0.37 of that and so ends on the middle page.
        view.Content.Area!.SizeDelta = new Vector2(600, 400);

        test.Drag(new Vector2(290, 100), new Vector2(70, 100));
        Frames(40);
        Assert.Equal(0.5f, view.Position.X, 0.001f);
        test.Drag(new Vector2(20, 100), new Vector2(290, 100));
        test.Drag(new Vector2(20, 100), new Vector2(290, 100));
        Frames(40);
        Assert.Equal(0, view.Position.X, 0.001f);
    }

    sealed class Row : Component, ITapHandler
    {
        /// <summary>
        /// Taps stays with the object when it goes on to show another index, so only a sum over all
        /// rows tells how many taps there were.
        /// </summary>
        public int Index, Taps;
        public void OnPointerClick(Pointer pointer) => Taps++;
    }

    sealed class Rows : IListSource
    {
        readonly Row template;
        public int Count = 10_000;
        public Func<int, float> Height = static _ => 100;

        public Rows(bool canBeTapped = false)
        {
            var node = new Node("Row");
            node.MakeArea().SizeDelta = new Vector2(80);
            template = node.Add<Row>();
            if (canBeTapped) node.Add<Image>();
        }

        public int GetNumberOfCells(RecyclingList scroller) => Count;
        public float GetCellViewSize(RecyclingList scroller, int dataIndex) => Height(dataIndex);

        public Node GetCellView(RecyclingList scroller, int dataIndex, int cellIndex)
        {
            // Take may hand back an object that showed another row before, so the index has to be
            // written each time.
            var row = scroller.Take(template);
            row.Index = dataIndex;
            return row.Node;
        }
    }

    /// <summary>Which cells lie in the window, from the top, each with its place there.</summary>
    static string Seen(RecyclingList list) => string.Join(" ",
        from row in list.Content.FindAllDown<Row>()
        let area = row.Node.Area!
        let top = (int)MathF.Round(-row.Node.Position.Y - area.Rect.Top - list.Content.Area!.AnchoredPosition.Y)
        where top > -area.Size.Y && top < 400
        orderby row.Index
        select $"{row.Index}:{top}");

    [Fact]
    public void Ten_thousand_rows_share_a_few_objects()
    {
        var list = Window<RecyclingList>(0);
        var rows = new Rows();
        list.Source = rows;
        Frames(1);
        Assert.Equal("0:0 1:100 2:200 3:300", Seen(list));

        list.Velocity = new Vector2(0, 3000);
        Frames(60);
        var objects = list.Content.Children.Count;
        // the runtime itself may allocate a little while it still compiles
        Assert.Contains(0, Enumerable.Range(0, 10).Select(_ => Allocated()));
        Assert.Equal(objects, list.Content.Children.Count);
        // Four rows fill the window and a fifth shows while they are moving, which leaves at most
        // two to spare.
        Assert.InRange(objects, 5, 7);

        long Allocated()
        {
            // Counts this thread only. One run of ten without any allocation is enough to pass.
            var before = GC.GetAllocatedBytesForCurrentThread();
            list.Velocity = new Vector2(0, 3000);
            Frames(60);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }

        // Reload(1) begins at the far end: the last four of 10,000 rows fill the window.
        list.Reload(1);
        Assert.Equal("9996:0 9997:100 9998:200 9999:300", Seen(list));
        (rows.Count, rows.Height) = (3, index => 50 + index * 100);
        (list.Spacing, list.Padding) = (10, new Margins(0, 0, 0, 20));
        // The heights are now 50, 150 and 250. The first row starts below the padding at 20, the
        // second at 20 + 50 + 10 = 80, the third at 80 + 150 + 10 = 240.
        list.Reload();
        Assert.Equal("0:20 1:80 2:240", Seen(list));
        list.Clear();
        Assert.Equal("", Seen(list));
    }

    [Fact]
    public void A_press_does_not_count_for_what_its_row_shows_by_the_release()
    {
        var list = Window<RecyclingList>(0);
        list.Source = new Rows(canBeTapped: true);
        list.Reload();
        Frames(1);
        // Inactive rows count too, or the taps of an object that was set aside would be missed.
        int Taps() => list.Content.FindAllDown<Row>(inactiveToo: true).Sum(row => row.Taps);
        test.Tap(50, 350);
        Assert.Equal(1, Taps());

        // the first reload deals the objects out as every later one will
        list.Reload();
        test.Do(new PointerPressed(new Vector2(50, 350)));
        var pressed = test.World.Pointer.Pressed;
        list.Reload(1);
        test.Do(new PointerReleased(new Vector2(50, 350)));
        // The same object is still under the pointer, but it shows another row than at the press,
        // so the count stays at 1.
        Assert.Equal((1, pressed), (Taps(), test.World.Pointer.Over));
    }

    /// <summary>
    /// Screens whose rows differ in height make the list endless for a moment, so that all of them are filled and measured.
    /// </summary>
    [Fact]
    public void A_list_of_endless_height_fills_every_cell()
    {
        var list = Window<RecyclingList>(0);
        list.Source = new Rows { Count = 21 };
        list.Reload();
        list.Velocity = new Vector2(0, 500);
        Frames(5);

        var size = list.Node.Area!.Size;
        // In a window this high every row is in view, so the reload has to fill all 21.
        list.Node.Area.Size = size with { Y = float.MaxValue };
        list.Reload();
        Assert.Equal(21, list.Content.FindAllDown<Row>().Count);
        list.Node.Area.Size = size;
        list.Reload();
        Assert.Equal("0:0 1:100 2:200 3:300", Seen(list));
        // Neither the earlier speed nor the huge height may move the list once frames run again.
        Frames(3);
        Assert.Equal("0:0 1:100 2:200 3:300", Seen(list));
    }

    [Fact]
    public void Lists_can_have_several_cells_a_row()
    {
        var list = Window<RecyclingList>(0);
        (list.PerLine, list.Source) = (3, new Rows() { Count = 8 });
        // Eight cells make three lines, 300 high. That is less than the window, so even a reload
        // at the far end shows the list from its top.
        list.Reload(1);
        Assert.Equal("0:0 1:0 2:0 3:100 4:100 5:100 6:200 7:200", Seen(list));
        var last = list.Content.FindAllDown<Row>().Single(row => row.Index == 7).Node;
        // Cell 7 is the second of its line and so lies in the middle, at 0. It keeps the
        // template's width of 80 rather than filling its column.
        Assert.Equal((0, 80), (last.Position.X, last.Area!.Size.X));
    }
}
