/*
 * Plays the lottery through the server's calls and checks what a draw costs, grants, counts, shows
 * and refuses, along with birthdays, the published odds and the tutorial's draw. A test enters
 * with a kind of account, arranges the player's state through Do, then calls Draw or Ask and
 * compares the answer with the state afterwards. Restart sets another time while the account goes
 * on, which is how daily counts, pauses and yearly stands are tested. The helpers for calls and
 * belongings come from InLottery.
 */
using System.Globalization;
using System.Text;
using Server;
using Server.Lottery;
using Server.Members;
using Server.Tutorial;
using static Duzoru.Net.Common.NetErrorCode;

namespace Tests;

public class DrawTests : InLottery
{
    [Fact]
    public async Task A_draw_pays_grants_counts_and_sends_what_is_too_much_to_the_present_box()
    {
        await Enter(AccountKind.Regular);
        var cards = Cards();
        // Leaves room for four more cards. Of the ten drawn, four go into the box and the other
        // six must wait as presents.
        Do(call => call.User.maxCard = cards + 4);
        var draw = await Draw(32);

        Assert.Equal((500, cards + 4), (Held(Reward.Crystals(0)), Cards()));
        Assert.Equal((cards + 4, 50, 1), ((int)draw["ownCardNum"]!, (int)draw["medalTotalNum"]!, (int)draw["drawTotalCount"]!));
        Assert.True((bool)draw["isSendPresentBox"]!);
        Assert.Equal([5, 34], Each(draw["gachaBonusLog"], "objectId"));
        var drawn = Each(draw["gachaDetailLog"], "objectId");
        // The newest present comes first: the two bonuses in the reverse order of the bonus log,
        // then the cards from the tenth back to the fifth. That makes the eight entries compared.
        Assert.Equal([Reward.Item(34, 10), Reward.Item(5, 50), .. drawn[4..].Reverse().Select(card => Reward.Card(card))], Waiting()[..8]);
    }

    [Fact]
    public async Task The_show_follows_the_rarity_first_seen_and_a_card_is_new_once()
    {
        await Enter(AccountKind.Regular);
        Do(call => call.TopUp(Reward.Item(12, 400)));
        // Keeps the forty draws clear of the card limit, which is not the subject here.
        Do(call => call.User.maxCard = 1000);
        // Must be read before the first draw, since it stands for what the collection knew until
        // then.
        var known = Do(call => CardCollection.Of(call.Player).Entries.Select(one => one.CardMstId).ToHashSet());
        var chanceUps = 0;
        for (var i = 0; i < 40; i++)
        {
            var draw = await Draw(62, Ticket);
            foreach (var card in draw["gachaDetailLog"]!.AsArray())
            {
                var isChanceUp = (int)card!["isChanceUp"]! == 1;
                chanceUps += isChanceUp ? 1 : 0;
                // A chance-up card shows type 1 whatever its rarity; otherwise the type is the
                // rarity less two, so a card of rarity 5 shows 3.
                Assert.Equal(isChanceUp ? 1 : (int)card["objectRarity"]! - 2, (int)card["objectExpectedType"]!);
                // Add returns true only the first time an id is put in, which is just when the
                // card should be new. A second copy within the same draw is therefore already old.
                Assert.Equal(known.Add((int)card["objectId"]!), (int)card["isNew"]! == 1);
            }
            // The show of the whole draw follows its best card, the highest type among them.
            Assert.Equal(Each(draw["gachaDetailLog"], "objectExpectedType").Max(), (int)draw["expectedType"]!);
        }
        Assert.InRange(chanceUps, 70, 130);
    }

    [Fact]
    public async Task A_refusal_changes_nothing_and_the_daily_count_begins_anew_at_midnight()
    {
        await Enter(AccountKind.Regular);
        await Draw(11, NewUser);
        // These two draws use up offer 11 for good and offer 41 for the day, which the limit
        // errors below depend on.
        await Draw(41);
        (int Code, int Offer, int Type, int Member)[] wishes =
        [
            (GACHA_NOT_DATA, 99, Rare, 0), (GACHA_NOT_DATA, 21, Ticket, 0), (GACHA_NOT_DATA, 21, Rare, 19), (GACHA_NOT_DATA, 81, Rare, 0),
            (GACHA_NOT_DATA, 71, Birthday, 15), (GACHA_LIMITED_COUNT_FAILED, 11, NewUser, 0),
            (GACHA_DAILY_LIMITED_COUNT_FAILED, 41, Rare, 0),
            (GACHA_COIN_SHORTAGE, 22, Rare, 0), (GACHA_USE_ITEM_FAILED, 52, Ticket, 0),
        ];
        // Refused also compares her belongings before and after, so each wish must fail without
        // paying, granting or counting anything.
        foreach (var (code, gachaMstId, gachaType, qiraMemberMstId) in wishes)
            await Refused(code, "/api/gacha/gacha_exec", new { gachaMstId, gachaType, qiraMemberMstId });

        // The first moment of the next day. The total goes on to 2, while the daily count starts
        // again at 1.
        await Restart(Wednesday.Date.AddDays(1));
        var again = await Draw(41);
        Assert.Equal((2, 1), ((int)again["drawTotalCount"]!, (int)again["drawDailyCount"]!));
    }

    [Fact]
    public async Task Birthdays_follow_each_other_and_never_overlap()
    {
        // The dates test the edges: the end is exclusive, so 2030-01-26 has no birthday left, and
        // the one running on 2030-10-30 ends as the next begins on the 31st.
        await Enter();
        (string At, int Member, string End)[] days =
        [
            ("2030-01-18 23:59", 0, ""), ("2030-01-19", 15, "2030-01-26"), ("2030-01-26", 0, ""), ("2030-10-30 23:59", 28, "2030-10-31"),
            ("2030-10-31", 17, "2030-11-07"), ("2030-03-18", 30, "2030-03-21"), ("2030-12-30", 21, "2030-12-31"),
        ];
        foreach (var (at, member, end) in days)
        {
            // The full name is needed because the inherited members Server and Birthday would
            // otherwise be found before the namespace and the type.
            var birthday = Do(call => global::Server.Lottery.Birthday.At(call.At(DateTime.Parse(at, CultureInfo.InvariantCulture))));
            // Without a birthday the member counts as 0 and the missing end formats to an empty
            // text, as the table writes it.
            Assert.Equal((member, end), (birthday?.Member ?? 0, FormattableString.Invariant($"{birthday?.End:yyyy-MM-dd}")));
        }
    }

    [Fact]
    public async Task A_flower_stand_grows_to_its_fourth_level_and_begins_anew_next_year()
    {
        await Enter(AccountKind.Veteran);
        // Falls within the birthday of member 15, for whom offer 72 is drawn below.
        await Restart(new DateTime(2030, 1, 19, 15, 0, 0));
        var (levels, gifts) = (new List<int>(), new List<int>());
        for (var i = 0; i < 7; i++)
        {
            var draw = await Draw(72, Birthday, 15);
            levels.Add((int)draw["gachaBirthdayData"]!["level"]!);
            // The first bonus of each draw is left out; what remains are the gifts of the stand.
            gifts.AddRange(Each(draw["gachaBonusLog"], "objectId").Skip(1));
        }
        // Levels 2, 3 and 4 are reached on the first, third and sixth draw, and the seventh brings
        // neither a level nor a gift.
        Assert.Equal([2, 2, 3, 3, 3, 4, 4], levels);
        Assert.Equal([1151, 2150, 2151], gifts);
        // At the last level the next gift is the same as the present one, and the count stands at
        // its maximum of 60.
        Assert.Equal("60 30 60 2151 2151", await Stand());

        await Restart(new DateTime(2031, 1, 19));
        Assert.Equal("0 0 10 1150 1151", await Stand());

        async Task<string> Stand()
        {
            // Joins count, bounds and both gifts into one text, so a single comparison covers the
            // whole state of the stand.
            var stand = (await Top())["gachaBirthdayDataList"]![0]!;
            return $"{stand["count"]} {stand["minCount"]} {stand["maxCount"]} {stand["objectId"]} {stand["nextObjectId"]}";
        }
    }

    [Fact]
    public async Task A_review_is_asked_for_with_a_five_star_card_once_a_day_and_not_in_her_pause()
    {
        await Enter(AccountKind.Regular);
        Do(call => call.TopUp(Reward.Item(12, 900)));
        Assert.Equal(1, await Requests());
        await Ask("/api/store_review/set_review_data", new { stopDaysType = 1 });
        // Type 1 must still hold requests back after 29 days and no longer after 31, which
        // brackets the length of the pause from both sides.
        await Restart(Wednesday.AddDays(29));
        Assert.Equal(0, await Requests());
        await Restart(Wednesday.AddDays(31));
        Assert.Equal(1, await Requests());

        async Task<int> Requests()
        {
            // Counts the requests in forty draws of one card. A result of 1 needs a five-star card
            // among them, and shows that later ones on the same day ask for nothing.
            var requests = 0;
            for (var i = 0; i < 40; i++)
            {
                var draw = await Draw(61, Ticket);
                if (draw["reviewDataValue"] == null) continue;
                Assert.Equal([5], Each(draw["gachaDetailLog"], "objectRarity"));
                requests++;
            }
            return requests;
        }
    }

    [Fact]
    public async Task The_page_and_the_call_publish_the_odds_of_the_roll()
    {
        await Enter();
        var query = new Dictionary<string, string> { ["gachaSeriesMstId"] = "8", ["qiraMemberMstId"] = "19" };
        // The page, the call and the odds are all asked for the same series and member, so any
        // difference lies in how the odds are told.
        var page = Do(_ => Encoding.UTF8.GetString(RateCalls.Page(new Call(Server, "/web", null, null) { Query = query }).Content.Span));
        var tables = (await Ask("/api/gacha/get_gacha_rate", new { gachaSeriesMstId = 8, qiraMemberMstId = 19 }))["gachaRateDetail"]!;
        var (usual, last, _) = Do(call => Odds.Of(call.Master, call.Master.Row<Duzoru.Data.Mst.GachaMstRecord>(82), 19));

        Assert.Contains("<b>霧原しずく</b></font></td><td>2.206%", page, StringComparison.Ordinal);
        // Pairs by position: the first table belongs to the usual cards, the second to the last
        // card.
        foreach (var (i, odds) in new[] { usual, last }.Index())
        {
            // Flattens the groups by rarity into one lookup by card id; a card listed twice would
            // make ToDictionary throw.
            var told = tables[i]!["objectRarityRate"]!.AsArray().SelectMany(rarity => rarity!["objectRateList"]!.AsArray())
                .ToDictionary(card => (int)card!["objectId"]!, card => (double)card!["displayRate"]!);
            Assert.Equal(odds.Lots.Count, told.Count);
            // A share is a fraction while the rate is a percentage, so 0.02206 has to be told as
            // 2.206.
            Assert.All(odds.Lots, lot => Assert.Equal(lot.Share * 100, told[lot.Card.id], tolerance: 0.0001));
            Assert.All(odds.Lots, lot =>
                Assert.Contains(FormattableString.Invariant($">{lot.Share * 100:F3}%<"), page, StringComparison.Ordinal));
        }
    }

    [Fact]
    public async Task The_tutorials_draw_is_free_and_the_same_however_often_it_is_asked_for()
    {
        await Enter(skipTutorial: false);
        // Refused because the tutorial has not come to its draw yet; the next line sets that step
        // directly.
        Assert.Equal(GACHA_NEW_USER_FAILED, (await Visitor.Call("/api/tutorial/tutorial_gacha_exec")).Code);
        Do(call => new Way(call).Progress.Step = Step.Draw);
        // Taken before the first draw, so that the later comparison covers the repeated calls as
        // well.
        var (cards, crystals, presents) = (Cards(), Held(Reward.Crystals(0)), Waiting().Length);
        var top = await Ask("/api/tutorial/get_tutorial_gacha");
        Assert.Equal([11], Each(top["gachaList"], "gachaMstId"));

        var first = await Ask("/api/tutorial/tutorial_gacha_exec");
        Assert.Equal(((int)Step.DrawResult, 3), ((int)first["nextTutorialMstId"]!, (int)first["gachaExecRes"]!["expectedType"]!));
        Assert.Equal(3190, Each(first["gachaExecRes"]!["gachaDetailLog"], "objectId")[9]);
        foreach (var path in (string[])["/api/tutorial/tutorial_gacha_exec", "/api/tutorial/get_tutorial_gacha_result"])
            Assert.Equal(first["gachaExecRes"]!.ToJsonString(), (await Ask(path))["gachaExecRes"]!.ToJsonString());
        // The draw was asked for twice and its result once more, yet only ten cards were added,
        // nothing was paid and no present was sent.
        Assert.Equal((cards + 10, crystals, presents), (Cards(), Held(Reward.Crystals(0)), Waiting().Length));
        // The tutorial's draw must not use up any limit of the ordinary offers.
        Assert.All(Each((await Top())["gachaList"], "drawTotalCount"), count => Assert.Equal(0, count));

        // Once the result has been passed it can no longer be asked for, and the refusal leaves
        // everything as it was.
        Do(call => new Way(call).Pass(Step.DrawResult));
        await Refused(GACHA_NEW_USER_FAILED, "/api/tutorial/get_tutorial_gacha_result");

        // every first draw brings the guide: whoever likes her best is given another card of hers
        await Ask("/api/tutorial/set_favorite_member", new { qiraMemberMstId = 19 });
        Assert.Equal(3191, (int)(await Ask("/api/tutorial/get_tutorial_card_info"))["cardMstId"]!);
    }
}
