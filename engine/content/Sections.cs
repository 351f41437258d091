using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// Elements beside the nodes and components of a file that are things of their own, such as graphs and clips. Whoever
/// brings a kind adds its reader here. A field of the type that the reader makes names one of them: the nearest, looked
/// for from the field's node outwards, or else the only one of that name in all files. One may be a copy of another with
/// changes: <c>rig name="Bird" copyOf="Shadow"</c>.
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
        return read[(section, holder.Element)] = readers[section.Name](Expand(section, holder, []), new ContentReader(files, holder));
    }

    /// <summary>Puts in what the section is a copy of.</summary>
    Element Expand(Element section, Scope holder, List<Element> copies)
    {
        if (section["copyOf"] is not { } name) return section;
        if (copies.Contains(section)) throw new FormatException($"The {section.Name} \"{name}\" is a copy of itself.");
        copies.Add(section);
        var (original, scope) = holder.Find(section.Name, name) ?? FindElsewhere(section.Name, name);
        return Changes.ToSection(Expand(original, scope, copies), section);
    }

    (Element, Scope) FindElsewhere(string kind, string name)
    {
        everywhere ??= Search();
        // what stands within another section, as a rig's clips do, is no section of its own
        var found = (from template in everywhere[(kind, name)].Distinct()
                     let place = files.TemplateScope(template).FindBelow(kind, name)
                     where place != null
                     select (template, place)).ToList();
        return found switch
        {
            [var only] => only.place!.Value,
            [] => throw new FormatException($"There is no {kind} \"{name}\"."
                + NearMiss.Hint(name, everywhere.Where(group => group.Key.Kind == kind).Select(group => group.Key.Name))),
            _ => throw new FormatException($"The {kind} \"{name}\" stands in "
                + $"{string.Join(" and ", found.Select(static one => one.template))}: give one of them another name."),
        };
    }

    /// <summary>Looks for the names in the plain text, because reading all files for one clip would take too long.</summary>
    ILookup<(string Kind, string Name), string> Search() =>
        (from template in files.TemplatePaths
         from Match match in NamedElement().Matches(File.ReadAllText(template.Value))
         where readers.ContainsKey(match.Groups[1].Value)
         select (Section: (match.Groups[1].Value, match.Groups[2].Value), Template: template.Key)).ToLookup(static found => found.Section,
             static found => found.Template);

    [GeneratedRegex("""<([a-z]\w*)\s+name="([^"]*)""")]
    private static partial Regex NamedElement();
}
