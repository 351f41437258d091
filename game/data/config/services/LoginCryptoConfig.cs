using System.Security.Cryptography;
using Zephan.Crypto;

namespace Duzoru.Config;

public class LoginCryptoConfig(DeploymentKeys keys) : ICryptoConfig
{
    // worked out by the keyed hash, which reads this very object: not before it is bound
    readonly Lazy<string> cryptoKey = new(() => Hash.HashString(keys.HashSalt, 16));

    public KeyedHashAlgorithm GetHashAlgorithm(byte[] secretKey) => new HMACSHA256(secretKey);
    public string HashKey => keys.HashKey;
    public string HashSalt => keys.HashSalt;
    public string CryptoKey => cryptoKey.Value;
}
