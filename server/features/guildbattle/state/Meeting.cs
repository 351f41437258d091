using System.Text.Json.Serialization;
using Server.Battles;

namespace Server.GuildBattle;

/// All that a battle follows from: its luck, who came to it, and what the player did. No second of it is ever saved.
sealed class Meeting
{
    public const int Seconds = 600, DoorsOpen = -60;

    public required Fixture Fixture { get; set; }
    public required ulong Luck { get; init; }

    /// 1 or 2: which of the home guild's battles of that day it is.
    public int Term { get; init; }

    /// The player's guild.
    public required Roster Home { get; init; }
    public required Roster Away { get; init; }
    public int PlayerId { get; init; }
    public List<Input> Inputs { get; init; } = [];

    public int ChatRoomId { get; set; }
    public bool IsAnnounced { get; set; }
    public bool IsSettled { get; set; }

    /// As far as it has been worked out. A call that is refused drops it together with this part, and the next works it out anew.
    [JsonIgnore] public Referee? Referee { get; set; }

    public int Id => Fixture.Id;
    public string RoomId => FormattableString.Invariant($"gvg_{Id}_{PlayerId}");
    public bool HasPlayer => Array.Exists(Home.Entrants, entrant => entrant.Id == PlayerId);

    public DateTime TimeOf(int second) => Fixture.Start.AddSeconds(second);

    /// Counted from the start, so negative while the guilds gather.
    public int SecondAt(DateTime time) => (int)Math.Clamp(Math.Floor((time - Fixture.Start).TotalSeconds), int.MinValue, int.MaxValue);

    public bool IsOnAt(DateTime time) => SecondAt(time) is >= DoorsOpen and < Seconds;

    /// To the player, who has no part in it if she joined too late.
    public bool IsOpenAt(DateTime time) => HasPlayer && IsOnAt(time);
}

/// A guild as it was when the doors opened.
sealed record Roster(int GuildId, string Name, int Favorite, int MasterId, int[] SubMasterIds, Entrant[] Entrants)
{
    public int BonusPercent => (int)Math.Round(Entrants.Sum(entrant => entrant.Kit.Bonus) * 100);
}

/// <param name="Temper">Null for a player.</param>
/// <param name="Arts">The highest level of each that the entrant knows.</param>
sealed record Entrant(int Id, string Name, Temper? Temper, int Level, int Hp, Kit Kit, int[] Arts)
{
    public int Role { get; init; }
    public int Ring { get; init; }
    public int Costume { get; init; }
    public int Favorite { get; init; }
    public int LeaderCard { get; init; }
    public bool IsRearGuard { get; init; }

    /// Whether others may change places with the entrant while she stands in the rear.
    public bool ComesForward { get; init; }
}

/// A deck, with what its owner's rings add. The bonus is the event's, as a fraction.
/// <param name="Cards">Null for a fellow: hers stand in her row, and would make a saved meeting five times as large.</param>
sealed record Kit(int Attack, int Defence, float Bonus, BattleCard[]? Cards)
{
    public int Power => Attack + Defence;
}

enum Move
{
    Enter, Leave, Auto, Attack, Card, GetUp, Swap, Art, Strike, Raise, Supply, Deck, Quiz, Notify,

    // a developer's
    ResetArts, FellEnemyFront, FellOwnFront, FellMember, RestoreOwnSide, FillSp, ShortenSiege,
}

/// Something that the player did, after all that the server played in that second.
/// <param name="Subject">The card, partner or art; for auto and the quiz, 1 is on and right.</param>
sealed record Input(int Second, Move Move, int Subject = 0, Kit? Kit = null);
