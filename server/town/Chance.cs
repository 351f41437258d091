namespace Server;

/// Chance without a die to keep: the same seed and the same question always get the same answer, in whatever order they are asked.
static class Chance
{
    /// From 0 up to 1.
    public static double Luck(this Call call, string matter, long who = 0, long when = 0)
    {
        var mixed = Stir((ulong)call.Server.LastingSeed);
        foreach (var letter in matter) mixed = mixed * 31 + letter;
        return (Stir(Stir(Stir(mixed) + (ulong)who) + (ulong)when) >> 11) / (double)(1UL << 53);
    }

    /// SplitMix64: neighbours end far apart.
    public static ulong Stir(ulong bits)
    {
        bits += 0x9E3779B97F4A7C15;
        bits = (bits ^ (bits >> 30)) * 0xBF58476D1CE4E5B9;
        bits = (bits ^ (bits >> 27)) * 0x94D049BB133111EB;
        return bits ^ (bits >> 31);
    }
}
