/*
 * Measures the mean frame for sprites that all move. Fill gives the nodes pieces of one generated
 * picture in turn and lists each node with a single Mover, which then sets all positions in its
 * own frame step. FrameTimes.Measure runs the scene and supplies the count that the movement
 * follows.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Bench;

/// <summary>Moving sprites, the same scene as the peer's.</summary>
static class FrameBench
{
    /// <returns>The mean frame, in milliseconds.</returns>
    public static double Run(int count, int size, int frames = 200) =>
        FrameTimes.Measure($"{count} sprites of {size} px", new NoScenes(), (scene, times) => Fill(scene, times, count, size), frames);

    static void Fill(Scene scene, FrameTimes times, int count, int size)
    {
        // A fixed seed puts the sprites in the same places in every run, so that runs can be
        // compared.
        var random = new Random(1);
        var sprites = Sprites(size);
        var mover = new Mover(times);
        scene.Add("Mover").Add(mover);
        for (var i = 0; i < count; i++)
        {
            var node = scene.Add("Sprite");
            node.Add<SpriteRenderer>().Sprite = sprites[i % sprites.Length];
            mover.Places.Add((node, new Vector3(random.Next(1280 - size), random.Next(720 - size), 0)));
        }
    }

    /// <summary>Parts of one picture, in turn.</summary>
    public static Sprite[] Sprites(int size)
    {
        var pixels = Enumerable.Range(0, 256 * 256).Select(i => new SKColor((byte)(i % 255), 10, 100, 200)).ToArray();
        using var bitmap = new SKBitmap(256, 256) { Pixels = pixels };
        var texture = Texture.Of("parts", SKImage.FromBitmap(bitmap), 64f / size);
        // The pieces start a quarter of their size apart and so overlap: at size 64 they start at
        // 0, 16 and so on up to 112.
        return [.. Enumerable.Range(0, 8).Select(i => new Sprite(texture, new Rect(i * size / 4f, 0, size, size), Vector2.Zero))];
    }

    sealed class Mover(FrameTimes times) : Component
    {
        public readonly List<(Node Node, Vector3 Place)> Places = [];

        protected internal override void OnFrame()
        {
            // The remainder moves everything by 0 to 7 units and back to 0, so places change with
            // each count but never drift away.
            var shift = new Vector3(times.Count % 8 - 640, -360, 0);
            foreach (var (node, place) in Places) node.Position = (place + shift) / Sprite.UnitsPerWorldUnit;
        }
    }
}
