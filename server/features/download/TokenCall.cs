/*
 * Makes a download pass that holds from now for 24 hours and covers every path, signed with the
 * server's HashKey.
 */
using System.Security.Cryptography;
using System.Text;

namespace Server.Download;

static class TokenCall
{
    const int Seconds = 24 * 60 * 60;

    /// A pass for downloads. This server asks nobody for it.
    [Answers("/api/akamai/create_token", Open = true)]
    static object Create(Call call)
    {
        var now = call.Now.ToUnixTimeSeconds();
        var pass = FormattableString.Invariant($"st={now}~exp={now + Seconds}~acl=/*");
        // The proof covers only the pass itself; "name=" and the proof are put around it
        // afterwards.
        var proof = HMACSHA256.HashData(Encoding.UTF8.GetBytes(call.Server.Keys.HashKey), Encoding.UTF8.GetBytes(pass));
        return new { token = $"name={pass}~hmac={Convert.ToHexStringLower(proof)}" };
    }
}
