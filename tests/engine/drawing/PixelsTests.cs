/*
 * Checks with a 3 by 2 picture that halving averages blocks of four pixels.
 */
using Engine;
using SkiaSharp;

namespace Tests;

public class PixelsTests
{
    [Fact]
    public void A_halved_picture_has_the_mean_of_four_pixels_and_keeps_an_odd_edge()
    {
        using var bitmap = new SKBitmap(3, 2);
        bitmap.Pixels = [SKColors.Red, SKColors.Red, SKColors.Lime, SKColors.White, new(0, 0, 100), SKColors.Lime];
        using var whole = SKImage.FromBitmap(bitmap);
        using var half = Pixels.Halved(whole);
        using var seen = SKBitmap.FromImage(half);
        // Red: (255 + 255 + 255 + 0) / 4 = 191.25, so 191. Lime fills the odd column.
        Assert.Equal([new(191, 64, 89), SKColors.Lime], seen.Pixels);
    }
}
