using System.Globalization;
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>
/// Members that all move, each with a face and costume of her own. Also says how large their pieces are on average, to let
/// the peer draw as many sprites of that size.
/// </summary>
static class FiguresBench
{
    static readonly Vector2 screen = new(750, 1334);
    static readonly string[] costumes = ["rowan", "cedar", "linden", "maple", "willow"];

    /// <returns>The mean frame, in milliseconds.</returns>
    public static double Run(int count)
    {
        var files = App.GameContent.Open();
        var (rows, columns) = ((count + 4) / 5, 5);
        var size = screen.Y / rows / 840;
        var like = files.Template("AvatarRig").Get<SkeletonFigure>()!;
        var cut = like.Atlas!.Pages.SelectMany(page => page.Pieces);
        var pieces = like.Rig!.Slots.SelectMany(slot => cut.Where(piece => piece.Key == slot.Shows)).ToList();
        var mean = MathF.Sqrt(pieces.Average(static piece => piece.Value.Place.Width * piece.Value.Place.Height)) * size;

        var what = string.Create(CultureInfo.InvariantCulture, $"{count} figures of {pieces.Count} pieces, {mean:F0} px on average");
        return FrameTimes.Measure(what, files, (scene, _) =>
        {
            for (var i = 0; i < count; i++)
            {
                var node = files.Template("AvatarRig").Copy();
                node.Position = new Vector3((i % columns + 0.5f) / columns - 0.5f, (float)(i / columns) / rows - 0.5f, 0)
                    * new Vector3(screen / Sprite.UnitsPerWorldUnit, 0);
                node.Scale = new Vector3(size);
                var figure = node.Get<SkeletonFigure>()!;
                figure.Textures = [Texture($"avatar/head/{i % 30 + 1}"), Texture($"avatar/body/{costumes[i % 5]}")];
                node.Get<Animator>()!.Play("Victory", time: i * 0.13f);
            }
            Texture Texture(string name) => files.Values.Read<Texture>(name);
        }, screen: screen);
    }
}
