namespace Server.Halls;

/// Who waits for the prepared accounts' answers.
static class DoorstepShare
{
    /// The second approves automatically, the others by hand.
    static readonly int[] RegularsHosts = [11, 14, 16];

    [Prepares(Stage.Company)]
    static void Knock(Call call, Account account)
    {
        var guilds = new Guilds(call);
        var entrance = new Entrance(call.At(account.Now.AddHours(-3)));
        if (account.IsRegular)
            foreach (var host in RegularsHosts) entrance.Invite(guilds.Find(host)!, call.Me);
        if (!account.IsLeader) return;

        var guild = guilds.Own!;
        foreach (var applicant in ApplicantsVisit.Candidates(call, guild).Take(4).ToArray()) entrance.Apply(guild, applicant);
        // these two haven't looked yet, so that the leader finds them open however long she takes today
        foreach (var invited in call.Fellows.Where(coach => coach is { Guild: null, Fellow.Temper: Temper.Silent })
            .Where(coach => Doorstep.Of(call).Application(coach.Id, guild.Id) == null).Take(2).ToArray())
            call.Appoint(TimeSpan.FromDays(1), new InvitationAnswer(entrance.Invite(guild, invited)));
    }
}
