/*
 * Tests at which hours and on which days a guild's settings are locked, and which error code tells
 * why. The tests restart the server at chosen moments around each edge, make the same calls there
 * and compare the codes, where 0 is a success. Slots are sent as lists of indices but come back as
 * bit masks, and a change of them waits for the next matching.
 */
using System.Globalization;
using Server;
using static Duzoru.Net.Common.NetErrorCode;

namespace Tests;

public sealed class GuildHourTests : InGuilds
{
    /// <summary>
    /// Tags for the table of edges that choose the expected codes; a plain 0 there means that
    /// nothing is locked.
    /// </summary>
    const int Matching = 1, Battle = 2;

    /// From the leader's Wednesday afternoon into Thursday; her guild fights at 12:30 and 21:00.
    [Fact]
    public async Task Members_and_slots_stand_still_around_the_battles_and_texts_never()
    {
        await Enter(AccountKind.Leader);
        (string Time, int Lock)[] edges =
        [
            ("20:29:59", 0), ("20:30:00", Battle), ("21:09:59", Battle), ("21:10:00", 0), ("23:59:59", 0), ("1.03:59:59", 0),
            ("1.04:00:00", Matching), ("1.04:59:59", Matching), ("1.05:00:00", 0), ("1.08:00:00", 0), ("1.12:00:00", Battle),
        ];
        foreach (var (time, held) in edges)
        {
            // The times are spans from Wednesday's midnight, so 1.04:00:00 is Thursday at 04:00.
            // For the battle at 21:00 the lock holds from 20:30 until just before 21:10.
            await Restart(Wednesday.Date + TimeSpan.Parse(time, CultureInfo.InvariantCulture));
            // The order matters: the third call moves the slots when it may, and the fourth puts
            // them back, so each edge starts from NoonAndNine. Under a lock the third is refused,
            // and the fourth then changes just the name, which is allowed at any of these times.
            int[] codes =
            [
                await Code("guild_member_remove", new { guildDataId = Own.Id, removeUserId = Mate() }),
                await Code("set_guild_user_config", new { isInvitationSearch = true }),
                await Code("set_basic_guild_data", Basics(MorningAndEvening)),
                await Code("set_basic_guild_data", Basics(NoonAndNine, name: time)),
            ];
            int[] expected = held switch
            {
                Matching => [GUILD_MEMBER_REMOVE_FAILED_GVG_MAIN_MATCHING, SET_GUILD_USER_CONFIG_FAILED_GVG_MAIN_MATCHING,
                    SET_BASIC_GUILD_DATA_FAILED_MATCHING, 0],
                Battle => [GUILD_MEMBER_REMOVE_FAILED_GVG_ACTIVE, SET_GUILD_USER_CONFIG_FAILED_GVG_ACTIVE,
                    SET_BASIC_GUILD_DATA_FAILED_GVG_ACTIVE, 0],
                _ => [0, 0, 0, 0],
            };
            Assert.True(expected.SequenceEqual(codes), $"{time}: {string.Join(' ', codes)}");
        }
    }

    [Fact]
    public async Task New_slots_count_from_the_next_matching_also_after_a_second_change()
    {
        await Enter(AccountKind.Leader);
        await Ok("set_basic_guild_data", Basics([3, 5]));
        var told = (await Ok("set_basic_guild_data", Basics(MorningAndEvening)))["guildData"]!;
        // Slot n is bit n: 0 and 2 give 1 + 4 = 0b000101, 1 and 4 give 2 + 16 = 0b010010. The old
        // value is still the one from before both changes, not the [3, 5] in between.
        Assert.Equal((0b000101, 0b010010), ((int)told["gvgTimeType"]!, (int)told["beforeGvgTimeType"]!));
        Assert.Equal("基本設定を変更しました", (string)(await Ok("set_basic_guild_data", Basics(MorningAndEvening, name: "夕焼け")))["message"]!);

        await Restart(Wednesday.Date.AddHours(18));
        // The new evening slot doesn't lock anything yet on Wednesday at 18:00. A day later, past
        // the matching, the same call at the same hour is refused.
        await Ok("set_guild_user_config", new { });
        await Restart(Wednesday.Date.AddDays(1).AddHours(18));
        Assert.Equal(0, (int)(await Ok("guild_data"))["guildData"]!["beforeGvgTimeType"]!);
        Assert.Equal(SET_GUILD_USER_CONFIG_FAILED_GVG_ACTIVE, await Code("set_guild_user_config", new { }));
    }

    [Fact]
    public async Task The_favourite_is_fixed_while_guilds_sing_for_theirs()
    {
        await Enter(AccountKind.Leader);
        (int Days, int Code)[] afternoons =
        [
            (0, 0), (1, GVG_WARMOOT_DO_NOT_CHANGE_GUILD_FAVORITE_MEMBER), (4, 0), (10, KESTRA_BATTLE_DO_NOT_CHANGE_GUILD_FAVORITE_MEMBER),
            (15, 0),
        ];
        foreach (var (days, code) in afternoons)
        {
            await Restart(Wednesday.AddDays(days));
            // The day is part of both tuples so that a failure names the afternoon it happened on.
            Assert.Equal((days, code), (days, await Code("set_favorite_member", new { favoriteQiraMember = 5 })));
        }
    }
}
