namespace Server;

/// Marks the function that answers a path: a static one that takes the Call, the request's record, both or neither, and returns the answer.
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class AnswersAttribute(string path) : Attribute
{
    public string Path => path;

    /// Set on calls that change something: they are saved, and a repeated one gets its first answer.
    public bool Changes { get; init; }

    /// Set on calls for developers: a server that wasn't started for them doesn't know these.
    public bool Debug { get; init; }
}
