/*
 * Builds the top screen of guild battles in one reply: the guild's rank and what it needs for the
 * next, the day's schedule, the player's part in the last battle and the running event. Top pairs
 * the day's slots with the fixtures from Matching, and each pair becomes a schedule line through
 * Matched or Unmatched and an event line through Counted. Scores come from the diary's reports, so
 * a battle without one shows none. A player without a guild gets the same reply with usual slots
 * and default values.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Data.GvgOutBattle;
using Server.Config;
using static System.FormattableString;

namespace Server.GuildBattle;

/// The guild's day: whom it meets, how it went, and where it stands.
static class TopCall
{
    /// Shown to who has no guild: noon and evening.
    const int UsualSlots = 0b010010;

    [Answers("/api/gvg_out_battle/get_top", Changes = true)]
    static object Top(Call call)
    {
        var guild = new Guilds(call).Own;
        var diary = Diary.Of(call);
        // The day turns with the matching, not at midnight: until then the schedule is still that
        // of the day before.
        var day = call.Calendar.Last(Calendar.MainMatchingEnd).Date;
        var fixtures = guild == null ? [] : new Matching(call).Of(guild, day);
        // Keeps each slot, with a null fixture where the guild has no opponent, so that it still
        // gets a line in the schedule.
        var slots = BattleSlot.In(guild?.SlotsOn(day) ?? UsualSlots)
            .Select(slot => (Slot: slot, Fixture: fixtures.Find(f => f.Slot == slot))).ToList();
        // Only battles fought for the present guild count; after a change of guild, or without
        // one, this may be null. FindLast goes by the order of the list, so the reports must stand
        // oldest first.
        var last = diary.Reports.FindLast(report => report.Home.GuildId == guild?.Id);
        // False also if there is no last battle or the player wasn't on its roster. This is what
        // allows last! below, where places are worked out only for who has entered.
        var hasEntered = last?.Home.ShareOf(call.UserId) is { HasEntered: true };
        return new
        {
            isInBattle = call.IsGuildBattleOpen,
            status = call.IsGuildBattleOpen ? 1 : 0,
            rank = guild?.Rank ?? 0,
            gvgRankMsg = guild == null ? "ギルドに所属していません" : $"現在 {Letter(guild.Rank)}ランク",
            gvgRankSubMsg = guild == null ? "ギルドに入ってバトルに参加しよう！" : Missing(guild.Rank, Books.LedgerOf(call, guild.Id).Meter),
            nextGvgTime = NextStart(call, guild),
            jobMstId = hasEntered ? diary.Ring : call.User.currentJobMstId,
            jobExp = diary.Entries.Exists(entry => entry.Start == last?.Fixture.Start && entry.HasEntered) ? Booking.RingExp : 0,
            lastBattleTerm = last?.Term ?? 1,
            lastGvgDataId = last?.Fixture.Id ?? 0,
            selfRank = hasEntered ? ResultCalls.Places(last!, call.UserId) : null,
            gvgSchedule = slots.Select(one => one.Fixture == null ? Unmatched(day, one.Slot, guild) : Matched(call, one.Fixture)).ToList(),
            gvgWarmootInfo = Event(call, guild, slots.Select(one => one.Fixture)),
        };
    }

    /// <summary>
    /// The rank is used as an index as it is, so it must lie within the list of the rules.
    /// </summary>
    static string Letter(int rank) => GameRules.Guild.guildRank![rank];

    /// <summary>
    /// At the top rank it counts the losses until the fall, elsewhere the wins until the rise.
    /// Adding ForAWin - 1 rounds the division up: if 5 were missing and a win brought 2, (5 + 2 -
    /// 1) / 2 = 3 wins.
    /// </summary>
    static string Missing(int rank, int meter) => rank == Ledger.TopRank
        ? Invariant($"あと{meter - Ledger.Falls}敗で{Letter(rank - 1)}ランク")
        : Invariant($"あと{(Ledger.Rises - meter + Ledger.ForAWin - 1) / Ledger.ForAWin}勝で{Letter(rank + 1)}ランク");

    /// A battle that is on is still the next.
    static DateTime NextStart(Call call, Guild? guild) => (
        from days in Enumerable.Range(0, 3)
        let day = call.Calendar.Today.AddDays(days)
        where guild?.IsMatchedOn(day) ?? true
        from slot in BattleSlot.In(guild?.SlotsOn(day) ?? UsualSlots)
        where day + slot.End > call.Now.DateTime
        select day + slot.Start).FirstOrDefault(call.Calendar.Next(BattleSlot.All[0].Start));

    /// <summary>
    /// Leaves the battle's id and the opponent's at their defaults, as there is neither.
    /// </summary>
    static GvgScheduleRecord Unmatched(DateTime day, BattleSlot slot, Guild? guild) =>
        new() { battleStartTime = day + slot.Start, battleEndTime = day + slot.End, guildDataIdA = guild?.Id ?? 0, guildDataNameB = "" };

    static GvgScheduleRecord Matched(Call call, Fixture fixture)
    {
        var guilds = new Guilds(call);
        // Null until the battle is booked; until then both scores are 0 and isEndBattle is false.
        var report = Diary.Of(call).Reports.Find(kept => kept.Fixture.Id == fixture.Id);
        // Also null if the player wasn't on the roster. The row is then worked out as if the doors
        // opened now, instead of being read from the share.
        var share = report?.Home.ShareOf(call.UserId);
        // Must be found even if the guild has been dissolved since, because the reply tells so by
        // IsDissolved.
        var enemy = guilds.Find(fixture.AwayId)!;
        return new()
        {
            battleStartTime = fixture.Start,
            battleEndTime = fixture.End,
            gvgDataId = fixture.Id,
            guildDataIdA = fixture.HomeId,
            guildDataIdB = enemy.Id,
            guildDataNameA = guilds.Find(fixture.HomeId)!.Name,
            guildDataNameB = enemy.Name,
            totalGuildPointA = report?.Home.Points ?? 0,
            totalGuildPointB = report?.Away.Points ?? 0,
            isParticipating = share is { HasEntered: true } ? 1 : 0,
            partySequence = (int)(share?.IsFront ?? Doors.BeginsInFront(call, fixture) ? PartySequenceType.Front : PartySequenceType.Back),
            isEndBattle = report != null,
            isDeletedEnemyGuild = enemy.IsDissolved,
        };
    }

    static GvgWarmootInfo? Event(Call call, Guild? guild, IEnumerable<Fixture?> fixtures)
    {
        // Without an event, or in a phase of None, the whole block is left out of the reply.
        if (GuildEvent.At(call.Now.DateTime) is not { Phase: not GuildEventPhase.None } week) return null;
        // There may be no standings yet, or none for this guild: the ranking is then 0, as it is
        // while ranks are hidden.
        var (info, standings) = (EventViews.Info(call, week), Standings.Latest(call));
        return new()
        {
            ranking = week.HidesRanks ? 0 : standings?.Of(guild)?.Place ?? 0,
            warmootInfo = new()
            {
                gvgWarmootMstId = info.gvgWarmootMstId,
                eventType = info.eventType,
                scheduleType = info.scheduleType,
                assetBundleName = info.assetBundleName,
                startTime = info.eventStartTime,
                endTime = info.eventEndTime,
                displayEventTime = info.displayEventTime,
            },
            battleHistory = [.. fixtures.Select(Counted)],
            gvgWarmootRankingManagementData = EventViews.Management(standings),
            isHideRankingView = week.HidesRanks,
        };
    }

    /// <summary>
    /// Only a fixture of an event with both showings known has points. Any other, even an empty
    /// slot, still gives a line of "0", so the history has as many lines as the schedule, in the
    /// same order.
    /// </summary>
    static BattleHistory Counted(Fixture? fixture) => fixture is { Event: not null, Home: { } own, Away: { } other }
        ? new() { point = EventViews.Digits(own.YellPoints), winPoint = new Result(fixture, own, other).WinPoints }
        : new() { point = "0" };
}
