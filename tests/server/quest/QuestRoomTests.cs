/*
 * Tests the rooms of other players that she may join, and the setting for who may join hers. Time
 * is moved by call.At, which gives a call at another moment while the test's clock stands still.
 * QuestRooms is built anew for each question, so what one instance remembers has to reach the next
 * through stored state. Refusals are told apart by their codes.
 */
using Server;
using Server.Quest;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Tests;

public sealed class QuestRoomTests : InQuests
{
    [Theory]
    [InlineData(AccountKind.Newcomer)]
    [InlineData(AccountKind.Regular)]
    [InlineData(AccountKind.Veteran)]
    public async Task There_are_rooms_at_every_hour_and_most_would_take_her(AccountKind player)
    {
        await Enter(player);
        // 37 minutes don't divide an hour, so over two days the samples fall on many different
        // minutes: 0:00, 0:37, 1:14 and so on.
        for (var time = new DateTime(2030, 1, 20); time < new DateTime(2030, 1, 22); time = time.AddMinutes(37)) Do(today =>
        {
            var call = today.At(time);
            var (rooms, company) = (new QuestRooms(call).Listed.ToArray(), new Company(call));
            Assert.InRange(rooms.Length, 6, 12);
            // The count of different coaches can't reach the full count if one is there twice:
            // three coaches with one repeated give 2, below the 3 required. The upper bound of 4
            // leaves no more coaches than that in a room.
            Assert.All(rooms, room => Assert.InRange(room.Coaches.DistinctBy(coach => coach.Id).Count(), room.Coaches.Count, 4));
            Assert.All(rooms, room => Assert.True(Admission.Runs(call, room.Stage, time)));
            // At most a third of the rooms may be on stages that are closed to her: of 7 rooms 2
            // pass (6 <= 7), but 3 don't (9 > 7).
            Assert.True(rooms.Count(room => !new Quests(call).IsOpen(room.Stage)) * 3 <= rooms.Length);
            if (time.Hour >= 7) Assert.Equal((company.Followed.Count > 0, company.GuildMates.Count > 0), QuestRoomCalls.Badges(call));
        });
    }

    [Fact]
    public async Task A_room_stays_itself_until_it_is_joined_full_or_over()
    {
        await Enter(AccountKind.Veteran);
        var before = await Ask<GetUnitQuestListRes>(GetUnitQuestListUrl, new { joinStatus = 1 });
        Assert.Equal(before.unitQuestStageList!.Select(room => room.joinNum),
            before.jobRoleTypeNum!.Select(n => n.attack + n.buff + n.recovery));

        // Select is lazy, so the rooms are tried only when the last assertion runs through them.
        // That must happen just once, since a joined room is remembered and a second pass would
        // meet other outcomes.
        var outcomes = before.unitQuestStageList!.Select(listed => Do(now =>
        {
            var call = now.At(Wednesday.AddMinutes(5));
            try
            {
                var room = new QuestRooms(call).Joinable(listed.questDataId);
                Assert.Equal((listed.userId, listed.questStageMstId), (room.Host.Id, room.Stage.Id));
                // In five minutes coaches may have come in, but none may have left.
                Assert.True(room.Coaches.Count >= listed.joinNum);
                new QuestRooms(call).Remember(room);
                Assert.DoesNotContain(new QuestRooms(call).Listed, other => other.Id == room.Id);
                return 0;
            }
            catch (Refusal refusal)
            {
                return refusal.Code;
            }
        }));
        // All three outcomes have to occur: joined (0), too close to the end (13016, as in the
        // next test), and refused for another reason (13018).
        Assert.Equal([0, 13016, 13018], outcomes.Distinct().Order());
    }

    [Fact]
    public async Task A_rooms_last_minute_takes_nobodys_stamina()
    {
        await Enter(AccountKind.Veteran);
        Do(now =>
        {
            var room = new QuestRooms(now).Listed.First();
            QuestRoom Join(double secondsLeft) => new QuestRooms(now.At(room.Closes.AddSeconds(-secondsLeft))).Joinable(room.Id);
            // With 60 seconds left a room can still be joined, with 59 it can't.
            Assert.Equal(13016, Assert.Throws<Refusal>(() => Join(59)).Code);
            Assert.Equal(room.Id, Join(60).Id);
        });
    }

    [Fact]
    public async Task The_join_setting_takes_only_candidates_and_decides_who_comes()
    {
        await Enter(AccountKind.Veteran);
        int[] known = [.. (await Ask<GetFriendListRes>(GetFriendListUrl)).friendList!.Select(coach => coach.userId)];
        var stranger = Enumerable.Range(1, 300).Except(known).First();
        (int, int[])[] refused = [(0, []), (6, []), (5, [0, 0]), (5, [known[0], known[0]]), (5, [known[0], stranger])];
        // 0 and 6 are no settings. Setting 5 names friends, so it is refused with none named, with
        // the same one twice, and with a stranger beside a true candidate.
        Assert.All(refused, wish => Assert.Throws<Refusal>(() => Do(call => new JoinSetting(call).Set(wish.Item1, wish.Item2))));

        // The second place is left out on purpose: the gap is skipped, and the order of the places
        // is kept.
        await Ask<SetUnitInfoRes>(SetUnitInfoUrl, new { joinStatus = 5, joinFriend1 = known[3], joinFriend3 = known[1] });
        Assert.Equal([known[3], known[1]], Do(call => new JoinSetting(call).Admitted.Select(coach => coach.Id).ToArray()));
        // Setting 3 doesn't look at named friends, so even a stranger is dropped without a
        // refusal.
        Assert.Empty((await Ask<SetUnitInfoRes>(SetUnitInfoUrl, new { joinStatus = 3, joinFriend1 = stranger })).joinFriendList!);
        Assert.Equal(15, Do(call => new JoinSetting(call).Admitted.Count()));
    }
}
