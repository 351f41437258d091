using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// All the luck that comes of one seed. Each purpose has a die of its own, so that a feature that begins to roll doesn't change
/// what the others get.
/// </summary>
public sealed class Dice(int seed)
{
    readonly ConcurrentDictionary<string, Random> dice = [];

    public int Seed => seed;

    /// <summary>For a game that nobody needs to repeat.</summary>
    public static int AnySeed() => RandomNumberGenerator.GetInt32(int.MaxValue);

    /// <summary>A new die that rolls the same in every game, whatever its seed: <c>Dice.Fixed("fellow", id)</c>.</summary>
    public static Random Fixed(string purpose, params long[] numbers)
    {
        // a text's own hash code differs from process to process
        var hash = SHA256.HashData(Encoding.UTF8.GetBytes($"{purpose} {string.Join(' ', numbers)}"));
        return new Random(BitConverter.ToInt32(hash) & int.MaxValue);
    }

    /// <summary>Goes on where the last roll for this purpose ended. One thread at a time may roll it.</summary>
    public Random For(string purpose) => dice.GetOrAdd(purpose, static (purpose, seed) => Fixed(purpose, seed), seed);
}
