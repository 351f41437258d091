using Microsoft.AspNetCore.Http;

namespace Server;

/// Reads what is posted. A body takes memory as it comes, not as it is announced. The long ones share one allowance, so that no crowd
/// of them fills the memory; short ones, as the game sends them, pass meanwhile.
sealed class Intake
{
    public const int Longest = 1 << 20;
    const int Short = 32 << 10, Allowance = 8 * Longest;

    int taken;

    /// Null for one that is too long, or too long for now, and for one whose end doesn't come.
    public async Task<byte[]?> Read(HttpContext http)
    {
        if (http.Request.ContentLength > Longest) return null;
        using var body = new MemoryStream();
        var part = new byte[8 << 10];
        var mine = 0;
        try
        {
            while (await http.Request.Body.ReadAsync(part, http.RequestAborted) is > 0 and var length)
            {
                body.Write(part, 0, length);
                if (body.Length <= Short) continue;
                mine += length;
                if (Interlocked.Add(ref taken, length) > Allowance || body.Length > Longest) return null;
            }
            return body.ToArray();
        }
        catch (IOException)
        {
            return null;
        }
        finally
        {
            Interlocked.Add(ref taken, -mine);
        }
    }
}
