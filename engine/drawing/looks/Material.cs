using System.Numerics;

namespace Engine;

/// <summary>
/// What a look needs beside the renderer's own picture: further pictures, and numbers, by the names that the look knows.
/// It may also hold others; they are kept for whoever asks for them, and for the next look.
/// </summary>
public sealed partial class Material
{
    public const string MainPicture = "_MainTex";
    const string Mask = "_MaskTex";

    [Authored] Look look;
    [Authored(Optional = true)] List<MaterialPicture> pictures = [];
    [Authored(Optional = true)] List<MaterialNumber> numbers = [];
    [Authored(Optional = true)] Color tint = Color.White;

    // filled from a file
    Material() => look = null!;

    public Material(Look look) => this.look = look;

    /// <summary>With everything that another material holds.</summary>
    public Material(Look look, Material? other) : this(look)
    {
        if (other == null) return;
        tint = other.tint;
        foreach (var picture in other.pictures)
            pictures.Add(new() { Name = picture.Name, Texture = picture.Texture, Offset = picture.Offset, Tiling = picture.Tiling });
        foreach (var number in other.numbers) numbers.Add(new() { Name = number.Name, Value = number.Value });
    }

    /// <summary>Setting it keeps the pictures and the numbers.</summary>
    public Look Look
    {
        get => look;
        set => Change(ref look, value);
    }

    /// <summary>Colours all of it, beside the renderer's own colour.</summary>
    public Color Tint
    {
        get => tint;
        set => Change(ref tint, value);
    }

    public Texture? GetTexture(string name) => Find(name)?.Texture;
    public void SetTexture(string name, Texture? texture) => Change(ref Picture(name).Texture, texture);

    /// <summary>Where in the texture the shown picture begins, as parts of it from the lower left.</summary>
    public Vector2 GetOffset(string name) => Find(name)?.Offset ?? default;
    public void SetOffset(string name, Vector2 offset) => Change(ref Picture(name).Offset, offset);

    /// <summary>How many times the texture fits into the shown picture.</summary>
    public Vector2 GetTiling(string name) => Find(name)?.Tiling ?? Vector2.One;
    public void SetTiling(string name, Vector2 tiling) => Change(ref Picture(name).Tiling, tiling);

    public float GetNumber(string name)
    {
        foreach (var number in numbers)
            if (number.Name == name) return number.Value;
        foreach (var (known, value) in look.Numbers)
            if (known == name) return value;
        // the only ones that do something unless they are set
        return name is "_GlowRatio" or "_Disp" ? 1 : 0;
    }

    public void SetNumber(string name, float value)
    {
        var number = numbers.Find(number => number.Name == name);
        if (number == null) numbers.Add(number = new MaterialNumber { Name = name, Value = float.NaN });
        Change(ref number.Value, value);
    }

    MaterialPicture? Find(string name)
    {
        // one look calls the mask so
        if (name == "_MixTextureMaskTex") name = Mask;
        foreach (var picture in pictures)
            if (picture.Name == name) return picture;
        return null;
    }

    MaterialPicture Picture(string name)
    {
        if (Find(name) is { } known) return known;
        var picture = new MaterialPicture { Name = name == "_MixTextureMaskTex" ? Mask : name };
        pictures.Add(picture);
        return picture;
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Forget();
        if (World.IsMainThread) World.Current.Touch();
    }
}
