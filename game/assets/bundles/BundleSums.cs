/*
 * Computes a bundle's CRC-32C and its version, which is its MD5 read as one 128-bit number.
 */
using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace LumoCommon.AssetBundles;

/// <summary>The numbers by which server and client know a bundle's content.</summary>
public static class BundleSums
{
    public static uint CrcOf(ReadOnlySpan<byte> content)
    {
        var crc = uint.MaxValue;
        // The cast drops an incomplete last word: 20 bytes give 2 words, and the loop after it
        // takes the remaining 4 bytes one by one.
        var words = MemoryMarshal.Cast<byte, ulong>(content);
        foreach (var word in words) crc = BitOperations.Crc32C(crc, word);
        foreach (var letter in content[(words.Length * sizeof(ulong))..]) crc = BitOperations.Crc32C(crc, letter);
        return ~crc;
    }

    public static UInt128 VersionOf(ReadOnlySpan<byte> content) =>
        UInt128.Parse(Convert.ToHexString(MD5.HashData(content)), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
}
