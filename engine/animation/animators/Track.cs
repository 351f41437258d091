namespace Engine;

/// <summary>The keys of one value of one object.</summary>
/// <param name="path">From the animator's object.</param>
public abstract class Track(string path, string field, FileLine line)
{
    public string Path { get; } = path;
    public string Field { get; } = field;
    public FileLine Line { get; } = line;

    /// <summary>Nothing when the object, or its component, isn't there.</summary>
    internal abstract BoundTrack? Bind(Node root, Originals originals);
}

/// <param name="Ease">How the value comes here from the key before.</param>
readonly record struct Key<T>(float At, T Value, Ease Ease);

sealed class Track<TOwner, T>(string path, ClipField<TOwner, T> field, Key<T>[] keys, FileLine line) : Track(path, field.Name, line)
    where TOwner : class
{
    internal override BoundTrack? Bind(Node root, Originals originals)
    {
        if (root.Find(Path) is not { } node || field.Owner(node) is not { } owner) return null;
        originals.Keep(owner, field);
        return new Bound(this, owner);
    }

    void Apply(TOwner owner, float time)
    {
        var next = 0;
        while (next < keys.Length && keys[next].At <= time) next++;
        if (next == 0) return;
        var last = keys[next - 1];
        if (field.Mix == null || next == keys.Length)
        {
            field.Set(owner, last.Value);
            return;
        }
        var to = keys[next];
        field.Set(owner, field.Mix.At(last.Value, to.Value, Eases.At(to.Ease, (time - last.At) / (to.At - last.At))));
    }

    sealed class Bound(Track<TOwner, T> track, TOwner owner) : BoundTrack
    {
        public override void Apply(float time) => track.Apply(owner, time);
    }
}

/// <summary>A track that has found what it changes.</summary>
abstract class BoundTrack
{
    public abstract void Apply(float time);
}
