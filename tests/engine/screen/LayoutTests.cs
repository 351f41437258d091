/*
 * Checks where layout components put their children and when they measure them again. Each test
 * builds a small tree on the test canvas, lays it out by a step of no time or at once, and
 * compares positions as text made by Place. Words stands in for real text: its size follows from a
 * length and the width on offer, and it counts how often it is asked. Expected numbers can
 * therefore be worked out by hand.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class LayoutTests
{
    readonly TestWorld test = new();

    sealed class Words : Component, IMeasured
    {
        public float Length;
        public int Asked;

        /// <summary>Letters of 10 by 20.</summary>
        public Vector2 Measure(float width)
        {
            // A length of 350 in a width of 180 needs two lines, so the answer is 180 by 40. Even
            // no letters take one line of 20.
            Asked++;
            return new Vector2(MathF.Min(Length, width), 20 * MathF.Max(MathF.Ceiling(Length / width), 1));
        }
    }

    static Node Say(Node parent, float length)
    {
        var node = parent.AddChild("Words");
        node.Add<Words>().Length = length;
        return node;
    }

    /// <summary>From the upper left of the parent: x, y, width, height.</summary>
    static string Place(Node node)
    {
        // Positions run upwards from the parent's pivot, while the text counts down from its top.
        // For the icon in a row of 400 by 100: -70 - 20 + 200 = 110 from the left and 50 - 0 - 20
        // = 30 from the top.
        var (rect, parent) = (node.Area!.Rect, node.Parent!.Area!.Rect);
        var (left, top) = (node.Position.X + rect.X - parent.X, parent.Top - node.Position.Y - rect.Top);
        return FormattableString.Invariant($"{left} {top} {rect.Width} {rect.Height}");
    }

    static string[] Places(Node parent) => [.. parent.Children.Select(Place)];

    /// <summary>
    /// The places are the three rows of the page, then the two in the panel. At 1334 they stay as
    /// hung. Of 250 more, the panel takes 200, and the row below it moves by 225, which leaves a
    /// gap of 25. Inside the panel the upper row moves by 100, the lower by 200.
    /// </summary>
    [Theory]
    [InlineData(1334, "0 0 750 80", "0 100 750 400", "0 500 750 100", "0 180 750 40", "0 360 750 40")]
    [InlineData(1584, "0 0 750 80", "0 100 750 600", "0 725 750 100", "0 280 750 40", "0 560 750 40")]
    public void A_fixed_page_spreads_over_a_tall_screen_below_its_title(float height, params string[] places)
    {
        test.World.ScreenSize = new Vector2(750, height);
        var page = test.Canvas.Box("Page", 0, 0, 750, height);
        // The page sleeps while it is built. The tuple below assigns from left to right, so it
        // wakes only after Head and Grows are set.
        page.Active = false;
        Hang(page, 1, 80, 0);
        var panel = Hang(page, 1, 400, -100);
        Hang(page, 1, 100, -500);
        Hang(panel, 1, 40, -180);
        Hang(panel, 0, 40, 0);
        var spread = page.Add<Spread>();
        (spread.Head, spread.Grows, page.Active) = (100, [panel], true);
        test.World.Step(0);
        Assert.Equal(places, Places(page).Concat(Places(panel)));

        static Node Hang(Node parent, float edge, float height, float y)
        {
            // An edge of 1 hangs the row from the top of its parent, 0 from the bottom; y is the
            // distance from there.
            var area = parent.Box("Row", 0, 0, 750, height).Area!;
            area.AnchorMin = area.AnchorMax = area.Pivot = new Vector2(0.5f, edge);
            area.AnchoredPosition = new Vector2(0, y);
            return area.Node;
        }
    }

    [Fact]
    public void Rows_share_out_their_width()
    {
        var node = test.Canvas.Box("Row", 0, 0, 400, 100);
        var row = node.Add<Row>();
        (row.Padding, row.Spacing, row.Align) = (new Margins(10, 0, 30, 0), 20, TextAlign.Center);
        node.Box("Icon", 0, 0, 40, 40);
        Say(node, 100);
        test.World.Step(0);
        // Padding leaves 360, the contents take 40 + 20 + 100 = 160, and half of the remaining 200
        // goes before them: 10 + 100 = 110.
        Assert.Equal(["110 30 40 40", "170 40 100 20"], Places(node));

        var element = node.Children[1].Add<LayoutElement>();
        element.FlexibleWidth = 1;
        element.MinWidth = 50;
        test.World.Step(0);
        // The flexible words now take all that is left: 360 - 40 - 20 = 300.
        Assert.Equal(["10 30 40 40", "70 40 300 20"], Places(node));

        (row.Stretch, row.Align) = (true, TextAlign.TopLeft);
        node.Area!.Size = new Vector2(150, 100);
        test.World.Step(0);
        // too narrow: the icon keeps its size, the words break
        Assert.Equal(["10 0 40 100", "70 0 50 100"], Places(node));

        element.Ignore = true;
        test.World.Step(0);
        Assert.Equal("10 0 40 100", Place(node.Children[0]));
    }

    [Fact]
    public void Heights_follow_the_words_and_can_be_read_at_once()
    {
        var list = test.Canvas.Box("List", 0, 0, 200, 10);
        (list.Add<Fitter>().Height, list.Add<Column>().Spacing) = (true, 5);
        // a window within the column whose own contents hang on its edges
        var bubble = list.AddChild("Bubble");
        var inner = bubble.Add<Column>();
        (inner.Padding, inner.Stretch) = (new Margins(10), true);
        Say(bubble, 350);
        Say(list, 30);

        list.LayOut();
        // The bubble is 200 wide, less 10 on each side. 350 in 180 gives two lines, 40, plus
        // padding 20, spacing 5 and one line of 20.
        Assert.Equal(40 + 20 + 5 + 20, list.Area!.Size.Y);
        Assert.Equal("10 10 180 40", Place(bubble.Children[0]));

        bubble.Children[0].Get<Words>()!.Length = 700;
        // Length is a plain field, so the layout has to be told of the change. 700 in 180 then
        // takes four lines.
        bubble.Children[0].LayoutChanged();
        test.World.Step(0);
        Assert.Equal(80 + 20 + 5 + 20, list.Area.Size.Y);
        list.Children[1].Destroy();
        test.World.LayOutNow();
        // With one child left the spacing goes too: 80 + 20.
        Assert.Equal(100, list.Area.Size.Y);
    }

    [Fact]
    public void Grids_break_at_their_count_or_width()
    {
        var node = test.Canvas.Box("Grid", 0, 0, 330, 330);
        // Three cells fit, since 3 * 100 + 2 * 10 = 320. The fifth then stands second in the
        // second row, at 110 110.
        var grid = node.Add<Grid>();
        (grid.Cell, grid.Spacing) = (new Vector2(100), new Vector2(10));
        for (var i = 0; i < 5; i++) node.AddChild($"{i}");

        (string Case, Action Change, string Last)[] table =
        [
            ("as many as fit", () => { }, "110 110 100 100"),
            ("two a row", () => grid.Count = 2, "0 220 100 100"),
            ("two a column", () => grid.Down = true, "220 0 100 100"),
            ("in the middle", () => (grid.Down, grid.Count, grid.Align) = (false, 4, TextAlign.Bottom), "-50 230 100 100"),
        ];
        // The changes add up from case to case. In the last, four columns are 430 wide and stick
        // out by 50 on each side, and the second of two rows ends at the bottom: 330 - 100 = 230.
        foreach (var (name, change, last) in table)
        {
            change();
            test.World.Step(0);
            Assert.Equal((name, last), (name, Place(node.Children[4])));
        }
    }

    [Fact]
    public void What_rests_is_not_measured_again()
    {
        var list = test.Canvas.Box("List", 0, 0, 200, 100);
        list.Add<Column>();
        var words = Say(list, 30);
        var other = test.Canvas.Box("Other", 0, 0, 10, 10);
        test.World.Step(0);
        var asked = words.Get<Words>()!.Asked;

        // Neither the size of a neighbour nor a mere move of the words may cause a new
        // measurement.
        other.Area!.SizeDelta = new Vector2(20);
        words.Area!.AnchoredPosition += Vector2.One;
        test.World.Step(0);
        test.World.Step(0);
        Assert.Equal(asked, words.Get<Words>()!.Asked);

        // a list that stretches with its parent follows it
        (list.Area!.AnchorMax, list.Area.AnchorMin) = (Vector2.One, Vector2.Zero);
        test.World.Step(0);
        // Counted anew after the anchors have changed, so that only the new screen size can raise
        // it.
        asked = words.Get<Words>()!.Asked;
        test.World.ScreenSize = new Vector2(750, 1624);
        test.World.Step(0);
        Assert.NotEqual(asked, words.Get<Words>()!.Asked);
    }
}
