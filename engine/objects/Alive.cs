using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Late callbacks ask this of what they hold: there, and not destroyed meanwhile.</summary>
public static class Alive
{
    public static bool IsAlive([NotNullWhen(true)] this Node? node) => node is { Dead: false };

    public static bool IsAlive([NotNullWhen(true)] this Component? component) => component is { Dead: false, Node.Dead: false };
}
