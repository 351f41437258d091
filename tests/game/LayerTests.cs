using System.Text.RegularExpressions;

namespace Tests;

public sealed partial class LayerTests
{
    static readonly string[] lowerLayers = ["framework", "net", "data", "assets", "shell", "util"];

    /// <summary>
    /// Records are plain data that the stores and the wire must know. Anything else is asked by a part of a class that lies in the
    /// feature's folder, or by game/ties.
    /// Namespaces tell a type's role and not its feature, so this reads the sources.
    /// </summary>
    [Fact]
    public void Lower_layers_know_nothing_of_features_but_their_records()
    {
        var lower = lowerLayers.SelectMany(static layer => Sources($"game/{layer}")).ToList();
        var ofFeatures = Sources("game/features").Where(static file => !file.Path.Contains("/record/", StringComparison.Ordinal))
            .SelectMany(Types)
            // a feature may bring a part of a lower class, in its own folder
            .Except(lower.SelectMany(Types))
            .ToLookup(static type => type.Name, static type => type.Namespace);
        Assert.NotEmpty(ofFeatures);

        var reaching =
            from file in lower
            from name in Word().Matches(file.Code).Select(static word => word.Value).Distinct()
            where ofFeatures[name].Any(space => Sees(file.Code, space, name))
            select $"{file.Path} names {name}";
        Assert.True(!reaching.Any(), string.Join('\n', reaching));
    }

    [Fact]
    public void What_both_battles_use_knows_neither()
    {
        string[] sides = ["game/features", "server/features"];
        var shared = sides.SelectMany(static side => Sources($"{side}/battle")).ToList();
        var ofOne = sides.SelectMany(static side => Sources($"{side}/quest").Concat(Sources($"{side}/guildbattle"))).SelectMany(Types)
            .Except(shared.SelectMany(Types))
            .ToLookup(static type => type.Name, static type => type.Namespace);
        Assert.Empty(
            from file in shared
            from name in Word().Matches(file.Code).Select(static word => word.Value).Distinct()
            where ofOne[name].Any(space => Sees(file.Code, space, name))
            select $"{file.Path} names {name}");
    }

    /// <summary>Whoever puts such a type to use moves it out, or the next reader looks past it.</summary>
    [Fact]
    public void Nothing_uses_what_lies_spare()
    {
        var code = Sources("game").ToLookup(IsSpare);
        var spare = code[true].SelectMany(Types).Except(code[false].SelectMany(Types))
            .ToLookup(static type => type.Name, static type => type.Namespace);
        Assert.NotEmpty(spare);
        // content names a component without its namespace
        var content = Sources("content", "*.xml").ToHashSet();
        Assert.Empty(
            from file in code[false].Concat(Sources("app")).Concat(Sources("server")).Concat(content)
            from name in Word().Matches(file.Code).Select(static word => word.Value).Distinct()
            where spare[name].Any(space => content.Contains(file) || Sees(file.Code, space, name))
            select $"{file.Path} names {name}");
    }

    static bool IsSpare((string Path, string Code) file) => file.Path.Contains("/spare/", StringComparison.Ordinal);

    static IEnumerable<(string Path, string Code)> Sources(string folder, string pattern = "*.cs")
    {
        var root = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(root.FullName, "game", "features"))) root = root.Parent!;
        return Directory.EnumerateFiles(Path.Combine(root.FullName, folder), pattern, SearchOption.AllDirectories)
            .Select(file => (Path.GetRelativePath(root.FullName, file),
                pattern == "*.cs" ? TextOrComment().Replace(File.ReadAllText(file), "$1") : File.ReadAllText(file)));
    }

    /// <summary>Those at the top of their namespace.</summary>
    static IEnumerable<(string Namespace, string Name)> Types((string Path, string Code) file)
    {
        var (space, indent) = ("", "");
        foreach (Match found in Declaration().Matches(file.Code))
        {
            if (found.Groups["space"].Success) (space, indent) = (found.Groups["space"].Value, found.Value.EndsWith(';') ? "" : "    ");
            else if (found.Groups["indent"].Value == indent) yield return (space, found.Groups["name"].Value);
        }
    }

    /// <summary>Whether the name can mean the type of that namespace there, and isn't just a member that is called the same.</summary>
    static bool Sees(string code, string space, string name) =>
        space == "" || Regex.IsMatch(code, $@"using {space};|namespace {space}\b|\b{space.Split('.')[^1]}\.{name}\b");

    [GeneratedRegex(@"\b[A-Z]\w+")]
    private static partial Regex Word();

    [GeneratedRegex(@"(\$""(?:\\.|[^""\\\n])*"")|""(?:\\.|[^""\\\n])*""|//.*")]
    private static partial Regex TextOrComment();

    [GeneratedRegex(@"^namespace (?<space>[\w.]+);?|^(?<indent> *)(?:[a-z]+ )*(?:class|record|interface|enum|struct) (?<name>[A-Z]\w*)",
        RegexOptions.Multiline)]
    private static partial Regex Declaration();
}
