using Duzoru.Data.Mst;

namespace Server.GuildBattle;

/// How much more yells a deck brings in the event that runs, as a fraction.
static class CardBonus
{
    public static GvgEventMstRecord? Running(Call call) =>
        call.Master.Rows<GvgEventMstRecord>().FirstOrDefault(row => row.startTime <= call.Now.DateTime && call.Now.DateTime <= row.endTime);

    /// The sum over the main deck, each card by its limit breaks, up to the event's highest.
    public static float Of(Call call, Lineup deck)
    {
        if (Running(call) is not { } running) return 0;
        var bySeries = call.Master.Rows<GvgEventCardBonusMstRecord>().Where(row => row.gvgEventMstId == running.gvgEventMstId)
            .ToLookup(row => row.seriesMstId, row => new[] { row.ratio0, row.ratio1, row.ratio2, row.ratio3, row.ratio4 });
        var sum = deck.Main.Sum(card => bySeries[deck.Kind(card).series].Sum(ratios => ratios[card.LimitBreaks]));
        return Math.Min(sum, running.maxRatio);
    }
}
