/*
 * Times frames by moving every sprite in each of them and measuring from one OnFrame to the next.
 * Run builds the scene, hands the sprites to a Mover and blocks in the window's loop until the
 * Mover closes it; then it drops the warm-up and prints the median.
 */
using System.Diagnostics;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Bench;

/// <summary>Moving sprites in a real window, the same scene as the peer's: what a frame takes from the step to the picture.</summary>
static class FrameBench
{
    const int WarmUp = 30;
    static readonly Vector2 screen = new(1280, 720);

    public static void Run(int count, int size, int frames = 200)
    {
        using var window = new GameWindow("bench", screen);
        using var world = new World(new NoScenes(), new SdlDevice(window, Path.Combine(Path.GetTempPath(), "kodama-bench")));
        // as fast as it goes
        world.FrameRate = 1_000_000;
        var scene = world.NewScene("Bench");
        // Half the window's height in world units, so that places can be given in pixels.
        scene.Add("Camera").Add<Camera>().Size = screen.Y / 2 / Sprite.UnitsPerWorldUnit;

        // A fixed seed puts the sprites in the same places on each run.
        var random = new Random(1);
        var sprites = Sprites(size);
        var mover = new Mover(window, WarmUp + frames);
        scene.Add("Mover").Add(mover);
        for (var i = 0; i < count; i++)
        {
            var node = scene.Add("Sprite");
            node.Add<SpriteRenderer>().Sprite = sprites[i % sprites.Length];
            mover.Places.Add((node, new Vector3(random.Next(1280 - size), random.Next(720 - size), 0)));
        }
        window.Run(world);

        var counted = mover.Times.Skip(WarmUp).Order().ToList();
        // BesideBench finds its figure by "ms a frame", so those words must stay behind the
        // number.
        Console.WriteLine(FormattableString.Invariant($"ours: {count} sprites of {size} px, {counted[counted.Count / 2]:F2} ms a frame (median of {counted.Count})"));
    }

    /// <summary>Parts of one picture, in turn.</summary>
    public static Sprite[] Sprites(int size)
    {
        var pixels = Enumerable.Range(0, 256 * 256).Select(i => new SKColor((byte)(i % 255), 10, 100, 200)).ToArray();
        using var bitmap = new SKBitmap(256, 256) { Pixels = pixels };
        var texture = Texture.Of("parts", SKImage.FromBitmap(bitmap), 64f / size);
        // Each part starts a quarter of its size after the one before: at size 64 they begin at 0,
        // 16, 32 and so on to 112.
        return [.. Enumerable.Range(0, 8).Select(i => new Sprite(texture, new Rect(i * size / 4f, 0, size, size), Vector2.Zero))];
    }

    sealed class Mover(GameWindow window, int frames) : Component
    {
        public readonly List<(Node Node, Vector3 Place)> Places = [];
        public readonly List<double> Times = [];
        long last;

        protected internal override void OnFrame()
        {
            var now = Stopwatch.GetTimestamp();
            // The first frame has none before it, so it takes one frame more than there are times.
            if (last != 0) Times.Add(Stopwatch.GetElapsedTime(last, now).TotalMilliseconds);
            last = now;
            // Moves the origin from the window's corner to its middle, and everything by 0 to 7
            // pixels in turn, so that no sprite rests between two frames.
            var shift = new Vector3(Times.Count % 8 - 640, -360, 0);
            foreach (var (node, place) in Places) node.Position = (place + shift) / Sprite.UnitsPerWorldUnit;
            if (Times.Count == frames) window.Close();
        }
    }
}
