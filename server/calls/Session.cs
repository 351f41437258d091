using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Server;

/// One login of one player, and the answers to its latest changes: a client that missed an answer sends its call again,
/// with the token it had then.
public sealed class Session(int userId, string uuid, string? key)
{
    const int Kept = 100;

    readonly Dictionary<string, byte[]> answers = [];
    readonly Queue<string> order = [];

    public string Id { get; } = Draw();
    public int UserId => userId;
    public string Uuid => uuid;

    /// Nobody else can speak in the player's name: all calls are signed with the key that the device had at the login.
    internal bool HasSigned(RequestEnvelope request) => key == null
        || request.Signature == Convert.ToBase64String(HMACSHA256.HashData(Convert.FromBase64String(key), Encoding.UTF8.GetBytes(request.Digest)));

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

    /// <param name="key">Null for a client that signs nothing.</param>
    public Session Open(int userId, string uuid, string? key = null)
    {
        var session = new Session(userId, uuid, key);
        open[session.Id] = session;
        return session;
    }

    public Session? Find(string? id) => id != null && open.TryGetValue(id, out var session) ? session : null;
}
