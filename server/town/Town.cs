/*
 * Joins the master rows into fellows and guilds: `Of` has it built through `DerivedOnce`, and the
 * constructor gives each guild row the fellow rows that carry its id.
 */
using System.Collections.Frozen;

namespace Server;

/// The fellows and their guilds as the rows have them, before any player has touched them.
sealed class Town
{
    readonly FrozenDictionary<int, Fellow> byId;

    Town(Master master)
    {
        Fellows = [.. master.Rows<FellowMstRecord>().OrderBy(row => row.FellowMstId).Select(row => new Fellow(row, master))];
        byId = Fellows.ToFrozenDictionary(fellow => fellow.Id);
        // A lookup answers a missing key with an empty sequence, so a guild that no fellow names
        // is still built.
        var members = master.Rows<FellowMstRecord>().ToLookup(row => row.TownGuildMstId);
        Guilds = master.Rows<TownGuildMstRecord>()
            .ToFrozenDictionary(row => row.TownGuildMstId, row => row.With(members[row.TownGuildMstId]));
    }

    public IReadOnlyList<Fellow> Fellows { get; }
    public FrozenDictionary<int, Guild> Guilds { get; }

    public static Town Of(Master master) => master.DerivedOnce(static master => new Town(master));

    public Fellow? Fellow(int id) => byId.GetValueOrDefault(id);
}
