/*
 * Fills the local store with 2000 made-up offers during a visit to the medal trade, times how long
 * the repository takes to join them, and then runs the shop's steps.
 */
using System.Diagnostics;
using Duzoru.Config;
using Duzoru.Data.MedalTrade;
using Duzoru.Data.Mst;
using Duzoru.Model.MedalTrade;
using LumoCommon.Core.Local;
using Server;

namespace Bench;

/// <summary>Joins far more offers than the game has with their cards and members, then scrolls the shop's screens in a window.</summary>
static class ShopBench
{
    const int Offers = 2000, Rounds = 21, SilverMedal = 4;

    public static async Task<int> Run()
    {
        await Visit.As(AccountKind.Veteran, "MedalTradeTop", static _ => Join());
        Console.WriteLine("each screen is allowed 3 yardsticks:");
        return await ScreenBench.Run(["bench/steps/shop.steps"]);
    }

    static void Join()
    {
        var cards = Rdb.Instance.GetDataSync<CardMstRecord>();
        var ids = Enumerable.Range(1, Offers).ToList();
        // The offers go round the cards by remainder: with 300 cards, offer 301 takes the card at
        // index 1, as offer 1 does.
        Rdb.Instance.Replace([.. ids.Select(id => new MedalTradeMstRecord
        {
            medalTradeMstId = id, objectType = (int)ObjectType.Card, objectId = cards[id % cards.Count].id, itemMstId = SilverMedal,
            startTime = new(2000, 1, 1), endTime = new(2099, 1, 1),
        })]);
        var used = ids.ConvertAll(static id => new MedalTradeDataRecord { medalTradeMstId = id, count = 1 });
        // Nothing runs here yet; the rounds are played when Order reads the sequence below.
        var times = Enumerable.Range(0, Rounds).Select(round =>
        {
            var begun = Stopwatch.GetTimestamp();
            _ = MedalTradeModelRepository.Instance.GetAll(used);
            return Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
        });
        // Of 21 sorted times the one at index 10 is the median, so a slow first round hardly
        // matters.
        TownBench.Tell($"{Offers} offers are joined with their cards and members in", times.Order().ElementAt(Rounds / 2), allowed: 10);
    }
}
