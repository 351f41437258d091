namespace Server;

/// What the player's places in contests have brought her. A clock that was ahead may have ended one too early: then that counts towards
/// what is due in the end.
sealed class Winnings
{
    public Dictionary<string, int> Paid { get; set; } = [];

    /// What is still due of a contest's prizes, which counts as paid from now on.
    public IEnumerable<Reward> Claim(string contest, DateTime began, IEnumerable<Reward> prizes)
    {
        foreach (var kind in prizes.GroupBy(prize => prize with { Number = 0 }))
        {
            var key = FormattableString.Invariant($"{contest} {began:yyyy-MM-dd} {kind.Key.Type} {kind.Key.Id}");
            var (all, paid) = (kind.Sum(prize => prize.Number), Paid.GetValueOrDefault(key));
            if (all <= paid) continue;
            Paid[key] = all;
            yield return kind.Key with { Number = all - paid };
        }
    }
}
