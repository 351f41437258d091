using Engine;

namespace Zephan.Reflector;

/// <summary>The one relay that the game is connected to, with a connection for each namespace.</summary>
public sealed class ReflectorConnector : RootSingleton<ReflectorConnector>
{
    readonly Dictionary<string, ReflectorConnection> connectionMap = [];
    readonly Dictionary<string, RelayLine> lines = [];
    string? url;
    bool verified;

    // the list of certificates that is on its way; one that comes after the relay was closed concerns nobody
    object? asked;

    static IReflectorConfig Config => DefaultContainer.Resolve<IReflectorConfig>();

    /// <summary>Does nothing while there is a relay already, also one that is still opening.</summary>
    public void Open(string reflectorUrl)
    {
        if (url != null) return;
        if (!Uri.IsWellFormedUriString(reflectorUrl, UriKind.Absolute))
        {
            Log.Warning($"\"{reflectorUrl}\" is no address of a relay");
            return;
        }
        url = reflectorUrl;
        Line(GetDefaultNamespace());
        Verify();
    }

    /// <summary>Open, or on the way there.</summary>
    public bool HasRelay => url != null;

    public bool IsOpen() => url != null && lines.TryGetValue(GetDefaultNamespace(), out var line) && line.IsOpen;

    public void Close()
    {
        foreach (var connection in connectionMap.Values) connection.Close();
        foreach (var line in lines.Values) line.Dispose();
        connectionMap.Clear();
        lines.Clear();
        url = null;
        verified = false;
        asked = null;
    }

    public string GetDefaultNamespace() => Config.GetDefaultNamespace();

    public ReflectorConnection CreateConnection(string ns)
    {
        if (url == null) throw new InvalidOperationException("Open the relay first");
        if (!connectionMap.TryGetValue(ns, out var connection)) connectionMap[ns] = connection = new ReflectorConnection();
        // through a lost line it stays bound, with all who listen: the line comes back by itself
        if (connection.Socket == null) connection.Open(ns, Line(ns));
        return connection;
    }

    public ReflectorConnection GetConnection(string ns) => CreateConnection(ns);
    public ReflectorConnection CreateDefaultConnection() => CreateConnection(GetDefaultNamespace());
    [Spare] public ReflectorConnection GetDefaultConnection() => CreateDefaultConnection();

    public void DropConnection(string ns)
    {
        if (connectionMap.Remove(ns, out var connection)) connection.Close();
    }

    [Spare] public void DropDefaultConnection() => DropConnection(GetDefaultNamespace());

    RelayLine Line(string ns)
    {
        if (lines.TryGetValue(ns, out var known)) return known;
        var line = new RelayLine(url!, ns, TimeSpan.FromSeconds(Config.GetReflecorTimeout()));
        // the relay may have a new certificate: ask for the list again, the line goes on trying meanwhile
        line.Refused += Verify;
        if (verified) line.Open();
        return lines[ns] = line;
    }

    void Verify()
    {
        if (asked != null) return;
        var own = asked = new object();
        CertificateVerifierInjector.Inject(() =>
        {
            if (asked != own) return;
            (asked, verified) = (null, true);
            foreach (var line in lines.Values) line.Open();
        }, () =>
        {
            if (asked != own) return;
            asked = null;
            // without a list nothing can ever open: let the next attempt begin anew
            if (!verified) Close();
        });
    }

    protected override void OnQuit() => Close();

    protected override void OnDestroyed() => Close();
}
