/*
 * Follows what a player gains and spends: goods that overflow into the present box, crystals,
 * stamina and experience. The tests enter the town and then work inside Do on the player's own
 * call. Times are counted from Wednesday, and call.At looks at the same player from another
 * moment.
 */
using Duzoru.Config;
using Server;
using Server.Cards;
using Server.Login;

namespace Tests;

public class ExchangeTests : InTown
{
    const int Key = 41, Lesson = 1010;

    [Fact]
    public async Task What_does_not_fit_waits_in_the_present_box_until_it_does()
    {
        await Enter();
        Do(call =>
        {
            // The return value is what did not fit. Of 250 keys 99 are held, and the other 151
            // wait as presents of 99 and 52.
            Assert.Equal(151, call.Grant(Reward.Item(Key, 250), "かぎ"));
            Assert.Equal(3, call.Grant(Reward.Card(Lesson, call.RoomFor(Reward.Card(Lesson)) + 3), "カード"));
        });
        await Restart(Wednesday.AddYears(1));
        Do(call =>
        {
            var presents = new Presents(call);
            Assert.Equal([3, 52, 99], presents.Waiting.Select(present => present.num));
            Assert.All(presents.Waiting.ToArray(), present => Assert.Null(presents.Take(present.presentDataId)));

            // Paying 60 leaves 39 keys and room for 60: the present of 52 fits and makes 91, while
            // the one of 99 still would not.
            call.Pay(Reward.Item(Key, 60), "", 1);
            var fitting = presents.Waiting.Single(present => present.num == 52).presentDataId;
            Assert.NotNull(presents.Take(fitting));
            Assert.Null(presents.Take(fitting));
            Assert.Equal((91, call.User.maxCard), (call.Held(Reward.Item(Key)), new Cards(call).Box.Cards.Count));
            Assert.Equal(52, Assert.Single(presents.History).gainNum);
        });
    }

    [Fact]
    public async Task A_bonus_expires_and_a_pickup_is_the_favourite_of_its_receipt()
    {
        await Enter();
        Do(call =>
        {
            new Presents(call).Send(new(ObjectType.Pickup, 2, 1), "推し");
            new Presents(call).Send(Reward.Gold(5), "ゴールド");
            // Chosen after the present was sent and before it is taken, so the card must follow
            // the favourite at the taking.
            call.User.favoriteQiraMember1 = 7;
            Assert.NotNull(new Presents(call).Take(1));
            Assert.Equal(2070, new Cards(call).Box.Cards[^1].CardMstId);

            var late = new Presents(call.At(Wednesday.AddDays(30)));
            Assert.Equal(0, late.Value.presentNum);
            Assert.Null(late.Take(2));
        });
    }

    [Fact]
    public async Task A_price_is_taken_whole_or_refused_and_free_crystals_go_first()
    {
        await Enter();
        Do(call => SdkAccount.OfPlayer(call).Move(100, 30, "", call.Now));
        // She has 130 crystals, so 131 is one too many, and a negative price is refused too. The
        // refusal bears the code that was handed to Pay.
        Assert.All([131, -1], amount =>
            Assert.Equal(7, Assert.Throws<Refusal>(() => Do(call => call.Pay(Reward.Crystals(amount), "", 7))).Code));
        Do(call => call.Pay(Reward.Crystals(50), "コンティニュー", 7));
        // Of the 50, the 30 free ones go first and 20 paid ones make up the rest.
        Assert.Equal(new GemMove(Wednesday, "コンティニュー", -20, -30), Do(call => SdkAccount.OfPlayer(call).Moves[0]));
    }

    [Fact]
    public async Task Stamina_comes_back_by_the_clock_and_with_a_level()
    {
        await Enter();
        Do(call =>
        {
            Stamina After(int minutes) => new(call.At(Wednesday.AddMinutes(minutes)));

            // the hour at a full gauge counts for nothing, and spending doesn't lose the minutes towards the next point
            After(60).Spend(30);
            After(64).Spend(1);
            // A point returns every three minutes. From 20 at minute 60 she has 21 at 63, spends
            // one at 64 and gets the next at 66, not 67. A clock set back takes nothing, and 50 is
            // the full gauge.
            Assert.Equal([20, 20, 21, 50], new[] { -600, 65, 66, 6000 }.Select(minutes => After(minutes).Left));
            Assert.Throws<Refusal>(() => After(66).Spend(22));

            // The first four levels cost 11, 26, 45 and 67, so one point more leaves her at level
            // 5 with 1 over.
            Assert.Equal(new Standing(5, 1), call.GainExperience(11 + 26 + 45 + 67 + 1).After);
            Assert.Equal((52, 108, 11), (After(66).Left, call.User.deckCost, call.User.maxDeckCardNum));
            // The largest gain stops at level 120 with nothing left over and must not overflow.
            Assert.Equal(new Standing(120, 0), call.GainExperience(int.MaxValue).After);
        });
    }
}
