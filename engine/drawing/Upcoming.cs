using System.Numerics;

namespace Engine;

/// <summary>
/// Large pictures that a running show is about to need. Each takes longer than a frame to get to the graphics card, so they go
/// there one by one beforehand, and are kept there.
/// </summary>
sealed class Upcoming
{
    /// <param name="IsTile">A material mixes it in, from a sheet of its own.</param>
    public readonly record struct Wanted(Texture Picture, bool IsTile);

    Wanted[] wanted = [];
    int sent;

    /// <summary>In place of those that were wanted before; what has been sent of them needn't queue again.</summary>
    public void Want(Wanted[] pictures, Painter painter, Outside workers)
    {
        Wanted[] there = [.. wanted[..sent].Intersect(pictures)];
        (wanted, sent) = ([.. there.Union(pictures)], there.Length);
        foreach (var (picture, isTile) in pictures)
            if (!Has(painter, picture, isTile)) workers.Run(picture.Name, picture.Plan(painter.Scale));
    }

    /// <summary>Once for each frame that is drawn: one step further, and a sign of life for those that are there.</summary>
    /// <param name="corner">A pixel of the screen.</param>
    public void Send(Painter painter, Vector2 corner)
    {
        if (sent < wanted.Length && wanted[sent] is var (next, isTile))
        {
            if (Has(painter, next, isTile)) sent++;
            else if (!next.IsUnderWay) Find(painter, wanted[sent]);
        }
        foreach (var picture in wanted.AsSpan(0, sent)) painter.DrawUnseen(Find(painter, picture), corner);
    }

    static bool Has(Painter painter, Texture picture, bool isTile) =>
        (isTile ? picture.Tile : picture.Patch)?.LiesIn(painter.Sheets) == true;

    static Patch Find(Painter painter, Wanted wanted) =>
        wanted.IsTile ? painter.Sheets.FindTile(wanted.Picture, repeats: false) : painter.Sheets.Find(wanted.Picture);
}
