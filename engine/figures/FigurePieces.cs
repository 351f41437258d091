using System.Numerics;

namespace Engine;

/// <summary>What the slots of one figure show, each piece with its place on the slot's bone.</summary>
sealed class FigurePieces(FigureSheet sheet, IReadOnlyList<RigSlot> slots)
{
    public readonly record struct Piece(Sprite Sprite, Matrix3x2 Place);

    readonly (string Name, Piece? Piece)[] last = new (string, Piece?)[slots.Count];

    /// <summary>Nothing for a name that the atlas lacks.</summary>
    public Piece? Find(int slot, string name)
    {
        // a slot shows the same thing for a long time
        if (!ReferenceEquals(last[slot].Name, name)) last[slot] = (name, Find(slots[slot], name));
        return last[slot].Piece;
    }

    Piece? Find(RigSlot slot, string name)
    {
        if (sheet.Find(name) is not { } sprite) return null;
        var place = Matrix3x2.CreateScale(slot.Flip ? slot.Scale * new Vector2(-1, 1) : slot.Scale)
            * Matrix3x2.CreateRotation(slot.Turn * MathF.PI / 180);
        place.Translation += slot.At;
        return new Piece(sprite, place);
    }
}
