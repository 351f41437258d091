/*
 * Plays the guild battle the way a client does, with requests over HTTP and news over a socket.
 * MoveTo sets the second of the battle, Join connects a client to the room of the latest battle,
 * Send passes her acts on and Until reads news up to a wanted kind. News arrives in order and is
 * used up by reading, so the order of Next, Until and MoveTo is part of what is tested. Latest
 * gives the server's own record, with which the messages are compared.
 */
using System.Text.Json.Nodes;
using Duzoru.Net.Socket.GvgBattle.Response;
using Duzoru.Net.Socket.GvgBattle.Response.ResponseDeserializer;
using Server;
using Server.GuildBattle;
using static Duzoru.Net.Common.NetErrorCode;

namespace Tests;

public class ArenaCallTests : InArena
{
    const string Tick = "response:gvg_system_schedule_info", TimeIsUp = "response:gvg_system_battle_outtime";

    [Fact]
    public async Task The_doors_are_open_from_a_minute_before_the_start_to_the_limit()
    {
        await Enter(AccountKind.Leader);
        // Seconds count from the start at 21:00. The doors open at 20:59:00 and the last open
        // second is 599; at 600 the battle is over.
        foreach (var (second, isOpen) in new[] { (-61, false), (-60, true), (599, true), (600, false) })
        {
            MoveTo(Evening.AddSeconds(second));
            var info = await Visitor.Call("/api/gvg/get_info");
            var rooms = (await Ask("/api/chat/get_room_list"))["rooms"]!.AsArray();
            Assert.Equal(isOpen ? 0 : NO_GUILD_BATTLE, info.Code);
            Assert.Equal(isOpen, (bool?)info.Payload?["gvgTransitionValue"]!["isGvgActive"] == true);
            // A refusal may come without a payload, so a missing list counts as no battle, just as
            // a missing isGvgActive above counts as closed.
            Assert.Equal(isOpen ? 1 : 0, info.Payload?["battleContextRes"]?.AsArray().Count ?? 0);
            Assert.Equal(isOpen ? 1 : 0, rooms.Count(room => (int)room!["roomType"]! == 3));
        }
    }

    [Theory]
    [InlineData(AccountKind.Newcomer, true)]
    [InlineData(AccountKind.Veteran, false)]
    public async Task Who_joins_after_the_matching_fights_on_that_day_only_in_her_first_guild(AccountKind player, bool fights)
    {
        await Enter(player);
        Do(call =>
        {
            var guilds = new Guilds(call);
            // Admits her directly, without an application, to a guild with room that fights this
            // evening and that she isn't in yet. The Newcomer fights there the same evening, while
            // the Veteran, who comes from another guild, has to wait until the next day.
            guilds.Admit(guilds.All.First(guild => !guild.IsFull && guild.Member(call.UserId) == null
                && BattleSlot.In(guild.Slots).Any(slot => slot.Start == Evening.TimeOfDay)), call.UserId);
        });
        foreach (var (day, isOpen) in new[] { (0, fights), (1, true) })
        {
            MoveTo(Evening.AddDays(day));
            Assert.Equal(isOpen, (bool)(await Ask("/api/gvg/get_info"))["gvgTransitionValue"]!["isGvgActive"]!);
        }
    }

    [Fact]
    public async Task Her_act_is_pushed_before_any_tick_shows_it_and_the_end_is_told_every_second()
    {
        await Enter(AccountKind.Leader);
        MoveTo(Evening.AddSeconds(5));
        var info = (await Ask("/api/gvg/get_info"))["battleContextRes"]![0]!;
        await using var client = await Join();
        // The first news after joining is her own entrance. The payload is itself a string of JSON
        // and has to be parsed once more.
        Assert.Equal(Visitor.UserId, (int)JsonNode.Parse((string)client.Next().Payload["payload"]!)!["userId"]!);

        // Status 1 marks a card in her hand, the kind that can be played.
        var inHand = info["card"]!.AsArray().First(card => (int)card!["status"]! == 1)!;
        await Send(client, $"skill_exec_player?cardDataId={inHand["cardDataId"]}&");
        // The clock hasn't moved since she joined, so this answer can't come from a tick.
        Assert.Equal("response:gvg_user_act", client.Next().Name);
        // with cards in hand the player gets no others
        await Ask("/api/gvg/reload_deck");
        await Send(client, "attack_player");
        // Still in second 5, right after the card, an attack is refused because she has to wait.
        Assert.Equal($"{THIS_TIME_NO_ACTION_IN_WAITTIME}", (string)client.Next().Payload["code"]!);
        MoveTo(Evening.AddSeconds(6.5));
        var tick = Until(client, Tick);
        // Her card was already pushed to her, so the tick mustn't show it a second time. What it
        // cost does appear: her SP is below 200.
        Assert.DoesNotContain(tick.systemAiAct.influence, act => act.actionUserId == Visitor.UserId);
        Assert.True(tick.gvgSituationHistory!.member!.Single(member => member.userId == Visitor.UserId) is { gvgSp: < 200, isAi: 0 });
        var id = new { gvgDataId = Latest.Id, type = 1, pageNo = 1 };
        Assert.NotEmpty((await Ask("/api/gvg_out_battle/get_battle_history", id))["gvgBattleHistory"]!.AsArray());
        // While the battle runs there is a history but no result. The same id gives the result
        // after the end.
        Assert.Equal(NO_GUILD_BATTLE, (await Visitor.Call("/api/gvg_out_battle/get_result", id)).Code);

        await Restart(Evening.AddSeconds(599));
        await Ask("/api/gvg/get_info");
        await using var returned = await Join();
        // Skips the news of her own entrance, so that the next read begins with what follows.
        returned.Next();
        MoveTo(Evening.AddSeconds(600.5));
        var last = Until(returned, Tick).gvgSituationHistory!;
        Assert.Equal(TimeIsUp, returned.Next().Name);
        MoveTo(Evening.AddSeconds(601.5));
        // The end is told again a second later, not just once.
        Assert.Equal(TimeIsUp, returned.Next().Name);
        var result = (await Ask("/api/gvg_out_battle/get_result", id))["gvgResult"]!;
        // The totals of the result must equal those of the last tick, with her own guild first.
        Assert.Equal(last.guild!.Select(guild => guild.point), [(int)result["selfTotalGuildPoint"]!, (int)result["enemyTotalGuildPoint"]!]);
        Assert.Equal(Latest.Referee!.Away.Members.Max(member => member.Points), (int)result["enemyRankGuildPoint"]!);
        // The refused attack left no trace. The restart ended the first connection, so a Leave
        // stands between the two entrances; it is dated to second 6, where the battle stood before
        // the restart, and not to 599.
        Assert.Equal([Move.Enter, Move.Card, Move.Leave, Move.Enter], Latest.Inputs.Select(input => input.Move));
        Assert.Equal(6, Latest.Inputs[2].Second);
    }

    /// The player closes the lid in the noon's battle, and opens it for the evening's.
    [Fact]
    public async Task A_battle_ends_while_the_machine_sleeps()
    {
        var noon = Wednesday.Date.AddHours(12.5);
        await EnterAt(noon.AddHours(-1), AccountKind.Leader);
        MoveTo(noon.AddSeconds(5));
        await using var client = await Join();
        client.Next();
        // noon - Evening is minus eight and a half hours, so setting back by it moves the clock
        // ahead, from 12:30:05 to 21:00:05. The five seconds that follow make it 21:00:10.
        Clock.SetBack(noon - Evening);
        Clock.Advance(TimeSpan.FromSeconds(5));
        Assert.Equal(Evening.AddSeconds(10), Server.Now);
        await Ask("/api/gvg/get_info");
        Assert.Equal(Evening, Latest.Fixture.Start);

        // the noon's room isn't silent, which would look like a lost line
        while (client.Next().Name != TimeIsUp) { }
        // The client that joined at noon goes on hearing that time is up, although the latest
        // battle is now the evening's.
        Assert.Equal(TimeIsUp, client.Next().Name);
    }

    [Fact]
    public async Task The_quiz_is_judged_by_the_server_and_paid_once_in_three_seconds()
    {
        await Enter(AccountKind.Leader);
        MoveTo(Evening.AddSeconds(20));
        // Claims isRightAnswer for every choice. Choice 2 still recovers just 20 and choice 1
        // recovers 50, so the claim doesn't count.
        Task<Visitor.Reply> Answer(int choice) =>
            Visitor.Call("/api/quiz/answer_for_gvg", new { quizMstId = 1, quizAnswerIdList = new[] { choice }, isRightAnswer = true });

        Assert.Equal(20, (int)(await Answer(2)).Payload!["recoverSp"]!);
        // Two seconds after the answer at 20 the next one is refused, after three it is paid. The
        // refused try at 22 doesn't start the wait again, or 23 would fail too.
        MoveTo(Evening.AddSeconds(22));
        Assert.Equal(NOT_ANSWER_FOR_GVG, (await Answer(1)).Code);
        MoveTo(Evening.AddSeconds(23));
        Assert.Equal(50, (int)(await Answer(1)).Payload!["recoverSp"]!);
    }

    [Fact]
    public async Task The_report_is_the_same_whether_the_battle_is_watched_restarted_or_settled_a_day_later()
    {
        // Enters anew, makes the same call at second 10 and lets the battle pass in the given way.
        // The shares are returned as text, so that one comparison covers them all.
        async Task<string> Report(Func<Task> passTheBattle)
        {
            await EnterAt(Wednesday, AccountKind.Leader);
            MoveTo(Evening.AddSeconds(10));
            await Ask("/api/gvg/send_notification_to_guild_member");
            await passTheBattle();
            await Ask("/api/gvg_out_battle/get_top");
            return WireText.Write(Assert.Single(Reports, report => report.Fixture.Start == Evening).Home.Shares);
        }

        var watched = await Report(() =>
        {
            // Asks for the arena at every second up to 600, so the battle is worked out step by
            // step. The two other ways leap over most of it and must come to the same text.
            for (var second = 11; second <= 600; second++)
            {
                MoveTo(Evening.AddSeconds(second));
                Do(call => Arena.Of(call));
            }
            return Task.CompletedTask;
        });
        Assert.Equal(watched, await Report(() => Restart(Evening.AddDays(1))));
        Assert.Equal(watched, await Report(async () =>
        {
            await Restart(Evening.AddMinutes(4));
            await Ask("/api/gvg/get_info");
            MoveTo(Evening.AddMinutes(10));
        }));
    }

    async Task<Member> Join()
    {
        var client = await Member.Enter(Server, Visitor);
        await client.Join(Latest.RoomId, "gvg");
        return client;
    }

    Task Send(Member client, string call) =>
        client.Ask("server", Latest.RoomId, new() { ["redirect_url"] = $"http://inner/json/gvg/{call}", ["payload"] = "\"\"" });

    /// <summary>
    /// Drops all news before the wanted one, so a caller can't read it afterwards. The result is
    /// always read as schedule info, which is why the callers ask for a Tick.
    /// </summary>
    static GvgBattleSystemScheduleInfoRes Until(Member client, string name)
    {
        var news = client.Next();
        while (news.Name != name) news = client.Next();
        return new GvgBattleSystemScheduleInfoResDeserializer().deserialize((string)news.Payload!)!;
    }
}
