using System.Text;

namespace Zephan.Crypto;

/// <summary>The keyed digest that other keys are derived from.</summary>
public static class Hash
{
    /// <summary>The middle of the digest when it's longer than asked for; a length of 0 or less asks for all of it.</summary>
    public static byte[] HashBytes(string text, int maxLength)
    {
        var config = DefaultContainer.Resolve<ICryptoConfig>();
        using var algorithm = config.GetHashAlgorithm(Encoding.UTF8.GetBytes(config.HashKey));
        var digest = algorithm.ComputeHash(Encoding.UTF8.GetBytes(config.HashSalt + text));
        return maxLength > 0 && maxLength < digest.Length ? digest.AsSpan((digest.Length - maxLength) / 2, maxLength).ToArray() : digest;
    }

    public static string HashString(string text, int maxLength)
    {
        var encoded = Convert.ToBase64String(HashBytes(text, maxLength));
        return maxLength > 0 && maxLength < encoded.Length ? encoded.Substring((encoded.Length - maxLength) / 2, maxLength) : encoded;
    }
}
