namespace Server.Battles;

/// A battle's own luck. It is one number and is saved with the battle, so that a loaded one goes on as the running one would have.
sealed class BattleDice
{
    public ulong State { get; set; }

    public static BattleDice For(Call call, string kind, int battleId) =>
        new() { State = (ulong)(call.Luck(kind, battleId) * (1UL << 53)) };

    /// From 0 up to 1.
    public double Next() => (Chance.Stir(State++) >> 11) / (double)(1UL << 53);

    public bool Hits(double percent) => Next() * 100 < percent;

    /// Both ends included.
    public int Between(int least, int most) => least + (int)(Next() * (most - least + 1));

    public T Pick<T>(IReadOnlyList<T> things) => things[Between(0, things.Count - 1)];

    public List<T> Shuffled<T>(IEnumerable<T> things) => [.. things.OrderBy(_ => Next())];
}
