using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Server;

/// One login of one player.
public sealed class Session(int userId, string uuid, string? key)
{
    public string Id { get; } = Draw();
    public int UserId => userId;
    public string Uuid => uuid;

    /// Nobody else can speak in the player's name: all calls are signed with the key that the device had at the login.
    internal bool HasSigned(RequestEnvelope request) => key == null
        || request.Signature == Convert.ToBase64String(
            HMACSHA256.HashData(Convert.FromBase64String(key), Encoding.UTF8.GetBytes(request.Digest)));

    public static string Draw() => Convert.ToHexString(RandomNumberGenerator.GetBytes(16));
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

    public bool Has(int userId) => open.Values.Any(session => session.UserId == userId);

    public Session? Find(string? id) => id != null && open.TryGetValue(id, out var session) ? session : null;
}
