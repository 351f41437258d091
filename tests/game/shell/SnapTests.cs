/*
 * Drags and turns a ScrollSnapSelector of five pages and reads the result from a ScrollSnapPager
 * tied to it. The constructor builds both by hand: a window of 400 over content of 2000, so one
 * page is 400 wide and a quarter of the way from 0 to 1. Drag feeds pointer input frame by frame,
 * and Shown turns the dots and arrows into a short string.
 */
using System.Numerics;
using Duzoru.View.Common;
using Engine;

namespace Tests;

public sealed class SnapTests : IDisposable
{
    readonly GameWorld game = new();
    readonly ScrollSnapSelector pages = new() { Horizontal = true, Vertical = false, HorizontalPages = 5 };
    readonly ScrollSnapPager pager = new();
    int arrivals;

    public SnapTests()
    {
        var window = game.Canvas.Box("Window", 0, 0, 400, 300);
        var content = window.Box("Content", 0, 0, 2000, 300);
        pages.Fill(nameof(ScrollView.Content), content);
        window.Add(pages);
        // Counts ended movements, also those begun by code or the pager.
        pages.dragUpdateEndDelegate = () => arrivals++;

        var dot = new Node("Dot");
        dot.AddChild("Mark");
        var node = game.Canvas.AddChild("Pager");
        // The fields are filled before the pager joins its node, so it never starts without them.
        foreach (var (field, value) in (ReadOnlySpan<(string, object)>)
            [("scrollSnapSelector", pages), ("pagerDotPrefab", dot), ("pagerDotParent", node.AddChild("Dots")),
                ("prevCursor", node.AddChild("Prev")), ("nextCursor", node.AddChild("Next"))])
            pager.Fill(field, value);
        node.Add(pager);
        game.Frames(1);
    }

    public void Dispose() => game.Dispose();

    /// <summary>Dots, the marked one as its page, and the arrows that are offered.</summary>
    string Shown => string.Concat(pager.Node.Find("Dots")!.Children.Select(static (dot, page) => dot.Children[0].Active ? $"{page}" : "."))
        + (pager.Node.Find("Prev")!.Active ? "<" : "") + (pager.Node.Find("Next")!.Active ? ">" : "");

    void Drag(float way, int frames)
    {
        var at = new Vector2(200, 100);
        game.World.Inputs.Enqueue(new PointerPressed(at));
        game.Frames(1);
        // Spreads the way evenly: -150 in 2 frames moves 75 a frame, a flick, but -190 in 40 moves
        // under 5.
        for (var i = 1; i <= frames; i++)
        {
            game.World.Inputs.Enqueue(new PointerMoved(at + new Vector2(way * i / frames, 0)));
            game.Frames(1);
        }
        game.World.Inputs.Enqueue(new PointerReleased(at + new Vector2(way, 0)));
        game.Frames(30);
    }

    [Fact]
    public void A_flick_turns_one_page_and_a_slow_drag_ends_on_the_nearest()
    {
        Assert.Equal("0....>", Shown);
        Drag(-150, 2);
        Assert.Equal((1, ".1...<>"), (pages.HIndex, Shown));
        Assert.Equal(0.25f, pages.Position.X, 3);
        // 190 is less than half a page of 400, so it falls back; 260 is more and goes on.
        Drag(-190, 40);
        Assert.Equal(1, pages.HIndex);
        Drag(-260, 40);
        Assert.Equal(2, pages.HIndex);
        Drag(390, 2);
        Drag(390, 2);
        Drag(390, 2);
        Assert.Equal((0, "0....>"), (pages.HIndex, Shown));
    }

    [Fact]
    public void Buttons_and_code_turn_pages_too()
    {
        pages.SetHorizontalIndex(4);
        game.Frames(2);
        Assert.Equal((1f, 1, "....4<"), (pages.Position.X, arrivals, Shown));
        // On the last page this changes nothing, and arrivals stays 1 until Prev has ended.
        pager.Next();
        Assert.Equal(4, pages.HIndex);
        pager.Prev();
        game.Frames(1, 0.01f);
        Assert.InRange(pages.Position.X, 0.8f, 0.99f);
        game.Frames(20);
        Assert.Equal((0.75f, 2), (pages.Position.X, arrivals));
        pager.Reset();
        game.Frames(20);
        Assert.Equal("0....>", Shown);

        // A new count shows only after UpdateParPage and then UpdatePager; a single page has one
        // dot and no arrows.
        pages.HorizontalPages = 1;
        pages.UpdateParPage();
        pager.UpdatePager();
        pager.Next();
        Assert.Equal((0, "0"), (pages.HIndex, Shown));
    }

    [Fact]
    public void A_lock_lets_a_glide_end_and_a_page_may_be_chosen_before_it_is_counted()
    {
        pager.Next();
        game.Frames(1, 0.02f);
        pages.ScrollLock();
        game.Frames(30);
        Assert.Equal(0.25f, pages.Position.X, 3);

        // Page 6 doesn't exist among five but is remembered: with nine pages it lies at 6 / 8 =
        // 0.75.
        pages.SetHorizontalIndex(6);
        pages.HorizontalPages = 9;
        pages.UpdateParPage();
        game.Frames(30);
        Assert.Equal(0.75f, pages.Position.X, 3);
    }
}
