namespace Server.Halls;

/// Fellows apply to the player's guild, and invite a player who has none. Each visit appoints the next only while there is reason for
/// one, so that a game that was closed for a month has little to make up.
static class Neighbours
{
    /// After whatever may have given them a reason.
    public static void Notice(Call call)
    {
        ApplicantsVisit.Expect(call);
        ScoutsVisit.Expect(call);
    }

    [Hears(Deed.LoggedIn)]
    static void Greet(Call call, Announcement news) => Notice(call);
}
