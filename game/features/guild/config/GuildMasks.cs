using Zephan;

namespace Duzoru.Config.Guild;

/// <summary>Records hold slots and action types as masks; screens and requests list their places.</summary>
public static class GuildMasks
{
    /// <summary>Places in the timetable, as requests carry them too.</summary>
    public static int[] Slots(int mask) => Places(mask, DefaultContainer.Resolve<IGuildConfig>().GetGvgTimeTypeHexadecimalList());

    /// <summary>Places from 0.</summary>
    public static int[] Actions(int mask) => Places(mask, DefaultContainer.Resolve<IGuildConfig>().GetActionTypeHexadecimalList());

    /// <summary>Requests count action types from 1, as do the server's lists of their names.</summary>
    public static int[] ActionNumbers(IEnumerable<int> places) => [.. places.Select(static place => place + 1)];

    static int[] Places(int mask, int[] bits) => [.. Enumerable.Range(0, bits.Length).Where(place => (mask & bits[place]) != 0)];
}
