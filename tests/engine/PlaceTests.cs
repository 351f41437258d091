/*
 * Checks by the pixels of a picture that anchors, pivot, size and offset put a rectangle where
 * they should.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tests;

public class PlaceTests
{
    [Fact]
    public void A_rectangle_hangs_on_its_anchors()
    {
        var test = new TestWorld();
        var box = test.Canvas.AddChild("Box");
        (box.Area!.AnchorMin, box.Area.AnchorMax, box.Area.Pivot) = (new Vector2(0, 1), new Vector2(0, 1), new Vector2(0, 1));
        box.Area.SizeDelta = new Vector2(100, 50);
        box.Area.AnchoredPosition = new Vector2(10, -20);
        box.Add<Image>().Color = new Color(1, 0, 0);
        test.World.Step(0);

        using var shot = test.Shot();
        // Y points up, so -20 lies 20 below the top: the box covers 10 to 110 by 20 to 70. The
        // samples keep clear of the edges by a pixel or two.
        Assert.Equal(SKColors.Red, shot.GetPixel(11, 21));
        Assert.Equal(SKColors.Red, shot.GetPixel(108, 68));
        Assert.Equal(0, shot.GetPixel(8, 21).Alpha);
        Assert.Equal(0, shot.GetPixel(50, 72).Alpha);
    }
}
