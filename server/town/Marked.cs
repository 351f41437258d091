using System.Reflection;

namespace Server;

/// Finds what features have written beside their own code, so that none of them has to join a list.
static class Marked
{
    const BindingFlags Functions = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// By name, so that their order doesn't depend on the compiler.
    static readonly Type[] Types = [.. typeof(Marked).Assembly.GetTypes().OrderBy(type => type.FullName, StringComparer.Ordinal)];

    /// The static functions of static classes that bear this mark, once for each mark.
    public static IEnumerable<(TMark Mark, TFunction Function)> With<TMark, TFunction>()
        where TMark : Attribute where TFunction : Delegate =>
        from type in Types
        where type is { IsAbstract: true, IsSealed: true }
        from function in type.GetMethods(Functions).OrderBy(function => function.MetadataToken)
        from mark in function.GetCustomAttributes<TMark>()
        select (mark, function.CreateDelegate<TFunction>());

    public static IEnumerable<Type> KindsOf<T>() => Types.Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(T)));
}
