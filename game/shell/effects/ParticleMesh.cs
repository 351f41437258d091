using System.Numerics;
using Engine;

/// <summary>Shows one cell of a sheet of pictures, moved, turned or stretched around where the whole would be.</summary>
public sealed class ParticleMesh : Component
{
    /// <summary>Whose picture it is: that of every particle, or of the object.</summary>
    public enum RenderMateriallType { Particle = 0, MeshFilter = 1 }

    [Authored(Optional = true)] RenderMateriallType materialType;

    /// <summary>Columns and rows of the sheet.</summary>
    [Authored(Optional = true)] int xTile = 1, yTile = 1;

    /// <summary>Counted from 1 at the upper left, row by row.</summary>
    [Authored(Optional = true)] int dispIndex = 1;

    /// <summary>The part of the cell, in percent, that is left out around it, to keep its neighbours from showing.</summary>
    [Authored(Optional = true)] int padding;

    [Authored(Optional = true)] Vector3 position, rotation;
    [Authored(Optional = true)] Vector3 scale = Vector3.One;

    protected override void OnCreated()
    {
        if (materialType == RenderMateriallType.MeshFilter && Get<SpriteRenderer>() is { } shown)
            (shown.Sprite, shown.Form) = (Cut(shown.Sprite), Form);
        if (materialType == RenderMateriallType.Particle && Get<ParticleSystem>() is { } particles)
            (particles.Sprite, particles.Form) = (Cut(particles.Sprite), Form);
    }

    /// <summary>Turned first, then moved, then stretched, the way it was moved included.</summary>
    Matrix3x2 Form
    {
        get
        {
            var turned = Matrix4x4.CreateFromQuaternion(Angles.ToQuaternion(rotation));
            var placed = new Matrix3x2(turned.M11, turned.M12, turned.M21, turned.M22, position.X, position.Y);
            return placed * Matrix3x2.CreateScale(scale.X, scale.Y);
        }
    }

    Sprite? Cut(Sprite? sheet)
    {
        var columns = Math.Max(xTile, 1);
        var rows = Math.Max(yTile, 1);
        var index = Math.Max(dispIndex, 1) - 1;
        if (sheet == null || (columns, rows, index, padding) == (1, 1, 0, 0)) return sheet;
        var cell = sheet.Size / new Vector2(columns, rows);
        var corner = sheet.Source.Min + cell * new Vector2(index % columns, rows - 1 - index / columns % rows);
        var inset = cell * padding / 200;
        return new Sprite(sheet.Texture, Rect.Between(corner + inset, corner + cell - inset), sheet.Pivot);
    }
}
