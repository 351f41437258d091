using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A number that tells whether a file has come as it was sent (CRC-32C).</summary>
public static class Checksum
{
    public static uint Of(ReadOnlySpan<byte> content)
    {
        var sum = uint.MaxValue;
        var words = MemoryMarshal.Cast<byte, ulong>(content);
        foreach (var word in words) sum = BitOperations.Crc32C(sum, word);
        foreach (var letter in content[(words.Length * sizeof(ulong))..]) sum = BitOperations.Crc32C(sum, letter);
        return ~sum;
    }
}
