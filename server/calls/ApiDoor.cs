/*
 * Turns one enciphered HTTP request into one enciphered reply. Handle first applies a mishap
 * switched on for the path, then Read opens the body into a RequestEnvelope, Answer finds the
 * function in CallBook and checks the session, and Carry runs it within World.Run. Failures leave
 * in two ways: a Refusal becomes a sealed envelope, while a bare status code goes with a null
 * envelope, for which nothing is sent.
 */
using System.Security.Cryptography;
using MessagePack;
using Microsoft.AspNetCore.Http;
using Server.Login;
using Server.Masters;

namespace Server;

/// Takes enciphered calls over HTTP and answers them the same way.
sealed class ApiDoor(LocalServer server)
{
    const string MediaType = "application/x-msgpack";

    /// Those that are given out have half of it.
    const int LongestToken = 64;

    readonly BodyCipher cipher = new(server.Keys);

    public async Task Handle(HttpContext http)
    {
        var path = http.Request.Path.Value!;
        var trouble = server.Trouble;
        var mishap = trouble.For(path);
        await server.Hold(http, trouble.Delay);
        // These three end the call before its body is read, so no function runs; a lost answer,
        // further down, is dropped only after Answer has run.
        switch (mishap?.Kind)
        {
            case MishapKind.Cut: http.Abort(); return;
            case MishapKind.Silent: await server.KeepSilent(http); return;
            case MishapKind.Status: http.Response.StatusCode = mishap.Value.Number; return;
        }

        if (await Read(http) is not { } request)
        {
            http.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }
        var answer = mishap is { Kind: MishapKind.Refused or MishapKind.Ban }
            ? Refuse(http, mishap.Value.ToRefusal())
            : mishap?.Kind == MishapKind.Empty ? ResponseEnvelope.Answer(Packer.Pack(null)) : Answer(http, path, request);
        // The function may have made its changes by now and only the reply is withheld, so a retry
        // depends on the token check in Carry.
        if (mishap?.Kind == MishapKind.Lost) http.Abort();
        else if (answer != null) await Send(http, answer);
    }

    async Task<RequestEnvelope?> Read(HttpContext http)
    {
        if (await server.Intake.Read(http) is not { } body) return null;
        // The digest covers the body as it came, still enciphered, and Session.HasSigned takes the
        // HMAC of its Base64 text; a digest of the opened bytes would give another signature.
        return Open(body) is not { } request ? null : request with
        {
            Digest = Convert.ToBase64String(SHA1.HashData(body)),
            Signature = http.Request.Headers["X-post-signature"],
        };
    }

    /// Null for anything that isn't an envelope: the reader has many ways to say so.
    RequestEnvelope? Open(byte[] body)
    {
        try
        {
            return RequestEnvelope.Read(cipher.Open(body));
        }
        catch (Exception)
        {
            return null;
        }
    }

    /// The envelope to send, or null where a status says it all.
    byte[]? Answer(HttpContext http, string path, RequestEnvelope request)
    {
        if (CallBook.For(path, server.Options) is not { } entry)
        {
            server.Options.Log($"No function answers {path}");
            http.Response.StatusCode = StatusCodes.Status404NotFound;
            return null;
        }
        try
        {
            var session = server.Sessions.Find(request.SessionId);
            // Without a session only Open functions run; with one the signature must hold, even
            // for an Open function. An unknown id counts as no session.
            if (session == null ? !entry.Mark.Open : !session.HasSigned(request)) throw new SessionOver();
            server.Secretary.KeepDue();
            var answer = server.World.Run(() => Carry(entry, http.Request, request, session), entry.Changes);
            // Reached only if Run didn't throw, so a refused or failed change goes without this
            // header.
            if (entry.Changes) http.Response.Headers["X-ACTION-FINISHED"] = "1";
            return ResponseEnvelope.Answer(answer);
        }
        catch (SessionOver)
        {
            http.Response.StatusCode = StatusCodes.Status401Unauthorized;
            return null;
        }
        catch (Refusal refusal)
        {
            return Refuse(http, refusal);
        }
        catch (MessagePackSerializationException)
        {
            // The payload is unpacked to the function's types only inside Carry, so a mismatch
            // shows up here and not in Read.
            http.Response.StatusCode = StatusCodes.Status400BadRequest;
            return null;
        }
        catch (Exception fault)
        {
            server.Options.Log($"{path} failed: {fault}");
            return Refuse(http, Refusal.Fault);
        }
    }

    /// A second try after a lost answer comes with the token of the first, and is known by it.
    byte[] Carry(CallBook.Entry entry, HttpRequest http, RequestEnvelope request, Session? session)
    {
        var path = http.Path.Value!;
        var query = http.Query.ToDictionary(pair => pair.Key, pair => pair.Value.ToString());
        // A repeat is known by player and token together; a changing call that lacks either runs
        // each time it comes.
        if (!entry.Changes || session == null || string.IsNullOrEmpty(request.ActionToken)) return Run();
        Require.That(request.ActionToken.Length <= LongestToken);
        var payload = Convert.ToHexString(SHA256.HashData(request.Payload.Span));
        // A token reused with another query or payload makes another key and so counts as a new
        // call. The hash keeps the key short however long the payload is.
        return server.World.Once($"{session.UserId} {request.ActionToken} {path}{http.QueryString} {payload}", Run);

        byte[] Run()
        {
            var call = new Call(server, path, session, request.Uuid) { Query = query };
            if (entry.Mark.Enters)
            {
                Require.That(!TransferCalls.HasMoved(call, SdkAccount.OfPlayer(call)), "The account has moved to another device", 40001);
                MasterCalls.RequireCurrent(call, http.Headers["X-RESOURCE-MST-VERSION"]);
            }
            return Packer.Pack(entry.Run(call, type => Unpacker.Unpack(request.Payload, type)));
        }
    }

    static byte[] Refuse(HttpContext http, Refusal refusal)
    {
        // Zero still sends the header; only null leaves it out.
        if (refusal.BanExpire is { } seconds) http.Response.Headers["X-BanExpire"] = FormattableString.Invariant($"{seconds}");
        return ResponseEnvelope.Refuse(refusal);
    }

    async Task Send(HttpContext http, byte[] envelope)
    {
        var body = cipher.Seal(envelope);
        var headers = http.Response.Headers;
        headers.ContentType = MediaType;
        headers["X-SERVERTIME"] = FormattableString.Invariant($"{WorldTime.Now(server.Options.Clock):ddd, d MMM yyyy HH':'mm':'ss zzz}");
        // Refusals bring a new token too: 16 random bytes as 32 hex characters, within
        // LongestToken.
        headers["X-ACTION-TOKEN"] = Session.Draw();
        http.Response.ContentLength = body.Length;
        await http.Response.Body.WriteAsync(body, http.RequestAborted);
    }
}
