using System.Net;
using System.Net.Security;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Https;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace Server;

// Listens on this machine, and leads each request to its door.
public sealed partial class LocalServer
{
    WebApplication Build()
    {
        // the game calls it from this process: a proxy that the machine names has no business between the two
        HttpClient.DefaultProxy = new WebProxy();
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().UseKestrelHttpsConfiguration().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            // the only client is on this machine: when it is slow, the machine is busy. Standing still for half a minute is another matter
            var slowest = new MinDataRate(bytesPerSecond: 1 << 20, gracePeriod: TimeSpan.FromSeconds(30));
            (kestrel.Limits.MinRequestBodyDataRate, kestrel.Limits.MinResponseDataRate) = (slowest, slowest);
            // whatever is on a line ends with the server, also one on which nobody has said a word
            kestrel.ConfigureEndpointDefaults(listen => listen.Use(next => async line =>
            {
                using var ends = closing.Token.Register(line.Abort);
                await next(line);
            }));
            kestrel.Listen(IPAddress.Loopback, Options.Port, listen =>
            {
                listen.Protocols = HttpProtocols.Http1;
                listen.UseHttps(Handshake());
            });
            kestrel.Listen(IPAddress.Loopback, Options.FilesPort);
        });
        // the usual one would keep Ctrl+C and the system's wish to shut down to itself, and end only the server
        builder.Services.AddSingleton<IHostLifetime, GamesLifetime>();
        var app = builder.Build();
        app.UseWebSockets();
        var api = new ApiDoor(this);
        var sdk = new SdkDoor(this);
        var documents = new DocumentDoor(this);
        app.Run(http => Route(http, api, sdk, documents));
        return app;
    }

    /// The server begins and ends with the game.
    sealed class GamesLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancel) => Task.CompletedTask;
        public Task StopAsync(CancellationToken cancel) => Task.CompletedTask;
    }

    /// Prepared at the first handshake, not at the start: that would take half of the start's time.
    TlsHandshakeCallbackOptions Handshake()
    {
        var options = new Lazy<SslServerAuthenticationOptions>(() => new()
        {
            ServerCertificateContext = SslStreamCertificateContext.Create(certificate, null, offline: true),
        });
        return new() { OnConnection = _ => ValueTask.FromResult(options.Value), HandshakeTimeout = TimeSpan.FromMinutes(2) };
    }

    async Task Route(HttpContext http, ApiDoor api, SdkDoor sdk, DocumentDoor documents)
    {
        // on a line that is still to be ended nobody gets an answer any more
        using var ends = closing.Token.Register(http.Abort);
        var isApi = http.Request.Path.StartsWithSegments("/api");
        var isSdk = http.Request.Path.StartsWithSegments(SdkDoor.Root);
        try
        {
            // only a browser names an origin, and no page in one has any business here
            if (http.Request.Headers.Origin.Count > 0) http.Response.StatusCode = StatusCodes.Status403Forbidden;
            else if ((isApi || isSdk) && !http.Request.IsHttps) http.Response.StatusCode = StatusCodes.Status404NotFound;
            else if (isApi) await api.Handle(http);
            else if (isSdk) await sdk.Handle(http);
            else if (http.Request.IsHttps && http.Request.Path.Value!.EndsWith("/socket.io/", StringComparison.Ordinal))
                await relayDoor.Handle(http);
            else await documents.Handle(http);
        }
        catch (Exception gone) when (gone is OperationCanceledException or IOException
            && (closing.IsCancellationRequested || http.RequestAborted.IsCancellationRequested))
        {
            // the client went away, or the server is closing
        }
        catch (Microsoft.AspNetCore.Http.BadHttpRequestException broken)
        {
            // its end never came
            http.Response.StatusCode = broken.StatusCode;
        }
        catch (Exception fault)
        {
            Options.Log($"{http.Request.Path} failed: {fault}");
            throw;
        }
    }
}
