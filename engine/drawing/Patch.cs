using System.Numerics;

namespace Engine;

/// <summary>Where the pixels of a texture lie.</summary>
/// <param name="Owner">The sheets in use when it was drawn; others need it drawn anew.</param>
/// <param name="Corner">Its upper left pixel in the sheet.</param>
/// <param name="Scale">How many pixels make a unit of the texture.</param>
/// <param name="Rim">There is a transparent pixel around it, which smooths its edges.</param>
sealed record Patch(Sheets Owner, Sheet Sheet, Vector2 Corner, Vector2 Scale, bool Rim)
{
    public bool LiesIn(Sheets sheets) => Owner == sheets && !Sheet.IsReleased;
}
