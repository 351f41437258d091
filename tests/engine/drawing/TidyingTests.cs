/*
 * Checks when drawn pictures are given back and when they stay. Each test shows or foresees
 * textures through a draw list or a whole test world, then moves the frame count and the clock on
 * by hand. Release is seen from outside: a texture whose maker runs again had been given back, or
 * its sheet says so itself.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tests;

public class TidyingTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_picture_that_the_next_scene_leaves_unshown_is_given_back_and_made_anew_when_needed(bool tiled)
    {
        var list = new DrawList(new TestWorld().World.Lineup);
        var (tidying, sheets, made) = (new Tidying(list), list.Sheets, 0);
        var picture = new Texture("red", new Vector2(300), _ =>
        {
            made++;
            using var surface = SKSurface.Create(new SKImageInfo(300, 300));
            surface.Canvas.Clear(SKColors.Red);
            return surface.Snapshot();
        });
        Show();

        // The frame moves on after Begin, so the picture was last shown in an earlier one. The
        // step at 3 leaves it alone; the one at 60 gives it back.
        tidying.Begin(now: 0);
        sheets.Frame++;
        tidying.Step(now: 3);
        // Show runs before made is read, so a redraw it causes is counted.
        Assert.Equal((SKColors.Red, 1), (Show(), made));

        tidying.Step(now: 60);
        Assert.Equal((SKColors.Red, 2), (Show(), made));

        SKColor Show()
        {
            using var pixels = (tiled ? sheets.FindTile(picture) : sheets.Find(picture)).Sheet.Image.PeekPixels();
            return pixels.GetPixelColor(150, 150);
        }
    }

    [Fact]
    public void What_is_drawn_ahead_for_a_scene_outlasts_the_tidying_after_the_one_before()
    {
        var test = new TestWorld();
        test.World.Outside.InLockstep = true;
        var (list, made) = (new DrawList(test.World.Lineup), new List<string>());
        var tidying = new Tidying(list);
        Texture[] pictures = [Picture("never shown"), Picture("late")];
        for (var nth = 0; nth < 2; nth++)
        {
            list.Sheets.Frame++;
            list.Foresee(pictures[nth], test.World.Outside);
            test.World.Outside.Settle();
            if (nth == 0) tidying.Begin(now: 0);
        }
        tidying.Step(now: 3);
        // Find draws only what is gone, so a third entry in made names the picture that was given
        // back.
        foreach (var picture in pictures) list.Sheets.Find(picture);
        Assert.Equal(["never shown", "late", "never shown"], made);

        Texture Picture(string name) => new(name, new Vector2(300), _ =>
        {
            made.Add(name);
            return SKImage.Create(new SKImageInfo(300, 300));
        });
    }

    [Fact]
    public void Leafing_through_large_pictures_keeps_the_latest_and_whatever_is_still_on_show()
    {
        var test = new TestWorld();
        var (front, aside) = (test.Canvas.AddChild("Front").Add<Image>(), test.Canvas.AddChild("Aside").Add<Image>());
        aside.Sprite = Large();
        // Far outside the view, yet still set on an active image, which must be enough to keep its
        // sheet.
        aside.Node.Position = new Vector3(5000, 0, 0);
        var cards = Enumerable.Range(0, 16).Select(static _ => Large()).ToList();
        Sheet? first = null;
        foreach (var card in cards)
        {
            front.Sprite = card;
            test.World.Step(0);
            test.Shot().Dispose();
            // Taken once, after the first shot, since the picture has no patch before it is drawn.
            first ??= aside.Sprite.Texture.Patch!.Sheet;
        }

        Assert.True(cards[0].Texture.Patch!.Sheet.IsReleased);
        Assert.False(cards[^3].Texture.Patch!.Sheet.IsReleased);
        Assert.False(first!.IsReleased);

        static Sprite Large() => new(new Texture("card", new Vector2(1000), static _ => SKImage.Create(new SKImageInfo(1000, 1000))));
    }
}
