using System.Numerics;

namespace Engine;

/// <summary>Where the pieces of figures lie on their textures.</summary>
public sealed class Atlas
{
    public Atlas(string name, IReadOnlyList<AtlasPage> pages)
    {
        (Name, Pages) = (name, pages);
        Layout = new FigureLayout(pages);
    }

    public string Name { get; }

    /// <summary>One for each texture.</summary>
    public IReadOnlyList<AtlasPage> Pages { get; }

    internal FigureLayout Layout { get; }
}

/// <summary>One texture's part of an atlas.</summary>
/// <param name="Size">In the units of its drawing, whatever pixels the texture has.</param>
public sealed record AtlasPage(string Name, Vector2 Size, IReadOnlyDictionary<string, AtlasPiece> Pieces);

/// <param name="Place">On the texture, from its lower left corner.</param>
/// <param name="Joint">What of it lies on the bone's joint, from its own lower left corner.</param>
public readonly record struct AtlasPiece(Rect Place, Vector2 Joint);

/// <summary>A drawing whose cells are the pieces of a figure.</summary>
public sealed record PictureSheet(PictureShape Shape, IReadOnlyList<PictureCell> Cells);
