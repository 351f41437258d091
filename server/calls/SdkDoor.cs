using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Duzoru.Config.Common;
using Duzoru.Net.Common;
using Microsoft.AspNetCore.Http;
using Zephan.GameLib;

namespace Server;

/// Takes the calls of the maker's SDK, which sits between the game and its accounts: plain JSON over TLS, from whoever knows the
/// secret of the data folder. A refusal has a code of the SDK's own; any of them can be switched on like other troubles,
/// "/gamelib/authorize=20".
sealed class SdkDoor(LocalServer server)
{
    public const string Root = "/gamelib";

    /// Those of the game have a few thousand bytes.
    const int LongestBody = 64 << 10;

    readonly byte[] proof = Encoding.UTF8.GetBytes($"Bearer {server.Keys.PaymentAppSecret}");

    /// What every call says of its device. Accounts keep it, so it has the form that the game gives it.
    sealed record Caller(string? Uuid, string? Device, string? NewDevice, string? Key)
    {
        const int LongestName = 64, KeyLength = 32;

        public bool IsSound => Array.TrueForAll([Uuid, Device, NewDevice], static name => name is not { Length: > LongestName })
            && (Key == null || Convert.TryFromBase64String(Key, new byte[KeyLength], out var length) && length == KeyLength);
    }

    public async Task Handle(HttpContext http)
    {
        // other programs on this machine may know a uuid: not a byte of theirs is read
        if (!CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes($"{http.Request.Headers.Authorization}"), proof))
        {
            http.Response.StatusCode = StatusCodes.Status401Unauthorized;
            return;
        }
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
        var request = await Read(http);
        try
        {
            if (WireText.Read(request, typeof(Caller)) is not Caller { IsSound: true } caller) throw new JsonException();
            var call = new Call(server, path, session: null, caller.Uuid);
            return Envelope("SUCCESS", entry.Mark.Slow ? Run() : server.World.Run(Run, entry.Changes));

            object? Run() => entry.Run(call, type => WireText.Read(request, type));
        }
        catch (Refusal refusal)
        {
            return Failed(refusal.Code, refusal.Message);
        }
        catch (Exception problem) when (SaveFile.IsDiskTrouble(problem))
        {
            server.Options.Log($"{path} finds no room: {problem.Message}");
            return Failed(NetErrorCode.DB_REGISTER_ERROR, CommonMessageConfig.NotSaved);
        }
        catch (JsonException)
        {
            return Failed((int)GameLibCommonError.COMMON_INVALID_JSON, "The request can't be read");
        }
    }

    static async Task<string> Read(HttpContext http)
    {
        if (http.Request.ContentLength is null or > LongestBody) return "";
        using var reader = new StreamReader(http.Request.Body);
        return await reader.ReadToEndAsync(http.RequestAborted);
    }

    static object Failed(int code, string description) => Envelope("FAILED", new { code, description });

    static Dictionary<string, object?> Envelope(string result, object? data) => new() { ["RESULT"] = result, ["DATA"] = data };
}
