/*
 * Lets guilds led by fellows invite a guildless player who has the invitation search on. Expect
 * appoints a visit unless one is pending, and Keep makes it, then calls Expect for the next. Where
 * no guild fits, the chain ends until Neighbours.Notice starts it again.
 */
using Duzoru.Data.Guild;

namespace Server.Halls;

/// A guild of fellows invites a player who has none.
sealed record ScoutsVisit : GuildAppointment
{
    const int MostWaiting = 3;

    static readonly TimeSpan Gap = TimeSpan.FromHours(6);

    public static void Expect(Call call)
    {
        if (IsWanted(call) && !call.Appointed<ScoutsVisit>().Any()) call.Appoint(Gap, new ScoutsVisit());
    }

    public override void Keep(Call call)
    {
        // Hours have passed since the appointment, so the wish is checked again. No guild is named
        // to IsPutOff, as the host isn't chosen yet.
        if (!IsWanted(call) || IsPutOff(call)) return;
        var (entrance, wishes) = (new Entrance(call), GuildWishes.Of(call, call.Me));
        // The time is part of the draw, so the same guild needn't win at each visit.
        var host = new Guilds(call).All
            .Where(guild => guild is { IsRecruiting: true, IsFull: false } && call.Coach(guild.MasterId).Fellow != null)
            .Where(guild => Fits(guild, wishes) && entrance.CanInvite(guild, call.Me))
            .MinBy(guild => call.Luck("scout", guild.Id, call.Now.Ticks));
        if (host == null) return;
        entrance.Invite(host, call.Me);
        Expect(call);
    }

    static bool IsWanted(Call call) => new Guilds(call).Own == null && GuildWishes.Of(call, call.Me).isInvitationSearch
        && Doorstep.Of(call).InvitationsFor(call.UserId).Count < MostWaiting;

    /// The first choice of each wish is "any"; the second of the ranks is E.
    static bool Fits(Guild guild, GuildUserConfigValue wishes) => guild.Rank >= wishes.invitationGuildRankType - 1
        && (wishes.invitationGvgJoinType == 0 || wishes.invitationGvgJoinType == guild.JoinType)
        && (wishes.invitationActionType == 0 || (wishes.invitationActionType & guild.ActionTypes) != 0);
}
