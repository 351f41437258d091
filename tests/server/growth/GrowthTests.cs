/*
 * Checks merging and evolving of cards, both through the server's calls and directly on its rules
 * Merging and Evolving. A preview is compared with the merge that follows it, and Belongings,
 * taken before and after, shows what gold, cards and medals have changed. Choose picks random but
 * repeatable materials from the cards present at that moment. The refusals cover unusable
 * materials and a lack of gold, level or items.
 */
using Duzoru.Config.Job;
using Duzoru.Data.Mst;
using Server;
using Server.Cards;
using Server.Items;
using Server.Rings;

namespace Tests;

public class GrowthTests : InTown
{
    const int VeteransLesson = 297, ItsEvolvedCopy = 298, ItsLimitMaterial = 299;

    [Fact]
    public async Task A_merge_brings_what_its_preview_says_and_gold_cards_and_medals_add_up()
    {
        await Enter(AccountKind.Veteran);
        var (dice, greatOnes) = (new Random(7), 0);
        for (var i = 0; i < 40; i++)
        {
            var (baseId, ids, medals) = Do(call => Choose(new Cards(call), dice));
            // Taken before the merge, as the comparison needs the old amounts; the preview below
            // must not change them either.
            var (wish, before) = (new { baseCardDataId = baseId, materialDataIds = ids }, Belongings());
            var preview = (await Visitor.Call("/api/card_merge/pre_merge", wish)).Payload!["preMergeData"]!;
            var answer = (await Visitor.Call("/api/card_merge/merge", wish)).Payload!;

            // Gold falls by the previewed cost, the cards by the number of materials, and the
            // medals rise by what those materials are worth.
            Assert.Equal((before.Gold - (int)preview["costMoney"]!, before.Cards - ids.Length, before.Medals + medals), Belongings());
            // The preview does not foretell a great success, so its figures bind only the ordinary
            // merges.
            if ((bool)answer["mergeLogData"]!["isMergeGreatSuccess"]!) greatOnes++;
            else
                foreach (var figure in (string[])["level", "frontSkillLevel", "questSkillExp", "backSkillExpPercent"])
                    Assert.Equal((int)preview[figure]!, (int)answer["cardData"]![figure]!);
        }
        Assert.InRange(greatOnes, 1, 12);
    }

    [Fact]
    public async Task Materials_that_cannot_be_used_are_refused()
    {
        await Enter(AccountKind.Veteran);
        var leader = Do(call => new Cards(call).Box.Leader);
        // In turn: no material, the base card itself, the same card twice, a limit material, the
        // leader and an unknown id.
        foreach (var ids in (int[][])[[], [VeteransLesson], [ItsEvolvedCopy, ItsEvolvedCopy], [ItsLimitMaterial], [leader], [9999]])
            Assert.NotNull(Do(call => new Merging(call, VeteransLesson, ids).ReasonAgainst));
        // The same copy, given once, is accepted, so the refusal above was due to its being named
        // twice.
        Assert.Null(Do(call => new Merging(call, VeteransLesson, [ItsEvolvedCopy]).ReasonAgainst));
    }

    [Fact]
    public async Task What_is_missing_is_named_and_a_refused_change_leaves_everything()
    {
        const int ready = 13, lacksAnItem = 59, copy = 60, echo = 1;
        await Enter(AccountKind.Regular);
        string? Against(int card) => Do(call => new Evolving(call, card).ReasonAgainst);
        // Null means that nothing stands against the change; otherwise the text names what is
        // missing.
        Assert.Equal((null, "Lv.50で進化できます"), (Against(ready), Against(copy)));
        Assert.Matches("のかけらがあと.+個足りません", Against(lacksAnItem));

        Do(call => call.User.money = 1000);
        Assert.Null(Against(ready));
        // Too little for either change: the merge costs 250, and the evolution is refused as well.
        Do(call => call.User.money = 99);
        var (wish, before) = (new { baseCardDataId = ready, materialDataIds = (int[])[echo] }, Belongings());
        var preview = (await Visitor.Call("/api/card_merge/pre_merge", wish)).Payload!;
        // The preview still tells the price beside its error.
        Assert.Equal((Feeding.TooPoor, 250), ((string?)preview["errorMessage"], (int)preview["preMergeData"]!["costMoney"]!));
        Assert.Equal(Feeding.TooPoor, Against(ready));
        foreach (var change in (string[])["card_merge/merge", "card_evo/evolution"])
            Assert.NotEqual(0, (await Visitor.Call($"/api/{change}", wish)).Code);
        // Neither of the two refused calls may have taken gold, cards or medals.
        Assert.Equal(before, Belongings());

        // exactly the price is enough
        Do(call => call.User.money = 250);
        Assert.Equal(0, (await Visitor.Call("/api/card_merge/merge", wish)).Code);
        Assert.Equal(0, Belongings().Gold);
    }

    /// The table can't tell it, so a new row is easily forgotten there.
    [Fact]
    public async Task Every_ring_has_a_role()
    {
        await Enter();
        var roles = Server.Master.Rows<JobMstRecord>().Select(ring => JobConfig.RoleOf(ring.jobMstId));
        Assert.DoesNotContain(JobConfig.JobRoleType.None, roles);
    }

    (int Gold, int Cards, int Medals) Belongings() =>
        Do(call => (call.User.money, new Cards(call).Box.Cards.Count, new Stock(call).Count(Stock.SilverMedal)));

    /// <summary>
    /// Runs anew for every merge, because the one before has used up cards and may have raised
    /// levels.
    /// </summary>
    static (int BaseId, int[] Ids, int Medals) Choose(Cards cards, Random dice)
    {
        const int member = 1, echo = 5, score = 7;
        // Locked cards are left out, as are all kinds but these three.
        var usable = cards.Box.Cards.Where(card => !cards.Box.IsLocked(card) && cards.Kind(card).type is member or echo or score).ToArray();
        dice.Shuffle(usable);
        // The base must be a member card that can still gain levels. First throws if there is none
        // left.
        var baseCard = usable.First(card => cards.Kind(card).type == member && card.Level < CardRules.MaxLevel(cards.Kind(card), 0));
        // Next excludes its upper bound, so one to five materials are taken, and the base is never
        // among them.
        var materials = usable.Where(card => card != baseCard).Take(dice.Next(1, 6)).ToArray();
        return (baseCard.Id, [.. materials.Select(card => card.Id)], materials.Sum(card => cards.Kind(card).medal));
    }
}
