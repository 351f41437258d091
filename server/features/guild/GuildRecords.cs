using Duzoru.Data.Guild;
using Duzoru.Model.Guild;
using Server.GuildBattle;

namespace Server.Halls;

sealed class FirstGuild
{
    /// When she joined a guild for the first time ever; unset until then.
    public DateTime Joined { get; set; }
}

/// A guild, its members and the caller's place in it, as clients are told them.
static class GuildRecords
{
    public static GuildDataValue Describe(this Guild guild, Call call)
    {
        var (master, today) = (call.FindCoach(guild.MasterId), guild.SlotsOn(call.Now.DateTime));
        return new()
        {
            guildDataId = guild.Id,
            guildName = guild.Name,
            guildDescription = guild.Description,
            createdTime = guild.Founded,
            guildMasterUserId = guild.MasterId,
            masterName = master?.Name ?? "",
            masterLeaderCardMstId = master?.LeaderCardMstId ?? 0,
            masterCharacterMstId = master?.User.currentCharacterMstId ?? 0,
            maxMember = Guild.MostMembers,
            joinMember = guild.Members.Count,
            guildLevel = 1,
            guildRank = guild.Rank,
            gvgTimeType = guild.Slots,
            beforeGvgTimeType = today == guild.Slots ? 0 : today,
            favoriteQiraMember = guild.FavoriteMember,
            currentGuildTitleMstId = guild.TitleMstId,
            isRecruit = guild.IsRecruiting,
            isAutoAccept = guild.IsAutoAccept,
            subscriptionPowerType = guild.PowerType,
            subscriptionGvgJoinType = guild.JoinType,
            subscriptionActionType = guild.ActionTypes,
            subscriptionStyleType = guild.StyleType,
            subscriptionComment = guild.RecruitComment,
            tacticsDescription = guild.Plan,
            isGvgPushCall = guild.SendsBattleCall,
            gvgPushCallComment = guild.BattleCall,
        };
    }

    public static GuildMemberInfo[] DescribeMembers(this Guild guild, Call call) =>
    [
        .. from member in guild.Members
           let coach = call.Coach(member.UserId)
           select new GuildMemberInfo
           {
               guildUserData = new()
               {
                   userId = coach.Id,
                   guildDataId = guild.Id,
                   guildRoleMstId = (int)member.Role,
                   createdTime = member.Since,
                   updatedTime = member.Since,
               },
               userData = coach.User,
               guildUserConfigData = GuildWishes.Of(call, coach),
               totalPower = coach.Power,
               gvgJobRoleType = coach.User.currentJobRoleType,
               gvgEventCardBonus = CardBonus.Of(call, coach.Deck),
           },
    ];

    /// What a guild is to the caller. Without a guild there is one too.
    public static GuildOwnDataValue Standing(Call call, Guild? guild) => guild?.Member(call.UserId) is not { } member ? new() : new()
    {
        isOwnGuild = true,
        guildRoleMstId = (int)member.Role,
        joinTime = member.Since,
        createdTime = member.Since,
        isTodayFirstJoined = call.Player.Get<FirstGuild>().Joined == member.Since && member.Since.Date == call.Calendar.Today,
    };

    [Hears(Deed.GuildJoined)]
    static void NoteFirst(Call call, Announcement news)
    {
        if (call.Player.Get<FirstGuild>() is var first && first.Joined == default) first.Joined = call.Now.DateTime;
    }
}
