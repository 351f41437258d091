namespace Server;

/// What contests have paid the player. If a clock that was ahead has ended one too early, that counts towards what is due in the end.
sealed class Winnings
{
    /// <param name="Day">When the contest began, or the Monday of its week: most contests come again.</param>
    public sealed record Prize(string Contest, DateTime Day, Reward Reward);

    public List<Prize> Paid { get; set; } = [];

    public void Note(string contest, DateTime day, Reward reward) => Paid.Add(new(contest, day, reward));

    /// What is left to pay of these prizes.
    public Reward[] Due(string contest, DateTime day, IEnumerable<Reward> prizes)
    {
        return [.. prizes.Select(prize => prize with { Number = prize.Number - Had(prize) }).Where(prize => prize.Number > 0)];

        int Had(Reward prize) => Paid.Where(paid => (paid.Contest, paid.Day) == (contest, day)).Select(paid => paid.Reward)
            .Where(reward => (reward.Type, reward.Id) == (prize.Type, prize.Id)).Sum(reward => reward.Number);
    }
}
