using System.Numerics;

namespace Engine;

/// <summary>A further picture of a material.</summary>
sealed class MaterialPicture
{
    [Authored] public string Name = "";
    [Authored(Optional = true)] public Texture? Texture;

    /// <summary>Where in the texture the shown picture begins, as parts of it from the lower left.</summary>
    [Authored(Optional = true)] public Vector2 Offset;

    /// <summary>How many times the texture fits into the shown picture.</summary>
    [Authored(Optional = true)] public Vector2 Tiling = Vector2.One;

    public bool IsPlain => Offset == default && Tiling == Vector2.One;
}

/// <summary>A number of a material.</summary>
sealed class MaterialNumber
{
    [Authored] public string Name = "";
    [Authored] public float Value;
}
