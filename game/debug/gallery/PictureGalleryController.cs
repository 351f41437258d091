using System.Collections;
using System.Numerics;
using Duzoru.Util;
using Engine;

namespace Duzoru.Controller.Common;

/// <summary>An album of all pictures that come from the server. Each is asked for as a screen would ask.</summary>
public sealed class PictureGalleryController : BaseController
{
    [Authored] Node sections = null!;
    [Authored] Node section = null!;
    [Authored] Text progress = null!;

    int asked, shown, missing;

    protected override void OnStarted()
    {
        foreach (var (title, cell, loads) in PictureAlbum.All())
        {
            var part = section.Copy(sections);
            part.Find("Title")!.Get<Text>()!.Content = title;
            var grid = part.Find("Cells")!;
            grid.Get<Grid>()!.Cell = cell;
            foreach (var load in loads) Run(Fill(grid.AddChild("Cell"), cell, load));
        }
    }

    IEnumerator Fill(Node cell, Vector2 size, Func<Action<MixImageHolder?>, IEnumerator> load)
    {
        var image = cell.AddChild("Picture").Add<Image>();
        image.Enabled = false;
        asked++;
        yield return load(picture =>
        {
            if (picture?.ImageSprite is { } sprite)
            {
                picture.SetImage(image);
                image.Enabled = true;
                image.Node.Area!.Size = sprite.Size * MathF.Min(size.X / sprite.Size.X, size.Y / sprite.Size.Y);
                shown++;
            }
            else missing++;
        });
        progress.Content = missing > 0 ? $"{shown} / {asked}　足りない絵 {missing}" : shown < asked ? $"{shown} / {asked}" : $"{shown}枚、そろいました";
    }
}
