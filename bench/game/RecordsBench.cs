/*
 * Builds two sets of 5,000 records and sends each through RecordPacker and through MessagePack's
 * contractless resolver, there and back. Compare keeps the best of 60 rounds for both and judges
 * their ratio rather than the milliseconds, which differ between machines. The exit code is 0 if
 * both sets pass.
 */
using System.Diagnostics;
using Duzoru.Data.Card;
using Duzoru.Data.Mst;
using MessagePack;
using MessagePack.Resolvers;
using Zephan.Records;

namespace Bench;

// How long 5,000 cards take to the wire and back, beside the package's own mapper on the same cards in the same run.
static class RecordsBench
{
    const int Cards = 5000;
    const int Rounds = 60;
    const double Allowed = 2;

    public static int Run()
    {
        var owned = OwnedCards();
        var master = Enumerable.Range(1, Cards).Select(id => new CardMstRecord
        {
            id = id, front = id + 100_000, name = $"霧原しずく {id}", img = $"{id:D6}", asset = $"card{id % 100:D3}",
            maxLv = 80, maxAtk = 9000 + id, maxDef = 8000 + id, create = new DateTime(2024, 1, 1).AddMinutes(id),
        }).ToArray();
        // The single & runs the second comparison even if the first fails, so both lines are
        // printed.
        return Compare("owned cards", owned) & Compare("master cards", master) ? 0 : 1;
    }

    /// <summary>
    /// Values follow from the id, so each run packs the same cards: card 9 has cardMstId 63 and is
    /// in the deck.
    /// </summary>
    internal static CardDataRecord[] OwnedCards() => [.. Enumerable.Range(1, Cards).Select(id => new CardDataRecord
    {
        cardDataId = id, cardMstId = id * 7, userId = 1234567, level = id % 80, exp = id * 31, attack = 4000 + id,
        defence = 3000 + id, isDeck = id % 9 == 0, createdTime = new DateTime(2024, 1, 1).AddMinutes(id),
    })];

    static bool Compare<T>(string name, T[] cards)
    {
        var options = ContractlessStandardResolver.Options;
        List<double> ours = [], theirs = [];
        // Both mappers take turns within a round, so a disturbance that lasts a while hits both.
        for (var round = 0; round < Rounds; round++)
        {
            ours.Add(Time(() => RecordPacker.Unpack<T[]>(RecordPacker.Pack(cards))));
            theirs.Add(Time(() => MessagePackSerializer.Deserialize<T[]>(MessagePackSerializer.Serialize(cards, options), options)));
        }
        double own = Best(ours), mapper = Best(theirs), ratio = own / mapper;
        Console.WriteLine(FormattableString.Invariant(
            $"{name,-12} {own:F1} ms, the package's mapper {mapper:F1} ms: ratio {ratio:F2} (allowed {Allowed:F1})"));
        // 6 ms against 4 ms is a ratio of 1.5 and passes; 9 ms would be 2.25 and fail.
        return ratio <= Allowed;
    }

    internal static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    // the best round is the one that other programs disturbed least
    static double Best(List<double> times) => times.Min();
}
