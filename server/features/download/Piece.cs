using Engine;

namespace Server.Download;

/// Something in a bundle, under the name that clients ask for.
sealed record Piece(string Bundle, string Asset, PictureRecipe Picture)
{
    public Piece(string bundle, string asset, string drawing, PictureFrame? frame = null)
        : this(bundle, asset, new PictureRecipe(drawing, frame)) { }

    /// The name is that of a template of the game instead.
    public bool IsTemplate { get; init; }
}
