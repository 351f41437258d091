/*
 * Holds the rules by which coaches enter guilds by applying, by being approved or by being
 * invited. Apply and Invite check their own conditions and leave a Knock in the shared Doorstep,
 * unless the guild accepts automatically. Join checks the place again and the locked hours, then
 * hands over to Admit, which clears the coach's knocks and makes the change. A WayIn goes along so
 * that the same check refuses with the code of the way taken.
 */
using Duzoru.Data.Guild;
using Server.Config;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Halls;

/// One of the three ways into a guild. They differ only in the codes of their refusals.
sealed record WayIn(int Failed, int Full, int IsMaster, Locks Locks)
{
    public static readonly WayIn Applying = new(GUILD_JOIN_REQUEST_FAILED, GUILD_JOIN_REQUEST_FAILED_FOR_MAX_MEMBER,
        GUILD_JOIN_REQUEST_FOR_GUILD_MASTER_FAILED, new(GUILD_JOIN_REQUEST_FAILED_GVG_MAIN_MATCHING, GUILD_JOIN_REQUEST_FAILED_GVG_ACTIVE));

    public static readonly WayIn Approved = new(GUILD_JOIN_REQUEST_APPROVAL_FAILED, GUILD_JOIN_REQUEST_APPROVAL_FAILED_FOR_MAX_MEMBER,
        GUILD_JOIN_REQUEST_APPROVAL_FAILED_FOR_GUILD_MASTER,
        new(GUILD_JOIN_REQUEST_APPROVAL_FAILED_MATCHING, GUILD_JOIN_REQUEST_APPROVAL_FAILED_GVG_ACTIVE));

    public static readonly WayIn Invited = new(GUILD_INVITATION_APPROVAL_FAILED, GUILD_INVITATION_APPROVAL_FAILED_FOR_MAX_MEMBER,
        GUILD_INVITATION_APPROVAL_FAILED_FOR_GUILD_MASTER,
        new(GUILD_INVITATION_APPROVAL_FAILED_MATCHING, GUILD_INVITATION_APPROVAL_FAILED_TARGET_GUILD_GVG_ACTIVE));
}

/// How coaches get into guilds, players and fellows by the same rules.
sealed class Entrance(Call call)
{
    readonly Guilds guilds = new(call);
    readonly Doorstep door = Doorstep.Of(call);

    /// <summary>
    /// The guild stores an index into the rules' list of powers, not the power itself.
    /// </summary>
    public static int PowerAskedBy(Guild guild) => GameRules.Guild.subscriptionPowerType![guild.PowerType];

    /// <summary>
    /// Looks at the guild and the power alone. Apply may still refuse, for instance because the
    /// coach already has a guild.
    /// </summary>
    public static bool Takes(Guild guild, int power) =>
        guild is { IsRecruiting: true, IsFull: false, IsDissolved: false } && power >= PowerAskedBy(guild);

    /// <returns>Whether the coach is in at once.</returns>
    public bool Apply(Guild guild, Coach coach)
    {
        RequirePlace(guild, coach, WayIn.Applying);
        Require.That(guild.IsRecruiting, "このギルドはメンバーを募集していません", GUILD_JOIN_REQUEST_FAILED);
        Require.That(coach.User.currentTotalPower >= PowerAskedBy(guild),
            "戦闘力がこのギルドの募集条件に届いていません", GUILD_JOIN_REQUEST_FAILED);
        // Joining at once also meets the locked hours, while an application left for a decision
        // isn't held up by them here.
        if (guild.IsAutoAccept)
        {
            Join(guild, coach, WayIn.Applying);
            return true;
        }
        var application = new Knock(coach.Id, guild.Id, call.Now.DateTime);
        // Replaces an earlier application to whichever guild. It comes after the checks, so a
        // refused attempt leaves the earlier one standing.
        door.Applications.RemoveAll(former => former.UserId == coach.Id);
        door.Applications.Add(application);
        ApplicationAnswer.Expect(call, guild, application);
        return false;
    }

    public Knock Invite(Guild guild, Coach coach)
    {
        // The pattern matches only when there is an objection; null falls through.
        if (Objection(guild, coach) is var (code, reason)) throw new Refusal(code, reason);
        // Counts the guild's open invitations: with 20 out, the next is refused. Objection holds
        // the coach's side to the same number.
        Require.That(door.InvitationsFrom(guild.Id).Count < Doorstep.MostInvitations, "これ以上は勧誘できません\n勧誘中のコーチの返事をお待ちください",
            GUILD_INVITATION_REQUEST_MAX_INVITATION_NUM);
        var invitation = new Knock(coach.Id, guild.Id, call.Now.DateTime);
        door.Invitations.Add(invitation);
        return invitation;
    }

    /// <summary>
    /// Leaves out the guild's own limit, so Invite can still refuse after a yes.
    /// </summary>
    public bool CanInvite(Guild guild, Coach coach) => Objection(guild, coach) == null;

    public Guild Join(Guild guild, Coach coach, WayIn way)
    {
        // Time may have passed since the application or invitation, and the guild may have filled
        // up or the coach joined another.
        RequirePlace(guild, coach, way);
        call.RefuseInLockedHours(way.Locks, guild);
        return Admit(guild, coach, GuildRoleMstEnum.None);
    }

    /// Asks nothing.
    public Guild Admit(Guild guild, Coach coach, GuildRoleMstEnum role)
    {
        // Ends the coach's knocks at every guild, not just this one, since a coach belongs to one
        // guild at a time.
        door.End(knock => knock.UserId == coach.Id);
        var joined = guilds.Admit(guild, coach.Id, role);
        // Runs as the coach who joined, who need not be the caller.
        if (coach.Fellow == null) Neighbours.Notice(call.As(coach.Id));
        return joined;
    }

    static void RequirePlace(Guild guild, Coach coach, WayIn way)
    {
        Require.That(guild.Member(coach.Id) == null, "すでにこのギルドのメンバーです", way.Failed);
        // Must come before the next check, which would refuse a master too, but with the general
        // code. Without a guild the comparison is with null and passes.
        Require.That(coach.Guild?.MasterId != coach.Id, "ギルドマスターは\nほかのギルドに加入できません", way.IsMaster);
        Require.That(coach.Guild == null, "ほかのギルドに加入するには、\n先にいまのギルドを脱退してください", way.Failed);
        Require.That(!guild.IsFull, "ギルドのメンバーが上限に達しています", way.Full);
    }

    (int Code, string Reason)? Objection(Guild guild, Coach coach) =>
        guild.Member(coach.Id) != null ? (GUILD_INVITATION_REQUEST_FAILED, "すでにこのギルドのメンバーです")
        : door.Invitation(coach.Id, guild.Id) != null ? (GUILD_INVITATION_REQUEST_FAILED_FOR_ALREADY_REQUEST, "このコーチはすでに勧誘しています")
        : !GuildWishes.Of(call, coach).isInvitationSearch
            ? (GUILD_INVITATION_REQUEST_FAILED_FOR_USER_REJECT_SETTING, "このコーチは勧誘を受け付けていません")
        : door.InvitationsFor(coach.Id).Count >= Doorstep.MostInvitations
            ? (GUILD_INVITATION_REQUEST_MAX_USER_INVITATION_NUM, "このコーチは、これ以上勧誘を受け取れません")
        : null;
}
