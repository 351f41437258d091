/*
 * Gives the lottery tests their common calls and their view of what a player owns. Ask insists on
 * success, while Refused expects an error code and compares Belongings before and after. Lists
 * from answers go through Each, and state that no answer tells is read on the server through Do.
 */
using System.Text.Json.Nodes;
using Server;

namespace Tests;

public abstract class InLottery : InTown
{
    protected const int Rare = 1, Ticket = 2, NewUser = 3, Birthday = 4;

    /// The answer to a call that must go well.
    protected async Task<JsonNode> Ask(string path, object? request = null)
    {
        var reply = await Visitor.Call(path, request);
        Assert.Equal(0, reply.Code);
        return reply.Payload!;
    }

    protected Task<JsonNode> Draw(int offer, int type = Rare, int member = 0) =>
        Ask("/api/gacha/gacha_exec", new { gachaMstId = offer, gachaType = type, qiraMemberMstId = member });

    protected Task<JsonNode> Top() => Ask("/api/gacha/get_gacha_top");

    /// One member of each row of a list.
    protected static int[] Each(JsonNode? rows, string member) => [.. rows!.AsArray().Select(row => (int)row![member]!)];

    protected int Cards() => Do(call => new Server.Cards.Cards(call).Box.Cards.Count);

    private protected int Held(Reward thing) => Do(call => call.Held(thing));

    private protected Reward[] Waiting() =>
        Do(call => new Presents(call).Waiting.Select(present => new Reward(present.objectType, present.objectId, present.num)).ToArray());

    protected async Task Refused(int code, string path, object? request = null)
    {
        var before = await Belongings();
        Assert.Equal(code, (await Visitor.Call(path, request)).Code);
        Assert.Equal(before, await Belongings());
    }

    /// <summary>
    /// Joins cards, crystals, presents, the lottery's top page and the items into one text, so a
    /// change in any of them, draw counts included, breaks the comparison in Refused.
    /// </summary>
    async Task<string> Belongings() => $"{Cards()} {Held(Reward.Crystals(0))} {string.Join(' ', Waiting())} "
        + (await Top()).ToJsonString() + (await Ask("/api/item/get_item_data_list")).ToJsonString();
}
