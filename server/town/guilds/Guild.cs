using System.Collections.Immutable;
using Duzoru.Data.Guild;

namespace Server;

sealed record Membership(int UserId, GuildRoleMstEnum Role, DateTime Since);

/// A guild, of the town or founded by a player. It never changes: `Guilds.Save(guild with { … })` puts another in its place.
/// What features keep about guilds beyond this (applications, points, battles) are parts of their own, by its id.
sealed record Guild
{
    public const int MostMembers = 16;

    public required int Id { get; init; }
    public required string Name { get; init; }
    public string Description { get; init; } = "";
    public DateTime Founded { get; init; }

    /// Empty once it is dissolved: its id and name stay for old results.
    public ImmutableList<Membership> Members { get; init; } = [];

    /// 0 is E, 5 is S.
    public int Rank { get; init; }
    public int FavoriteMember { get; init; }

    /// A mask of two `BattleSlot`s.
    public int Slots { get; init; }

    /// Those that it was last matched with; they hold until the main matching after `SlotsChanged`.
    public int FormerSlots { get; init; }
    public DateTime SlotsChanged { get; init; }

    public bool IsRecruiting { get; init; }
    public bool IsAutoAccept { get; init; }

    /// Whom it looks for: indexes into the lists of `GameRules.Guild`, and a mask of actions.
    public int PowerType { get; init; }
    public int JoinType { get; init; }
    public int StyleType { get; init; }
    public int ActionTypes { get; init; }

    public string RecruitComment { get; init; } = "";
    public string Plan { get; init; } = "";
    public string BattleCall { get; init; } = "";
    public bool SendsBattleCall { get; init; } = true;
    public int TitleMstId { get; init; }

    public bool IsDissolved => Members.IsEmpty;
    public bool IsFull => Members.Count >= MostMembers;
    public int MasterId => Members.Find(member => member.Role == GuildRoleMstEnum.Master)?.UserId ?? 0;

    public Membership? Member(int userId) => Members.Find(member => member.UserId == userId);

    /// The slots in which it fights on the day of this moment.
    public int SlotsOn(DateTime time) =>
        FormerSlots != 0 && time.Date < new Calendar(SlotsChanged).Next(Calendar.MainMatchingStart).Date ? FormerSlots : Slots;

    /// One that was founded after a day's main matching had begun has no battles on that day.
    public bool IsMatchedOn(DateTime time) => Founded < time.Date + Calendar.MainMatchingStart;

    /// The slot for which its members and their decks stand still at this moment.
    public BattleSlot? LockedAt(DateTime time) => IsMatchedOn(time) ? new Calendar(time).Locking(SlotsOn(time)) : null;

    public Guild WithSlots(int slots, DateTime now) =>
        this with { Slots = slots, FormerSlots = IsMatchedOn(now) ? SlotsOn(now) : 0, SlotsChanged = now };

    public Guild With(Membership member) => this with { Members = Without(member.UserId).Members.Add(member) };
    public Guild Without(int userId) => this with { Members = Members.RemoveAll(member => member.UserId == userId) };

    public Guild WithRole(int userId, GuildRoleMstEnum role) =>
        this with { Members = Members.ConvertAll(member => member.UserId == userId ? member with { Role = role } : member) };
}
