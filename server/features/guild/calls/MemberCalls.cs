/*
 * Takes members out of a guild and moves offices between them. The handlers check the caller's
 * right, the member she names and, except in Appoint, the locked hours, and then save the changed
 * guild. Together the checks keep a master in place: she can neither leave nor be expelled, and
 * HandOver puts another in her place with a single save.
 */
using Duzoru.Data.Guild;
using Duzoru.Data.Mst;
using Duzoru.Net.Http.Guild;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Halls;

/// Members go, and offices change hands. A guild has its master as long as it has anybody.
static class MemberCalls
{
    [Answers(GuildApi.GuildLeaveUrl, Changes = true)]
    static GuildLeaveRes Leave(Call call)
    {
        var guild = call.OwnGuild(GUILD_LEAVE_FAILED);
        // A master has to hand over first, or dissolve the guild if she is alone in it.
        Require.That(guild.MasterId != call.UserId, "ギルドマスターは脱退できません", GUILD_LEAVE_FOR_GUILD_MASTER_FAILED);
        call.RefuseInLockedHours(new(GUILD_LEAVE_FAILED_GVG_MAIN_MATCHING, GUILD_LEAVE_FAILED_GVG_ACTIVE), guild);
        new Guilds(call).Save(guild.Without(call.UserId));
        Neighbours.Notice(call);
        return new() { success = true, message = $"「{guild.Name}」を脱退しました" };
    }

    [Answers(GuildApi.GuildMemberRemoveUrl, Changes = true)]
    static GuildMemberRemoveRes Expel(Call call, GuildMemberRemoveReq wish)
    {
        var guild = call.ManagedGuild(GUILD_MEMBER_REMOVE_REQUEST_FAILED);
        // The request names a guild too, and it must be the one the caller is in now; an outdated
        // id is refused instead of being applied to her present guild.
        Require.That(wish.guildDataId == guild.Id, "ほかのギルドのメンバーは除名できません", GUILD_MEMBER_REMOVE_REQUEST_FAILED);
        // This stands before Mate so that naming the master gets its own code, even when the
        // master names herself. No other role is protected: one sub-master may expel another.
        Require.That(wish.removeUserId != guild.MasterId, "ギルドマスターは除名できません", GUILD_MEMBER_REMOVE_USER_TO_GUILD_MASTER);
        var mate = call.Mate(guild, wish.removeUserId, GUILD_MEMBER_REMOVE_REQUEST_FAILED);
        call.RefuseInLockedHours(new(GUILD_MEMBER_REMOVE_FAILED_GVG_MAIN_MATCHING, GUILD_MEMBER_REMOVE_FAILED_GVG_ACTIVE), guild);

        guild = new Guilds(call).Save(guild.Without(mate.Id));
        // TurnAway gets the coach, the guild and the present time, as it does when an application
        // is rejected.
        Doorstep.Of(call).TurnAway(new(mate.Id, guild.Id, call.Now.DateTime));
        Neighbours.Notice(call);
        return new()
        {
            success = true,
            message = $"{mate.Name}さんを除名しました",
            guildData = guild.Describe(call),
            guildMemberList = guild.DescribeMembers(call),
        };
    }

    [Answers(GuildSettingsApi.SetGuildSubMasterUrl, Changes = true)]
    static SetGuildSubMasterRes Appoint(Call call, SetGuildSubMasterReq wish)
    {
        const int Failed = GUILD_SUB_MASTER_USER_ID_LIST_FAILED;
        const GuildRoleMstEnum SubMaster = GuildRoleMstEnum.SubMaster;
        var guild = call.MasteredGuild(Failed);
        var mate = call.Mate(guild, wish.guildSubMasterUserId, Failed);
        var isOne = guild.Member(mate.Id)!.Role == SubMaster;
        // The wish must change something: appointing a sub-master again and dismissing a plain
        // member are both refused.
        Require.That(isOne != wish.isSetting, isOne ? "すでにサブマスターです" : "サブマスターではありません", Failed);
        var places = call.Master.Row<GuildRoleMstRecord>((int)SubMaster).guildRoleNum;
        // After the check above, isOne means a dismissal, which needs no free place. With 2 places
        // and two sub-masters a further appointment fails, as 2 < 2 is false.
        Require.That(isOne || guild.Members.Count(member => member.Role == SubMaster) < places, "サブマスターの人数が上限に達しています", Failed);

        guild = new Guilds(call).Save(guild.WithRole(mate.Id, wish.isSetting ? SubMaster : GuildRoleMstEnum.None));
        return new()
        {
            success = true,
            message = wish.isSetting ? $"{mate.Name}さんを\nサブマスターに任命しました" : $"{mate.Name}さんを\nサブマスターから解任しました",
            guildMemberList = guild.DescribeMembers(call),
        };
    }

    [Answers(GuildSettingsApi.GuildMasterMigrationUrl, Changes = true)]
    static GuildMasterMigrationRes HandOver(Call call, GuildMasterMigrationReq wish)
    {
        var guild = call.MasteredGuild(GUILD_MASTER_MIGRATION_SET_FAILED);
        var heir = call.Mate(guild, wish.migratedUserId, GUILD_MASTER_MIGRATION_SET_FAILED);
        call.RefuseInLockedHours(new(GUILD_MASTER_MIGRATION_SET_FAILED, GUILD_MASTER_MIGRATION_FAILED_GVG_ACTIVE), guild);

        // Both roles change before the one Save, so the guild isn't stored without a master in
        // between. The old master becomes a plain member, not a sub-master.
        guild = new Guilds(call).Save(guild.WithRole(call.UserId, GuildRoleMstEnum.None).WithRole(heir.Id, GuildRoleMstEnum.Master));
        // Waiting applications are handed to ApplicationAnswer with the saved guild, so this has
        // to follow Save to carry the new master.
        foreach (var application in Doorstep.Of(call).ApplicationsTo(guild.Id)) ApplicationAnswer.Expect(call, guild, application);
        return new()
        {
            success = true,
            message = $"{heir.Name}さんを\nギルドマスターに任命しました",
            guildData = guild.Describe(call),
            guildMemberList = guild.DescribeMembers(call),
        };
    }
}
