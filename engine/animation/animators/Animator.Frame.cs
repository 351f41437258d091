namespace Engine;

public sealed partial class Animator
{
    readonly Dictionary<MotionClip, BoundTrack[]> tracks = [];
    Originals? originals;

    protected internal override void OnEnabled()
    {
        IsAwake();
        World.Animators.Add(this);
        Settle();
    }

    protected internal override void OnDisabled()
    {
        World.Animators.Remove(this);
        if (!Node.ActiveInTree && !Node.Dead) originals?.Restore();
    }

    /// <summary>The animators' part of the frame.</summary>
    internal void Step(float seconds)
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

    /// <summary>Shows the first moment of what has begun after that part of the frame, so that nothing flashes up unposed.</summary>
    internal void ShowBegun()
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
            if (link.LeadsFrom(layer.Current) && (!link.AtEnd || layer.AtEnd) && Hold(link.Conditions) && (set == null || link.Names(set))) return link;
        }
        return null;
    }

    bool Hold(IReadOnlyList<Condition> conditions)
    {
        for (var i = 0; i < conditions.Count; i++)
            if (!conditions[i].Holds(values[conditions[i].Parameter])) return false;
        return true;
    }

    /// <summary>Whether there is anything to ask or set. A hidden object has nothing, and one that was hidden meanwhile begins anew.</summary>
    bool IsAwake()
    {
        if (!this.IsAlive() || !Node.ActiveInTree) return false;
        if (shown != Node.TimesShown) Begin();
        return true;
    }

    void Begin()
    {
        shown = Node.TimesShown;
        originals?.Restore();
        originals = new Originals(Node);
        tracks.Clear();
        foreach (var (name, parameter) in Graph.Parameters) values[name] = parameter.Default;
        layers = [.. Graph.Layers.Select((layer, index) => new AnimatorLayer(this, layer, index))];
    }

    internal BoundTrack[] Tracks(MotionClip clip)
    {
        if (tracks.TryGetValue(clip, out var known)) return known;
        var bound = new List<BoundTrack>();
        foreach (var track in clip.Tracks)
        {
            if (track.Bind(Node, originals!) is { } found) bound.Add(found);
            else Log.Warning($"{Path}: the clip {clip.Name} changes {track.Field} of \"{track.Path}\", which isn't there");
        }
        return tracks[clip] = [.. bound];
    }
}
