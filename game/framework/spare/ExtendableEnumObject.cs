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
    static readonly ConcurrentDictionary<Type, EnumTypeEntry> map = new();

    public static void Register(Type type) => map.GetOrAdd(type, static key => new EnumTypeEntry(key)).AddAssembly(type.Assembly);

    public static IReadOnlyList<FieldInfo> GetFields(Type type) => map.GetValueOrDefault(type)?.GetFields() ?? [];

    public sealed class EnumTypeEntry(Type enumType)
    {
        const BindingFlags Members = BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly;

        readonly HashSet<Assembly> assemblies = [];
        List<FieldInfo>? fields;

        /// <summary>One more place to look for derived classes; of no use once the members have been asked for.</summary>
        public void AddAssembly(Assembly assembly)
        {
            lock (assemblies) assemblies.Add(assembly);
        }

        public IReadOnlyList<FieldInfo> GetFields()
        {
            lock (assemblies) return fields ??= [.. Derived().Prepend(enumType).SelectMany(static type => type.GetFields(Members))];
        }

        IEnumerable<Type> Derived() =>
            assemblies.SelectMany(static assembly => assembly.GetExportedTypes()).Where(type => type.IsSubclassOf(enumType));
    }
}
