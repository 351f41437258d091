/*
 * Tests a running battle through its HTTP calls and its socket. Start opens a battle and returns
 * its first state, and the tests then act as the client would or look into BattleRoom on the
 * server through Do. The battle's time depends on Clock, which moves only when a test advances it,
 * and Restart shows what outlives the server process. A player has one battle at a time, so the
 * order of starting, ending and asking for the result matters in each test.
 */
using Duzoru.Net.Http.QuestBattle;
using Duzoru.Net.Socket.Battle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Server;
using Server.Chat;
using Server.Quest;
using Server.QuestBattle;
using Server.Tutorial;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Tests;

public class BattleCallTests : InQuests
{
    [Fact]
    public async Task The_room_ticks_while_she_is_in_it_and_a_refusal_takes_back_no_second()
    {
        await Enter(AccountKind.Regular);
        var room = (await Start(16)).general!.roomId!;
        // Nobody is in the room yet, so these 30 seconds must not count for the battle.
        Clock.Advance(TimeSpan.FromSeconds(30));
        await using var line = await Member.Enter(Server, Visitor);
        // A call of the battle travels over the socket as a redirect_url, with its arguments in
        // the query.
        Task Send(string call) => line.Ask("server", room, new() { ["redirect_url"] = $"http://inner/json/quest_battle/{call}" });
        T Packed<T>() where T : class => PackedLayout.Of<T>().deserialize((string)line.Next().Payload!)!;

        // A room that isn't hers is answered with an error, and the line stays usable for the
        // right one.
        await line.Join("quest_1_1", "quest_battle");
        Assert.Equal("response:cause_app_error", line.Next().Name);
        await line.Join(room, "quest_battle");
        Assert.Contains("memberRank", (string)line.Next().Payload["payload"]!);
        await Send("attack_player?ownTargetMemberRank=1&enemyTargetMemberRank=2&");
        // The pattern only gives the answer a name, so that one packed message can be checked in
        // two places: the blow reached member 2 and began a combo of 1.
        Assert.Equal((2, 1), Packed<QuestBattleUserActRes>() is var act ? (act.influence[0].receivedUserId, act.comboCount) : default);

        for (var second = 1; second <= 3; second++)
        {
            // who joins again doesn't hold the second up
            Clock.Advance(TimeSpan.FromSeconds(0.6));
            await line.Join(room, "quest_battle");
            line.Next();
            // 0.6 + 0.4 makes one full second. If joining again started the count anew, no
            // schedule would have arrived by now.
            Clock.Advance(TimeSpan.FromSeconds(0.4));
            // SP grows by one a second: 10, 11, 12. The refused quest_continue after each tick
            // must not bring back an earlier state, or the next number would be too low.
            Assert.Equal(9 + second, Packed<QuestBattleSystemScheduleInfoRes>().questSituationHistory!.member![0].questSp);
            await Send("quest_continue");
            Assert.Equal("13005", (string)line.Next().Payload["code"]!);
        }
        await line.Leave(room);
        Clock.Advance(TimeSpan.FromSeconds(5));
        await Restart();
        // Still 12, the value of the third second: the battle stood still after she left, and its
        // state came through the restart.
        Assert.Equal(12, (await Ask<QuestBattleGetInfoRes>(QuestBattleApi.GetInfoUrl)).member![0].questSp);
    }

    [Fact]
    public async Task Two_of_her_helpers_are_coaches_whom_she_follows()
    {
        await Enter();
        // Three are followed, but only two may come along, so the count of 2 below shows a limit
        // and not a lack of coaches.
        var followed = Do(call => call.Fellows.Where(coach => coach.Level < 20).Take(3).Select(coach => coach.Id).ToArray());
        foreach (var targetUserId in followed) await Visitor.Call("/api/relationship/register_new_friend_request", new { targetUserId });
        Assert.Equal(2, (await Start(1)).member!.Count(member => followed.Contains(member.userId)));
    }

    [Fact]
    public async Task One_battle_at_a_time_and_one_that_is_found_too_late_is_told_once()
    {
        await Enter(AccountKind.Regular);
        // Refused for the deck that she names. It must leave no battle behind, or the start that
        // follows would be refused too.
        Assert.Equal(13014, (await Visitor.Call(QuestBattleApi.InitializeStageUrl, new { questStageMstId = 16, deckDataId = 77 })).Code);
        var quest = (await Start(16)).questData!;
        Assert.Equal(13022, (await Visitor.Call(QuestBattleApi.InitializeStageUrl, new { questStageMstId = 16 })).Code);
        // One start was paid for. Neither of the refused ones took any stamina.
        Assert.Equal(7, Do(call => call.User.staminaMax - new Stamina(call).Left));
        // While the battle runs there is no result, and nothing to finalize.
        Assert.Null((await Visitor.Call(GetResultUrl, new { quest.questDataId })).Payload);
        Assert.Null((await Visitor.Call(QuestBattleApi.FinalizeStageForUserUrl)).Payload);

        // The battle lasts 600 seconds. At 599 it is open, and one second later it is over.
        await Restart(Wednesday.AddSeconds(599));
        Assert.Equal((true, false), await IsOpen());
        Clock.Advance(TimeSpan.FromSeconds(1));
        // The elements are evaluated in order: the first question is told that the time ran out,
        // and by asking it closes the matter, so the second hears of no battle.
        Assert.Equal([(true, true), (false, false)], [await IsOpen(), await IsOpen()]);
        var result = await Ask<GetResultRes>(GetResultUrl, new { quest.questDataId });
        Assert.Equal((0, 0, 0), (result.result, result.expTotal, result.clearCountAfter));
        Assert.Equal(4, result.friendRelationshipDataRecordList!.Length);

        async Task<(bool, bool)> IsOpen() =>
            await Ask<GetIsQuestOpenRes>(IsQuestOpenUrl) is var told ? (told.isQuestOpen, told.isOverDate) : default;
    }

    /// In older builds a lesson was over when the client said so, and the next stage began as a quest that waited for her at home.
    [Fact]
    public async Task A_newcomer_who_closes_the_game_after_a_lesson_or_in_one_begins_the_next()
    {
        await Enter();
        Do(call => new Way(call).Progress.Step = Step.FirstQuest);
        Clear(1);
        await Start(2);
        // Without its lesson number the waiting battle looks like an ordinary quest.
        Do(call => BattleRoom.Of(call).Outset = BattleRoom.Of(call).Outset with { Lesson = 0 });
        // Elsewhere a second start is refused with 13022. In the tutorial it has to work, and to
        // give the battle its lesson number again.
        await Start(2);
        Assert.Equal((Step.SecondQuest, 2), Do(call => (new Way(call).Step, BattleRoom.Of(call).Outset.Lesson)));
    }

    [Fact]
    public async Task An_old_room_is_joined_at_its_boss_and_its_guests_answer_her()
    {
        await Enter(AccountKind.Veteran);
        // At least one coach must be willing to talk, or the greeting and the answer awaited below
        // would never come.
        var room = Do(call => new QuestRooms(call).Listed.Last(room => room.Stage.IsStory
            && room.Coaches.Any(coach => coach.Fellow!.Temper != Temper.Silent)));
        // Set before she joins, since the answer to the join has to contain these words already.
        var greeting = new { chatAutoWordDataId = 102, message = "おじゃまします" };
        Assert.Equal(0, (await Visitor.Call("/api/chat/set_auto_word", new { chatAutoWordList = new[] { greeting } })).Code);
        var info = (await Ask<QuestBattleJoinStageRes>(QuestBattleApi.JoinStageUrl, new { questDataId = room.Id })).getInfoRes!;
        // She gets the time that the room has left, not a full span of her own, and none of the
        // treasure from the waves before her.
        Assert.Equal((3, room.Closes, 0), (info.questData!.currentWaveNum, info.general!.endTime, info.general.gainBronzeTreasureNum));
        // The coaches of the room come first, then she herself. The last three members are left
        // out of the comparison.
        Assert.Equal([.. room.Coaches.Select(coach => coach.Id), Visitor.UserId], info.member!.SkipLast(3).Select(member => member.userId));
        // Eight words for each coach and for her, so a room with three coaches gives 8 * 4 = 32.
        // The last three members bring none.
        Assert.Equal(8 * (room.Coaches.Count + 1), info.autoWord!.Length);
        Assert.Contains(info.autoWord, said => said.userId == Visitor.UserId && said is { autoWordType: 2, message: "おじゃまします" });

        var roomId = info.questData.chatRoomId;
        foreach (var step in (string[])["join_room", "leave_room", "join_room"])
            Assert.Equal(0, (await Visitor.Call($"/api/chat/{step}", new { roomId })).Code);
        // Gives the guests time to greet before she writes, as the first message has to be a
        // greeting. The 10 seconds after her message leave time for the answer, which has to be
        // the last.
        Clock.Advance(TimeSpan.FromSeconds(20));
        await Visitor.Call("/api/chat/send_text_message", new { roomId, data = "こんにちは" });
        Clock.Advance(TimeSpan.FromSeconds(10));
        Do(call =>
        {
            var rooms = call.World.Shared<ChatRooms>();
            // Though she joined it, the chat of a battle doesn't show up among her own rooms.
            Assert.DoesNotContain(rooms.Find(roomId), rooms.Of(call.UserId));
            Assert.Contains(rooms.Find(roomId).Messages[0].data, call.Master.Lines("quest.greeting"));
            Assert.Contains(rooms.Find(roomId).Messages[^1].data, call.Master.Lines("quest.answer"));
        });
    }

    [Fact]
    public async Task The_debug_calls_read_their_query()
    {
        await Enter(AccountKind.Regular, debug: true);
        await Start(16);
        // The arguments stand in the query and there is no body, so a call that read only the body
        // would leave the party's HP as it was.
        await Visitor.Call("/api/quest_battle/debug_set_hp_value?hp=7&guildDataId=1");
        Assert.All(Do(call => BattleRoom.Of(call).Party), singer => Assert.Equal(7, singer.Hp));
        await Visitor.Call("/api/quest_battle/debug_quest_clear?questResult=3");
        // Finalizing gives a payload only once the battle has ended, so success shows that the
        // debug call ended it.
        Assert.True((await Ask<QuestBattleFinalizeStageForUserRes>(QuestBattleApi.FinalizeStageForUserUrl)).success);
    }

    async Task<QuestBattleGetInfoRes> Start(int questStageMstId) =>
        (await Ask<QuestBattleInitializeStageRes>(QuestBattleApi.InitializeStageUrl, new { questStageMstId })).getInfoRes!;
}
