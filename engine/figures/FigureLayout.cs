using System.Numerics;

namespace Engine;

/// <summary>
/// How the pieces of all pages go onto one sheet, so that a figure is drawn in one go. They lie further apart there than on
/// their textures: small figures are drawn from reduced copies, in which close neighbours run into each other.
/// </summary>
sealed class FigureLayout
{
    const float Gap = 12;

    readonly Dictionary<string, Spot> spots = [];

    /// <param name="At">On the sheet, from its lower left corner.</param>
    public readonly record struct Spot(int Page, AtlasPiece Piece, Rect At);

    public FigureLayout(IReadOnlyList<AtlasPage> pages)
    {
        var pieces = pages.SelectMany(static (page, index) => page.Pieces.Select(piece => (Name: piece.Key, Piece: piece.Value, Page: index)))
            .OrderByDescending(static one => one.Piece.Place.Height).ToList();
        var width = MathF.Max(pieces.Select(static one => one.Piece.Place.Width).DefaultIfEmpty().Max(),
            MathF.Sqrt(pieces.Sum(static one => (one.Piece.Place.Width + Gap) * (one.Piece.Place.Height + Gap)))) + Gap;

        // row by row, the highest first
        var (x, y, row) = (0f, 0f, 0f);
        foreach (var (name, piece, page) in pieces)
        {
            var size = piece.Place.Size;
            if (x + size.X + Gap > width) (x, y, row) = (0, y + row, 0);
            spots.TryAdd(name, new Spot(page, piece, new Rect(x + Gap / 2, y + Gap / 2, size.X, size.Y)));
            x += size.X + Gap;
            row = MathF.Max(row, size.Y + Gap);
        }
        Size = new Vector2(width, MathF.Max(y + row, 1));
    }

    public Vector2 Size { get; }

    public IEnumerable<Spot> Spots => spots.Values;

    public Spot? Find(string name) => spots.TryGetValue(name, out var spot) ? spot : null;
}
