using Zephan.Crypto;

namespace Zephan.Http.Util.EncodingUtility;

/// <summary>The cipher of the bodies, for whoever brings a key of their own.</summary>
public static class Crypto
{
    public static byte[] Encrypt(byte[] key, byte[] data) => BasicCrypto.Encrypt(key, data);
    public static byte[] Encrypt(string key, byte[] data) => BasicCrypto.Encrypt(key, data);
    public static byte[] Encrypt(string key, string data) => BasicCrypto.Encrypt(key, data);
    public static byte[]? Decrypt(byte[] key, byte[]? data) => BasicCrypto.Decrypt(key, data);
    public static byte[]? Decrypt(string key, byte[]? data) => BasicCrypto.Decrypt(key, data);
}
