namespace Server.GuildBattle;

/// A guild in the course of a battle.
sealed class Side
{
    /// A coach's own HP lasts against so many voices. At four, even guilds would see a siege every minute and a half.
    const int Voices = 3;
    const int SmallestGuild = 4;

    /// <param name="largerSize">Of the larger guild: the more voices, the longer a front row must last.</param>
    public Side(Roster roster, int largerSize)
    {
        Roster = roster;
        var strongest = roster.Entrants.OrderByDescending(entrant => entrant.Kit.Power).ThenBy(entrant => entrant.Id).ToArray();
        var front = strongest.OrderBy(entrant => entrant.IsRearGuard).Take(Member.FrontPlaces).ToArray();
        Members = [.. front.Union(strongest).Select((entrant, place) =>
            new Member(entrant, this, entrant.Hp * Math.Max(largerSize, SmallestGuild) / Voices) { Rank = place + 1 })];
    }

    public Roster Roster { get; }
    public int Id => Roster.GuildId;

    /// By rank.
    public List<Member> Members { get; }
    public Side Enemy { get; set; } = null!;

    /// What broken statues have brought it, less what they have cost it.
    public int MovedPoints { get; set; }
    public int StatuesBroken { get; set; }

    public int Combo { get; set; }
    public int ComboBreaks { get; set; }
    public int LastActor { get; set; }
    public int GroupComboEnds { get; set; } = Meeting.DoorsOpen;

    /// From its call until it is over.
    public Art? Art { get; set; }
    public HashSet<int> UsedArts { get; } = [];

    // The earliest seconds at which its fellows do these again.
    public int NextArt { get; set; }
    public int NextRelief { get; set; }
    public int NextRaise { get; set; }

    public int Points => Members.Sum(member => member.Points) + MovedPoints;

    /// A group combo ends with the combo that has brought it.
    public void BreakCombo() => (Combo, LastActor, GroupComboEnds) = (0, 0, Meeting.DoorsOpen);

    /// In percent more points.
    public int ComboRate => Combo / 3;
    public IEnumerable<Member> Front => Members.Take(Member.FrontPlaces);

    /// The only ones who can be hit, healed or buffed.
    public List<Member> Standing => Members.FindAll(static member => member.IsFront && member.Stands);
    public bool IsDown => !Members.Exists(static member => member.IsFront && member.Stands);
}
