using System.Text.Json;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Http;

namespace Server;

/// Takes the calls of the maker's SDK, which sits between the game and its accounts: plain JSON over TLS. A refusal has a
/// code of the SDK's own; any of them can be switched on like other troubles, "/gamelib/authorize=20".
sealed class SdkDoor(LocalServer server)
{
    public const string Root = "/gamelib";

    public async Task Handle(HttpContext http)
    {
        var path = http.Request.Path.Value!;
        var trouble = server.Trouble;
        var mishap = trouble.For(path);
        await server.Hold(http, trouble.Delay);
        if (mishap?.Kind == MishapKind.Silent) await server.KeepSilent(http);
        if (mishap?.Kind == MishapKind.Cut) http.Abort();
        // the token hears of an abort only later, on another thread
        if (mishap?.Kind == MishapKind.Cut || http.RequestAborted.IsCancellationRequested) return;

        var answer = mishap is { Number: > 0 and var code } ? Failed(code, "switched on for this run") : await Answer(http, path);
        if (mishap?.Kind == MishapKind.Lost) http.Abort();
        else await http.Response.WriteAsync(WireText.Write(answer), http.RequestAborted);
    }

    async Task<object> Answer(HttpContext http, string path)
    {
        if (CallBook.For(path, server.Options) is not { } entry)
        {
            server.Options.Log($"No function answers {path}");
            return Failed(0, "Unimplemented method");
        }
        try
        {
            var request = await JsonNode.ParseAsync(http.Request.Body, cancellationToken: http.RequestAborted);
            var call = new Call(server, path, session: null, request?["uuid"]?.ToString());
            var data = server.World.Run(() => entry.Run(call, type => WireText.Read(request!.ToJsonString(), type)), entry.Changes);
            return Envelope("SUCCESS", data);
        }
        catch (Refusal refusal)
        {
            return Failed(refusal.Code, refusal.Message);
        }
        catch (JsonException)
        {
            return Failed(7, "The request can't be read");
        }
    }

    static object Failed(int code, string description) => Envelope("FAILED", new { code, description });

    static Dictionary<string, object?> Envelope(string result, object? data) => new() { ["RESULT"] = result, ["DATA"] = data };
}
