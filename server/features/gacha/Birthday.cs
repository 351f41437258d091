/*
 * Finds whose birthday is being celebrated and keeps the player's progress on that member's flower
 * stand. At gives the current Birthday or null; Count then adds drawn cards to the player's
 * BirthdayBook and returns the cards earned by new levels. Describe and DescribeAfterDraw only
 * read that book, so after a draw they must follow Count.
 */
using System.Globalization;
using Duzoru.Data.Gacha;
using Duzoru.Data.Mst;

namespace Server.Lottery;

/// The cards that a player has drawn at each member's latest birthday.
sealed class BirthdayBook
{
    /// <summary>
    /// By member id. A new year's visit replaces the one before.
    /// </summary>
    public Dictionary<int, Visit> Visits { get; set; } = [];

    public sealed record Visit(int Year, int Cards);
}

/// The days on which one member is celebrated, and how far the player's flower stand for her has grown.
sealed record Birthday(int Member, DateTime Start, DateTime End)
{
    const int Days = 7;
    const string StandBundle = "gachabirthday";

    /// The cards from which each level holds.
    static readonly int[] levels = [0, 10, 30, 60];

    public static int MaxLevel => levels.Length;

    /// The next member's birthday ends the one before.
    public static Birthday? At(Call call)
    {
        var now = call.Calendar.Now;
        // Three years are laid out so that a latest and a next day exist even around New Year: on
        // 2 January the latest may be 30 December. AddYears turns 29 February into the 28th in
        // common years.
        var days = (
            from member in call.Master.Rows<QiraMemberMstRecord>()
            where !member.isDeleted
            let born = DateTime.Parse(member.birthday!, CultureInfo.InvariantCulture).Date
            from year in new[] { now.Year - 1, now.Year, now.Year + 1 }
            let day = born.AddYears(year - born.Year)
            orderby day
            select (Member: member.qiraMemberMstId, Day: day)).ToArray();
        // A birthday counts from midnight on. If two members share a day, the later in this order
        // is taken.
        var latest = days.Last(one => one.Day <= now);
        var next = days.First(one => one.Day > now);
        // Usually seven days, but with birthdays on the 1st and the 5th the first one ends after
        // four.
        var end = new[] { latest.Day.AddDays(Days), next.Day }.Min();
        return now < end ? new(latest.Member, latest.Day, end) : null;
    }

    public static (string Bundle, string Name) StandOf(int level) => (StandBundle, $"gacha_stand_{level}");
    public static (string Bundle, string Name) PortraitOf(int member) => ($"{StandBundle}{member:D3}", $"member_{member}_laugh");

    /// Tells the cards of the levels that these have reached.
    public int[] Count(Call call, int cards)
    {
        // Read before the visit is overwritten, since the levels gained are the difference between
        // both counts.
        var before = CardsDrawn(call);
        var after = Math.Min(before + cards, levels[^1]);
        call.Player.Get<BirthdayBook>().Visits[Member] = new(Start.Year, after);
        // With 25 cards before and 10 drawn, the count goes to 35 and the level from 2 to 3, so
        // only level 3's card is returned. Without a new level the list is empty.
        return [.. Enumerable.Range(LevelOf(before) + 1, LevelOf(after) - LevelOf(before)).Select(level => CardOf(call, level))];
    }

    public GachaBirthdayDataRecord Describe(Call call, int series)
    {
        var count = CardsDrawn(call);
        var level = LevelOf(count);
        // At the top level the next is the same one, so the range stays 30 to 60 instead of
        // running off the array.
        var next = Math.Min(level + 1, MaxLevel);
        return new()
        {
            gachaSeriesMstId = series,
            objectId = CardOf(call, level),
            nextObjectId = CardOf(call, next),
            qiraMemberMstId = Member,
            count = count,
            minCount = levels[next - 2],
            maxCount = levels[next - 1],
            level = level,
            maxLevel = MaxLevel,
            resourceName = StandOf(level).Name,
            assetBundleName = StandBundle,
        };
    }

    public GachaExecBirthdayDataRecord DescribeAfterDraw(Call call)
    {
        // The record for a draw has no series, so 0 goes in and is not passed on.
        var (stand, portrait) = (Describe(call, series: 0), PortraitOf(Member));
        return new()
        {
            qiraMemberMstId = Member,
            count = stand.count,
            minCount = stand.minCount,
            maxCount = stand.maxCount,
            level = stand.level,
            maxLevel = stand.maxLevel,
            resourceName = stand.resourceName,
            assetBundleName = stand.assetBundleName,
            qiraMemberResourceName = portrait.Name,
            qiraMemberAssetBundleName = portrait.Bundle,
        };
    }

    /// <summary>
    /// Levels start at 1, because the first threshold is 0: 9 cards are level 1 and 10 are level 2.
    /// </summary>
    static int LevelOf(int cards) => levels.Count(from => cards >= from);

    /// <summary>
    /// A visit from an earlier year counts as nothing, so the stand starts anew at each birthday.
    /// </summary>
    int CardsDrawn(Call call) =>
        call.Player.Get<BirthdayBook>().Visits.GetValueOrDefault(Member) is { } visit && visit.Year >= Start.Year ? visit.Cards : 0;

    /// <summary>
    /// The member's cards in order of id, one for each level. With fewer cards than levels the last
    /// one repeats; with none this throws.
    /// </summary>
    int CardOf(Call call, int level) =>
        call.Master.Rows<CardMstRecord>().Where(card => card.qira == Member).Select(card => card.id).Order().Take(level).Last();
}
