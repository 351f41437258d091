/*
 * Poses one figure in a world without a window and draws it straight onto a sheet, a row for each
 * clip and a column for each moment. The world's clock moves the clip on: each row starts the
 * clip, then draws and steps in turn. The screen, the camera and the cells of the sheet all come
 * from the same room, so the figure has one scale throughout.
 */
using System.Globalization;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Bench;

/// <summary>The clips of a rig on one sheet, one in a row from its first to its last moment.</summary>
static class MotionSheet
{
    // units of the drawing around a figure
    const float RoomWide = 700, RoomHigh = 960;
    /// <summary>
    /// Pictures in a row. They divide the clip evenly from its start: one of 2 s is drawn at 0,
    /// 0.25 and so on to 1.75, not at its very end.
    /// </summary>
    const int Steps = 8;

    /// <param name="template">Holds the figure.</param>
    /// <param name="zoom">Pixels for a unit of the drawing.</param>
    public static void Write(string template, string output, float zoom, string[] wanted)
    {
        // A zoom of 0.25 makes cells of 175 by 240 pixels.
        var (width, height) = ((int)(RoomWide * zoom), (int)(RoomHigh * zoom));
        using var world =
            new World(App.GameContent.Open(), new QuietDevice(Path.GetTempPath())) { ScreenSize = new Vector2(width, height) };
        var scene = world.NewScene("Motions");
        var eye = scene.Add("Eye").Add<Camera>();
        eye.Mask = uint.MaxValue;
        eye.Size = RoomHigh / 2 / Sprite.UnitsPerWorldUnit;
        var actor = world.Files.Template(template).Copy();
        // Otherwise the animator could choose clips too, against those played below.
        if (actor.Get<Animator>() is { } animator) animator.Enabled = false;
        // The camera's size is half the height it shows, so this leaves 72 of the 960 units below
        // the figure's origin.
        actor.Position = new Vector3(0, -eye.Size * 0.85f, 0);
        var figure = actor.Get<SkeletonFigure>()!;

        // Without names, every clip of the rig gets a row.
        var clips = wanted.Length > 0 ? wanted : [.. figure.Rig!.Clips.Keys];
        using var surface = SKSurface.Create(new SKImageInfo(width * Steps, height * clips.Length));
        surface.Canvas.Clear(new SKColor(0xe6, 0xda, 0xf2));
        using var font = new SKFont(SKTypeface.Default, 14);
        using var ink = new SKPaint { Color = SKColors.Black, IsAntialias = true };
        for (var row = 0; row < clips.Length; row++)
        {
            figure.Play(clips[row], loop: true);
            // A step of no length lets the new clip take hold without moving on, so the first
            // picture shows its beginning.
            world.Step(0);
            var length = figure.Rig!.Clips[clips[row]].Length;
            for (var step = 0; step < Steps; step++)
            {
                world.DrawTo(surface.Canvas, new Rect(step * width, row * height, width, height));
                // Comes after the drawing, so each picture shows the moment before the step.
                world.Step(length / Steps);
            }
            var caption = string.Create(CultureInfo.InvariantCulture, $"{clips[row]} {length:0.##} s");
            surface.Canvas.DrawText(caption, 4, row * height + 16, SKTextAlign.Left, font, ink);
        }
        using var sheet = surface.Snapshot();
        using var file = File.Create(output);
        sheet.Encode(SKEncodedImageFormat.Png, 90).SaveTo(file);
    }
}
