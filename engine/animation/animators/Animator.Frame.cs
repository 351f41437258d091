namespace Engine;

public sealed partial class Animator : IAnimated
{
    internal BoundClips? Clips { get; private set; }

    protected internal override void OnEnabled()
    {
        IsAwake();
        World.Animators.Add(this);
        Settle();
    }

    protected internal override void OnDisabled()
    {
        World.Animators.Remove(this);
        if (!Node.ActiveInTree && !Node.Dead) Clips?.Restore();
    }

    void IAnimated.Step(float seconds)
    {
        var own = layers;
        foreach (var layer in own)
        {
            layer.Advance(seconds * Speed);
            if (!Plays(own)) return;
        }
        Settle();
        foreach (var layer in own)
        {
            layer.Report();
            if (!Plays(own)) return;
        }
    }

    void IAnimated.ShowBegun()
    {
        foreach (var layer in layers) layer.ShowBegun();
    }

    /// <summary>Whoever was just called may have disabled, destroyed, hidden or rebound it.</summary>
    internal bool Plays(AnimatorLayer[] own) => IsRunning && own == layers;

    internal bool Plays(AnimatorLayer layer) => IsRunning && layer.Index < layers.Length && layers[layer.Index] == layer;

    /// <summary>Takes the changes that are due, at most one a layer until that has been told.</summary>
    /// <param name="set">The parameter that was just set: only what hangs on it is due.</param>
    void Settle(string? set = null)
    {
        if (!IsRunning) return;
        List<Condition>? used = null;
        foreach (var layer in layers)
        {
            // the state it begins in may be left by a parameter before it was told: nobody has seen it yet
            if (layer.IsChanging && !(layer.IsNew && set != null) || FindLink(layer, set) is not { } link) continue;
            if (link.HasTrigger) (used ??= []).AddRange(link.Conditions);
            layer.Enter(link.To, 0);
        }
        if (used == null) return;
        foreach (var condition in used)
            if (condition.Kind == ParameterKind.Trigger) values[condition.Parameter] = 0;
    }

    internal GraphLink? FindLink(AnimatorLayer layer, string? set = null)
    {
        var links = layer.Layer.Links;
        for (var i = 0; i < links.Count; i++)
        {
            var link = links[i];
            if (link.LeadsFrom(layer.Current) && (!link.AtEnd || layer.AtEnd) && Hold(link.Conditions) && (set == null || link.Names(set)))
                return link;
        }
        return null;
    }

    bool Hold(IReadOnlyList<Condition> conditions)
    {
        for (var i = 0; i < conditions.Count; i++)
            if (!conditions[i].Holds(values[conditions[i].Parameter])) return false;
        return true;
    }

    /// <summary>
    /// Whether there is anything to ask or set. A hidden object has nothing, and one that was hidden meanwhile begins anew.
    /// </summary>
    bool IsAwake()
    {
        if (!this.IsAlive() || !Node.ActiveInTree) return false;
        if (shown != Node.TimesShown) Begin();
        return true;
    }

    void Begin()
    {
        shown = Node.TimesShown;
        Clips?.Restore();
        Clips = new BoundClips(this);
        foreach (var (name, parameter) in Graph.Parameters) values[name] = parameter.Default;
        layers = [.. Graph.Layers.Select((layer, index) => new AnimatorLayer(this, layer, index))];
    }
}
