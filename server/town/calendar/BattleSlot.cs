namespace Server;

/// One of the six times of day at which guilds meet. A guild names its two in a mask, with the bit of each one's index.
sealed record BattleSlot(int Index, TimeSpan Start)
{
    public static readonly TimeSpan Length = TimeSpan.FromMinutes(10), Preparation = TimeSpan.FromMinutes(30);

    public static readonly IReadOnlyList<BattleSlot> All =
        [.. new[] { 8, 12.5, 18, 20, 21, 23 }.Select((hour, index) => new BattleSlot(index, TimeSpan.FromHours(hour)))];

    public int Bit => 1 << Index;
    public TimeSpan MatchingStart => Start - Preparation;
    public TimeSpan End => Start + Length;

    public static IEnumerable<BattleSlot> In(int mask) => All.Where(slot => (mask & slot.Bit) != 0);
}
