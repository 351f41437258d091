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

    sealed class Variable<T>(T first, int line) : StrongBox<T>(first)
    {
        public int Line => line;
    }

    /// <summary>Lets go of whatever the game before has left.</summary>
    public static void Begin() => kept.Clear();

    /// <summary>The variable behind the calling property. It begins as its type's default.</summary>
    public static ref T? Keeps<T>([CallerMemberName] string name = "", [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0) => ref Keeps<T?>(static () => default, name, file, line);

    /// <param name="first">Makes what the variable begins with, once a game.</param>
    public static ref T Keeps<T>(Func<T> first, [CallerMemberName] string name = "", [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0)
    {
        var variable = (Variable<T>)kept.GetOrAdd(new(typeof(T), name, file),
            static (_, made) => new Variable<T>(made.first(), made.line), (first, line));
        if (variable.Line != line) throw new InvalidOperationException($"{file} asks for \"{name}\" in lines {variable.Line} and {line}");
        return ref variable.Value!;
    }

    /// <summary>The object behind the calling property, made once a game.</summary>
    public static T Owns<T>([CallerMemberName] string name = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
        where T : class, new() => Keeps(static () => new T(), name, file, line);

    // the path is long, and hardly ever needed to tell two places apart
    readonly record struct Place(Type Type, string Name, string File)
    {
        public override int GetHashCode() => HashCode.Combine(Type, Name);
    }
}
