namespace Engine;

/// <summary>A way to show a picture, known by several names. A material gives it the pictures and numbers that it needs.</summary>
public sealed class Look
{
    static readonly Look[] all =
    [
        new("Mix", null, "Custom/UGUIMixTexture", "Custom/SpriteMixTexture", "Custom/SpriteMixTextureMask", "Custom/SkeletonAvatarMask",
            "Unlit/Transparent"),
        new("Grey", null, "Custom/UGUIMixTextureMonoColor", "Custom/SpriteMixTextureMonoColor") { Numbers = [("_Grey", 1)] },
        new("Fill", null, "ZadizivaRozod/Sprite/FillColorForMixTexture") { Numbers = [("_Fill", 1)] },
        new("Add", null, "ZadizivaRozod/Sprite/Additive") { IsAdditive = true },
        new("Vivid", null, "ZadizivaRozod/Sprite/ExtremeColorMaskForMixTexture") { Numbers = [("_Vivid", 1)] },
        new("VividAdd", null, "Custom/ExtremeColorMixImage") { Numbers = [("_Vivid", 1)], IsAdditive = true },
        new("Card", LookProgram.Card),
        new("Dissolve", LookProgram.Dissolve),
        new("Board", LookProgram.Wipe) { Numbers = [("_Fields", 8)] },
        new("Bar", LookProgram.Wipe),
    ];

    static readonly Dictionary<string, Look> known = all.SelectMany(static look => look.names.Select(name => (name, look))).ToDictionary();

    readonly string[] names;

    Look(string name, LookProgram? program, params string[] others) => (Name, Program, names) = (name, program, [name, .. others]);

    public string Name { get; }

    /// <summary>Adds its light to what lies behind.</summary>
    public bool IsAdditive { get; private init; }

    /// <summary>Most looks need none: they show a picture within its mask, with its colours changed by <see cref="Tones"/>.</summary>
    internal LookProgram? Program { get; }

    /// <summary>What tells it from others of its kind.</summary>
    internal (string Name, float Value)[] Numbers { get; private init; } = [];

    /// <summary>Nothing when there is no such look.</summary>
    public static Look? Find(string name) => known.GetValueOrDefault(name);

    internal static Look Read(string name) =>
        Find(name) ?? throw new FormatException($"There is no look \"{name}\".{NearMiss.Hint(name, known.Keys)}");

    public override string ToString() => Name;
}
