namespace Server.Halls;

/// Something between a coach and a guild, and since when.
sealed record Knock(int UserId, int GuildId, DateTime At);

/// Who waits at the doors of all guilds, the earliest first.
sealed class Doorstep
{
    public const int MostInvitations = 20;

    static readonly TimeSpan Sulk = TimeSpan.FromDays(7);

    /// A coach has one at most.
    public List<Knock> Applications { get; set; } = [];
    public List<Knock> Invitations { get; set; } = [];

    /// Those who were rejected or expelled lately.
    public List<Knock> TurnedAway { get; set; } = [];

    /// When a fellow last applied, by guild.
    public Dictionary<int, DateTime> LastApplicant { get; set; } = [];

    public static Doorstep Of(Call call) => call.World.Shared<Doorstep>();

    public List<Knock> ApplicationsTo(int guildId) => Applications.FindAll(knock => knock.GuildId == guildId);
    public List<Knock> InvitationsFrom(int guildId) => Invitations.FindAll(knock => knock.GuildId == guildId);
    public List<Knock> InvitationsFor(int userId) => Invitations.FindAll(knock => knock.UserId == userId);

    public Knock? Application(int userId, int guildId) => Between(Applications, userId, guildId);
    public Knock? Invitation(int userId, int guildId) => Between(Invitations, userId, guildId);

    public bool StaysAway(int userId, int guildId, DateTime now) => now < Between(TurnedAway, userId, guildId)?.At + Sulk;

    public void TurnAway(Knock knock)
    {
        TurnedAway.RemoveAll(old => old.At + Sulk <= knock.At || (old.UserId, old.GuildId) == (knock.UserId, knock.GuildId));
        TurnedAway.Add(knock);
    }

    /// Ends applications and invitations alike.
    public void End(Predicate<Knock> which)
    {
        Applications.RemoveAll(which);
        Invitations.RemoveAll(which);
    }

    static Knock? Between(List<Knock> knocks, int userId, int guildId) =>
        knocks.Find(knock => knock.UserId == userId && knock.GuildId == guildId);
}
