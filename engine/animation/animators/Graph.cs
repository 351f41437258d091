namespace Engine;

public enum ParameterKind { Bool, Int, Trigger }

/// <summary>The states that an animator can be in, and what leads from one to another. Shared by all animators that play it.</summary>
public sealed class Graph(string name, IReadOnlyDictionary<string, Parameter> parameters, IReadOnlyList<GraphLayer> layers)
{
    readonly HashSet<string> missed = [];

    /// <summary>Of an animator that has none.</summary>
    internal static readonly Graph None =
        new("", new Dictionary<string, Parameter>(), [new GraphLayer("", 1, [new GraphState("", "", null, 1, [])], [])]);

    public string Name { get; } = name;
    public IReadOnlyDictionary<string, Parameter> Parameters { get; } = parameters;
    public IReadOnlyList<GraphLayer> Layers { get; } = layers;

    internal IEnumerable<MotionClip> Clips =>
        Layers.SelectMany(static layer => layer.States).Select(static state => state.Clip).OfType<MotionClip>().Distinct();

    internal bool Has(string kind, string name) => kind switch
    {
        "bool" or "int" or "trigger" =>
            Parameters.TryGetValue(name, out var parameter) && $"{parameter.Kind}".Equals(kind, StringComparison.OrdinalIgnoreCase),
        "state" => Layers.Any(layer => layer.Find(name) != null),
        "tag" => Layers.Any(layer => layer.States.Any(state => state.Tag == name)),
        "event" => Clips.Any(clip => clip.Events.Any(e => e.Call == name || e.Text == name)),
        _ => false,
    };

    /// <summary>Says once what code has asked for in vain: it may ask in every frame.</summary>
    internal void Miss(Animator animator, string what)
    {
        if (missed.Add(what)) Log.Warning($"{animator.Path}: the graph {Name} has no {what}");
    }
}

/// <param name="Default">1 for a bool that is on.</param>
public readonly record struct Parameter(ParameterKind Kind, int Default);

/// <summary>States of which one plays at a time. The first is where it begins.</summary>
/// <param name="Weight">Only layers that weigh something are seen.</param>
/// <param name="Links">In the order of the file: the first that may be taken is.</param>
public sealed record GraphLayer(string Name, float Weight, IReadOnlyList<GraphState> States, IReadOnlyList<GraphLink> Links)
{
    /// <param name="name">The state's own, or the layer's and its own with a dot between.</param>
    public GraphState? Find(string name)
    {
        foreach (var state in States)
            if (state.Name == name || name.Length == Name.Length + 1 + state.Name.Length
                && name[Name.Length] == '.' && name.StartsWith(Name, StringComparison.Ordinal)
                && name.EndsWith(state.Name, StringComparison.Ordinal)) return state;
        return null;
    }
}

public sealed class GraphState(string name, string tag, MotionClip? clip, float speed, IReadOnlyList<StateBehaviour> behaviours)
{
    public string Name { get; } = name;
    public string Tag { get; } = tag;
    public MotionClip? Clip { get; } = clip;
    public float Speed { get; } = speed;
    public IReadOnlyList<StateBehaviour> Behaviours { get; } = behaviours;

    /// <summary>Seconds of one loop.</summary>
    public float Length => Clip?.Length ?? 0;
}
