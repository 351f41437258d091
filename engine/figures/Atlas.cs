using System.Numerics;

namespace Engine;

/// <summary>Where the pieces of figures lie on their textures.</summary>
/// <param name="Pages">One for each texture.</param>
public sealed record Atlas(string Name, IReadOnlyList<AtlasPage> Pages);

/// <summary>One texture's part of an atlas.</summary>
/// <param name="Size">In the units of its drawing, whatever pixels the texture has.</param>
public sealed record AtlasPage(string Name, Vector2 Size, IReadOnlyDictionary<string, AtlasPiece> Pieces);

/// <param name="Place">On the texture, from its lower left corner.</param>
/// <param name="Joint">What of it lies on the bone's joint, from its own lower left corner.</param>
public readonly record struct AtlasPiece(Rect Place, Vector2 Joint);

/// <summary>A drawing whose cells are the pieces of a figure.</summary>
public sealed record PictureSheet(PictureShape Shape, IReadOnlyList<PictureCell> Cells);
