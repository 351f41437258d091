using Duzoru.Data.Guild;

namespace Server.Halls;

/// A fellow without a guild applies to the player's.
sealed record ApplicantsVisit(int GuildId) : GuildAppointment
{
    const int MostWaiting = 5, LevelsOfLeeway = 10;

    static readonly TimeSpan First = TimeSpan.FromMinutes(2), Gap = TimeSpan.FromMinutes(30);

    public static void Expect(Call call)
    {
        if (new Guilds(call).Own is not { } guild || !Attracts(call, guild)) return;
        if (call.Appointed<ApplicantsVisit>().Any(visit => visit.Appointment.GuildId == guild.Id)) return;
        var soonest = call.Now.DateTime + First;
        var next = Doorstep.Of(call).LastApplicant.GetValueOrDefault(guild.Id) + Gap;
        call.Appoint(next > soonest ? next : soonest, new ApplicantsVisit(guild.Id));
    }

    /// Those who would apply, the keenest first. The seasoned are the last to knock at a guild of beginners, whose battles they would
    /// win alone.
    public static IEnumerable<Coach> Candidates(Call call, Guild guild)
    {
        var door = Doorstep.Of(call);
        var seasoned = 2 * guild.Members.Average(member => call.Coach(member.UserId).Level) + LevelsOfLeeway;
        return call.Fellows
            .Where(coach => coach is { Guild: null, Fellow.Row.AwayDays: 0 } && coach.Power >= Entrance.PowerAskedBy(guild))
            .Where(coach => IsSought(GuildWishes.Of(call, coach), guild))
            .Where(coach => !door.StaysAway(coach.Id, guild.Id, call.Now.DateTime) && door.Invitation(coach.Id, guild.Id) == null)
            .Where(coach => !door.Applications.Exists(knock => knock.UserId == coach.Id))
            .OrderBy(coach => Math.Max(coach.Level - seasoned, 0)).ThenBy(coach => call.Luck("applicant", coach.Id, guild.Id));
    }

    public override void Keep(Call call)
    {
        if (new Guilds(call).Own is not { } guild || guild.Id != GuildId || !Attracts(call, guild) || IsPutOff(call, guild)) return;
        if (Candidates(call, guild).FirstOrDefault() is not { } applicant) return;
        new Entrance(call).Apply(guild, applicant);
        Doorstep.Of(call).LastApplicant[guild.Id] = call.Now.DateTime;
        Expect(call);
    }

    /// A guild that has chosen no role takes all. Who fights more often than it asks is welcome.
    static bool IsSought(GuildUserConfigValue habits, Guild guild) => habits.invitationGvgJoinType >= guild.JoinType
        && (guild.ActionTypes == 0 || (guild.ActionTypes & habits.invitationActionType) != 0);

    static bool Attracts(Call call, Guild guild) =>
        guild is { IsRecruiting: true, IsFull: false } && Doorstep.Of(call).ApplicationsTo(guild.Id).Count < MostWaiting;
}
