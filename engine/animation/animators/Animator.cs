namespace Engine;

/// <summary>
/// Plays the states of a graph on its object and those below. What code sets or plays holds at once for whoever asks;
/// what leaves, enters and happens in clips is told once a frame. While the component is disabled it stands still; when
/// the object is hidden, state and parameters are lost and it begins anew.
/// </summary>
public sealed partial class Animator : Component
{
    readonly Dictionary<string, int> values = [];
    AnimatorLayer[] layers = [];
    int shown;

    [Authored] public Graph Graph { get; set; } = Graph.None;

    /// <summary>1 is the clips' own pace; 0 stands still, but still changes states.</summary>
    [Authored(Optional = true)] public float Speed { get; set; } = 1;

    /// <summary>Told of every state, after the behaviours that stand in it.</summary>
    public Calls<StateInfo> Entered { get; } = new();
    public Calls<StateInfo> Exited { get; } = new();

    public int LayerCount => Graph.Layers.Count;

    /// <summary>What a layer is in, or about to be in when that was set in this frame.</summary>
    public StateInfo State(int layer = 0) =>
        IsAwake() && (uint)layer < (uint)layers.Length ? layers[layer].Info : new StateInfo("", "", "", 1, 0, 0, 0, false);

    /// <summary>Goes to a state at once; also begins the one anew that is playing.</summary>
    /// <param name="layer">-1 for the first layer that has such a state.</param>
    /// <param name="time">Where to begin, in parts of its clip.</param>
    public void Play(string state, int layer = -1, float time = 0)
    {
        if (!IsAwake()) return;
        foreach (var own in layers)
        {
            if (layer >= 0 && own.Index != layer || own.Layer.Find(state) is not { } found) continue;
            own.Enter(found, time);
            return;
        }
        Graph.Miss(this, layer < 0 ? $"state \"{state}\"" : $"state \"{state}\" in layer {layer}");
    }

    public void SetBool(string name, bool value) => Set(name, ParameterKind.Bool, value ? 1 : 0);
    public void SetInt(string name, int value) => Set(name, ParameterKind.Int, value);

    /// <summary>Stays set until a change of state uses it up.</summary>
    public void SetTrigger(string name) => Set(name, ParameterKind.Trigger, 1);
    public void ResetTrigger(string name) => Set(name, ParameterKind.Trigger, 0);

    public bool GetBool(string name) => Get(name, ParameterKind.Bool) != 0;
    public int GetInt(string name) => Get(name, ParameterKind.Int);

    public float GetWeight(int layer) => IsAwake() && (uint)layer < (uint)layers.Length ? layers[layer].Weight : 0;

    /// <summary>A layer that weighs nothing goes on, but shows nothing and calls nothing.</summary>
    public void SetWeight(int layer, float weight)
    {
        if (IsAwake() && (uint)layer < (uint)layers.Length) layers[layer].Weight = weight;
    }

    /// <summary>Begins anew, with everything as it was before it played, and looks for its objects again.</summary>
    public void Rebind()
    {
        if (Node.ActiveInTree) Begin();
    }

    /// <summary>The same number for the same text, in every run.</summary>
    public static int Hash(string text)
    {
        var hash = 2166136261u;
        foreach (var letter in text) hash = (hash ^ letter) * 16777619;
        return (int)hash;
    }

    int Get(string name, ParameterKind kind) => IsAwake() && Knows(name, kind) ? values[name] : 0;

    void Set(string name, ParameterKind kind, int value)
    {
        if (!IsAwake() || !Knows(name, kind) || values[name] == value) return;
        values[name] = value;
        Settle(name);
    }

    bool Knows(string name, ParameterKind kind)
    {
        // a trigger can be set and reset like a switch, too
        var orTrigger = kind == ParameterKind.Bool ? ParameterKind.Trigger : kind;
        if (Graph.Parameters.TryGetValue(name, out var parameter) && (parameter.Kind == kind || parameter.Kind == orTrigger)) return true;
        Graph.Miss(this, $"{kind} \"{name}\"");
        return false;
    }
}
