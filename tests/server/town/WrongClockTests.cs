/*
 * Tests that a player loses nothing and gains nothing twice when the machine's clock is wrong. A
 * test plays at one time, restarts at another and compares what she had with what she has. The
 * answer given to Restart or LogIn matters: true accepts the clock, false lets the game go on from
 * its own time, and null expects that no question comes up. Clock is the machine's time and
 * Server.Now the game's, and the two may differ. Keepsake and Standing record what has to survive.
 */
using Duzoru.Config;
using Duzoru.Data.Guild;
using Duzoru.Data.Mst;
using Duzoru.Net.Common;
using Duzoru.Net.Http.RelationShip;
using Server;
using Server.Chat;
using Server.GuildBattle;
using Server.Login;
using Server.Quest;
using Server.Social;

namespace Tests;

/// The machine's clock was ahead while the player played, and has been put right; or it is behind now.
public class WrongClockTests : AtHome
{
    const int Juice = 1, MorningDrink = 3, LoginBonus = 1;

    /// Nine hours are what two systems on one machine disagree by; an empty battery can cost years in either direction.
    [Theory]
    [InlineData(9)]
    [InlineData(24 * 366)]
    public async Task It_has_cost_her_nothing(int hoursAhead)
    {
        await Enter(AccountKind.Leader);
        await ComeHome();
        // Both are taken before the clock goes wrong, as the measure for what is left once it is
        // right again.
        var keepsake = Do(Keepsake);
        var standing = Do(Standing);

        // Nine hours after 15:00 is midnight, so even the small error reaches a new day, with its
        // own login bonus and morning drink.
        await Restart(Wednesday.AddHours(hoursAhead));
        Assert.NotEmpty((await ComeHome()).loginBonusDataList);
        Assert.Equal(0, (await Buy(MorningDrink)).Code);
        var friend = Do(call =>
        {
            var stamina = new Stamina(call);
            // With nothing left, whatever stamina is found later must have come back after the
            // clock was put right.
            stamina.Spend(stamina.Left);
            // whoever sends a present looks through the box
            new Presents(call).Send(Reward.Gold(1), "あした");
            var relations = new Relations(call);
            // a fellow like this follows back after half a minute
            var eager = call.Fellows.First(coach => coach.Fellow!.Temper == Temper.Eager
                && relations.KindOf(coach.Id) == RelationShipEnum.NONE && !relations.IsBlockedBy(coach.Id));
            // One coach is let go for the one taken on, so she follows as many as before.
            relations.Part(relations.Followed.First());
            relations.Follow(eager);
            return eager.Id;
        });
        await Visitor.Call("/api/mission/get_data");

        await Restart(Wednesday.AddMinutes(10));
        // Wednesday's bonus was taken before the clock went ahead, so none is due. The morning
        // drink was only bought on the wrong day, so today's can still be had.
        Assert.Empty((await ComeHome()).loginBonusDataList);
        Assert.Equal(standing, Do(Standing));
        Assert.Equal(0, (await Buy(MorningDrink)).Code);
        // An hour is enough for some stamina to return and for the eager fellow to follow back.
        Clock.Advance(TimeSpan.FromHours(1));
        Do(call =>
        {
            Assert.InRange(new Stamina(call).Left, 1, call.User.staminaMax);
            Assert.Contains(new Presents(call).Waiting, present => present.presentDataId == keepsake);
            Assert.True(new Relations(call).IsFollowedBy(friend));
        });

        // her guild fights this evening, and she is expected
        Clock.Advance(Wednesday.Date.AddHours(21) - WorldTime.Now(Clock).DateTime);
        Assert.True((bool)(await Visitor.Call("/api/gvg_out_battle/get_top")).Payload!["isInBattle"]!);

        await Restart(Wednesday.AddDays(2));
        Assert.Contains((await ComeHome()).loginBonusDataList, bonus => bonus.loginBonusMstId == LoginBonus);
        Assert.Equal(0, (await Buy(MorningDrink)).Code);
        // The chat must hold something said after Thursday 15:00, so it has gone on with the right
        // time.
        Do(call => Assert.Contains(new Chats(call).Listed[0].Messages, message => message.createdTime > Wednesday.AddDays(1)));
    }

    /// A clock on another zone's time, a date that was mistyped, an empty battery.
    [Theory]
    [InlineData(5)]
    [InlineData(24 * 31)]
    [InlineData(24 * 366 * 30)]
    public async Task One_that_is_behind_for_a_start_takes_nothing_back_once_she_says_so(int hoursBehind)
    {
        // 20.9 hours is 20:54. Twenty minutes later it is 21:14, and the battle of 21:00 is the
        // last one in the diary.
        await EnterAt(Wednesday.Date.AddHours(20.9), AccountKind.Leader);
        Clock.Advance(TimeSpan.FromMinutes(20));
        var keepsake = Do(Keepsake);
        Do(call => new Stamina(call).Spend(new Stamina(call).Left));
        var (before, last) = (Do(Ages), Server.Now);
        Assert.Equal(Wednesday.Date.AddHours(21), Do(call => Diary.Of(call).Reports[^1].Fixture.Start));

        var wrong = last.AddHours(-hoursBehind);
        // With null nobody is there to answer, so the start is refused with the question itself as
        // its message.
        Assert.Contains("時計は合っていますか", (await Assert.ThrowsAsync<Refusal>(() => Restart(wrong, isRight: null))).Message);
        await Restart(wrong, isRight: false);
        // The game goes on from 21:14, although the machine's clock still shows the wrong time.
        Assert.Equal(last, Server.Now);
        await ComeHome();
        Clock.Advance(TimeSpan.FromHours(1));
        Do(call => Assert.InRange(new Stamina(call).Left, 1, call.User.staminaMax));

        // back at the title she isn't asked again, and the time still goes on
        await LogIn(isRight: null);
        Assert.Equal((last.AddHours(1), before), (Server.Now, Do(Ages)));

        // put right while she plays, it is followed at once
        Clock.SetBack(TimeSpan.FromHours(-hoursBehind - 1));
        // Setting back by a negative span moves the clock forward. Five hours behind, it showed
        // 17:14 after the hour of play; six hours more make 23:14, which is two hours after last.
        Assert.Equal((last.AddHours(2), before), (Server.Now, Do(Ages)));
        await Restart(isRight: null);
        Assert.Equal((last.AddHours(2), before), (Server.Now, Do(Ages)));
        Do(call => Assert.Contains(new Presents(call).Waiting, present => present.presentDataId == keepsake));

        // Gathers times that must not be shifted, along with her standing, in one text that a
        // single comparison covers.
        static string Ages(Call call) =>
            $"{new Guilds(call).Own!.Founded} {SdkAccount.OfPlayer(call).Birthday} {call.User.tutorialFinishTime} {Standing(call)}";
    }

    /// An empty battery, and the player says yes without looking.
    [Fact]
    public async Task One_that_is_behind_takes_no_presents_even_if_she_calls_it_right()
    {
        await Enter(AccountKind.Veteran);
        var waiting = Do(Waiting);
        await Restart(Wednesday.AddDays(-31));
        await Restart(Wednesday);
        // The ids are compared in their order, so a present that was lost, added or moved would
        // show.
        Assert.Equal(waiting, Do(Waiting));

        static string Waiting(Call call) => string.Join(' ', new Presents(call).Waiting.Select(present => present.presentDataId));
    }

    [Fact]
    public async Task A_year_behind_each_day_still_brings_its_bonus()
    {
        await Enter(AccountKind.Veteran);
        await Restart(Wednesday.AddYears(-1), isRight: false);
        Do(Keepsake);
        // Each start finds the clock one day further than the one before, though still about a
        // year behind. That one day has to be enough for a new bonus.
        foreach (var day in (int[])[1, 2, 3])
        {
            await Restart(Wednesday.AddYears(-1).AddDays(day), isRight: false);
            Assert.NotEmpty((await ComeHome()).loginBonusDataList);
        }
    }

    [Fact]
    public async Task The_save_of_an_older_build_goes_on_from_when_the_game_was_closed()
    {
        await Enter();
        Clock.Advance(TimeSpan.FromHours(1));
        var save = Server.World.Save;
        // Takes the part named "last change" out of the save, so the next start has to learn the
        // time of closing from something else. Single also makes sure that there is exactly one
        // such part.
        save.Commit(new Dictionary<PartKey, byte[]?> { [save.Parts.Keys.Single(key => key.Name == "last change")] = null });
        await Restart(Wednesday.AddMonths(-8), isRight: false);
        Assert.Equal(Wednesday.AddHours(1), Server.Now);
    }

    /// It was put right in the midst of her play.
    [Fact]
    public async Task Who_plays_on_is_asked_at_the_next_start()
    {
        await Enter();
        Clock.SetBack(TimeSpan.FromHours(5));
        // Logging in to a running server brings no question, and the game's time stays at 15:00
        // while the clock shows 10:00.
        await LogIn(isRight: null);
        Assert.Equal(Wednesday, Server.Now);
        await Assert.ThrowsAsync<Refusal>(() => Restart(isRight: null));
        await Restart(isRight: true);
        Assert.Equal(Wednesday.AddHours(-5), Server.Now);
        // Once she has accepted the earlier time, the same clock raises no question again.
        await Restart(isRight: null);
    }

    /// It was ahead, was put right during play, and has made up for it by itself since.
    [Fact]
    public async Task One_that_has_caught_up_again_jumps_no_further()
    {
        await Enter();
        Clock.SetBack(TimeSpan.FromHours(5));
        Do(Keepsake);
        // The game's time stayed at 15:00 while the clock fell back to 10:00. At 14:59 it is a
        // minute behind, which isn't worth a question, and at 15:00 it agrees. Were the five hours
        // still added, the game would stand at 20:00.
        foreach (var minutes in (int[])[-1, 0])
        {
            await Restart(Wednesday.AddMinutes(minutes), isRight: null);
            Assert.Equal(Wednesday, Server.Now);
        }
    }

    /// <summary>
    /// A part that belongs to this test alone, holding a time that lies ahead on purpose.
    /// </summary>
    sealed class Plan
    {
        public DateTime Opens { get; set; }
    }

    [Fact]
    public async Task What_is_planned_stays_planned()
    {
        await Enter();
        Do(call => call.Player.Put(new Plan { Opens = Wednesday.AddHours(8) }));
        // The second start is two minutes behind the first. Neither may move the planned 23:00.
        foreach (var minutes in (int[])[1, -1])
        {
            await Restart(Wednesday.AddMinutes(minutes), isRight: null);
            Assert.Equal(Wednesday.AddHours(8), Do(call => call.Player.Get<Plan>().Opens));
        }
    }

    [Fact]
    public async Task Nothing_is_rewritten_without_a_copy_for_good()
    {
        await Enter(AccountKind.Regular);
        var copies = Path.Combine(Server.Options.Data, "copies");
        var saved = Server.World.Save.Parts.ToDictionary();
        // The server has to be closed before its folder is changed underneath it.
        await Server.DisposeAsync();
        Directory.Delete(copies, recursive: true);
        // A file with the folder's name keeps the folder from being made, so no copy can be
        // written.
        await File.WriteAllTextAsync(copies, "in the way", TestContext.Current.CancellationToken);
        var refusal = await Assert.ThrowsAsync<Refusal>(() => Restart(Wednesday.AddHours(-5)));
        Assert.Equal(NetErrorCode.DB_REGISTER_ERROR, refusal.Code);
        Assert.Equal(saved, Server.World.Save.Parts);

        Log.Clear();
        File.Delete(copies);
        // The refused start got as far as the login, so the server is running and only the
        // question has to be settled again.
        await LogIn(isRight: true);
        Assert.NotEqual(saved, Server.World.Save.Parts);
        // There is exactly one copy, and it holds the parts as they were before anything was
        // rewritten.
        using var copy = SaveFile.Open(Assert.Single(Directory.GetFiles(copies, "clock *.db")))!;
        Assert.Equal(saved, copy.Parts);
    }

    [Fact]
    public async Task To_and_fro_pays_each_day_once()
    {
        await Enter(AccountKind.Veteran);
        var paid = new List<DateTime>();
        // A day pays only if it is later than every day paid so far: after 3 the way back through
        // 0 to 3 brings nothing, 4 pays, 1 doesn't, and 5 pays.
        foreach (var day in (int[])[1, 2, 3, 0, 1, 2, 3, -5, 4, 1, 5])
        {
            await Restart(Wednesday.AddDays(day));
            if ((await ComeHome()).loginBonusDataList.Length > 0) paid.Add(Wednesday.AddDays(day));
        }
        Assert.Equal([1, 2, 3, 4, 5], paid.Select(date => (date - Wednesday).Days));
    }

    /// It has seven gifts, and ends on Sunday. She has had three.
    [Fact]
    public async Task To_and_fro_gives_each_of_a_festivals_gifts_once()
    {
        await Enter(AccountKind.Veteran);
        // Thursday brings the fourth gift. Monday and Tuesday belong to the next festival and
        // bring its first and second. Back on Friday to Sunday come the fifth to the seventh of
        // the old one. Monday and Tuesday then give nothing more, and Wednesday brings the third.
        foreach (var day in (int[])[1, 5, 6, 2, 3, 4, 5, 6, 7])
        {
            await Restart(Wednesday.AddDays(day));
            await ComeHome();
        }
        var gold = Do(call => new Presents(call).Waiting.OrderBy(present => present.presentDataId)
            .Where(present => present is { comment: "こだま祭ログインボーナス", objectType: (int)ObjectType.Money })
            .Select(present => present.num).ToList());
        Assert.Equal([4000, 1000, 2000, 5000, 6000, 7000, 3000], gold);
    }

    /// She has been in tomorrow, and did little there.
    [Fact]
    public async Task Each_day_has_its_own_limits()
    {
        const int daily = 41, any = 21;
        await Enter(AccountKind.Regular);
        var medals = Do(call => new FriendMedals(call).Left);
        Assert.Equal(0, (await Buy(MorningDrink)).Code);
        await Restart(Wednesday.AddDays(1));
        Assert.Equal(0, (await Buy(MorningDrink)).Code);
        Assert.Equal((0, 1), (await Draw(any), Do(call => new FriendMedals(call).Take(1))));
        // Back on Wednesday, the daily draw and all the medals are still to be had, as they
        // weren't used that day. The drink was bought on both days and is refused.
        await Restart(Wednesday.AddHours(1));
        Assert.Equal((0, medals), (await Draw(daily), Do(call => new FriendMedals(call).Take(medals))));
        Assert.NotEqual(0, await Draw(daily));
        Assert.NotEqual(0, (await Buy(MorningDrink)).Code);
        await Restart(Wednesday.AddDays(1));
        // Thursday remembers the one medal taken there, and its daily draw is still open.
        Assert.Equal((0, medals - 1), (await Draw(daily), Do(call => new FriendMedals(call).Left)));

        async Task<int> Draw(int gachaMstId) =>
            (await Visitor.Call("/api/gacha/gacha_exec", new { gachaMstId, gachaType = 1, qiraMemberMstId = 0 })).Code;
    }

    /// <summary>
    /// Sends a present first, so that there is at least one waiting whose id can be returned.
    /// </summary>
    static int Keepsake(Call call)
    {
        new Presents(call).Send(Reward.Gold(1), "おみやげ");
        return new Presents(call).Waiting.First().presentDataId;
    }

    /// <summary>
    /// Needs a player with a guild, such as a leader. Rank, ledger, score and the battles fought
    /// become one text, so a change in any of them fails the comparison.
    /// </summary>
    static string Standing(Call call)
    {
        var (guild, battles) = (new Guilds(call).Own!, Diary.Of(call).Reports.Select(report => report.Fixture.Id));
        return $"{guild.Rank} {Books.LedgerOf(call, guild.Id)} {Diary.Score.Of(call.User)} {string.Join(' ', battles)}";
    }

    Task<Visitor.Reply> Buy(int itemShopMstId) => Visitor.Call("/api/item_shop/buy_item", new { itemShopMstId, purchaseCount = 1 });
}
