/*
 * Checks whom the relay tells what, with two players from Meet connected as Member objects. Each
 * member has its own queue, and news must be taken in the order in which it came; a Next whose
 * result is dropped clears away a join message that the test does not care about. AssertNews takes
 * one item and compares name, sender and payload. HearsNothing closes a test or step by showing
 * that nothing else was waiting.
 */
using System.Text.Json.Nodes;

namespace Tests;

public class RelayTests : Running
{
    [Fact]
    public async Task Members_of_a_room_meet_talk_and_part()
    {
        var (one, other, room) = await Meet("rin", "kotoha");
        await using var rin = await Member.Enter(Server, one);
        await using var kotoha = await Member.Enter(Server, other);
        await rin.Join(room);
        AssertNews(rin, "response:room_join_result", "rin", $$"""{"room_id":"{{room}}"}""");
        await kotoha.Join(room);
        // A join is told to the whole room, the newcomer included, so rin hears of it as well.
        foreach (var member in new[] { rin, kotoha })
            AssertNews(member, "response:room_join_result", "kotoha", $$"""{"room_id":"{{room}}"}""");

        await rin.Ask("broadcast", room, new() { ["cast_event_name"] = "wave", ["payload"] = """{"text":"おーい \"ことは\""}""" });
        foreach (var member in new[] { rin, kotoha }) AssertNews(member, "wave", "rin", """{"text":"おーい \"ことは\""}""");

        // The targets are a list with commas, and an unknown name in it does not keep the message
        // from the others. The next thing rin hears is kotoha's leaving, so the sender gets no
        // copy.
        await rin.Ask("unicast", room, new() { ["cast_event_name"] = "nod", ["payload"] = "1", ["target_uuid"] = "nobody,kotoha" });
        AssertNews(kotoha, "nod", "rin", "1");

        await kotoha.Leave(room);
        AssertNews(rin, "response:room_leave_result", "kotoha", $$"""{"room_id":"{{room}}"}""");
        // The one who leaves still gets the result, though the next broadcast is already refused.
        AssertNews(kotoha, "response:room_leave_result", "kotoha", $$"""{"room_id":"{{room}}"}""");
        await kotoha.Ask("broadcast", room, new() { ["cast_event_name"] = "wave", ["payload"] = "2" });
        AssertNews(kotoha, "cause_error", "kotoha", """{"error_message":"E_NOT_JOINED_ROOM"}""");
        // The refused broadcast must not have reached rin.
        await rin.HearsNothing();
    }

    [Fact]
    public async Task Shared_values_outlive_a_line_and_others_hear_of_its_loss()
    {
        var (one, other, room) = await Meet("rin", "kotoha");
        await using var rin = await Member.Enter(Server, one);
        await rin.Join(room);
        rin.Next();
        // The inner block ends kotoha's line while rin stays, which brings the disconnect_member
        // below.
        await using (var kotoha = await Member.Enter(Server, other))
        {
            await kotoha.Join(room);
            rin.Next();
            await kotoha.Ask("set_shared_storage_in_room", room, new()
            {
                ["on_change_event_name"] = "target", ["key"] = "target12", ["payload"] = """{"rank":3}""",
            });
            // The stored text arrives as a string under value, so its quotes are escaped once
            // more.
            AssertNews(rin, "target", "kotoha", """{"value":"{\"rank\":3}"}""");
        }
        var lost = rin.Next();
        Assert.Equal(("disconnect_member", "kotoha"), (lost.Name, (string?)lost.Payload["uuid"]));

        await rin.Ask("get_shared_storage_in_room", room, new() { ["cast_event_name"] = "target", ["key"] = "target12", ["payload"] = "" });
        // The sender is kotoha, who set the value, not rin, who asked for it. The value is still
        // there although its setter is gone.
        AssertNews(rin, "target", "kotoha", """{"value":"{\"rank\":3}"}""");
    }

    [Fact]
    public async Task Who_comes_back_on_a_new_line_stays_when_the_old_one_ends()
    {
        var (one, other, room) = await Meet("rin", "kotoha");
        await using var old = await Member.Enter(Server, one);
        await old.Join(room);
        old.Next();
        await using var kotoha = await Member.Enter(Server, other);
        await kotoha.Join(room);
        kotoha.Next();
        // The same player on a second line, while the first is still open.
        await using var rin = await Member.Enter(Server, one);
        await rin.Join(room);
        rin.Next();
        kotoha.Next();
        await old.DisposeAsync();
        // The end of the old line must not be told as a loss, since the player is still there on
        // the new one.
        await kotoha.HearsNothing();
        await kotoha.Ask("broadcast", room, new() { ["cast_event_name"] = "wave", ["payload"] = "1" });
        AssertNews(rin, "wave", "kotoha", "1");
    }

    static void AssertNews(Member member, string name, string from, string payload)
    {
        var news = member.Next();
        Assert.Equal((name, from), (news.Name, news.From));
        // Both sides are parsed and written again, so spaces and the style of escapes do not
        // matter, but the order of the properties does.
        Assert.Equal(JsonNode.Parse(payload)!.ToJsonString(), news.Payload.ToJsonString());
    }
}
