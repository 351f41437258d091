/*
 * Lays out the album on start: first an avatar for each costume, then a section for each chapter,
 * with a coroutine for each picture. Whatever is asked for raises one counter at once and reports
 * later as shown or missing. The three counters together make the progress text.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Model.Costume;
using Duzoru.Model.QiraMember;
using Duzoru.Util;
using Duzoru.View.Avatar;
using Engine;

namespace Duzoru.Controller.Common;

/// <summary>An album of all pictures that come from the server. Each is asked for as a screen would ask.</summary>
public sealed class PictureGalleryController : BaseController
{
    [Authored] Node sections = null!;
    [Authored] Node section = null!;
    [Authored] Node avatar = null!;
    [Authored] Text progress = null!;

    int asked, shown, missing;

    protected override void OnStarted()
    {
        var dancers = AddSection("アバター", new(118, 158));
        foreach (var costume in CostumeMstModelRepository.Instance.GetAll()) AddAvatar(dancers.AddChild("Cell"), costume);
        foreach (var (title, cell, loads) in PictureAlbum.All())
        {
            var grid = AddSection(title, cell);
            foreach (var load in loads) Run(Fill(grid.AddChild("Cell"), cell, load));
        }
    }

    Node AddSection(string title, Vector2 cell)
    {
        var part = section.Copy(sections);
        part.Find("Title")!.Get<Text>()!.Content = title;
        var grid = part.Find("Cells")!;
        grid.Get<Grid>()!.Cell = cell;
        return grid;
    }

    void AddAvatar(Node cell, CostumeMstModel costume)
    {
        var dancer = avatar.Copy(cell);
        (dancer.Position, dancer.Scale) = (new(0, -76, 0), new(18, 18, 1));
        dancer.Get<SkeletonFigure>()!.SortingLayer = Layers.Index("MainUI");
        // Counted before Setup, so that a callback that comes at once already finds it among those
        // asked for.
        asked++;
        var figure = dancer.Get<SkeletonAvatar>()!;
        // The costume's id times 5 is taken as the id of the member who wears it: costume 3 goes
        // to member 15. That member has to exist.
        var member = QiraMemberMstModelRepository.Instance.GetByQiraMemberId(costume.CostumeMstId * 5)!;
        figure.Setup(member, costume, () => Count(figure.isSetuped));
    }

    IEnumerator Fill(Node cell, Vector2 size, Func<Action<MixImageHolder?>, IEnumerator> load)
    {
        var image = cell.AddChild("Picture").Add<Image>();
        // Stays hidden until it has a sprite, and the same flag then tells Count how the load
        // ended.
        image.Enabled = false;
        asked++;
        yield return load(picture =>
        {
            // Covers a null holder as well as a holder without a sprite.
            if (picture?.ImageSprite is { } sprite)
            {
                picture.SetImage(image);
                image.Enabled = true;
                // The smaller ratio fits the whole picture in and keeps its shape: 400 × 200 in a
                // cell of 118 × 158 is scaled by 0.295, to 118 × 59.
                image.Node.Area!.Size = sprite.Size * MathF.Min(size.X / sprite.Size.X, size.Y / sprite.Size.Y);
            }
            Count(image.Enabled);
        });
    }

    void Count(bool isShown)
    {
        if (isShown) shown++;
        else missing++;
        // A missing picture takes precedence. Without one, the running count stands until shown
        // has reached asked.
        progress.Content = missing > 0 ? $"{shown} / {asked}　足りない絵 {missing}" : shown < asked ? $"{shown} / {asked}" : $"{shown}枚、そろいました";
    }
}
