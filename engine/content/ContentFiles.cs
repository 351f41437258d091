using System.Reflection;

namespace Engine;

/// <summary>
/// Scenes and templates out of the content folder, one XML file each, known by the file's name. Each is read when it is
/// first asked for; mistakes in it are reported and the rest is made.
/// </summary>
public sealed class ContentFiles : ISceneFiles
{
    readonly Dictionary<string, string> scenes;
    readonly Dictionary<string, string> templates;
    readonly Dictionary<string, Element?> declarations = [];
    readonly Dictionary<string, Node> built = [];

    /// <param name="assemblies">Where component types are looked for, beside the engine.</param>
    public ContentFiles(string folder, params IEnumerable<Assembly> assemblies)
    {
        Folder = folder;
        Types = new TypeNames([typeof(Node).Assembly, .. assemblies]);
        Sections = new Sections(this);
        Sections.Add("graph", GraphReader.Read);
        Sections.Add("clip", ClipReader.Read);
        Sections.Add("rig", RigReader.Read);
        Sections.Add("atlas", AtlasReader.Read);
        scenes = Index("scenes");
        templates = Index("templates");
    }

    public string Folder { get; }

    /// <summary>Readers for the values that fields take.</summary>
    public Values Values { get; } = new();

    /// <summary>Readers for graphs, clips and whatever else stands beside nodes and components.</summary>
    public Sections Sections { get; }

    internal TypeNames Types { get; }

    /// <summary>Hears of every mistake in the files that are read.</summary>
    public Action<Problem> Complain { get; init; } = static problem => Log.Error(problem.ToString());

    /// <summary>Also look for mistakes that cost time to find.</summary>
    internal bool Thorough { get; set; }

    /// <summary>Files that are never read, because others have their names.</summary>
    internal List<Problem> Doubles { get; } = [];

    public IReadOnlyDictionary<string, string> ScenePaths => scenes;
    public IReadOnlyDictionary<string, string> TemplatePaths => templates;

    public bool HasScene(string name) => scenes.ContainsKey(name);

    public IReadOnlyList<Node> BuildScene(string name)
    {
        var scene = Declaration("scene", name, scenes);
        var builder = new Builder(this);
        // below one node, so that references lead from root to root
        var holder = new Node(name);
        var scope = new Scope(scene, null);
        foreach (var child in scene.Children)
        {
            if (child.Name == "node") builder.Make(child, holder, scope);
            else if (!Sections.Knows(child.Name)) Report(child.At, $"A scene holds only nodes: put \"{child.Name}\" into one.");
        }
        builder.Fill();

        Node[] roots = [.. holder.Children];
        foreach (var root in roots) root.SetParent(null);
        return roots;
    }

    public Node Template(string name)
    {
        if (built.TryGetValue(name, out var known)) return known;
        var builder = new Builder(this);
        // known before its fields are filled, because two templates may refer to each other
        var template = built[name] = builder.Make(Declaration("template", name, templates), null, null);
        builder.Fill();
        return template;
    }

    internal Scope TemplateScope(string name) => new(Declaration("template", name, templates), null);

    Element Declaration(string kind, string name, Dictionary<string, string> paths)
    {
        if (declarations.TryGetValue($"{kind} {name}", out var known))
            return known ?? throw new FormatException($"\"{name}\" is a copy of itself.");
        if (!paths.TryGetValue(name, out var path))
            throw new FormatException($"There is no {kind} \"{name}\".{NearMiss.Hint(name, paths.Keys)}");

        var element = Element.Read(path, ShownAs(path));
        if (element.Name != kind || element["name"] != name)
            Report(element.At, $"The file must begin with <{kind} name=\"{name}\">, as its own name says.");
        declarations[$"{kind} {name}"] = null;
        return declarations[$"{kind} {name}"] = Expand(element);
    }

    string ShownAs(string path) => Path.GetRelativePath(Path.GetDirectoryName(Folder)!, path);

    /// <summary>Puts in what the element and those below it are copies of.</summary>
    Element Expand(Element element)
    {
        if (element.Children.Any(static child => child.Name == "node"))
            element = new Element(element.Name, element.At, element.Attributes,
                [.. element.Children.Select(child => child.Name == "node" ? Expand(child) : child)]);
        if (element["copyOf"] is not { } original) return element;
        try { return Changes.ToNode(Declaration("template", original, templates), element, Report); }
        catch (FormatException exception)
        {
            Report(element.At, exception.Message);
            return element;
        }
    }

    internal void Report(FileLine at, string message) => Complain(new Problem(at, message));

    Dictionary<string, string> Index(string kind)
    {
        var paths = new Dictionary<string, string>();
        var folder = Path.Combine(Folder, kind);
        if (!Directory.Exists(folder)) return paths;
        foreach (var path in Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            if (!paths.TryAdd(Path.GetFileNameWithoutExtension(path), path))
                Doubles.Add(new Problem(new FileLine(ShownAs(path), 1),
                    $"{ShownAs(paths[Path.GetFileNameWithoutExtension(path)])} has the same name: rename one of them."));
        return paths;
    }
}
