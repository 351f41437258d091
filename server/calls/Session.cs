using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Server;

/// One login of one player, and the answers to its latest changes: a client that missed an answer sends its call again,
/// with the token it had then.
public sealed class Session(int userId, string uuid)
{
    const int Kept = 100;

    readonly Dictionary<string, byte[]> answers = [];
    readonly Queue<string> order = [];

    public string Id { get; } = Draw();
    public int UserId => userId;
    public string Uuid => uuid;

    public static string Draw() => Convert.ToHexString(RandomNumberGenerator.GetBytes(16));

    internal byte[]? Remembered(string change) => answers.GetValueOrDefault(change);

    internal void Remember(string change, byte[] answer)
    {
        answers[change] = answer;
        order.Enqueue(change);
        if (order.Count > Kept) answers.Remove(order.Dequeue());
    }
}

/// The logins since the server started.
public sealed class Sessions
{
    readonly ConcurrentDictionary<string, Session> open = new();

    public Session Open(int userId, string uuid)
    {
        var session = new Session(userId, uuid);
        open[session.Id] = session;
        return session;
    }

    public Session? Find(string? id) => id != null && open.TryGetValue(id, out var session) ? session : null;
}
