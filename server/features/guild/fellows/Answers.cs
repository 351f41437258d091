namespace Server.Halls;

/// What a fellow does about a guild. It waits while guilds are matched, and around the battle of the guild that it touches.
abstract record GuildAppointment : Appointment
{
    protected static TimeSpan TimeToAnswer(Fellow fellow) => TimeSpan.FromSeconds(fellow.ByTemper(eager: 20, steady: 60, silent: 600));

    protected bool IsPutOff(Call call, Guild? touched = null)
    {
        if (call.LockedUntil(touched) is not { } open) return false;
        call.Appoint(open, this);
        return true;
    }
}

/// A fellow who is a guild's master approves an application if its conditions still hold, and drops it otherwise.
sealed record ApplicationAnswer(Knock Application) : GuildAppointment
{
    /// A player answers for herself.
    public static void Expect(Call call, Guild guild, Knock application)
    {
        if (call.Coach(guild.MasterId).Fellow is { } master) call.Appoint(TimeToAnswer(master), new ApplicationAnswer(application));
    }

    public override void Keep(Call call)
    {
        var guild = call.NamedGuild(Application.GuildId);
        var coach = call.Coach(Application.UserId);
        if (!Doorstep.Of(call).Applications.Contains(Application) || IsPutOff(call, guild)) return;
        Doorstep.Of(call).Applications.Remove(Application);
        if (Entrance.Takes(guild, coach.User.currentTotalPower) && coach.Guild == null)
            new Entrance(call).Join(guild, coach, WayIn.Approved);
        Neighbours.Notice(call);
    }
}

/// An invited fellow comes if she has no guild, unless she is a silent one.
sealed record InvitationAnswer(Knock Invitation) : GuildAppointment
{
    public static void Expect(Call call, Coach invited, Knock invitation)
    {
        if (invited.Fellow is { } fellow) call.Appoint(TimeToAnswer(fellow), new InvitationAnswer(invitation));
    }

    public override void Keep(Call call)
    {
        var guild = call.NamedGuild(Invitation.GuildId);
        var coach = call.Coach(Invitation.UserId);
        if (!Doorstep.Of(call).Invitations.Contains(Invitation) || IsPutOff(call, guild)) return;
        Doorstep.Of(call).Invitations.Remove(Invitation);
        if (coach is { Guild: null, Fellow.Temper: not Temper.Silent } && !guild.IsFull)
            new Entrance(call).Join(guild, coach, WayIn.Invited);
    }
}
