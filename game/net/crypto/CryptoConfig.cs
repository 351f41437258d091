using System.Security.Cryptography;

namespace Zephan.Crypto
{
    public interface ICryptoConfig
    {
        KeyedHashAlgorithm GetHashAlgorithm(byte[] secretKey);
        string HashKey { get; }
        string HashSalt { get; }
        string CryptoKey { get; }
    }
}

namespace Zephan.Http
{
    public interface IMsgPackConfig
    {
        /// <summary>From this text client and server derive the key of every body.</summary>
        string GetCryptKey();

        string[] GetSubjectNamespacesForTypemapGenerator();
    }
}
