using System.Collections.Concurrent;
using System.Reflection;

namespace Zephan;

/// <summary>
/// An enumeration that other classes extend: its members are the public static fields of a class and of all that derive from it.
/// </summary>
public abstract class ExtendableEnumObject<T>
{
    readonly T _t;

    protected ExtendableEnumObject(T t = default!)
    {
        _t = t;
        ExtendableEnumFieldMap.Register(GetType());
    }

    public static implicit operator T(ExtendableEnumObject<T> member) => member._t;

    public static object? Parse(string s, Type type) =>
        ExtendableEnumFieldMap.GetFields(type).FirstOrDefault(field => field.Name == s)?.GetValue(null);

    public override int GetHashCode() => _t!.GetHashCode();

    // two members are the same only when they are one object
    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public override string ToString() =>
        ExtendableEnumFieldMap.GetFields(GetType())
            .FirstOrDefault(field => Equals(((ExtendableEnumObject<T>)field.GetValue(null)!)._t, _t))?.Name ?? "";
}

public abstract class ExtendableEnum<T>(T t = default!) : ExtendableEnumObject<T>(t);

public static class ExtendableEnumFieldMap
{
    static readonly ConcurrentDictionary<Type, Lazy<IReadOnlyList<FieldInfo>>> map = new();

    public static void Register(Type type) => map.GetOrAdd(type, static key => new(() => Collect(key)));

    public static IReadOnlyList<FieldInfo> GetFields(Type type) => map.TryGetValue(type, out var fields) ? fields.Value : [];

    static List<FieldInfo> Collect(Type type)
    {
        const BindingFlags members = BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly;
        return [.. type.GetFields(members), .. type.Assembly.GetExportedTypes().Where(type.IsAssignableFrom).Where(other => other != type).SelectMany(other => other.GetFields(members))];
    }
}
