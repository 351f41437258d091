namespace Engine;

/// <summary>The names that objects and cameras sort themselves by, back to front. The same names serve as sorting layers.</summary>
public static class Layers
{
    static readonly List<string> names =
    [
        "Default", "BackUI", "BackSprite", "FrontSprite", "MainUI", "CutinSprite",
        "HeaderUI", "FooterUI", "PopupUI", "TransitionUI", "SystemUI",
    ];

    public static IReadOnlyList<string> Names => names;

    public static int Index(string name)
    {
        // "Cutin" is what the sorting layer of "CutinSprite" is called
        var index = names.IndexOf(name == "Cutin" ? "CutinSprite" : name);
        return index >= 0 ? index : throw new ArgumentException($"There is no layer \"{name}\"");
    }

    public static bool Exists(string name) => name == "Cutin" || names.Contains(name);
}
