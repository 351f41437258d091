/*
 * Rolls cards many times with the server's Odds and compares their frequency with weights that
 * Read takes from the content tables without the server's own reader. Roll counts the cards,
 * Weights gives the expected proportions and Fits judges whether both agree. The remaining tests
 * roll nothing and check that the rows of the tables agree with each other. The seeds are fixed,
 * so a failure can be repeated.
 */
using System.Globalization;
using Duzoru.Data.Mst;
using Server;
using Server.Lottery;

namespace Tests;

/// Holds the dice against the files, which it reads by itself.
public class OddsTests
{
    const int Rolls = 200_000;

    /// <summary>
    /// Has to stay above the two fields below: static fields are initialised in the order of the
    /// text, and both need this path.
    /// </summary>
    static readonly string Content = Path.Combine(Running.Repository, "content");
    static readonly Master Master = new(Content);
    static readonly Dictionary<int, int> RarityOf = Read("card").ToDictionary(row => row("id"), row => row("rare"));

    [Theory]
    [InlineData(41, 1)]
    [InlineData(21, 2)]
    [InlineData(31, 3)]
    [InlineData(51, 4)]
    [InlineData(61, 5)]
    public void Cards_come_as_often_as_their_table_says(int offer, int table)
    {
        var rolled = Roll(Odds.Of(Master, Offer(offer), 0).Usual);
        var weights = Weights(table);
        Assert.True(Fits(rolled, weights));

        // and the test would notice
        weights[weights.MinBy(card => card.Value).Key] *= 2;
        // The rarest card is the hardest to notice, and even its doubled weight has to be
        // rejected.
        Assert.False(Fits(rolled, weights));
    }

    [Fact]
    public void The_last_card_of_ten_is_rolled_among_the_rare_ones_by_the_same_weights()
    {
        // The filtered weights need no rescaling, because Fits divides by their sum.
        Assert.True(Fits(Roll(Odds.Of(Master, Offer(22), 0).Last), Weights(2).Where(card => RarityOf[card.Key] >= 4).ToDictionary()));

        var dice = new Random(1);
        var draws = Enumerable.Range(0, 300).Select(_ => Odds.Roll(Master, Offer(22), 0, dice)).ToArray();
        Assert.All(draws, cards => Assert.True(cards.Length == 10 && cards[^1].rare >= 4));
        // The last but one has no guarantee. It is rare in only some of the 300 draws, which shows
        // that the promise touches the last card alone.
        Assert.InRange(draws.Count(cards => cards[^2].rare >= 4), 30, 80);
        Assert.Equal(15, Odds.Roll(Master, Offer(72), 15, dice)[^1].qira);
    }

    [Fact]
    public void The_favourites_cards_weigh_five_times_within_their_rarity()
    {
        var plain = Weights(1);
        // Within each rarity the favourite's cards count five times, then all are scaled back to
        // the old sum. With weights 1 for the favourite and 5 for another, the sum is 6; raised
        // they are 5 and 5, and scaled 3 and 3.
        var raised = plain.GroupBy(card => RarityOf[card.Key]).SelectMany(rarity =>
        {
            var weights = rarity.ToDictionary(card => card.Key, card => card.Value * (card.Key is 2190 or 3190 ? 5 : 1));
            return weights.ToDictionary(card => card.Key, card => card.Value / weights.Values.Sum() * rarity.Sum(one => one.Value));
        }).ToDictionary();
        var rolled = Roll(Odds.Of(Master, Offer(81), 19).Usual);
        Assert.True(Fits(rolled, raised));
        // The unraised weights must fail, or the test could not tell whether the favourite
        // matters.
        Assert.False(Fits(rolled, plain));
    }

    [Fact]
    public void The_rows_of_the_lottery_agree_with_each_other()
    {
        foreach (var offer in Read("gacha"))
        {
            var weights = Weights(offer("gachaRateId"));
            for (var rarity = 1; rarity <= 8; rarity++)
            {
                // The fraction of all weight that falls to this rarity. A share of 0.085 rounds to
                // 8500 below, so the column must hold 850.
                var share = weights.Where(card => RarityOf[card.Key] == rarity).Sum(card => card.Value) / weights.Values.Sum();
                // to the last digit of the rates page
                Assert.True(offer($"rarity{rarity}") * 10 == Math.Round(share * 100_000), $"rarity{rarity} of offer {offer("gachaMstId")}");
            }
        }
        foreach (var series in Master.Rows<GachaMstRecord>().GroupBy(offer => offer.gachaSeriesMstId).Select(offers => offers.ToArray()))
        {
            // Single also demands that all offers of a series name the same table of rates.
            var table = Weights(Assert.Single(series.Select(offer => offer.gachaRateId).Distinct()));
            Assert.All(Master.Rows<GachaPickupMstRecord>().Where(pickup => pickup.gachaSeriesMstId == series[0].gachaSeriesMstId),
                pickup => Assert.Contains(pickup.objectId, table.Keys));
            // A series paid with an item must consist of just two rows in this order: one card for
            // 1, ten cards for 10.
            if (series[0].payItemId > 0) Assert.Equal([(1, 1), (10, 10)], series.Select(offer => (offer.repeatCount, offer.price)));
            // A series without exactly two offers must have a total or a daily limit.
            if (series.Length != 2)
                Assert.True(series[0].limitedCount + series[0].dailyLimitedCount > 0, $"{series[0].gachaName} is never shown");
        }
        // For prizes of type 2 the object id is a card id, so their rarity must repeat that of the
        // card table.
        Assert.All(Master.Rows<GuildGachaContentMstRecord>().Where(prize => prize.objectType == 2),
            prize => Assert.Equal(RarityOf[prize.objectId], prize.rarity));
    }

    [Fact]
    public void Every_card_of_a_series_that_is_drawn_at_all_is_in_the_table()
    {
        var unevolved = Read("card").Where(card => card("id") == card("uid"));
        var cards = unevolved.Select(card => (Id: card("id"), Series: card("series"))).ToArray();
        var everyday = Weights(1).Keys;
        // The series with at least one card in table 1. The others may stay out of it altogether.
        var drawn = cards.IntersectBy(everyday, card => card.Id).Select(card => card.Series).ToHashSet();
        Assert.All(cards.Where(card => drawn.Contains(card.Series)), card => Assert.Contains(card.Id, everyday));
    }

    static GachaMstRecord Offer(int id) => Master.Row<GachaMstRecord>(id);

    static Dictionary<int, int> Roll(Odds odds)
    {
        // A new seeded Random for each call gives the same rolls however the tests are ordered. A
        // card that never came has no entry here, which Fits reads as 0.
        var dice = new Random(19);
        return Enumerable.Range(0, Rolls).CountBy(_ => odds.Roll(dice).id).ToDictionary();
    }

    /// Chi-square with p above 0.001, by the approximation of Wilson and Hilferty.
    static bool Fits(Dictionary<int, int> rolled, Dictionary<int, double> weights)
    {
        const double QuantileOfNormal = 3.09;
        // The weights need at least two cards, since one card would leave zero degrees of freedom
        // to divide by.
        var (sum, freedom) = (weights.Values.Sum(), weights.Count - 1.0);
        var expected = weights.ToDictionary(card => card.Key, card => Rolls * card.Value / sum);
        var distance = expected.Sum(card => Math.Pow(rolled.GetValueOrDefault(card.Key) - card.Value, 2) / card.Value);
        // With eleven cards freedom is 10 and spread 0.0222, and the bound becomes 10 * (1 -
        // 0.0222 + 3.09 * 0.1491)^3, about 29.8.
        var spread = 2 / (9 * freedom);
        // The distance runs only over the expected cards, so a card outside the table has to be
        // caught separately.
        return rolled.Keys.All(weights.ContainsKey) && distance < freedom * Math.Pow(1 - spread + QuantileOfNormal * Math.Sqrt(spread), 3);
    }

    static Dictionary<int, double> Weights(int table) =>
        Read("gacha_rate").Where(row => row("gachaRateId") == table).ToDictionary(row => row("objectId"), row => (double)row("rate"));

    static IEnumerable<Func<string, int>> Read(string table)
    {
        // Drops empty lines and those beginning with #; the first line left names the columns.
        var lines = File.ReadLines(Master.FileOf(Content, table)).Where(line => line is [not '#', ..])
            .Select(line => line.Split(',')).ToArray();
        // Each row becomes a function that parses a cell only when its column is asked for, so
        // columns of text do no harm unless they are read.
        return lines.Skip(1).Select(cells => (Func<string, int>)(column =>
            int.Parse(cells[lines[0].IndexOf(column)], CultureInfo.InvariantCulture)));
    }
}
