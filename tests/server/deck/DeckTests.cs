/*
 * Checks the server's decks: which are legal, how they are numbered and marked, when they are
 * locked, and which role and recommendation they get. Most tests enter a prepared account, act
 * through Ask and Save, which only return the code, and then look at the result through Decks or
 * directly through Do. Restart shows that a change was kept, or moves the clock to a chosen hour.
 * The last two tests compare many random decks with a second way of reaching the same result.
 */
using System.Text.Json.Nodes;
using Duzoru.Controller.Deck;
using Duzoru.Model.Deck;
using Server;
using Server.Decks;
using static Duzoru.Net.Common.NetErrorCode;

namespace Tests;

public class DeckTests : InTown
{
    [Theory]
    [InlineData(AccountKind.Newcomer, 1)]
    [InlineData(AccountKind.Regular, 1)]
    [InlineData(AccountKind.Leader, 3)]
    [InlineData(AccountKind.Veteran, 5)]
    public async Task Every_account_has_legal_decks_with_one_mark_of_each_kind(AccountKind account, int count)
    {
        await Enter(account);
        var decks = await Decks();
        // With a single deck, that one carries both marks.
        Assert.Equal((count, 1, 1),
            (decks.Count, decks.Count(deck => (bool)deck!["isGvg"]!), decks.Count(deck => (bool)deck!["isQuest"]!)));
        Do(call =>
        {
            var own = new Decks(call);
            var rules = new DeckRules(call, own.Cards);
            foreach (var deck in own.Shelf.All)
            {
                // What the checks return isn't looked at, so an illegal deck shows itself by an
                // exception.
                rules.CheckMain([.. deck.Main]);
                // Teams without supporters are skipped, since an empty sub deck is allowed.
                foreach (var team in Deck.Teams.Where(team => deck.Sub(team).Count > 0)) rules.CheckSub(deck, team, [.. deck.Sub(team)]);
            }
            // The ids of slots must be unique across all decks, not just within one.
            Assert.Equal(own.AllSlots.Count(), own.AllSlots.DistinctBy(slot => slot.deckDetailDataId).Count());
        });
    }

    [Fact]
    public async Task What_is_no_legal_deck_is_refused()
    {
        await Enter();
        // the first eleven cards are materials; the twelfth has a copy
        int[] eleven = [.. Enumerable.Range(13, 11)];
        // Finds the other card of the same kind as card 12. They have different ids, so only a
        // rule on kinds can refuse the pair.
        var copy = Do(call => new Decks(call).Cards.Box.Cards.FindLast(card => card.CardMstId == 1060)!.Id);
        (int[] Cards, int Code)[] wrong =
        [
            ([], THIS_DECK_HAVE_NO_CARD), ([1], WRONG_DECK_DATA), ([9999], WRONG_DECK_DATA), ([12, copy], WRONG_DECK_DATA),
            ([13, 13], WRONG_DECK_DATA), (eleven, MAX_DECK_CARD_NUM_OVER),
        ];
        // The cases are no card, a material, the id 9999, two cards of one kind, one card twice,
        // and eleven cards, 13 to 23.
        foreach (var (cards, code) in wrong) Assert.Equal(code, await Save(1, cards));
        Assert.Equal(NO_DECK_DATA, await Save(2, [13]));
        Assert.Equal(MAX_SUB_DECK_CARD_NUM_OVER, await Ask("set_recommend_all_sub_deck", new { deckDataId = 1 }));
        // Lowers her limit so far that two ordinary cards together exceed it.
        Do(call => call.User.deckCost = 9);
        Assert.Equal(DECK_COST_OVER, await Save(1, [13, 14]));

        (string Name, int Code)[] names = [(" ", EMPTY_DECK_NAME), ("12345678901", OVER_MAX_DECK_NAME), ("一\n二", NGWORD_DECK_NAME)];
        // A blank name counts as empty, eleven characters are too many, and a line break is
        // refused like a bad word.
        foreach (var (deckName, code) in names) Assert.Equal(code, await Ask("deck_rename_fact", new { deckDataId = 1, deckName }));
    }

    [Fact]
    public async Task Decks_come_and_go_with_free_names_new_ids_and_both_marks()
    {
        await Enter();
        // The copies get the ids 2 to 5, which with the first makes the full five.
        for (var i = 0; i < 4; i++) await Ask("deck_copy_fact", new { deckDataId = 1 });
        Assert.Equal(MAX_DECK_NUM, await Ask("deck_copy_fact", new { deckDataId = 1 }));
        // Refused while deck 1 bears the guild battle's mark. Once that has moved to deck 3 the
        // deletion works, and the quest mark passes to deck 2.
        Assert.Equal(DECK_ERROR_CAUTION, await Ask("deck_delete_fact", new { deckDataId = 1 }));

        await Ask("update_is_gvg_deck_fact", new { deckDataId = 3 });
        await Ask("deck_delete_fact", new { deckDataId = 1 });
        // The new deck takes id 6, not the freed 1, but the name デッキ1 is free again.
        await Ask("create_deck_card_fact", new { cardDataIds = new[] { 13 } });
        await Restart();
        var decks = await Decks();
        // The decks left are 2, 3, 4, 5 and 6, so index 4 is the new one.
        Assert.Equal(["2 デッキ2 false true", "3 デッキ3 true false", "6 デッキ1 false false"],
            new[] { decks[0]!, decks[1]!, decks[4]! }
                .Select(row => $"{row["deckDataId"]} {row["deckName"]} {row["isGvg"]} {row["isQuest"]}"));
    }

    [Fact]
    public async Task A_card_that_enters_the_main_deck_leaves_its_sub_deck_and_is_locked_in_either()
    {
        await Enter(AccountKind.Leader);
        Assert.NotNull((await Visitor.Call("/api/team_change/update_all_sub_deck")).Payload);
        // Filling the sub decks a second time is an error, as nothing is left to change.
        Assert.NotEqual(0, (await Visitor.Call("/api/team_change/update_all_sub_deck")).Code);
        var supporter = Do(call => new Decks(call).Get(1).Sub(QiraTeam.TeamMaple)[^1]);
        await Ask("deck_copy_fact", new { deckDataId = 1 });
        // The card is only a supporter here, yet it counts as being in a deck, which is what keeps
        // it from being sold.
        Assert.True(Do(call => new Decks(call).Cards is var cards && cards.Show(cards.Find(supporter)!).isDeck));
        var sale = await Visitor.Call("/api/card_info/sell_card", new { cardDataIdList = new[] { supporter } });
        // A refusal may come without a payload, so this asks only that success isn't true.
        Assert.NotEqual(true, (bool?)sale.Payload?["success"]);
        Assert.Equal(WRONG_DECK_DATA,
            await Ask("update_sub_deck_card_data", new { deckDataId = 1, teamId = 1, cardDataIds = new[] { supporter } }));

        var saved = await Visitor.Call("/api/deck/update_deck_card_data", new { deckDataId = 1, cardDataIds = new[] { supporter } });
        Assert.True((bool)saved.Payload!["isConvertSubDeckCardData"]!);
        Assert.DoesNotContain(supporter, Do(call => new Decks(call).Get(1).Sub(QiraTeam.TeamMaple)));
        // Only the deck that was saved gives the supporter up; its copy keeps her.
        Assert.Contains(supporter, Do(call => new Decks(call).Shelf.All[^1].Sub(QiraTeam.TeamMaple)));
    }

    [Fact]
    public async Task A_card_that_evolves_keeps_its_place_in_every_deck()
    {
        await Enter();
        const int Practised = 13;
        await Save(1, [Practised]);
        Do(call => new Decks(call).Cards.Box.Leader = Practised);
        await Ask("deck_copy_fact", new { deckDataId = 1 });
        var evolved = (await Visitor.Call("/api/card_evo/evolution", new { baseCardDataId = Practised })).Payload!["cardData"]!;
        // Both the deck and its copy must point to the evolved card, and so must the leader.
        Assert.All(Do(call => new Decks(call).Shelf.All), deck => Assert.Equal([(int)evolved["cardDataId"]!], deck.Main));
        Assert.Equal((int)evolved["cardMstId"]!, Do(call => call.User.leaderCardMstId));
    }

    [Fact]
    public async Task Before_her_guilds_battle_the_marked_deck_and_the_ring_stand_still()
    {
        const int Locked = SET_DECK_FAILED_MAIN_GVG_MATCHING;
        await Enter(AccountKind.Veteran);
        await Restart(Wednesday.Date.AddHours(20.75));
        // At 20:45 the marked deck 1 is locked and deck 2 is free. Moving the mark would get round
        // the lock, so that is refused too, while a new name changes nothing in the battle.
        Assert.Equal((Locked, 0), (await Save(1, [13]), await Save(2, [13])));
        Assert.Equal(Locked, await Ask("update_is_gvg_deck_fact", new { deckDataId = 2 }));
        Assert.Equal(0, await Ask("deck_rename_fact", new { deckDataId = 1, deckName = "本番" }));
        Assert.Equal(SET_JOB_FAILED_GVG_ACTIVE, (await Visitor.Call("/api/job/set_job", new { jobMstId = 3 })).Code);
        // Deck 2 is brought in until 21:06, which locks it as well although it has no mark.
        Do(call => new Decks(call).BringIn(new Decks(call).Get(2), Wednesday.Date.AddHours(21.1)));
        Assert.Equal(Locked, await Ask("deck_delete_fact", new { deckDataId = 2 }));

        // At 21:15 both times are over, and the same calls succeed.
        await Restart(Wednesday.Date.AddHours(21.25));
        Assert.Equal(0, await Save(1, [13]));
        var worn = await Visitor.Call("/api/job/set_job", new { jobMstId = 3 });
        Assert.Equal(2, (int)worn.Payload!["userData"]!["currentJobRoleType"]!);
    }

    [Fact]
    public async Task The_server_gives_a_deck_the_role_that_the_selection_has_shown()
    {
        await Enter(AccountKind.Leader);
        Do(call =>
        {
            var decks = new Decks(call);
            int[] ids = [.. decks.Candidates(decks.Cards.Box.Cards, asSupporters: false).Select(card => card.Id)];
            // few cards, so that there are many ties
            for (var round = 0; round < 300; round++)
            {
                // Takes 0 to 4 cards in turn, so the empty deck is tried too.
                var lineup = decks.Lineup(new() { Main = [.. call.Dice.GetItems(ids, round % 5)] });
                int Stars(params int[] roles) => lineup.MainKinds.Where(kind => roles.Contains(kind.role)).Sum(kind => kind.rare);
                // The expected role comes from the game's own controller, given the summed rarity
                // of each role, with 3 and 4 counted together. Server and screen must agree, above
                // all on ties.
                Assert.Equal((int)DeckCardSelectController.GetDeckRoleType(Stars(1), Stars(2), Stars(3, 4)), lineup.Describe().roleType);
            }
        });
    }

    [Fact]
    public void The_recommendation_is_what_trying_every_list_finds()
    {
        for (var round = 0; round < 200; round++)
        {
            var dice = Engine.Dice.Fixed("decks", round);
            // The ids are the positions 0 to 9, on which both the bits below and cards[id] rely.
            // Ten cards share few uids, so kinds repeat.
            Candidate[] cards = [.. Enumerable.Range(0, 10)
                .Select(id => new Candidate(id, new() { uid = dice.Next(7), cost = dice.Next(1, 12) }, dice.Next(1, 30)))];
            var (places, cost) = (dice.Next(1, 6), dice.Next(5, 30));
            // The empty list is legal as well, so Max always has something to compare.
            bool IsLegal(Candidate[] list) => list.Length <= places && list.Sum(card => card.Kind.cost) <= cost
                && list.DistinctBy(card => card.Kind.uid).Count() == list.Length;
            // Power decides, and among equals the lower sum of ids: with the same power, cards 0
            // and 3 (-3) beat 1 and 4 (-5).
            static (int Power, int Age) Worth(Candidate[] list) => (list.Sum(card => card.Power), -list.Sum(card => card.Id));

            // Each number below 1024 stands for one choice of cards: 5 is binary 101 and takes
            // cards 0 and 2.
            var lists = Enumerable.Range(0, 1 << cards.Length).Select(set => Array.FindAll(cards, card => (set >> card.Id & 1) == 1));
            Candidate[] found = [.. Recommendation.Best(cards, places, cost).Select(id => cards[id])];
            Assert.True(IsLegal(found));
            // Compares the worth and not the lists, because different lists can be equal in both
            // values.
            Assert.Equal(lists.Where(IsLegal).Max(Worth), Worth(found));
        }
    }

    async Task<JsonArray> Decks() => (await Visitor.Call("/api/deck/get_deck_data_list")).Payload!["deckDataList"]!.AsArray();
    /// <summary>
    /// Hands the code back without asserting it, so a caller that depends on success has to check
    /// it or see it in a later result.
    /// </summary>
    async Task<int> Ask(string call, object wish) => (await Visitor.Call($"/api/deck/{call}", wish)).Code;
    Task<int> Save(int deckDataId, int[] cardDataIds) => Ask("update_deck_card_data", new { deckDataId, cardDataIds });
}
