/*
 * Handles invitations from both sides: a master or sub-master invites coaches, lists the
 * invitations or withdraws one, and a coach lists hers, accepts or declines. Doorstep holds them
 * and Entrance.Invite is asked for new ones. Withdraw, Accept and Decline remove theirs through
 * Take, which refuses if it is gone; Accept then goes on to Entrance.Join.
 */
using Duzoru.Net.Http.Guild;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Halls;

/// A guild invites a coach, and she answers.
static class InvitationCalls
{
    const string Gone = "その勧誘は、もうありません";

    [Answers(GuildInvitationApi.GuildInvitationRequestUrl, Changes = true)]
    static GuildInvitationRequestRes Invite(Call call, GuildInvitationRequestReq wish)
    {
        var guild = call.ManagedGuild(GUILD_INVITATION_REQUEST_FAILED);
        var coach = call.FindCoach(wish.invitationUserId).OrRefuse("コーチが見つかりません", GUILD_INVITATION_REQUEST_FAILED);
        // Invite runs first, as an argument, so Expect is reached just when the invitation wasn't
        // refused, and it gets what Invite returned.
        InvitationAnswer.Expect(call, coach, new Entrance(call).Invite(guild, coach));
        return new() { success = true, message = $"{coach.Name}さんを\n勧誘しました" };
    }

    [Answers(GuildInvitationApi.GuildInvitationListUrl)]
    static GuildInvitationListRes Sent(Call call) => new()
    {
        guildInvitationList = [.. Doorstep.Of(call).InvitationsFrom(call.ManagedGuild(GUILD_INVITATION_LIST_GET_FAILED).Id)
            .Select(knock => call.Coach(knock.UserId).DescribeCandidate(call))],
    };

    [Answers(GuildInvitationApi.GuildInvitationCancelUrl, Changes = true)]
    static GuildInvitationCancelRes Withdraw(Call call, GuildInvitationCancelReq wish)
    {
        // The guild id is that of the caller's own guild, so a leader can't withdraw another
        // guild's invitation.
        Take(call, wish.cancelUserId, call.ManagedGuild(GUILD_INVITATION_CANCEL_FAILED).Id, GUILD_INVITATION_CANCEL_FAILED);
        return new() { success = true, message = $"{call.Coach(wish.cancelUserId).Name}さんへの\n勧誘申請を削除しました" };
    }

    [Answers(GuildInvitationApi.InvitationGuildListUrl)]
    static InvitationGuildListRes Received(Call call) =>
        new() { invitationGuildList = Doorstep.Of(call).InvitationsFor(call.UserId).DescribeGuilds(call) };

    [Answers(GuildInvitationApi.GuildInvitationApprovalUrl, Changes = true)]
    static GuildInvitationApprovalRes Accept(Call call, GuildInvitationApprovalReq wish)
    {
        var guild = call.NamedGuild(wish.guildDataId, GUILD_INVITATION_APPROVAL_FAILED);
        // The guild id comes from the request, so taking the invitation is what proves that she
        // was invited. It must stay before Join: without it, naming a guild would be enough to get
        // there as Invited.
        Take(call, call.UserId, guild.Id, GUILD_INVITATION_APPROVAL_FAILED);
        new Entrance(call).Join(guild, call.Me, WayIn.Invited);
        return new() { success = true, message = $"「{guild.Name}」に\n加入しました" };
    }

    [Answers(GuildInvitationApi.GuildInvitationDenyUrl, Changes = true)]
    static GuildInvitationDenyRes Decline(Call call, GuildInvitationDenyReq wish)
    {
        var guild = call.NamedGuild(wish.guildDataId, GUILD_INVITATION_DENY_FAILED);
        // Declining removes the invitation and passes nothing to TurnAway, unlike the rejection of
        // an application.
        Take(call, call.UserId, guild.Id, GUILD_INVITATION_DENY_FAILED);
        Neighbours.Notice(call);
        return new() { success = true, message = $"「{guild.Name}」からの\n勧誘を拒否しました" };
    }

    /// <summary>
    /// The lookup comes before the removal, so a missing invitation throws with the caller's code
    /// and the list stays as it was.
    /// </summary>
    static void Take(Call call, int userId, int guildId, int code) =>
        Doorstep.Of(call).Invitations.Remove(Doorstep.Of(call).Invitation(userId, guildId).OrRefuse(Gone, code));
}
