/*
 * Answers the three calls of the guild's weekly box: its page, its prizes and a draw. A GuildBox
 * is built anew for each call that needs one, from the progress the guild's members share, so a
 * draw shows up in the next call of any of them. The page's details are built in one place and
 * sent again after a draw.
 */
using Duzoru.Net.Http.GuildGacha;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Lottery;

static class GuildBoxCalls
{
    const int NewsPage = 19;
    const string Name = "ギルドボックスズモ";
    const string Description = "ギルドのみんなで、ひとつの箱を空っぽにしよう！\n出たごほうびは、箱からなくなります。";

    const string Notes = """
        ・ギルドに入っていると引けます。箱は、仲間全員でひとつです。
        ・箱は毎週月曜0:00に、新しいものに変わります。
        ・ごほうびは、すべてプレゼントボックスへ送られます。
        """;

    [Answers("/api/guild_gacha/get_top")]
    static object Top(Call call) => new GuildGachaApi.GetTopRes { topInfo = Describe(call) };

    [Answers("/api/guild_gacha/get_content_list")]
    static object Contents(Call call)
    {
        // A player without a guild still sees the list of prizes, with nothing drawn from it.
        var box = new Guilds(call).Own is { } guild ? new GuildBox(call, guild) : null;
        // Earlier rows get the higher priority: of 8 rows, the first has 8 and the last 1.
        var prizes = call.Master.Rows<GuildGachaContentMstRecord>();
        return new GuildGachaApi.GetContentListRes
        {
            isJoinGuild = box != null,
            contentList = [.. prizes.Select((prize, i) => new GuildGachaApi.Content
            {
                guildGachaMstId = GuildBox.Id,
                guildGachaContentMstId = prize.guildGachaContentMstId,
                objectType = prize.objectType,
                objectId = prize.objectId,
                num = prize.num,
                priority = prizes.Count - i,
                limitCount = prize.limitCount,
                drawCount = box?.TakenOf(prize) ?? 0,
            })],
        };
    }

    [Answers("/api/guild_gacha/gacha_exec", Changes = true)]
    static object Draw(Call call)
    {
        // Membership and an empty box are checked before paying, so neither refusal costs a
        // ticket. The second check also keeps TakeNext within its array.
        var box = new GuildBox(call, new Guilds(call).Own.OrRefuse("ギルドに入っていません", GUILD_GACHA_GUILD_DATA_EMPTY));
        Require.That(!box.IsEmpty, "今週の箱は空っぽです。\n月曜に新しい箱が届きます", GUILD_GACHA_CONTENT_SOLD_OUT);
        call.Pay(Reward.Item(GuildBox.Ticket, GuildBox.TicketsADraw), Name, GACHA_USE_ITEM_FAILED);

        // Takes the prize at the current position and writes the guild's progress. With 3 taken by
        // players and 20 by fellows, it is the one at index 23, and the next draw begins at 24.
        var prize = box.TakeNext();
        // the client asks for neither cards nor money afterwards, so nothing may be given at once
        var presents = new Presents(call);
        presents.Keep(new(prize.objectType, prize.objectId, prize.num), $"{Name}のごほうび");
        // There is one prize in a draw, so its hope also serves as that of the whole draw.
        var hope = (int)Haul.HopeOf(prize.rarity);
        return new GuildGachaApi.GachaExecRes
        {
            gainObjectList =
            [
                new()
                {
                    guildGachaContentMstId = prize.guildGachaContentMstId,
                    objectType = prize.objectType,
                    objectId = prize.objectId,
                    objectRarity = prize.rarity,
                    num = prize.num,
                    objectExpectedType = hope,
                    beforeObjectRarity = prize.rarity,
                },
            ],
            expectedType = hope,
            isSendPresentBox = true,
            presentBoxValue = presents.Value,
            itemDataList = [.. new Items.Stock(call).All],
            topInfo = Describe(call),
        };
    }

    static GuildGachaApi.TopInfo Describe(Call call)
    {
        // The dates run from this week's Monday to one minute before the next, and so change with
        // the calendar, not with what is left in the box.
        var box = GuildBox.Info(call);
        return new()
        {
            guildGachaMstId = box.guildGachaMstId,
            payItemMstId = box.payItemMstId,
            payItemNum = box.payItemNum,
            description = Description,
            startTime = box.startTime,
            endTime = box.endTime,
            assetBundleName = GuildBox.Poster.Bundle,
            resourceName = GuildBox.Poster.Name,
            announceMstId = NewsPage,
            isJoinGuild = new Guilds(call).Own != null,
            gachaNotice = Notes,
        };
    }
}
