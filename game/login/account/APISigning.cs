using System.Security.Cryptography;
using HarkinGameLib;
using Zephan.Http;

namespace Zephan.GameLib;

/// <summary>Signs what goes to the game server, in the player's name.</summary>
public static class APISigning
{
    const string Header = "X-post-signature";

    /// <param name="body">Exactly the bytes that will be sent.</param>
    public static void Sign(INubboAPI call, byte[] body) =>
        call.RequestHeader[Header] = Payment.sign(Convert.ToBase64String(SHA1.HashData(body)));
}
