/*
 * Turns a graph element into a Graph of parameters, layers, states and links, and complains to the
 * content reader about what doesn't fit. One instance serves one graph: Read makes it, and its rig
 * and parameters are shared by the steps below. They must be filled before any layer is read,
 * because states look up clips in the rig and conditions check names against the parameters.
 * Within a layer the states come first, then the links that refer to them.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// Reads <c>graph name="Stamp" triggers="Now" bools="On=true" ints="Count=3"</c> with its <c>state</c> and <c>go</c>
/// elements, which <c>layer</c> elements group where there are several layers. Behaviours stand in their state, or beside the
/// states for all of them. With <c>rig="Avatar"</c> its states play
/// that rig's clips.
/// </summary>
sealed partial class GraphReader
{
    const string FirstLayer = "Base Layer";

    readonly ContentReader reader;
    /// <summary>
    /// Filled by AddParameters, checked by Condition and then handed to the Graph itself.
    /// </summary>
    readonly Dictionary<string, Parameter> parameters = [];
    Rig? rig;

    GraphReader(ContentReader reader) => this.reader = reader;

    public static Graph Read(Element element, ContentReader reader) => new GraphReader(reader).Graph(element);

    Graph Graph(Element element)
    {
        reader.Expect(element, "name", "rig", "bools", "ints", "triggers");
        rig = reader.Read<Rig?>(element, "rig", null);
        AddParameters(element, "bools", ParameterKind.Bool);
        AddParameters(element, "ints", ParameterKind.Int);
        AddParameters(element, "triggers", ParameterKind.Trigger);

        var layers = element.All("layer").ToList();
        // Beside layers even a component is out of place, since behaviours are only read from
        // within a layer then.
        foreach (var part in element.Children)
            if (part.Name is not ("layer" or "state" or "go") && !part.IsComponent || layers.Count > 0 && part.Name != "layer")
                reader.Complain(part.At,
                    layers.Count > 0 ? $"Put \"{part.Name}\" into one of the layers." : $"A graph has no \"{part.Name}\"."
                    + NearMiss.Hint(part.Name, ["layer", "state", "go"]));
        var graphName = element["name"] ?? "";
        // Without layer elements the graph element itself is read as the single layer, at full
        // weight.
        return new Graph(graphName, parameters, layers.Count == 0 ? [Layer(element, FirstLayer, 1)] : [.. layers.Select(Layer)]);
    }

    void AddParameters(Element element, string attribute, ParameterKind kind)
    {
        foreach (var word in Words(element[attribute]))
        {
            // "Count=3" splits into Count and 3; a bare "Now" begins with 0.
            var (name, value) = word.Split('=', 2) is [var before, var after] ? (before, after) : (word, "0");
            var known = kind == ParameterKind.Bool && value is "true" or "false";
            // A failed parse leaves start at 0, which is also how "false" gets its value. Bools
            // may be given as numbers too.
            if (!int.TryParse(value, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var start) && !known)
                reader.Complain(element.At, $"\"{value}\" is nothing that {name} can begin with.");
            // The first declaration of a name stays; a later one is only complained about.
            if (!parameters.TryAdd(name, new Parameter(kind, value == "true" ? 1 : start)))
                reader.Complain(element.At, $"{name} is declared twice.");
        }
    }

    GraphLayer Layer(Element element, int index)
    {
        reader.Expect(element, "name", "weight");
        // Unnamed layers are called by their index: "Base Layer", then "Layer 1", "Layer 2".
        // Without a weight only the first one counts fully, the others start at 0.
        var name = element["name"] ?? (index == 0 ? FirstLayer : $"Layer {index}");
        return Layer(element, name, reader.Read(element, "weight", index == 0 ? 1f : 0));
    }

    GraphLayer Layer(Element element, string name, float weight)
    {
        // Made once for the layer, so all its states hold the same behaviour objects.
        var shared = Behaviours(element);
        // The list fixes the states: links have to point at these very objects, and a lazy query
        // would make new ones each time.
        var states = element.All("state").Select(state => State(state, shared)).ToList();
        if (states.Count == 0)
        {
            reader.Complain(element.At, $"\"{name}\" needs a state to begin with.");
            // An unnamed state without a clip keeps the layer from being empty.
            states.Add(new GraphState("", "", null, 1, []));
        }
        // Read after all states, so a link may lead to one that stands further down.
        var links = element.All("go").SelectMany(go => Links(go, states)).ToList();
        return new GraphLayer(name, weight, states, links);
    }

    GraphState State(Element element, IEnumerable<StateBehaviour> shared)
    {
        reader.Expect(element, "name", "clip", "tag", "speed");
        var (name, tag) = (element["name"] ?? "", element["tag"] ?? "");
        // The state's own behaviours come before the shared ones.
        return new GraphState(name, tag, Clip(element), reader.Read(element, "speed", 1f), [.. Behaviours(element), .. shared]);
    }

    List<StateBehaviour> Behaviours(Element element) =>
        [.. element.Children.Where(static child => child.Name is not ("state" or "go")).Select(reader.Make<StateBehaviour>)
            .OfType<StateBehaviour>()];

    /// <summary>
    /// The rig's clip of that name wins; without a rig, or when it has no such clip, the attribute
    /// is read as a clip of its own.
    /// </summary>
    MotionClip? Clip(Element state) =>
        rig?.Clips.GetValueOrDefault(state["clip"] ?? "") ?? reader.Read<MotionClip?>(state, "clip", null);

    /// <summary>One for each state that it leads from.</summary>
    IEnumerable<GraphLink> Links(Element element, List<GraphState> states)
    {
        reader.Expect(element, "from", "to", "when", "atEnd");
        // Words that are no valid condition drop out here, after their complaint. All links of
        // this element share the list.
        var conditions = Words(element["when"]).Select(word => Condition(word, element.At)).OfType<Condition>().ToList();
        var atEnd = reader.Read(element, "atEnd", false);
        if (Find(element["to"] ?? "") is not { } to) yield break;
        if (element["from"] == null)
        {
            // Counts the words written, not the conditions understood, so a misspelt condition
            // isn't also reported as missing. atEnd alone doesn't suffice.
            if (Words(element["when"]).Length == 0) reader.Complain(element.At, "From any state, something must say when.");
            yield return new GraphLink(null, to, conditions, atEnd);
        }
        // from="Idle Run" gives two links; an unknown name is skipped and the rest still count.
        foreach (var name in Words(element["from"]))
            if (Find(name) is { } from) yield return new GraphLink(from, to, conditions, atEnd);

        GraphState? Find(string name)
        {
            // Names must match exactly, and the first of equal ones is taken.
            if (states.Find(state => state.Name == name) is { } state) return state;
            reader.Complain(element.At, $"There is no state \"{name}\" here."
                + NearMiss.Hint(name, states.Select(static state => state.Name)));
            return null;
        }
    }

    Condition? Condition(string word, FileLine at)
    {
        if (Comparisons().Match(word) is not { Success: true } match)
        {
            reader.Complain(at, $"\"{word}\" is no condition: write Name, !Name or Name>2, with blanks only between them.");
            return null;
        }
        var name = match.Groups["name"].Value;
        if (!parameters.TryGetValue(name, out var parameter))
        {
            reader.Complain(at, $"The graph declares no \"{name}\".{NearMiss.Hint(name, parameters.Keys)}");
            return null;
        }
        var compares = match.Groups["sign"].Success;
        // Ints need a comparison, bools and triggers must have none, and "!" is for bools alone:
        // "!Now" is refused for a trigger.
        if (compares != (parameter.Kind == ParameterKind.Int) || match.Groups["not"].Success && parameter.Kind != ParameterKind.Bool)
        {
            reader.Complain(at, $"\"{word}\" doesn't fit {name}, which is declared in {parameter.Kind.ToString().ToLowerInvariant()}s.");
            return null;
        }
        // Switches are compared with 0: "On" becomes On != 0, "!On" becomes On == 0.
        if (!compares) return new Condition(name, parameter.Kind, match.Groups["not"].Success ? Comparison.Equal : Comparison.NotEqual, 0);
        // The pattern allows nine digits at most, so the number can't overflow an int.
        var value = int.Parse(match.Groups["value"].Value, CultureInfo.InvariantCulture);
        return new Condition(name, parameter.Kind, ReadSign(match.Groups["sign"].Value), value);
    }

    /// <summary>
    /// The last case stands for "&gt;=", the only other sign the pattern lets through.
    /// </summary>
    static Comparison ReadSign(string sign) => sign switch
    {
        "=" => Comparison.Equal,
        "!=" => Comparison.NotEqual,
        "<" => Comparison.Less,
        "<=" => Comparison.LessOrEqual,
        ">" => Comparison.Greater,
        _ => Comparison.GreaterOrEqual,
    };

    static string[] Words(string? text) => text?.Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? [];

    [GeneratedRegex(@"^(?<not>!)?(?<name>\w+)((?<sign>!=|<=|>=|<|>|=)(?<value>-?\d{1,9}))?$")]
    private static partial Regex Comparisons();
}
