namespace Server;

/// Marks the function that answers a path: a static one that takes the Call, the request's record, both or neither, and returns the answer.
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class AnswersAttribute(string path) : Attribute
{
    public string Path => path;

    /// Set on calls that change something: they are saved, and a repeated one gets its first answer.
    public bool Changes { get; init; }

    /// Set on calls of the game that come before a login or answer the same to everybody. No other runs without a session.
    public bool Open { get; init; }

    /// Set on calls of the SDK that take the processor long, so that nobody else waits: they enter the world by themselves, by `World.Run`.
    public bool Slow { get; init; }

    /// Set on what a menu asks first. There, and so never in the midst of a battle or a purchase, a client whose tables are of another
    /// week is sent to fetch the new ones, and one whose player has moved to another device to its title: what it plays on is lost.
    public bool Enters { get; init; }

    /// Set on calls for developers: a server that wasn't started for them doesn't know these.
    public bool Debug { get; init; }
}
