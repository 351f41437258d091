using Engine;

namespace Zephan.Reflector;

/// <summary>The one relay that the game is connected to, with a connection for each namespace.</summary>
public sealed class ReflectorConnector : RootSingleton<ReflectorConnector>
{
    readonly Dictionary<string, ReflectorConnection> connectionMap = [];
    readonly Dictionary<string, RelayLine> lines = [];
    string? url;
    bool verified, verifying;

    static IReflectorConfig Config => DefaultContainer.Resolve<IReflectorConfig>();

    /// <summary>Does nothing while there is a relay already, also one that is still opening.</summary>
    public void Open(string reflectorUrl)
    {
        if (url != null) return;
        url = reflectorUrl;
        Verify(() => Line(GetDefaultNamespace()));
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
        (url, verified) = (null, false);
    }

    public string GetDefaultNamespace() => Config.GetDefaultNamespace();

    public ReflectorConnection CreateConnection(string ns)
    {
        if (url == null) throw new InvalidOperationException("Open the relay first");
        if (!connectionMap.TryGetValue(ns, out var connection)) connectionMap[ns] = connection = new ReflectorConnection();
        if (!connection.IsOpen()) connection.Open(ns, Line);
        return connection;
    }

    public ReflectorConnection GetConnection(string ns) => CreateConnection(ns);
    public ReflectorConnection CreateDefaultConnection() => CreateConnection(GetDefaultNamespace());
    public ReflectorConnection GetDefaultConnection() => CreateDefaultConnection();

    public void DropConnection(string ns)
    {
        if (connectionMap.Remove(ns, out var connection)) connection.Close();
    }

    public void DropDefaultConnection() => DropConnection(GetDefaultNamespace());

    RelayLine? Line(string ns)
    {
        if (url == null || !verified) return null;
        if (lines.TryGetValue(ns, out var known)) return known;
        var line = new RelayLine(url, ns, TimeSpan.FromSeconds(Config.GetReflecorTimeout()));
        // the relay may have a new certificate: ask for the list again, the line goes on trying meanwhile
        line.Refused += () => Verify(() => { });
        return lines[ns] = line;
    }

    void Verify(Action then)
    {
        if (verifying) return;
        verifying = true;
        var wanted = url;
        CertificateVerifierInjector.Inject(() =>
        {
            verifying = false;
            if (url != wanted || url == null) return;
            verified = true;
            then();
        }, () =>
        {
            verifying = false;
            // without a list nothing can ever open: let the next attempt begin anew
            if (url == wanted && !verified) Close();
        });
    }

    protected override void OnQuit() => Close();

    protected override void OnDestroyed() => Close();
}
