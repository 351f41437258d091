using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// Elements beside the nodes and components of a file that are things of their own, such as graphs and clips. Whoever
/// brings a kind adds its reader here. A field of the type that the reader makes names one of them: the nearest, looked
/// for from the field's node outwards, or else the only one of that name in all files.
/// </summary>
public sealed partial class Sections
{
    readonly ContentFiles files;
    readonly Dictionary<Type, string> kinds = [];
    readonly Dictionary<string, Func<Element, ContentReader, object>> readers = [];
    // one for all copies of its template; read again where a copy has changed what it may name
    readonly Dictionary<(Element Section, Element Holder), object> read = [];
    ILookup<(string Kind, string Name), string>? everywhere;

    internal Sections(ContentFiles files) => this.files = files;

    /// <param name="kind">The name of the elements, such as "graph".</param>
    /// <param name="read">Says what's wrong through the reader, and makes the best of the rest.</param>
    public void Add<T>(string kind, Func<Element, ContentReader, T> read) where T : class
    {
        kinds[typeof(T)] = kind;
        readers[kind] = read;
    }

    internal bool Knows(string kind) => readers.ContainsKey(kind);
    internal bool Knows(Type type) => kinds.ContainsKey(type);
    internal IEnumerable<string> Kinds => readers.Keys;

    internal object Find(Type type, string name, Scope scope)
    {
        var kind = kinds[type];
        var (section, holder) = scope.Find(kind, name) ?? FindElsewhere(kind, name);
        return Read(section, holder);
    }

    internal object Read(Element section, Scope holder)
    {
        if (read.TryGetValue((section, holder.Element), out var known)) return known;
        return read[(section, holder.Element)] = readers[section.Name](section, new ContentReader(files, holder));
    }

    (Element, Scope) FindElsewhere(string kind, string name)
    {
        everywhere ??= Search();
        var found = everywhere[(kind, name)].Distinct().ToList();
        if (found.Count > 1) throw new FormatException($"The {kind} \"{name}\" stands in {string.Join(" and ", found)}: give one of them another name.");
        var holder = found.Count == 1 ? files.TemplateScope(found[0]).FindBelow(kind, name) : null;
        return holder ?? throw new FormatException($"There is no {kind} \"{name}\".{NearMiss.Hint(name, everywhere.Where(group => group.Key.Kind == kind).Select(group => group.Key.Name))}");
    }

    /// <summary>Looks for the names in the plain text, because reading all files for one clip would take too long.</summary>
    ILookup<(string Kind, string Name), string> Search() =>
        (from template in files.TemplatePaths
         from Match match in NamedElement().Matches(File.ReadAllText(template.Value))
         where readers.ContainsKey(match.Groups[1].Value)
         select (Section: (match.Groups[1].Value, match.Groups[2].Value), Template: template.Key)).ToLookup(static found => found.Section, static found => found.Template);

    [GeneratedRegex("""<([a-z]\w*)\s+name="([^"]*)""")]
    private static partial Regex NamedElement();
}
