/*
 * Tests the present box from both ends: presents go in on the server through Presents, inside Do,
 * and come out through the same HTTP calls that a client makes. A present's id is its place in the
 * order of sending, counted from 1, so the tests claim presents by position. Gain posts a list of
 * ids and Column turns one field of a list in the answer into an array to compare. Each test calls
 * Enter first, since Do and Visitor work on the player who has entered. The last test turns to
 * items that are used up, with the same helpers.
 */
using System.Text.Json.Nodes;
using Duzoru.Config;
using Duzoru.Data.Mst;
using Duzoru.Net.Common;
using Server;
using Server.Items;
using Server.Rings;

namespace Tests;

public class PresentTests : InTown
{
    const int Juice = 1, SilverMedal = 4, GoldMedal = 5, Key = 41, Letter = 51, Cloth = 52;

    [Fact]
    public async Task A_receipt_brings_the_changed_rows_and_one_that_stays_stops_no_other()
    {
        await Enter();
        // These become presents 1 to 8 in this order. The key comes first because it is the one
        // that will not fit.
        Reward[] gifts =
        [
            Reward.Item(Key), Reward.Item(Juice, 2), Reward.Card(1010), new(ObjectType.Pickup, 2, 1), Reward.Ring(8), Reward.Costume(5),
            Reward.Gold(7), Reward.Crystals(9),
        ];
        // The balances are read after the sending and before the claim, so that the differences
        // below come from the claim alone.
        var before = Do(call =>
        {
            // Grants exactly as many keys as there is room for, which leaves no room for present
            // 1.
            call.Grant(Reward.Item(Key, call.RoomFor(Reward.Item(Key))), "");
            foreach (var gift in gifts) new Presents(call).Send(gift, "おくりもの");
            return (Gold: call.User.money, Crystals: call.Held(Reward.Crystals(0)));
        });

        // Claims 1 to 8, then 2 a second time and 999, which was never sent. A gainCount of 7
        // means that all but the key came, and that neither the repeated nor the unknown id
        // counted.
        var answer = (await Gain([.. Enumerable.Range(1, gifts.Length), 2, 999])).Payload!;
        Assert.Equal((7, 1), ((int)answer["gainCount"]!, (int)answer["presentNum"]!));
        Assert.Equal([1], Column(answer, "presentDataList", "presentDataId"));
        Assert.Equal([Juice], Column(answer, "itemDataList", "itemMstId"));
        // Only 1010 was sent as a card, so the row of 2190 has to come from another gift of the
        // batch.
        Assert.Equal([1010, 2190], Column(answer, "cardDataList", "cardMstId"));
        Assert.Equal([8], Column(answer, "jobDataList", "jobMstId"));
        Assert.Equal([5], Column(answer, "costumeDataList", "costumeMstId"));
        Assert.Equal(before.Gold + 7, (int)answer["userData"]!["money"]!);
        Assert.Equal(before.Crystals + 9, Do(call => call.Held(Reward.Crystals(0))));

        // Present 1 exists but still has no room, which is an ordinary answer with a count of 0.
        // When no id matches a waiting present, as with 2 (taken) and 999 (unknown), the call
        // fails with a code instead.
        Assert.Equal(0, (int)(await Gain([1])).Payload!["gainCount"]!);
        Assert.Equal(NetErrorCode.PRESENT_GAIN_NO_PRESENT, (await Gain([2, 999])).Code);
    }

    [Fact]
    public async Task A_ring_or_costume_that_the_player_has_already_becomes_the_medals_that_it_costs()
    {
        await Enter();
        Do(call =>
        {
            // Each prize is sent twice, so that the second copy meets a player who owns the first
            // by then, within one and the same claim.
            foreach (var prize in (Reward[])[Reward.Ring(8), Reward.Costume(2), Reward.Ring(8), Reward.Costume(2)])
                new Presents(call).Send(prize, "1位の報酬");
        });

        var left = (await Gain([1, 2, 3, 4])).Payload!;
        // Four presents were claimed and two rows are left: the first copies are gone, and the
        // second ones now wait in the box as medals.
        Assert.Equal([SilverMedal, GoldMedal], Column(left, "presentDataList", "objectId"));
        Assert.Equal([500, 500], Column(left, "presentDataList", "num"));
    }

    [Fact]
    public async Task What_enters_the_box_waits_was_given_or_has_expired()
    {
        await Enter();
        var gold = Do(call =>
        {
            // Presents 1 to 150 each bring one gold and expire as many hours after Wednesday as
            // their id says.
            for (var hours = 1; hours <= 150; hours++) new Presents(call).Send(Reward.Gold(1), "", Wednesday.AddHours(hours));
            return call.User.money;
        });
        Clock.Advance(TimeSpan.FromHours(20));

        var listed = (await Visitor.Call("/api/present/get_present_data")).Payload!;
        // After 20 hours presents 1 to 20 have expired, and 150 - 20 = 130 are left in both the
        // list and the count.
        Assert.Equal((130, 130), (listed["presentData"]!.AsArray().Count, (int)listed["presentNum"]!));

        // Asks for 11 to 40. Of these 11 to 20 have expired, so 20 are gained, 130 - 20 = 110
        // still wait, and the history holds the 20 that were received but none that expired.
        var answer = (await Gain([.. Enumerable.Range(11, 30)])).Payload!;
        var history = (await Visitor.Call("/api/present/get_receive_history")).Payload!["presentReceivedHistoryInfo"]!.AsArray();
        Assert.Equal((20, 20, 110), ((int)answer["gainCount"]!, history.Count, (int)answer["presentNum"]!));
        Assert.Equal(gold + 20, Do(call => call.User.money));
    }

    /// Each card of a quest waits for ever once the storage is full.
    [Fact]
    public async Task Cards_without_room_hide_nothing_that_can_be_taken()
    {
        await Enter();
        Do(call =>
        {
            new Presents(call).Send(Reward.Gold(1), "");
            // Leaves room for exactly one more card.
            call.Grant(Reward.Card(1010, call.RoomFor(Reward.Card(1010)) - 1), "");
            for (var quest = 0; quest < 1000; quest++) new Presents(call).Keep(Reward.Card(1010), "");
        });
        var listed = (await Visitor.Call("/api/present/get_present_data")).Payload!;
        // The newest comes first, so the gold, present 1, stands at the very end. A list cut off
        // at some length would lose it.
        Assert.Equal(Enumerable.Range(1, 1001).Reverse(), Column(listed, "presentData", "presentDataId"));

        // one of these cards fits: the answer must name the other, or the client would tell that both have come
        var answer = (await Gain([2, 3])).Payload!;
        Assert.Equal(1, (int)answer["gainCount"]!);
        // Card 2 took the last place, so the list ends with 3, which stayed, and 1, which nobody
        // asked for.
        Assert.Equal([3, 1], Column(answer, "presentDataList", "presentDataId")[^2..]);
    }

    [Fact]
    public async Task What_ran_out_on_a_clock_that_was_ahead_waits_again()
    {
        await Enter();
        Do(call =>
        {
            for (var day = 0; day < 30; day++)
                for (var present = 0; present < 10; present++) new Presents(call.At(Wednesday.AddDays(day))).Send(Reward.Gold(1), "");
            // By this clock the 300 earlier presents have long run out. Sending must not delete
            // them for that, or the count of 301 on day 29 would fall short.
            new Presents(call.At(Wednesday.AddYears(1))).Send(Reward.Gold(1), "");
            Assert.Equal(301, new Presents(call.At(Wednesday.AddDays(29))).Value.presentNum);

            // on a clock that is right they don't pile up
            for (var day = 30; day < 200; day++) new Presents(call.At(Wednesday.AddDays(day))).Send(Reward.Gold(1), "");
            // Counts the stored rows, expired ones included. 301 + 170 were sent in all, so old
            // rows must have been dropped on the way.
            Assert.InRange(call.Player.Get<PresentBox>().Presents.Count, 60, 70);
        });
    }

    [Fact]
    public async Task Letters_and_cloths_bring_levels_and_an_item_that_would_do_nothing_is_kept()
    {
        await Enter();
        // Has to come before the TopUp, while she holds no letter.
        Assert.Equal(NetErrorCode.NOT_ENOUGH_ITEM, (await Use(Letter)).Code);
        Do(call =>
        {
            foreach (var item in (int[])[Letter, Cloth, Juice, SilverMedal]) call.TopUp(Reward.Item(item, 2));
        });
        Assert.Equal(1, (int)(await Use(Letter)).Payload!["itemData"]!["num"]!);
        await Use(Cloth);
        Do(call =>
        {
            Assert.True(call.User.level > 2 && new Rings(call).Worn.Level > 1);
            // The sum of all level steps is enough for the top level from wherever she stands, and
            // the ring gets the largest number there is. After that a letter or a cloth has
            // nothing left to raise.
            call.GainExperience(call.Master.Rows<UserLevelupMstRecord>().Sum(row => row.levelupExp));
            new Rings(call).GainExperience(int.MaxValue);
        });

        foreach (var item in (int[])[Letter, Cloth, Juice, SilverMedal])
        {
            var held = Do(call => call.Held(Reward.Item(item)));
            // The tuple is evaluated from left to right, so the second count is taken after the
            // attempt and shows that the refused item was not used up.
            Assert.Equal((NetErrorCode.ITEM_USE_FAILED, held), ((await Use(item)).Code, Do(call => call.Held(Reward.Item(item)))));
        }
    }

    Task<Visitor.Reply> Gain(int[] ids) => Visitor.Call("/api/present/gain_present", new { presentDataId = ids });
    Task<Visitor.Reply> Use(int itemMstId) => Visitor.Call("/api/item/use_item_data", new { itemMstId, num = 1 });

    /// <summary>
    /// Keeps the order of the rows. A list or column that is missing throws, so it can't pass for
    /// an empty one.
    /// </summary>
    static int[] Column(JsonNode answer, string list, string column) => [.. answer[list]!.AsArray().Select(row => (int)row![column]!)];
}
