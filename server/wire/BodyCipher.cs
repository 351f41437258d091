using System.Security.Cryptography;
using System.Text;

namespace Server;

/// Bodies travel as AES in CBC mode, the initialisation vector in clear in front.
sealed class BodyCipher(SharedKeys keys)
{
    const int Block = 16;

    readonly byte[] key = Derive(keys);

    public byte[] Seal(ReadOnlySpan<byte> plain)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        var vector = RandomNumberGenerator.GetBytes(Block);
        return [.. vector, .. aes.EncryptCbc(plain, vector)];
    }

    /// Throws CryptographicException for a body that was not sealed with this key.
    public byte[] Open(ReadOnlySpan<byte> body)
    {
        if (body.Length < 2 * Block) throw new CryptographicException("The body is shorter than two blocks");
        using var aes = Aes.Create();
        aes.Key = key;
        return aes.DecryptCbc(body[Block..], body[..Block]);
    }

    /// The middle of the keyed digest, written as Base64, and of that text the middle again.
    static byte[] Derive(SharedKeys keys)
    {
        var digest = HMACSHA256.HashData(Encoding.UTF8.GetBytes(keys.HashKey), Encoding.UTF8.GetBytes(keys.HashSalt + keys.PayloadKey));
        return Encoding.UTF8.GetBytes(Convert.ToBase64String(digest, 8, 16)[4..20]);
    }
}
