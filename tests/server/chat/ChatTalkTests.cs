/*
 * Checks what the server does with a message once it is sent: it judges it, takes it down after a
 * report, or lets the simulated fellows answer. The tests speak through Say or CodeOf, move time
 * with Clock.Advance or Restart, and then read the room with Messages. What was due in between
 * appears with the time at which it was due, so the assertions look at createdTime and not at the
 * moment of reading. Guild rooms also talk on their own, which the last test follows over days.
 */
using Duzoru.View.Chat;
using Server;
using Server.Chat;
using static Duzoru.Net.Common.NetErrorCode;

namespace Tests;

public class ChatTalkTests : InChat
{
    [Fact]
    public async Task The_server_judges_texts_and_takes_reported_doubtful_ones_down()
    {
        await Enter(AccountKind.Veteran);
        var roomId = GuildRoom;
        (string Data, int Type, int Code)[] refused =
        [
            ("<死 ね>", 0, CHAT_NGWORD), ("死<b>ね", 1, CHAT_NGWORD), (" ", 0, CHAT_NOT_TEXT), (new('あ', 101), 0, CHAT_OVER_WORDS),
            ("[ピコ:ないっす]", 2, Require.Wrong), ("はい", 3, Require.Wrong),
        ];
        // Neither tags nor blanks hide a bad word: "<死 ね>" and "死<b>ね" are both caught. 101
        // characters are refused, while the 100 sent further down pass.
        foreach (var (data, messageType, code) in refused)
            Assert.Equal((data, code), (data, await CodeOf(Visitor, "send_text_message", new { roomId, data, messageType })));

        // Picked before she speaks, because afterwards the last message would be her own, which
        // can't be reported.
        var (doubtful, good) = (Messages(roomId).Single(m => m.status == 1).messageId, Messages(roomId)[^1].messageId);
        var own = (int)(await Say(Visitor, roomId, new('あ', 100)))["messageId"]!;
        Assert.NotEqual(0, await Report(own, "まちがえました"));
        // Three characters are too short a reason and four are enough. The failed try doesn't
        // count as a report, as the next one for the same message succeeds.
        Assert.Equal(NOT_SET_BBS_AND_CHAT_REPORT_REASON_LENGTH, await Report(doubtful, "いやだ"));
        // The elements are evaluated from left to right, so the third report repeats the second.
        Assert.Equal((0, 0, CHAT_ALREADY_REPORT_MESSAGE),
            (await Report(good, "いやです"), await Report(doubtful, "いやです"), await Report(doubtful, "いやです")));
        await Restart(Wednesday.AddSeconds(61));
        var after = (await Ask(Visitor, "get_message_list", new { roomId }))["messages"]!.AsArray()
            .ToDictionary(m => (int)m!["messageId"]!);
        // Both were reported, but only the doubtful one loses its text and drops to status 0.
        Assert.Equal((0, "", 2), ((int)after[doubtful]!["status"]!, (string)after[doubtful]!["data"]!, (int)after[good]!["status"]!));

        Task<int> Report(int messageId, string comment) => CodeOf(Visitor, "report_message", new { roomId, messageId, comment });
    }

    [Fact]
    public async Task No_two_rooms_share_an_id_and_the_footer_knows_the_same()
    {
        await Enter(AccountKind.Veteran);
        var newest = (await Ask(Visitor, "get_new_message"))["newMessageList"]!;
        var footer = (await Visitor.Call("/api/footer/get_footer_badge_list")).Payload!["footerBadge"]!["newMessageList"]!;
        Assert.Equal(newest.ToJsonString(), footer.ToJsonString());
        // Ids of messages are compared across rooms, so two rooms whose newest messages had the
        // same id would fail here.
        Assert.Distinct(newest.AsArray().Select(room => (int)room!["lastMessageId"]!));
        Assert.Equal((1 + 23 + 22, 200), ((await Listed(Visitor)).Length, Messages(GuildRoom).Count));
    }

    [Theory]
    [InlineData("こんばんは！", "chat.answer.greeting")]
    [InlineData("アリガトウ", "chat.answer.thanks")]
    [InlineData("どっちがいい？", "chat.answer.question")]
    [InlineData("[ピコ:どやっす]", null)]
    public async Task An_eager_friend_answers_in_kind_within_seconds(string data, string? occasion)
    {
        await Enter(AccountKind.Regular);
        var roomId = Assert.Single(await Listed(Visitor));
        await Say(Visitor, roomId, data, occasion == null ? MessageType.Stamp : MessageType.Message);
        Clock.Advance(TimeSpan.FromHours(1));
        // Skips the message that was there before and the one just said, and leaves exactly one
        // answer.
        var answer = Assert.Single(Messages(roomId).Skip(2));
        // An hour has passed, yet the answer is dated a few seconds after the question.
        Assert.InRange(answer.createdTime, Wednesday.AddSeconds(3), Wednesday.AddSeconds(8));
        if (occasion == null) Assert.Equal((int)MessageType.Stamp, answer.messageType);
        else Assert.Contains(answer.data, Do(call => call.Master.Lines(occasion)));
    }

    [Fact]
    public async Task One_who_is_away_answers_the_last_of_a_heap_when_she_is_back()
    {
        await Enter(AccountKind.Regular);
        // Looks for a steady fellow who is away now, has a known time of return and isn't blocked,
        // since otherwise no answer could be expected or dated.
        var (id, back) = Do(call => call.Fellows.Select(coach => coach.Fellow!).Where(f => f.Temper == Temper.Steady && !f.IsOnline(call))
            .Select(f => (f.Id, Back: f.NextOnline(call))).First(f => f.Back != null && !new Chats(call).IsBlocked(f.Id)));
        var roomId = await Create(Visitor, ChatRoomType.Direct);
        await Add(Visitor, roomId, id);
        foreach (var text in (string[])["こんにちは", "いますか？", "またね"]) await Say(Visitor, roomId, text);
        Clock.Advance(TimeSpan.FromDays(8));
        // Three texts get one answer, 20 to 60 seconds after her return and not after the texts.
        Assert.InRange(Assert.Single(Messages(roomId).Skip(3)).createdTime, back!.Value.AddSeconds(20), back.Value.AddSeconds(60));
    }

    [Fact]
    public async Task However_much_she_writes_each_fellow_owes_her_one_answer()
    {
        await Enter(AccountKind.Veteran);
        for (var i = 0; i < 30; i++) await Say(Visitor, GuildRoom, $"やっほー{i}");
        // Time stands still here, so the answers are still appointments. No fellow may hold two of
        // them, however many of the thirty texts she could answer.
        Assert.Distinct(Do(call => call.Appointed<Answer>().Select(owed => owed.Appointment.FellowId).ToList()));
    }

    [Fact]
    public async Task A_guild_talks_every_day_welcomes_the_new_and_fills_in_fifty_after_an_absence()
    {
        await Enter(AccountKind.Regular);
        Do(call => new Guilds(call).Admit(new Guilds(call).Find(2)!, call.UserId));
        Clock.Advance(TimeSpan.FromSeconds(15));
        Assert.Contains(Messages(GuildRoom)[^1].data, Do(call => call.Master.Lines("chat.welcome")));

        for (var day = 1; day <= 5; day++)
        {
            Clock.Advance(TimeSpan.FromDays(1));
            // Reading the room each day has the days played one by one, unlike the long absence
            // below.
            _ = Messages(GuildRoom);
        }
        var said = Messages(GuildRoom);
        // The first and the last day are left out because they are incomplete.
        foreach (var day in said.GroupBy(m => m.createdTime.Date).Where(day => day.Key > Wednesday).SkipLast(1))
        {
            Assert.InRange(day.Count(), 10, 20);
            // With 15 messages, whole division allows 5 to 7 stamps.
            Assert.InRange(day.Count(m => m.messageType == (int)MessageType.Stamp), day.Count() / 3, day.Count() / 2);
        }
        // A line may come back only after twenty others.
        for (var i = 0; i < said.Count; i++) Assert.DoesNotContain(said[i].data, said.Skip(i + 1).Take(20).Select(m => m.data));

        await Restart(Wednesday.AddDays(60));
        var missed = (await Ask(Visitor, "get_message_list", new { roomId = GuildRoom, lastMessageId = said[^1].messageId }))["messages"]!;
        // Weeks of silence are filled in with fifty messages and not with 10 to 20 for each day.
        Assert.Equal(50, missed.AsArray().Count);
        Assert.Equal(Messages(GuildRoom).Select(m => m.createdTime).Order(), Messages(GuildRoom).Select(m => m.createdTime));
    }
}
