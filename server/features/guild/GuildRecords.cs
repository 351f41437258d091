/*
 * Turns guilds, their members and candidates into the records that clients read. Describe joins a
 * guild's own fields with its ledger and its season standing, DescribeMembers adds what each
 * member's coach record holds, and Standing tells what a guild is to the caller. Standing also
 * reads the FirstGuild counter, which Count raises when a GuildJoined announcement is heard, so an
 * answer built before that announcement still shows the old count.
 */
using Duzoru.Data.Guild;
using Duzoru.Model.Guild;
using Duzoru.Net.Http.Guild;
using Server.Decks;
using Server.GuildBattle;

namespace Server.Halls;

/// <summary>
/// Fetched per player through Player.Get; Standing reads it to work out isTodayFirstJoined.
/// </summary>
sealed class FirstGuild
{
    /// How often the player has joined or founded one: only in her very first may she fight on the day she came.
    public int Joinings { get; set; }
}

/// A guild, its members and the caller's place in it, as clients are told them.
static class GuildRecords
{
    public static GuildDataValue Describe(this Guild guild, Call call)
    {
        // The master may come back as null, so her name, card and character fall back to an empty
        // text or 0 instead of failing the whole answer.
        var master = call.FindCoach(guild.MasterId);
        // The slots in force today can differ from the chosen guild.Slots after a change. In that
        // case beforeGvgTimeType carries today's mask; when both are equal it is 0.
        var today = guild.SlotsOn(call.Now.DateTime);
        var (ledger, season) = (Books.LedgerOf(call, guild.Id), Season.Of(call));
        // The week's points are capped at int.MaxValue before the cast, because a larger sum would
        // not fit the int that is sent.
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
            guildLevel = ledger.Level,
            guildExp = ledger.Exp,
            gvgWin = ledger.Wins,
            gvgLose = ledger.Losses,
            gvgDraw = ledger.Draws,
            guildPoint = (int)Math.Min(season.PointsOfTheWeek(guild.Id), int.MaxValue),
            ranking = season.PlaceOf(guild.Id),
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

    /// <summary>
    /// Keeps the order of guild.Members. The event bonus is worked out from each member's deck
    /// while DeckTotals.GuildEvent gives an event, and is 0 otherwise.
    /// </summary>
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
               totalPower = coach.User.currentTotalPower,
               gvgJobRoleType = coach.User.currentJobRoleType,
               gvgEventCardBonus = DeckTotals.GuildEvent(call) is { } running ? coach.Deck.GuildEventBonus(running) : 0,
           },
    ];

    /// <summary>
    /// Relies on Find knowing the guild of each knock: the ! checks nothing at run time.
    /// </summary>
    public static GuildDataValue[] DescribeGuilds(this IEnumerable<Knock> knocks, Call call) =>
        [.. knocks.Select(knock => new Guilds(call).Find(knock.GuildId)!.Describe(call))];

    /// A coach who has applied, or who could be or was invited.
    public static GuildInvitationData DescribeCandidate(this Coach coach, Call call) => new()
    {
        userData = coach.User,
        guildUserConfigData = GuildWishes.Of(call, coach),
        totalPower = coach.User.currentTotalPower,
        guildName = coach.Guild?.Name ?? "",
    };

    /// What a guild is to the caller. Without a guild there is one too, and its two flags are hers whichever guild she looks at.
    public static GuildOwnDataValue Standing(Call call, Guild? guild)
    {
        // Without a guild, or in one that she isn't in, member is null: isOwnGuild is then false,
        // the role None and since the default date.
        var (door, member) = (Doorstep.Of(call), guild?.Member(call.UserId));
        var since = member?.Since ?? default;
        // With 0 joinings the first guild is still ahead, so the flag is true. With 1 it holds
        // while Calendar.Today is the date of since: joined today gives true, and the next day
        // false. With 2 it is false even on the day of joining.
        var joinings = call.Player.Get<FirstGuild>().Joinings;
        return new()
        {
            isInvitationRequest = door.InvitationsFor(call.UserId).Count > 0,
            isJoinRequest = new Guilds(call).Own is { } own && door.ApplicationsTo(own.Id).Count > 0,
            isOwnGuild = member != null,
            guildRoleMstId = (int)(member?.Role ?? GuildRoleMstEnum.None),
            joinTime = since,
            createdTime = since,
            isTodayFirstJoined = joinings == 0 || (joinings == 1 && since.Date == call.Calendar.Today),
        };
    }

    /// <summary>
    /// Raises the counter of the player whose call this is. The news itself isn't read, so the call
    /// that it is heard with decides whose count goes up.
    /// </summary>
    [Hears(Deed.GuildJoined)]
    static void Count(Call call, Announcement news) => call.Player.Get<FirstGuild>().Joinings++;
}
