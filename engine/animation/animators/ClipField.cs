using System.Numerics;
using System.Reflection;

namespace Engine;

/// <summary>
/// Something that the keys of a clip can change: one of the names below for the object itself, or <c>Image.Color</c> for
/// a property of one of its components.
/// </summary>
abstract class ClipField(string name)
{
    public string Name { get; } = name;

    public static readonly ClipField Active =
        new ClipField<Node, bool>("active", static node => node, static node => node.Active, static (node, value) => node.Active = value);

    static readonly Dictionary<string, ClipField> known = new ClipField[]
    {
        Active,
        // on a canvas what a file's rect gives last: how far the rectangle lies from its anchors
        new ClipField<Node, Vector3>("position", static node => node,
            static node => node.Area is { } area ? new Vector3(area.AnchoredPosition, 0) : node.Position,
            static (node, value) =>
            {
                if (node.Area is { } area) area.AnchoredPosition = new Vector2(value.X, value.Y);
                else node.Position = value;
            }),
        new ClipField<Node, Vector3>("turn", static node => node, static node => node.Turn, static (node, value) => node.Turn = value),
        new ClipField<Node, Vector3>("scale", static node => node, static node => node.Scale, static (node, value) => node.Scale = value),
        new ClipField<Area, Vector2>("size", static node => node.Area, static area => area.SizeDelta,
            static (area, value) => area.SizeDelta = value),
        new ClipField<IColored, Color>("color", static node => node.Get<IColored>(), static shown => shown.Color,
            static (shown, value) => shown.Color = value),
        // all below with it, if it's a group; otherwise its own picture or text
        new ClipField<Component, float>("alpha", static node => node.Get<Group>() ?? node.Get<IColored>() as Component, GetAlpha, SetAlpha),
    }.ToDictionary(static field => field.Name);

    static readonly Dictionary<(Type, string), ClipField> properties = [];

    public static IEnumerable<string> Names => known.Keys;

    public static ClipField? Find(string name) => known.GetValueOrDefault(name);

    /// <summary>A property that can be read and written, by its name in files.</summary>
    public static ClipField? Find(Type component, string property)
    {
        const BindingFlags anyCase = BindingFlags.Instance | BindingFlags.Public | BindingFlags.IgnoreCase;
        if (component.GetProperty(property, anyCase) is not { CanRead: true, CanWrite: true } found)
            return null;
        if (properties.TryGetValue((component, found.Name), out var field)) return field;
        var type = typeof(ClipField<,>).MakeGenericType(component, found.PropertyType);
        return properties[(component, found.Name)] = (ClipField)Activator.CreateInstance(type, found)!;
    }

    /// <summary>Reads the keys; each value that can't be read is reported with its line, and left out.</summary>
    public abstract Track Read(string path, IEnumerable<(float At, Element Key, Ease Ease)> keys, ContentReader reader, FileLine line);

    static float GetAlpha(Component shown) => shown is Group group ? group.Alpha : ((IColored)shown).Color.A;

    static void SetAlpha(Component shown, float alpha)
    {
        if (shown is Group group) group.Alpha = alpha;
        else if (shown is IColored colored) colored.Color = colored.Color.WithAlpha(alpha);
    }
}

sealed class ClipField<TOwner, T>(string name, Func<Node, TOwner?> owner, Func<TOwner, T> get, Action<TOwner, T> set) : ClipField(name)
    where TOwner : class
{
    public ClipField(PropertyInfo property) : this($"{typeof(TOwner).Name}.{property.Name}", static node => node.Get<TOwner>(),
        property.GetMethod!.CreateDelegate<Func<TOwner, T>>(), property.SetMethod!.CreateDelegate<Action<TOwner, T>>())
    { }

    public Func<Node, TOwner?> Owner { get; } = owner;
    public Func<TOwner, T> Get { get; } = get;
    public Action<TOwner, T> Set { get; } = set;

    public override Track Read(string path, IEnumerable<(float At, Element Key, Ease Ease)> keys, ContentReader reader, FileLine line)
    {
        var read = new List<Key<T>>();
        foreach (var (at, key, ease) in keys)
        {
            try { read.Add(new Key<T>(at, Value(key["value"] ?? throw new FormatException("A key needs a value."), reader), ease)); }
            catch (Exception exception) { reader.Complain(key.At, exception.GetBaseException().Message); }
        }
        return new Track<TOwner, T>(path, this, new Keys<T>(read), line);
    }

    /// <summary>Places are written as nodes write theirs: x and y are enough, one number is a turn about z or a scale all ways.</summary>
    T Value(string text, ContentReader reader)
    {
        if (typeof(T) != typeof(Vector3)) return reader.Read<T>(text)!;
        var n = Placement.Numbers(text, Name == "position" ? [2, 3] : [1, 2, 3]);
        var value = (Name, n.Length) switch
        {
            ("turn", 1) => new Vector3(0, 0, n[0]),
            (_, 1) => new Vector3(n[0]),
            (_, 2) => new Vector3(n[0], n[1], Name == "scale" ? 1 : 0),
            _ => new Vector3(n[0], n[1], n[2]),
        };
        return (T)(object)value;
    }
}
