/*
 * Sets up a world with one scene, a camera and a canvas, which the text and typing tests fill and
 * step or draw. Unless other files are given, it serves as its own scene source and knows no
 * scene.
 */
using Engine;
using SkiaSharp;

namespace Tests;

/// <summary>A world without files, with a canvas to put things on.</summary>
sealed class TestWorld : ISceneFiles
{
    public TestWorld(string? folder = null, ISceneFiles? files = null, TimeProvider? time = null)
    {
        World = new World(files ?? this, new QuietDevice(folder ?? Path.GetTempPath()), time);
        Scene = World.NewScene("Test");
        var eye = Scene.Add("Eye");
        // Sets all 32 bits, so no layer is masked out.
        eye.Add<Camera>().Mask = uint.MaxValue;
        Canvas = new Node("Canvas");
        Canvas.MakeArea();
        Canvas.Add<Canvas>();
        Scene.Add(Canvas);
    }

    public World World { get; }
    public Scene Scene { get; }
    public Node Canvas { get; }

    /// <summary>
    /// Draws the world as it stands, without a step; the caller disposes of the bitmap.
    /// </summary>
    public SKBitmap Shot()
    {
        var bitmap = new SKBitmap(750, 1334);
        using var canvas = new SKCanvas(bitmap);
        World.DrawTo(canvas, 750, 1334);
        return bitmap;
    }

    bool ISceneFiles.HasScene(string name) => false;
    IReadOnlyList<Node> ISceneFiles.BuildScene(string name) => throw new FileNotFoundException(name);
    Node ISceneFiles.Template(string name) => throw new FileNotFoundException(name);
}
