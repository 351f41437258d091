/*
 * Checks how an image puts its sprite on the canvas: with how many pixels the texture is asked to
 * draw itself, and which parts of the sprite land where when it is stretched, filled or tiled. The
 * first test counts the requests that reach the texture over two shots. The second reads sample
 * pixels back as letters and compares two lines of them.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tests;

public class ImageTests
{
    /// <summary>A red frame of 10 around a blue field with a green lower left corner, 30 wide and high.</summary>
    static Sprite Framed()
    {
        // Bitmap rows count from the top, so the green lower left corner has y from 20 on.
        using var bitmap = new SKBitmap(30, 30);
        for (var x = 0; x < 30; x++)
            for (var y = 0; y < 30; y++)
                bitmap.SetPixel(x, y,
                    x < 10 && y >= 20 ? SKColors.Lime : x is >= 10 and < 20 && y is >= 10 and < 20 ? SKColors.Blue : SKColors.Red);
        return new Sprite(Texture.Of("framed", SKImage.FromBitmap(bitmap)), new Rect(0, 0, 30, 30), new Vector2(0.5f), new Vector4(10));
    }

    [Theory]
    [InlineData(110, 1)]
    [InlineData(180, 2)]
    [InlineData(700, 1)]    // a glow
    public void A_small_picture_that_is_shown_large_is_drawn_once_with_the_pixels_for_it(float shown, float expectedScale)
    {
        // Holds one entry for each time the texture is asked to draw, so a single expected entry
        // also means that the second shot used the first drawing again. An enlargement of 1.1
        // still does with scale 1 and 1.8 asks for 2, but 7 falls back to 1.
        var scales = new List<float>();
        var test = new TestWorld();
        var node = test.Canvas.AddChild("Prize");
        node.Area!.Size = new Vector2(shown);
        node.Add<Image>().Sprite = new Sprite(new Texture("coin", new Vector2(100), scale =>
        {
            scales.Add(scale);
            return SKImage.Create(new SKImageInfo((int)(100 * scale), (int)(100 * scale)));
        }));
        test.World.Step(0);
        test.Shot().Dispose();
        test.Shot().Dispose();
        Assert.Equal([expectedScale], scales);
    }

    /// <summary>
    /// What is seen along two lines through an image of 100 by 60: y = 5 and y = 30 from its lower edge, every 22 from x = 5 on.
    /// </summary>
    [Theory]
    [InlineData("stretched between its borders", "grrrr", "rbbbr")]
    [InlineData("filled to the right", "grr..", "rbb..", ImageFill.Horizontal, 0.5f)]
    [InlineData("filled to the left", "..rrr", "..bbr", ImageFill.Horizontal, 0.6f, true)]
    [InlineData("filled upwards", "grrrr", ".....", ImageFill.Vertical, 0.2f)]
    [InlineData("filled with the clock", "...rr", "...rr", ImageFill.Radial, 0.5f)]
    [InlineData("empty", ".....", ".....", ImageFill.Horizontal, 0f)]
    [InlineData("laid side by side", "grrrg", "grrrg", ImageFill.None, 1f, false, true)]
    public void An_image_is(string what, string low, string middle, ImageFill fill = ImageFill.None, float amount = 1,
        bool reversed = false, bool tiled = false)
    {
        var test = new TestWorld();
        var node = test.Canvas.AddChild(what);
        node.Area!.Size = new Vector2(100, 60);
        var image = node.Add<Image>();
        (image.Sprite, image.Fill, image.FillAmount, image.FillReversed, image.Tiled) = (Framed(), fill, amount, reversed, tiled);
        test.World.Step(0);

        using var shot = test.Shot();
        Assert.Equal((low, middle), (Line(5), Line(30)));

        // The image is centred on a screen of 750 by 1334, so its left edge is at 375 - 50 = 325
        // and its lower one at 667 + 30 = 697. Samples lie at 5, 27, 49, 71 and 93: stretched, the
        // outer two hit the borders, while tiles of 30 put 93 at 3 of the fourth tile, green
        // again. Clear pixels are sorted out first, as they would otherwise pass for 'r'.
        string Line(int up) => string.Concat(Enumerable.Range(0, 5).Select(i => shot.GetPixel(325 + 5 + i * 22, 697 - up - 1) switch
        {
            { Alpha: 0 } => '.',
            { Green: > 200 } => 'g',
            { Blue: > 200 } => 'b',
            _ => 'r',
        }));
    }
}
