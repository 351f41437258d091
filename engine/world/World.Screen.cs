using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class World
{
    readonly DrawList drawList = new();

    /// <summary>The screen that the game is told of, whatever the window's size.</summary>
    public Vector2 ScreenSize { get; set; } = new(750, 1334);

    /// <summary>Draws what there is now; a window does so once a frame when something has changed.</summary>
    public void DrawTo(SKCanvas canvas, int width, int height) => drawList.Draw(this, canvas, new Vector2(width, height));

    partial void LayOut()
    {
        foreach (var scene in scenes)
            foreach (var root in scene.Roots)
                if (root.Get<Canvas>() is { } canvas) canvas.Fit();
    }
}
