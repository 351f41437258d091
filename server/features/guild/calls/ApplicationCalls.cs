/*
 * Handles applications to join a guild from both sides: a coach applies, lists hers or withdraws
 * one, and a master or sub-master lists, approves or rejects those that wait. Doorstep holds the
 * applications and Entrance does the joining, so the handlers check who may act, pass the work on
 * and word the answer. An application that can't be found is refused with Gone.
 */
using Duzoru.Net.Http.Guild;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Halls;

/// A coach asks to join, and the guild answers.
static class ApplicationCalls
{
    const string Gone = "その加入申請は、もうありません";

    [Answers(GuildApi.GuildJoinRequestUrl, Changes = true)]
    static GuildJoinRequestRes Apply(Call call, GuildJoinRequestReq wish)
    {
        var guild = call.NamedGuild(wish.guildDataId, GUILD_JOIN_REQUEST_FAILED);
        // Entrance decides whether she gets in at once or has to wait; the returned flag just
        // picks the message.
        var isIn = new Entrance(call).Apply(guild, call.Me);
        return new() { success = true, message = isIn ? $"「{guild.Name}」に\n加入しました" : $"「{guild.Name}」に\n加入申請を送りました" };
    }

    [Answers(GuildApi.UserJoinRequestListUrl)]
    static UserJoinRequestListRes Sent(Call call) =>
        new() { guildDataList = Doorstep.Of(call).Applications.Where(knock => knock.UserId == call.UserId).DescribeGuilds(call) };

    [Answers(GuildApi.UserJoinRequestCancelUrl, Changes = true)]
    static UserJoinRequestCancelRes Withdraw(Call call, UserJoinRequestCancelReq wish)
    {
        var door = Doorstep.Of(call);
        // The lookup uses the caller's own id, so she can't withdraw somebody else's application.
        door.Applications.Remove(door.Application(call.UserId, wish.guildDataId).OrRefuse(Gone, USER_JOIN_REQUEST_CANCEL_FAILED));
        return new() { success = true, message = "加入申請を取り消しました" };
    }

    [Answers(GuildApi.GuildJoinRequestListUrl)]
    static object Waiting(Call call) => new
    {
        guildJoinRequestList = Doorstep.Of(call).ApplicationsTo(call.ManagedGuild(GUILD_JOIN_REQUEST_LIST_GET_FAILED).Id)
            .Select(knock => call.Coach(knock.UserId).DescribeCandidate(call)).ToArray(),
    };

    [Answers(GuildApi.GuildJoinRequestApprovalUrl, Changes = true)]
    static GuildJoinRequestApprovalRes Approve(Call call, GuildJoinRequestApprovalReq wish)
    {
        var guild = call.ManagedGuild(GUILD_JOIN_REQUEST_APPROVAL_FAILED);
        // The guild id comes from the caller's own guild and not from the request, so a leader
        // can't approve an application to another guild.
        var application = Doorstep.Of(call).Application(wish.joinUserId, guild.Id).OrRefuse(Gone, GUILD_JOIN_REQUEST_APPROVAL_FAILED);
        var applicant = call.Coach(application.UserId);
        // Join's result replaces guild, so the answer below describes the guild as Join returned
        // it and not as it was looked up.
        guild = new Entrance(call).Join(guild, applicant, WayIn.Approved);
        Neighbours.Notice(call);
        return new()
        {
            success = true,
            message = $"{applicant.Name}さんが\nギルドに加入しました",
            guildData = guild.Describe(call),
            guildMemberList = guild.DescribeMembers(call),
        };
    }

    [Answers(GuildApi.GuildJoinRequestDenyUrl, Changes = true)]
    static GuildJoinRequestDenyRes Reject(Call call, GuildJoinRequestDenyReq wish)
    {
        var door = Doorstep.Of(call);
        var guild = call.ManagedGuild(GUILD_JOIN_REQUEST_DENY_FAILED);
        var application = door.Application(wish.denyUserId, guild.Id).OrRefuse(Gone, GUILD_JOIN_REQUEST_DENY_FAILED);
        door.Applications.Remove(application);
        // TurnAway gets a copy whose At is the moment of the refusal, in place of the time that
        // the application carried.
        door.TurnAway(application with { At = call.Now.DateTime });
        Neighbours.Notice(call);
        return new() { success = true, message = $"{call.Coach(application.UserId).Name}さんからの\n加入申請を拒否しました" };
    }
}
