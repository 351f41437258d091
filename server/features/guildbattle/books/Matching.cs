namespace Server.GuildBattle;

/// Who meets whom: of the four that are most alike in power and number, the one that a guild hasn't met at that hour for longest.
/// Those of the day before wait at any hour.
sealed class Matching(Call call)
{
    const int Alike = 4;

    readonly Books books = Books.Of(call);
    readonly Guilds guilds = new(call);
    readonly Dictionary<int, int> powers = [];

    /// The fixtures of a player's guild, in slot order. It chooses before all others, once for each day.
    public List<Fixture> Of(Guild guild, DateTime day)
    {
        if (guild.IsMatchedOn(day) && !books.Fixtures.Exists(fixture => fixture.Day == day && fixture.HomeId == guild.Id))
        {
            var days = books.Fixtures.Select(fixture => fixture.Day).Distinct().OrderDescending().Take(Books.DaysKept).ToHashSet();
            books.Fixtures.RemoveAll(fixture => !days.Contains(fixture.Day));
            foreach (var slot in BattleSlot.In(guild.SlotsOn(day)))
                if (Pair(guild, day, slot, Free(day, slot), books.Fixtures) is { } fixture) books.Fixtures.Add(fixture);
        }
        return books.Fixtures.FindAll(fixture => fixture.Day == day && fixture.HomeId == guild.Id);
    }

    /// All of a day's: those that are written down, and those of the guilds that were left.
    public List<Fixture> All(DateTime day, List<Fixture> yesterday)
    {
        var fixtures = books.Fixtures.FindAll(fixture => fixture.Day == day);
        foreach (var slot in BattleSlot.All)
        {
            var free = Free(day, slot);
            while (free is [var first, _, ..])
            {
                var fixture = Pair(first, day, slot, free, yesterday)!;
                fixtures.Add(fixture);
                free.RemoveAll(guild => fixture.Has(guild.Id));
            }
        }
        return fixtures;
    }

    /// The town's guilds that fight in a slot and have no opponent yet, the strongest first.
    List<Guild> Free(DateTime day, BattleSlot slot)
    {
        var taken = books.Fixtures.FindAll(fixture => fixture.Day == day);
        return
        [
            .. from guild in Town.Of(call.Master).Guilds.Values
               where (guild.Slots & slot.Bit) != 0 && guilds.Find(guild.Id) is { IsDissolved: false }
               where !taken.Exists(fixture => fixture.HomeId == guild.Id || fixture.AwayId == guild.Id && fixture.Slot == slot)
               orderby guild.Rank descending, PowerOf(guild) descending, guild.Id
               select guild,
        ];
    }

    /// <param name="met">What was arranged before, the latest last.</param>
    Fixture? Pair(Guild guild, DateTime day, BattleSlot slot, List<Guild> free, List<Fixture> met)
    {
        var alike = (from other in free where other.Id != guild.Id orderby Disparity(guild, other), other.Id select other).Take(Alike);
        return alike.OrderBy(LatestMeeting).Select(other => new Fixture(day, slot.Index, guild.Id, other.Id)).FirstOrDefault();

        int LatestMeeting(Guild other) => met.FindLastIndex(fixture =>
            (fixture.Slot == slot || fixture.Day >= day.AddDays(-1)) && fixture.Has(guild.Id) && fixture.Has(other.Id));
    }

    /// Of ratios: half a guild's power is as far off as twice it.
    double Disparity(Guild one, Guild other) =>
        Math.Abs(Math.Log((PowerOf(one) + 1.0) / (PowerOf(other) + 1.0)))
        + Math.Abs(Math.Log((one.Members.Count + 1.0) / (other.Members.Count + 1.0)));

    int PowerOf(Guild guild) => powers.TryGetValue(guild.Id, out var power)
        ? power
        : powers[guild.Id] = guild.Members.Sum(member => call.Coach(member.UserId).Power);
}
