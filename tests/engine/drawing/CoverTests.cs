/*
 * Draws one scene twice, once with nothing allowed to cover and once with covering at work, and
 * compares the two shots byte by byte. A clip on the canvas serves as the switch: while it is on,
 * the front image covers nothing. An Asking graphic between the back and the front notes whether
 * the painter held it to be covered, so the cases also show when covering applies.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tests;

public class CoverTests
{
    [Theory]
    [InlineData("a window with round corners", 30, 30, 1, 0, true)]
    [InlineData("stretched as a whole", 30, 0, 1, 0, true)]
    [InlineData("a plain rectangle", 0, 0, 1, 0, true)]
    [InlineData("fading", 30, 30, 0.5f, 0, false)]
    [InlineData("turned", 30, 30, 1, 20, false)]
    public void Leaving_out_what_is_covered_changes_nothing_that_is_seen(string what, int round, int border, float alpha, float turn,
        bool covers)
    {
        var test = new TestWorld();
        Add("Backdrop", new(750, 1334)).Sprite = Picture(0, 0, SKColors.Blue);
        Add("Panel", new(700, 500)).Sprite = Picture(20, 25, SKColors.Green);
        // Added before the front image, so it is drawn below it and can be hidden by it.
        var asked = Add("Middle", new(100)).Node.AddChild("Asked").Add<Asking>();
        var front = Add(what, new(601, 803));
        (front.Sprite, front.Color) = (Picture(round, border, SKColors.Red), Color.White.WithAlpha(alpha));
        front.Node.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(turn));
        // what stands within a clip covers nothing
        var clip = test.Canvas.Add<Clip>();
        test.World.Step(0);

        using var whole = test.Shot();
        // WasCovered keeps the answer of the latest drawing alone, so it has to be read before the
        // second shot.
        Assert.False(asked.WasCovered);
        clip.Enabled = false;
        using var spared = test.Shot();
        Assert.Equal(covers, asked.WasCovered);
        // A difference of 2 in 255 is let through as rounding.
        Assert.InRange(whole.Bytes.Zip(spared.Bytes, static (a, b) => Math.Abs(a - b)).Max(), 0, 2);

        Image Add(string name, Vector2 size)
        {
            var node = test.Canvas.AddChild(name);
            node.Area!.Size = size;
            return node.Add<Image>();
        }
    }

    /// <summary>
    /// A rounding of 30 makes the shape 100 - 10 = 90 high and leaves ten clear rows; without
    /// rounding it fills the whole square. The slanted gradient makes a shifted or differently
    /// stretched picture show in the comparison.
    /// </summary>
    static Sprite Picture(int round, int border, SKColor color)
    {
        using var surface = SKSurface.Create(new SKImageInfo(100, 100));
        using var shades = SKShader.CreateLinearGradient(default, new(100, 70), [color, SKColors.White], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shades };
        // a clear margin below, where a shadow would lie
        surface.Canvas.DrawRoundRect(0, 0, 100, 100 - round / 3, round, round, paint);
        return new Sprite(Texture.Of("picture", surface.Snapshot()), new Rect(0, 0, 100, 100), new Vector2(0.5f), new Vector4(border));
    }

    sealed class Asking : Graphic
    {
        public bool WasCovered { get; private set; }

        /// <summary>
        /// Paints nothing itself, so the question leaves no mark on the shots.
        /// </summary>
        protected internal override void Draw(Painter painter) => WasCovered = painter.IsCovered(new Rect(-10, -10, 20, 20));
    }
}
