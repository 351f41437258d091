/*
 * Checks achievements and chat phrases through the web calls that a player makes. Each test enters
 * with a kind of account, acts through Visitor.Call, or through Do where the state is changed on
 * the server directly, and reads the result back with Complete or FirstPhrase. Restart shows what
 * outlives the running server.
 */
using Duzoru.Net.Common;
using Server;

namespace Tests;

public sealed class SettingsTests : InTown
{
    [Fact]
    public async Task An_achievement_is_complete_by_deeds_and_new_only_at_its_first_report()
    {
        await Enter();
        Assert.Empty(await Complete());
        // An achievement that is not complete yet cannot be reported.
        Assert.NotEqual(0, (await Report("concert")).Code);

        Do(call => call.Announce(Deed.QuestCleared, 1));
        Assert.Equal(["concert"], await Complete());
        // The first report lists the achievement as new. The second comes after a restart and
        // lists nothing, so the first one has been stored.
        Assert.Single((await Report("concert")).Payload!["achievementList"]!.AsArray());
        await Restart();
        Assert.Empty((await Report("concert")).Payload!["achievementList"]!.AsArray());
    }

    [Theory]
    [InlineData(AccountKind.Regular, 4, 1)]
    [InlineData(AccountKind.Veteran, 10, 0)]
    [InlineData(AccountKind.Leader, 8, 0)]
    public async Task Only_the_regular_has_an_achievement_waiting(AccountKind player, int complete, int waiting)
    {
        await Enter(player);
        var reached = await Complete();
        var banners = 0;
        // Every complete achievement is reported, but only one not reported before adds to the
        // count. The regular has 4 complete and 1 new, so 3 were reported earlier.
        foreach (var key in reached) banners += (await Report(key)).Payload!["achievementList"]!.AsArray().Count;
        Assert.Equal((complete, waiting), (reached.Length, banners));
    }

    /// <summary>
    /// The refused texts are a lone wide space, 21 letters, and a forbidden word that a tag and a
    /// space break up. In the last case the text may pass, but the number 101 does not.
    /// </summary>
    [Theory]
    [InlineData(2, "　", NetErrorCode.COMMON_NOT_TEXT)]
    [InlineData(2, "あいうえおかきくけこさしすせそたちつてとな", NetErrorCode.COMMON_OVER_WORDS)]
    [InlineData(2, "う<b>ざ い", NetErrorCode.COMMON_NGWORD)]
    [InlineData(101, "オートワードの番号", NetErrorCode.WRONG_PARAMETER_FORMAT)]
    public async Task Phrases_change_all_together_or_not_at_all(int id, string text, int refusal)
    {
        await Enter(AccountKind.Penalised);
        var before = await FirstPhrase("get_fixed_message_list");
        var fine = new { chatFixedMessageDataId = 1, fixedMessage = "やっほー" };
        // The good phrase goes first, so a server that stored phrases one by one would have
        // changed it before it met the bad one.
        var both = new { chatFixedMessageList = new[] { fine, new { chatFixedMessageDataId = id, fixedMessage = text } } };
        Assert.Equal(refusal, (await Visitor.Call("/api/chat/set_fixed_message", both)).Code);
        Assert.Equal(before, await FirstPhrase("get_fixed_message_list"));

        Assert.Equal("やっほー", await FirstPhrase("set_fixed_message", new { chatFixedMessageList = new[] { fine } }));
        await Visitor.Call("/api/chat/reset_auto_word");
        // Resetting the auto words must leave the fixed phrases alone; only reset_fixed_message
        // brings the first text back.
        Assert.Equal("やっほー", await FirstPhrase("get_fixed_message_list"));
        Assert.Equal(before, await FirstPhrase("reset_fixed_message"));
    }

    /// <summary>
    /// The calls that set and reset answer with the list as the getter does, so one reader serves
    /// them all.
    /// </summary>
    async Task<string?> FirstPhrase(string call, object? request = null) =>
        (string?)(await Visitor.Call($"/api/chat/{call}", request)).Payload!["chatFixedMessageDataList"]![0]!["fixedMessage"];

    Task<Visitor.Reply> Report(string achievementId) => Visitor.Call("/api/achievement/report", new { achievementId });

    async Task<string[]> Complete()
    {
        var all = (await Visitor.Call("/api/achievement/check_achievement")).Payload!["accomplishList"]!.AsArray();
        return [.. all.Where(record => (bool)record!["isComplete"]!).Select(record => (string)record!["achievementId"]!)];
    }
}
