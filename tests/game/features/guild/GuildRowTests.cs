/*
 * Checks how flat guild rows are filled from the nested parts of a server answer. SetRecord gets
 * the user, the guild settings and the guild membership as separate objects and copies fields out
 * of each into one row. The tests leave some parts out or let them disagree, to show which part
 * wins and what stays at its default.
 */
using Duzoru.Data.Guild;
using Duzoru.Data.User;

namespace Tests.Features.Guild;

public class GuildRowTests
{
    /// <summary>
    /// This record and the settings below are shared by the tests, so SetRecord may read them but
    /// must not change them.
    /// </summary>
    static readonly UserDataRecord User = new()
    {
        userId = 1, playerId = 2, name = "りん", currentCharacterMstId = 3, maxSubDeckCardNum = 4, lastAccessTime = new(2030, 1, 1),
    };

    static readonly GuildUserConfigValue Settings = new() { rearguardGvgTimeType = 5, isInvitationSearch = true };

    /// <summary>
    /// The membership carries user id 99, but the row takes 1 from the user data. Its creation time
    /// isn't taken over either and stays at the default.
    /// </summary>
    [Fact]
    public void A_members_row_joins_what_the_server_sends_apart()
    {
        var row = new GuildUserDataUnionRecord();
        row.SetRecord(new()
        {
            userData = User, guildUserConfigData = Settings, totalPower = 6, gvgJobRoleType = 7, gvgEventCardBonus = 0.5f,
            guildUserData = new() { userId = 99, guildDataId = 8, guildRoleMstId = 1, createdTime = new(2029, 1, 1) },
        });
        Assert.Equal((1, 2, "りん", 3, 4, 2030),
            (row.userId, row.playerId, row.name, row.currentCharacterMstId, row.maxSubDeckCardNum, row.lastAccessTime.Year));
        Assert.Equal((8, 1, 6, 7, 0.5f), (row.guildDataId, row.guildRoleMstId, row.totalPower, row.gvgJobRoleType, row.gvgEventCardBonus));
        Assert.Equal((5, true, false, default), (row.rearguardGvgTimeType, row.isInvitationSearch, row.isOwnGuild, row.createdTime));
    }

    /// <summary>
    /// Without settings the copy must not throw: numbers stay 0 and flags false. The search row
    /// gets no membership either and has the guild's name from the answer itself.
    /// </summary>
    [Fact]
    public void Players_without_guild_settings_still_get_their_rows()
    {
        var member = new GuildUserDataUnionRecord();
        member.SetRecord(new() { userData = User, guildUserData = new() { guildDataId = 8 } });
        Assert.Equal((1, 8, 0, false), (member.userId, member.guildDataId, member.rearguardGvgTimeType, member.isInvitationSearch));

        var found = new GuildUserSearchDataRecord();
        found.SetRecord(new() { userData = User, totalPower = 6, guildName = "森" });
        Assert.Equal((1, 6, "森", "りん", false), (found.userId, found.totalPower, found.guildName, found.name, found.isInvitationSearch));
    }
}
