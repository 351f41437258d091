/*
 * Serves documents over plain GET. Handle applies the mishap set for the path, Find runs the
 * function through World.Run without changes, and Send writes the content in pieces, spoiling it
 * or breaking it off if a mishap asks for that. Where Find returns null the client gets a 404, so
 * a refusal looks the same as an unknown path.
 */
using Microsoft.AspNetCore.Http;

namespace Server;

/// Gives out pages and files, unpacked and unciphered, to whoever asks; the session comes as a cookie.
sealed class DocumentDoor(LocalServer server)
{
    const int Piece = 64 << 10;

    public async Task Handle(HttpContext http)
    {
        var path = http.Request.Path.Value!;
        var trouble = server.Trouble;
        var mishap = trouble.For(path);
        await server.Hold(http, trouble.Delay);
        if (mishap?.Kind == MishapKind.Cut) http.Abort();
        else if (mishap?.Kind == MishapKind.Status) http.Response.StatusCode = mishap.Value.Number;
        else if (Find(http, path) is { } document) await Send(http, document, mishap?.Kind);
        else http.Response.StatusCode = StatusCodes.Status404NotFound;
    }

    Document? Find(HttpContext http, string path)
    {
        if (!HttpMethods.IsGet(http.Request.Method) || CallBook.For(path, server.Options) is not { IsDocument: true } entry) return null;
        var session = server.Sessions.Find(http.Request.Cookies["PHPSESSID"]);
        var call =
            new Call(server, path, session, session?.Uuid) { Query = http.Request.Query.ToDictionary(q => q.Key, q => q.Value.ToString()) };
        try
        {
            // A GET brings no payload here, so each parameter but the Call reads as null; one that
            // may not lack is refused by Completeness and ends as a 404 too.
            return (Document?)server.World.Run(() => entry.Run(call, _ => null), changes: false);
        }
        catch (Exception refused) when (refused is Refusal or SessionOver)
        {
            return null;
        }
    }

    /// Troubles of a transfer begin in its middle, where they hurt most.
    async Task Send(HttpContext http, Document document, MishapKind? mishap)
    {
        var content = document.Content;
        http.Response.ContentType = document.MediaType;
        // The whole length is announced before the content is cut, so the client can tell that
        // bytes are missing: of 100 announced, 50 come.
        http.Response.ContentLength = content.Length;
        if (mishap == MishapKind.Wrong) content = content.ToArray().Reverse().ToArray();
        if (mishap is MishapKind.Lost or MishapKind.Silent) content = content[..(content.Length / 2)];
        // a line whose client doesn't read takes the memory of a piece, not of the whole
        for (var rest = content; !rest.IsEmpty; rest = rest[Math.Min(Piece, rest.Length)..])
            await http.Response.Body.WriteAsync(rest[..Math.Min(Piece, rest.Length)], http.RequestAborted);
        if (mishap == MishapKind.Silent) await server.KeepSilent(http);
        if (mishap == MishapKind.Lost)
        {
            // Abort may drop what is still buffered; flushing first lets the half go out.
            await http.Response.Body.FlushAsync(http.RequestAborted);
            http.Abort();
        }
    }
}
