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

    /// <summary>The key is a setting of the deployment: none stands in the code.</summary>
    public class MsgPackDefaultConfig(string cryptKey) : IMsgPackConfig
    {
        public string GetCryptKey() => cryptKey;
        public virtual string[] GetSubjectNamespacesForTypemapGenerator() => ["Zephan"];
    }
}
