using Duzoru.Data.Mst;
using Duzoru.Data.OrvendAward;

namespace Server.Members;

/// The caller's part in the four awards of a year.
sealed class Awards(Call call)
{
    const int PointsForStamina = 10, PercentForFavorite = 10;

    /// Longer than anybody takes from the home to the report.
    static readonly TimeSpan ReportWindow = TimeSpan.FromDays(1);

    readonly AwardBook book = call.Player.Get<AwardBook>();
    readonly DateTime now = call.Now.DateTime;

    /// Null between two seasons.
    public OrvendMstRecord? Running =>
        call.Master.Rows<OrvendMstRecord>().FirstOrDefault(award => call.Calendar.Runs(award.startTime, award.endTime));

    public AwardEntry? Entry(int orvendMstId) => book.Entries.GetValueOrDefault(orvendMstId);

    /// The points for a cleared stage, as its result tells them. Null while no award runs, and in the tutorial.
    /// <param name="deck">What it was played with.</param>
    public OrvendQuestResultDataRecord? CountClear(int stamina, Lineup deck)
    {
        if (Running is not { } award || call.Player.Get<Tutorial.Progress>().Step != Tutorial.Step.Finished) return null;
        var bonus = PercentForFavorite * call.User.Favorites().Count(member => deck.MainKinds.Any(card => card.qira == member));
        var points = stamina * PointsForStamina * (100 + bonus) / 100;
        return new() { orvendMstId = award.orvendMstId, orvendType = Add(award, points).Type, point = points, bonusValue = bonus };
    }

    /// Tells the medal that the player has afterwards.
    public Medal Add(OrvendMstRecord award, int points)
    {
        var entry = Entry(award.orvendMstId) ?? (book.Entries[award.orvendMstId] = new());
        var before = entry.Points;
        entry.Gain(points, call.User.favoriteQiraMember1, now);
        foreach (var medal in Medal.All.Where(medal => medal.Points > before && medal.Points <= entry.Points))
            new Presents(call).Send(Reward.Crystals(medal.Crystals), medal.Comment(award));
        return Medal.Of(entry.Points);
    }

    /// For the home's answer, which must be one that is saved: asking counts as offering.
    public OrvendMyPageDataRecord? OfferReport()
    {
        foreach (var (award, occasion) in DueReports())
        {
            if (book.Offered.Contains(occasion)) continue;
            book.Offered.Add(occasion);
            var entry = book.Entries[award];
            var (view, max) = Medal.Gauge(entry.Points);
            return new()
            {
                orvendMstId = award,
                orvendQiraMemberMstId = award,
                qiraMemberMstId = entry.Member,
                startTime = now - ReportWindow,
                endTime = now + ReportWindow,
                orvendType = Medal.Of(entry.Points).Type,
                viewPoint = view,
                maxPoint = max,
            };
        }
        return null;
    }

    public void MarkSeen(int orvendMstId, int medalType)
    {
        if (Entry(orvendMstId) is not { } entry) return;
        if (medalType != Medal.Gold.Type) book.WeeklySeen.To(call.Calendar.Monday);
        else entry.IsResultSeen = entry.GoldReached != null;
    }

    IEnumerable<(int Award, string Occasion)> DueReports()
    {
        foreach (var (award, entry) in book.Entries)
            if (!entry.IsResultSeen && entry.GoldReached < call.Calendar.Today && call.Master.Find<OrvendMstRecord>(award) != null)
                yield return (award, $"result {award}");

        var monday = call.Calendar.Monday;
        if (Running is { } running && Entry(running.orvendMstId) is { GoldReached: null, Points: > 0 } own
            && own.FirstGain < monday && !book.WeeklySeen.Has(monday))
            yield return (running.orvendMstId, $"week {monday.Ticks}");
    }
}
