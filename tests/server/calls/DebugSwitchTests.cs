/*
 * Checks the calls for developers with the switch off and on. Without it, CallBook.For must not
 * hand out an entry marked as debug; with it, the debug page and the sample result are tried for a
 * player who has entered. Do and World.Run work on the server's state directly, while Visitor.Call
 * takes the way of a client.
 */
using System.Text;
using Duzoru.Net.Http.QuestBattle;
using Duzoru.Net.Http.QuestOutBattle;
using Server;

namespace Tests;

public sealed class DebugSwitchTests : InTown
{
    [Fact]
    public async Task Without_the_switch_no_call_for_developers_is_known()
    {
        await Enter(AccountKind.Regular);
        var named = CallBook.All.Where(call => call.Key.Contains("/debug", StringComparison.Ordinal)
            || call.Key.Contains("/dev_", StringComparison.Ordinal)).ToList();
        // Without this, a list that came out empty would let the next check pass unseen.
        Assert.NotEmpty(named);
        Assert.All(named, call => Assert.True(call.Value.Mark.Debug, call.Key));
        foreach (var (path, marked) in CallBook.All.Where(call => call.Value.Mark.Debug))
            Assert.NotSame(marked, CallBook.For(path, Server.Options));
    }

    [Fact]
    public async Task The_page_goes_by_the_session_and_shows_a_name_as_it_was_typed()
    {
        await Enter(AccountKind.Regular, debug: true);
        Do(call => call.User.name = "<b>あ");
        Assert.Contains("&lt;b&gt;あ", Do(Page));
        // The address names the player, but the call comes without her session, so the page must
        // not show her name.
        var nobodys = Server.World.Run(() => Page(new Call(Server, $"/web/debug/index?userId={Visitor.UserId}", null, null)), false);
        Assert.Contains("だれもログインしていません", nobodys);
        Assert.DoesNotContain("あ", nobodys);

        // Runs the page's function straight from the book. Anything but a Document becomes an
        // empty text, which fails the Contains checks.
        static string Page(Call call) => CallBook.All["/web/debug/index"].Run(call, _ => null) is Document(_, var bytes)
            ? Encoding.UTF8.GetString(bytes.Span)
            : "";
    }

    [Fact]
    public async Task The_sample_result_is_her_last_one_and_pays_nothing()
    {
        await Enter(AccountKind.Regular, debug: true);
        var sample = new { questDataId = 73 };
        // No quest has been finished yet, so there is no result to show.
        Assert.NotEqual(0, (await Visitor.Call(QuestOutBattleApi.GetResultUrl, sample)).Code);
        await Visitor.Call(QuestBattleApi.InitializeStageUrl, new { questStageMstId = 16 });
        await Visitor.Call("/api/quest_battle/debug_quest_clear?questResult=3");
        await Visitor.Call(QuestBattleApi.FinalizeStageForUserUrl);

        // Read after the quest is finalized, so that its own reward is already counted.
        var before = Do(call => (call.User.money, call.User.exp));
        Assert.True((int)(await Visitor.Call(QuestOutBattleApi.GetResultUrl, sample)).Payload!["expTotal"]! > 0);
        Assert.Equal(before, Do(call => (call.User.money, call.User.exp)));
    }
}
