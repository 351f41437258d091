/*
 * Empties, ages and refuses the guild's prize box through the server's calls. Do hands out the
 * tickets, Restart moves the clock to or just before a Monday, and Contents reads the list whose
 * drawCount and limitCount tell how full the box is.
 */
using Server;
using Server.Lottery;
using static Duzoru.Net.Common.NetErrorCode;

namespace Tests;

public class GuildBoxTests : InLottery
{
    const string Exec = "/api/guild_gacha/gacha_exec";

    static readonly DateTime Monday = new(2030, 1, 21);

    [Fact]
    public async Task An_emptied_box_gave_every_prize_as_often_as_listed()
    {
        await Enter(AccountKind.Veteran);
        await Restart(Monday);
        // One ticket more than the 300 prizes, so the last refusal is due to the empty box and not
        // to a missing ticket.
        Do(call => call.TopUp(Reward.Item(GuildBox.Ticket, 301)));
        var (cards, presents, drawn) = (Cards(), Waiting().Length, new List<int>());
        for (var i = 0; i < 300; i++)
        {
            // every start of the game has other dice
            if (i == 150) await Restart(seed: 2);
            drawn.AddRange(Each((await Ask(Exec))["gainObjectList"], "guildGachaContentMstId"));
        }

        var list = await Contents();
        // Goes through the list row by row and counts how often each prize was really handed out,
        // independently of the server's own drawCount below.
        Assert.Equal(Each(list, "limitCount"), Each(list, "guildGachaContentMstId").Select(prize => drawn.Count(one => one == prize)));
        Assert.Equal(Each(list, "limitCount"), Each(list, "drawCount"));
        // Prizes coming in the order of their ids would mean that nothing was rolled.
        Assert.NotEqual(drawn.Order(), drawn);
        Assert.Equal((cards, presents + 300), (Cards(), Waiting().Length));
        await Refused(GUILD_GACHA_CONTENT_SOLD_OUT, Exec);
    }

    [Fact]
    public async Task Fellows_take_their_share_over_the_week_and_Monday_brings_a_fresh_box()
    {
        await Enter(AccountKind.Veteran);
        await Ask(Exec);
        await Restart(Monday.AddMinutes(-1));
        // She drew only once herself; the rest of about 200 was taken by her fellows by the last
        // minute of the week.
        Assert.InRange(Each(await Contents(), "drawCount").Sum(), 195, 205);
        await Restart(Monday);
        Assert.Equal(0, Each(await Contents(), "drawCount").Sum());

        Do(call => call.TopUp(Reward.Item(GuildBox.Ticket, 0)));
        await Refused(GACHA_USE_ITEM_FAILED, Exec);
    }

    [Fact]
    public async Task Without_a_guild_she_may_look_but_not_draw()
    {
        await Enter(AccountKind.Regular);
        // With a ticket in hand, only the missing guild can be the reason for the refusal.
        Do(call => call.TopUp(Reward.Item(GuildBox.Ticket, 1)));
        Assert.False((bool)(await Ask("/api/guild_gacha/get_top"))["topInfo"]!["isJoinGuild"]!);
        Assert.Equal(24, Each(await Contents(), "limitCount").Length);
        await Refused(GUILD_GACHA_GUILD_DATA_EMPTY, Exec);
    }

    async Task<System.Text.Json.Nodes.JsonNode?> Contents() => (await Ask("/api/guild_gacha/get_content_list"))["contentList"];
}
