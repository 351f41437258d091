/*
 * Checks how the client decides whether its build belongs to the review server or the players'
 * one. A small local web server plays both sources: the review file and the store's lookup, which
 * names the published version. CheckAppVersion asks them, and the test reads the decision from the
 * chosen game server and from a preference that remembers a settled answer.
 */
using System.Net;
using System.Text;
using Duzoru.Config;
using Duzoru.Controller.Login;
using Zephan;

namespace Tests;

/// <summary>Only a build that is under review and not published yet may leave the players' servers.</summary>
[Collection("client")]
public sealed class StoreReviewTests : Running
{
    /// <summary>
    /// Serve replaces OURS with the running version, as attributes can only hold constants.
    /// </summary>
    const string Under = """{"version":"OURS","reviewValidDateFrom":"2000-01-01","reviewValidDateTo":"2999-01-01"}""";

    static string Ours => EngineApplicationVariables.version;

    /// <summary>
    /// Review needs an equal version text, a period that includes today and another version in the
    /// store; "OURS.0" already differs. If either source has no answer, by 404 or an empty lookup,
    /// nothing is remembered. A file that is there but unreadable or without dates does settle it
    /// for the players' servers.
    /// </summary>
    [Theory]
    [InlineData(Under, "0.9.2", true, false)]
    [InlineData(Under, "OURS", false, true)]
    [InlineData(Under, null, false, false)]
    [InlineData("""{"version":"OURS.0","reviewValidDateFrom":"2000-01-01","reviewValidDateTo":"2999-01-01"}""", "0.9.2", false, true)]
    [InlineData("""{"version":"OURS","reviewValidDateFrom":"2000-01-01","reviewValidDateTo":"2001-01-01"}""", "0.9.2", false, true)]
    [InlineData("""{"version":"OURS"}""", "0.9.2", false, true)]
    [InlineData("<html>", "0.9.2", false, true)]
    [InlineData(null, "0.9.2", false, false)]
    public void The_build_knows_whose_it_is(string? file, string? published, bool isReviewed, bool isRemembered)
    {
        using var client = new ApiClient(Server);
        using var web = new HttpListener();
        web.Prefixes.Add($"http://127.0.0.1:{FreePort()}/");
        web.Start();
        // Runs beside the client without being awaited, and ends when the listener is disposed.
        _ = Serve(web, file, published);
        var address = web.Prefixes.Single().TrimEnd('/');
        EnvironmentDefine.Bind(new EnvironmentSettings
        {
            GameServer = Server.Domain,
            WebContents = address,
            StoreLookup = $"{address}/lookup",
        });

        var version = Version.Parse(Ours);
        // A remembered answer from an earlier case would otherwise decide this one.
        client.World.Preferences.Delete(LoginController.getCheckProdVersionKey(version));
        var ended = 0;
        LoginController.CheckAppVersion(() => ended++);
        client.Until(() => ended > 0);
        // The count of 1 shows that the callback came once. A game server other than the bound one
        // marks a build under review.
        Assert.Equal((1, isReviewed, isRemembered),
            (ended, EnvironmentDefine.GetGameServerDomain() != Server.Domain,
                client.World.Preferences.Has(LoginController.getCheckProdVersionKey(version))));
    }

    static async Task Serve(HttpListener web, string? file, string? published)
    {
        while (web.IsListening)
        {
            HttpListenerContext call;
            // Closing the listener breaks off the pending wait with one of these exceptions, which
            // is the normal end.
            try { call = await web.GetContextAsync(); }
            catch (Exception closed) when (closed is HttpListenerException or ObjectDisposedException) { return; }
            // The lookup pads the version with spaces, so the client must compare it trimmed.
            var answer = call.Request.Url!.AbsolutePath == "/lookup"
                ? published == null ? """{"resultCount":0,"results":[]}"""
                    : $$"""{"resultCount":1,"results":[{"version":" {{published}} "}]}"""
                : file;
            if (answer == null) call.Response.StatusCode = 404;
            else call.Response.OutputStream.Write(Encoding.UTF8.GetBytes(answer.Replace("OURS", Ours, StringComparison.Ordinal)));
            call.Response.Close();
        }
    }

    /// <summary>
    /// Port 0 lets the system pick a free one; the probe is closed on return, so the listener can
    /// take it.
    /// </summary>
    static int FreePort()
    {
        using var probe = new System.Net.Sockets.TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}
