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

sealed class Track<TOwner, T>(string path, ClipField<TOwner, T> field, Keys<T> keys, FileLine line) : Track(path, field.Name, line)
    where TOwner : class
{
    internal override BoundTrack? Bind(Node root, Originals originals)
    {
        if (root.Find(Path) is not { } node || field.Owner(node) is not { } owner) return null;
        originals.Keep(owner, field);
        return new Bound(owner, field, keys);
    }

    sealed class Bound(TOwner owner, ClipField<TOwner, T> field, Keys<T> keys) : BoundTrack
    {
        public override void Apply(float time)
        {
            if (keys.TryGet(time, out var value)) field.Set(owner, value);
        }
    }
}

/// <summary>A track that has found what it changes.</summary>
abstract class BoundTrack
{
    public abstract void Apply(float time);
}
