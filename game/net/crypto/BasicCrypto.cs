/*
 * Encrypts and decrypts bodies, with a new random vector for each one. The overloads turn text
 * into UTF-8 bytes and end in the two versions that take byte arrays; those without a key use
 * CryptoKey from the registered ICryptoConfig.
 */
using System.Security.Cryptography;
using System.Text;

namespace Zephan.Crypto;

/// <summary>AES in CBC mode. The initialisation vector stands in clear in front of what it begins.</summary>
public static class BasicCrypto
{
    const int Block = 16;

    static string OwnKey => DefaultContainer.Resolve<ICryptoConfig>().CryptoKey;

    /// <summary>
    /// The key must have 16, 24 or 32 bytes. Padding fills up the last block or adds one: 20 bytes
    /// of data give 16 + 32 = 48, and so do 16.
    /// </summary>
    public static byte[] Encrypt(byte[] cryptoKey, byte[] data)
    {
        using var aes = Aes.Create();
        aes.Key = cryptoKey;
        var vector = RandomNumberGenerator.GetBytes(Block);
        return [.. vector, .. aes.EncryptCbc(data, vector)];
    }

    public static byte[] Encrypt(string cryptoKey, byte[] data) => Encrypt(Encoding.UTF8.GetBytes(cryptoKey), data);
    public static byte[] Encrypt(string cryptoKey, string data) => Encrypt(cryptoKey, Encoding.UTF8.GetBytes(data));
    public static byte[] Encrypt(byte[] data) => Encrypt(OwnKey, data);
    public static byte[] Encrypt(string data) => Encrypt(OwnKey, data);

    public static byte[]? Decrypt(byte[] cryptoKey, byte[]? data)
    {
        // Null or empty input comes back as it is, before the key is looked at.
        if (data is not { Length: > 0 }) return data;
        if (data.Length < Block) throw new CryptographicException("The body is shorter than one block");
        using var aes = Aes.Create();
        aes.Key = cryptoKey;
        return aes.DecryptCbc(data.AsSpan(Block), data.AsSpan(0, Block));
    }

    public static byte[]? Decrypt(string cryptoKey, byte[]? data) => Decrypt(Encoding.UTF8.GetBytes(cryptoKey), data);
    public static byte[]? Decrypt(byte[]? data) => Decrypt(OwnKey, data);
}
