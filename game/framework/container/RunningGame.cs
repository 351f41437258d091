using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Zephan;

/// <summary>
/// Holds all that singletons and static classes remember, so that it ends with the game: a restart, or the next test,
/// begins clean without anybody resetting anything. In place of a static field, write
/// <c>static ref int count => ref RunningGame.Keeps&lt;int&gt;();</c>
/// </summary>
public static class RunningGame
{
    static readonly ConcurrentDictionary<Place, object> kept = new();

    /// <summary>Lets go of whatever the game before has left.</summary>
    public static void Begin() => kept.Clear();

    /// <summary>The variable behind the calling property. It begins as its type's default.</summary>
    public static ref T? Keeps<T>([CallerMemberName] string name = "", [CallerFilePath] string file = "") =>
        ref Keeps<T?>(static () => default, name, file);

    /// <param name="first">Makes what the variable begins with, once a game.</param>
    public static ref T Keeps<T>(Func<T> first, [CallerMemberName] string name = "", [CallerFilePath] string file = "") =>
        ref ((StrongBox<T>)kept.GetOrAdd(new(typeof(T), name, file), static (_, first) => new StrongBox<T>(first()), first)).Value!;

    /// <summary>The object behind the calling property, made once a game.</summary>
    public static T Owns<T>([CallerMemberName] string name = "", [CallerFilePath] string file = "") where T : class, new() =>
        Keeps(static () => new T(), name, file);

    // the path is long, and hardly ever needed to tell two places apart
    readonly record struct Place(Type Type, string Name, string File)
    {
        public override int GetHashCode() => HashCode.Combine(Type, Name);
    }
}
