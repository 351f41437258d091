using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class World
{
    readonly DrawList drawList = new();

    internal Layouts Layouts { get; } = new();
    internal Cameras Cameras { get; }

    /// <summary>The screen that the game is told of, whatever the window's size.</summary>
    public Vector2 ScreenSize { get; set; } = new(750, 1334);

    /// <summary>Puts the frame before the player's eyes; a window sets it. Called only when something visible has changed.</summary>
    internal Action? Show { get; set; }

    long shown = -1;

    /// <summary>Draws what there is now into a picture of that size.</summary>
    public void DrawTo(SKCanvas canvas, int width, int height) => DrawTo(canvas, new Rect(0, 0, width, height));

    /// <param name="place">In the picture's pixels, counted downwards.</param>
    internal void DrawTo(SKCanvas canvas, Rect place)
    {
        canvas.Save();
        canvas.ResetMatrix();
        canvas.ClipRect(SKRect.Create(place.X, place.Y, place.Width, place.Height));
        drawList.Draw(this, canvas, place);
        canvas.Restore();
    }

    partial void Draw()
    {
        if (Show == null || shown == Changes) return;
        // what changes while it is drawn is shown by the next frame
        shown = Changes;
        Show();
    }

    /// <summary>Brings all groups up to date now, so that sizes can be read within the frame.</summary>
    public void LayOutNow() => LayOut();

    partial void LayOut()
    {
        foreach (var scene in scenes)
            foreach (var root in scene.RootList)
                if (root.Get<Canvas>() is { } canvas) canvas.Fit();
        Layouts.Update();
    }
}
