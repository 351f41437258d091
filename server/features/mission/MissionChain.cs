using Duzoru.Data.Mst;

namespace Server.Mission;

/// Missions that count the same thing and come one after the other. The first step speaks for all: what is counted, and when.
sealed class MissionChain(IEnumerable<MissionMstRecord> steps)
{
    const int Cyclic = 1;

    /// Cycles are counted from a Monday, so those of seven days are weeks.
    static readonly DateTime FirstMonday = new(2024, 1, 1);

    public IReadOnlyList<MissionMstRecord> Steps { get; } = [.. steps];

    public int Id => Steps[0].missionUniqueId;
    public Deed Kind => (Deed)Steps[0].conditionsType;

    public bool Runs(Calendar calendar) => calendar.Runs(Steps[0].startTime, Steps[0].endTime);

    /// When it last began anew. The same for ever where it never does.
    public DateTime PeriodAt(Calendar calendar)
    {
        if (Steps[0] is not { resetType: Cyclic, resetCycle: > 0 and var days }) return default;
        return FirstMonday.AddDays(Math.Floor((calendar.Today - FirstMonday).TotalDays / days) * days);
    }
}

/// All chains, by what asks for them.
sealed class MissionChains
{
    MissionChains(Master master)
    {
        ById = master.Rows<MissionMstRecord>().GroupBy(step => step.missionUniqueId)
            .ToDictionary(steps => steps.Key, steps => new MissionChain(steps));
        ByKind = ById.Values.ToLookup(chain => chain.Kind);
    }

    public Dictionary<int, MissionChain> ById { get; }
    public ILookup<Deed, MissionChain> ByKind { get; }

    public static MissionChains Of(Master master) => master.Derived(static master => new MissionChains(master));
}
