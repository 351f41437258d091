using System.Numerics;

namespace Engine;

/// <summary>One figure as it looks now: what its slots show, in the pose of its bones.</summary>
sealed class FigureDrawing(Rig rig, Atlas? atlas, Texture[] textures, string skin)
{
    readonly IReadOnlyList<RigSlot> slots = rig.Skins.GetValueOrDefault(skin) ?? rig.Slots;
    readonly string?[] given = new string?[rig.Slots.Count];
    FigurePieces? pieces, newest;
    Task made = Task.CompletedTask;
    float drawnWith;

    public FigurePose Pose { get; } = new(rig);

    /// <summary>Gives a slot what it shows while no clip has a say in it.</summary>
    public void Show(int slot, string piece) => given[slot] = piece;

    /// <summary>Hands on what was given to the slots, to the same figure in other clothes.</summary>
    public void Dress(FigureDrawing other) => given.CopyTo(other.given, 0);

    public string Shown(int slot) => Pose.Shown(slot) ?? given[slot] ?? slots[slot].Shows;

    /// <param name="place">From the rig's units to the object's coordinates.</param>
    public void Draw(Painter painter, in Matrix3x2 place, Color color)
    {
        if (atlas == null || textures.Length == 0) return;
        var pixels = FigureSheet.PixelsFor(painter.PixelsPerUnit * new Vector2(place.M11, place.M12).Length());
        var shown = PiecesWith(pixels, atlas);
        for (var i = 0; i < slots.Count; i++)
        {
            if (Shown(i) is not { Length: > 0 } name || shown.Find(i, name) is not { } piece) continue;
            painter.Draw(piece.Sprite, piece.Place * Pose.Bone(slots[i].Bone) * place, (Pose.ColorOf(i) ?? slots[i].Color) * color);
        }
    }

    /// <summary>Once the figure was seen from near, it keeps its pixels.</summary>
    FigurePieces PiecesWith(float pixels, Atlas atlas)
    {
        if (pieces == null || pixels > drawnWith)
        {
            var sheet = FigureSheet.Of(atlas, textures, drawnWith = pixels);
            newest = new FigurePieces(sheet, slots);
            // in a window a worker makes the sheet, which takes longer than a frame; until then the figure is a little blurred
            var isLate = pieces != null && World.Current.Show != null;
            made = isLate ? World.Current.Outside.Run("a figure seen from nearer", sheet.Make) : Task.CompletedTask;
        }
        if (made.Exception is { } failure)
        {
            Log.Error("A figure seen from nearer stays as it was", failure);
            (newest, made) = (pieces, Task.CompletedTask);
        }
        if (made.IsCompleted) return pieces = newest!;
        // it may stand still
        World.Current.Touch();
        return pieces!;
    }
}
