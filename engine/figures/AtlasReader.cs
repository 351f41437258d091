using System.Numerics;

namespace Engine;

/// <summary>
/// Reads <c>atlas</c> with a <c>page name="Head" picture="avatar/head/1" joint="200 322"</c> for each texture. All textures
/// of a page are laid out like that picture; the joint is where the bone takes hold in the drawings, counted as they count.
/// </summary>
static class AtlasReader
{
    public static Atlas Read(Element element, ContentReader reader)
    {
        reader.Expect(element, "name");
        return new Atlas(element["name"] ?? "", [.. element.Children.Select(page => Page(page, reader))]);
    }

    static AtlasPage Page(Element element, ContentReader reader)
    {
        reader.Expect(element, "name", "picture", "joint");
        var joint = reader.Read(element, "joint", Vector2.Zero);
        var pieces = new Dictionary<string, AtlasPiece>();
        var sheet = reader.Read<PictureSheet?>(element, "picture", null);
        if (sheet is not { Cells.Count: > 0 }) reader.Complain(element.At, "A page needs a picture that is made of cells.");
        else
            foreach (var cell in sheet.Cells) pieces[cell.Name] = Piece(cell, sheet.Shape.Height, joint);
        var pageSize = sheet == null ? Vector2.One : new Vector2(sheet.Shape.Width, sheet.Shape.Height);
        return new AtlasPage(element["name"] ?? "", pageSize, pieces);
    }

    /// <summary>Drawings count downwards, everything else upwards.</summary>
    static AtlasPiece Piece(PictureCell cell, float height, Vector2 joint) => new(
        new Rect(cell.X, height - cell.Y - cell.Height, cell.Width, cell.Height),
        new Vector2(joint.X - cell.FromX, cell.FromY + cell.Height - joint.Y));
}
