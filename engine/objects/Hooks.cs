/*
 * Looks up by reflection, once per component type, whether it overrides the frame, late frame or
 * resize hook, and caches the answer.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Which per-frame hooks a component type has of its own, so that the others cost nothing.</summary>
sealed class Hooks
{
    static readonly ConcurrentDictionary<Type, Hooks> known = new();

    public required bool Frame { get; init; }
    public required bool LateFrame { get; init; }
    public required bool Resized { get; init; }

    public static Hooks Of(Component component) => known.GetOrAdd(component.GetType(), static type => new Hooks
    {
        Frame = Overrides(type, nameof(Component.OnFrame)),
        LateFrame = Overrides(type, nameof(Component.OnLateFrame)),
        Resized = Overrides(type, nameof(Component.OnResized)),
    });

    /// <summary>
    /// Finds the most derived version, so an override inherited from a class between Component and
    /// the type counts too.
    /// </summary>
    static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
}
