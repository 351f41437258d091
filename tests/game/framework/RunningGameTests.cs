/*
 * Checks that state kept through RunningGame lives exactly as long as one game. Begin starts a new
 * game and makes kept variables and singletons fall back to their initial state. The last test
 * guards the rule for the whole game assembly by searching it for static fields that would carry
 * values over.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using Zephan;
using Zephan.Http;

namespace Tests;

public class RunningGameTests
{
    [Fact]
    public void The_next_game_knows_nothing_of_the_last()
    {
        RunningGame.Begin();
        (NubboUserInfo.SessionId, PHPSession.SessionId) = ("game", "pages");
        // Within one game the same queue must come back; after the next Begin it must be another.
        var errors = NubboAPIErrorQueue.Instance;
        Assert.Equal(("game", "pages"), (NubboUserInfo.SessionId, PHPSession.SessionId));
        Assert.Same(errors, NubboAPIErrorQueue.Instance);

        RunningGame.Begin();
        Assert.Equal((null, ""), (NubboUserInfo.SessionId, PHPSession.SessionId));
        Assert.NotSame(errors, NubboAPIErrorQueue.Instance);
    }

    /// <summary>
    /// Both are called count, hold an int and sit in one file. The second one used is refused, so
    /// the two never share a value unnoticed.
    /// </summary>
    static class One { public static ref int count => ref RunningGame.Keeps<int>(); }
    static class Other { public static ref int count => ref RunningGame.Keeps<int>(); }

    [Fact]
    public void Two_variables_alike_in_one_file_are_refused()
    {
        RunningGame.Begin();
        One.count = 1;
        Assert.Throws<InvalidOperationException>(static () => Other.count = 2);
        Assert.Equal(1, One.count);
    }

    [Fact]
    public void No_static_variable_outlives_its_game()
    {
        // Constants, readonly and thread-static fields are exempt. The backing field of a static
        // property with a setter is caught too, since the generated mark is checked on types and
        // not on fields.
        var lasting =
            from type in typeof(RunningGame).Assembly.GetTypes()
            where !IsGenerated(type)
            from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            where field is { IsInitOnly: false, IsLiteral: false } && !field.IsDefined(typeof(ThreadStaticAttribute))
            select $"{type.FullName}.{field.Name}";
        if (lasting.Any()) Assert.Fail($"Keep these with RunningGame.Keeps, or make them readonly: {string.Join(", ", lasting)}");

        // The search goes up through the declaring types, because a type nested in a generated one
        // need not carry the attribute itself.
        static bool IsGenerated(Type? type) =>
            type != null && (type.IsDefined(typeof(CompilerGeneratedAttribute)) || IsGenerated(type.DeclaringType));
    }
}
