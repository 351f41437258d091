using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class World
{
    readonly DrawList drawList;
    readonly Tidying tidying;

    internal Lineup Lineup { get; }
    internal Layouts Layouts { get; } = new();

    /// <summary>Those that are switched on, in the order in which they draw.</summary>
    public IReadOnlyList<Camera> Cameras => Lineup.Update().Cameras;

    /// <summary>The first camera that sees a layer.</summary>
    public Camera? CameraOf(int layer)
    {
        foreach (var camera in Lineup.Update().Cameras)
            if (camera.Sees(layer)) return camera;
        return null;
    }

    public Camera? CameraOf(string layer) => CameraOf(Layers.Index(layer));

    /// <summary>The screen that the game is told of, whatever the window's size.</summary>
    public Vector2 ScreenSize { get; set; } = new(750, 1334);

    /// <summary>The most pixels that a window draws its pictures for; a larger one stretches them. Without it, as many as it has.</summary>
    public Vector2? Resolution { get; set; }

    /// <summary>How many pixels of the window make one unit of the 750 that a canvas is wide, as it was last drawn.</summary>
    public float PixelsPerUnit { get; private set; } = 1;

    /// <summary>Puts the frame before the player's eyes; a window sets it. Called only when something visible has changed.</summary>
    internal Action? Show { get; set; }

    long shown = -1;

    /// <summary>Draws what there is now into a picture of that size.</summary>
    public void DrawTo(SKCanvas canvas, int width, int height) => DrawTo(canvas, new Rect(0, 0, width, height));

    /// <param name="place">In the picture's pixels, counted downwards.</param>
    /// <param name="scale">How many pixels a unit of the canvases has in textures; what is drawn for another scale is stretched.</param>
    internal void DrawTo(SKCanvas canvas, Rect place, float? scale = null)
    {
        PixelsPerUnit = place.Width / Canvas.Width;
        canvas.Save();
        canvas.ResetMatrix();
        canvas.ClipRect(SKRect.Create(place.X, place.Y, place.Width, place.Height));
        drawList.Draw(canvas, place, scale ?? place.Width / Canvas.Width);
        canvas.Restore();
    }

    /// <summary>
    /// Gets the pictures of templates and hidden objects ready with the next frame, for example behind a loading screen. Each would
    /// otherwise hold up the frame that first shows it: it is drawn then, and its whole sheet goes to the graphics card again.
    /// </summary>
    public void ExpectPictures(params IEnumerable<Node> objects)
    {
        if (Show == null) return;
        foreach (var renderer in objects.SelectMany(static root => root.FindAllDown<Renderer>(inactiveToo: true)))
            if (renderer.Picture is { } picture) drawList.Expect(picture);
    }

    /// <summary>
    /// Gets a look ready with the next frame, and the pictures that its material holds, for example behind a loading screen: the graphics
    /// card makes a program for it, which would hold up the frame that first shows it.
    /// </summary>
    public void ExpectLook(Material material)
    {
        if (Show != null) drawList.Expect(material);
    }

    /// <summary>
    /// Names the large pictures that a running show needs next, in place of the last ones. They are made ready over the coming
    /// frames, and stay so until others are named or a scene ends.
    /// </summary>
    /// <param name="mixedIn">Those that a material with a program will be given.</param>
    public void KeepReady(IEnumerable<Texture?> shown, IEnumerable<Texture?> mixedIn)
    {
        if (Show != null) drawList.Want([.. Wanted(mixedIn, isTile: true), .. Wanted(shown, isTile: false)], Outside);

        static IEnumerable<Upcoming.Wanted> Wanted(IEnumerable<Texture?> pictures, bool isTile) =>
            pictures.OfType<Texture>().Select(picture => new Upcoming.Wanted(picture, isTile));
    }

    /// <summary>
    /// Has a worker draw a picture as its material will show it. Whoever waits for this before showing it holds up no frame. Without a
    /// window there is nothing to wait for.
    /// </summary>
    public IWait Foresee(Texture? picture, Material? material) => Wait.For(
        Show == null || picture == null ? Task.CompletedTask : drawList.Foresee(material?.Mix(picture) ?? picture, Outside));

    /// <summary>Lets workers begin with the pictures of objects that are about to come, as a scene's while the last fades out.</summary>
    internal void ForeseePictures(IEnumerable<Node> objects)
    {
        if (Show == null) return;
        foreach (var node in objects.Where(static node => node.Active))
        {
            if (node.Get<Renderer>() is { Enabled: true, Picture: { } picture }) drawList.Foresee(picture, Outside);
            ForeseePictures(node.Children);
        }
    }

    void Draw()
    {
        tidying.Step(Now);
        if (Show == null || shown == Changes) return;
        // what changes while it is drawn is shown by the next frame
        shown = Changes;
        Show();
    }

    /// <summary>Brings all groups up to date now, so that sizes can be read within the frame.</summary>
    public void LayOutNow() => LayOut();

    void LayOut()
    {
        foreach (var scene in scenes)
            foreach (var root in scene.RootList)
                if (root.Get<Canvas>() is { } canvas) canvas.Fit();
        Layouts.Update();
    }
}
