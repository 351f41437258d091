/*
 * Holds the conditions of a guild search as one stored value; only the time condition takes
 * several numbers.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Guild;

public class GuildConditionSearchValue : StoredValueBase
{
    public int[]? gvgTimeSearchType { get; set; }
    public int gvgJoinSearchType { get; set; }
    public int playStyleSearchType { get; set; }
    public int guildFavoriteMemberSearchType { get; set; }
}
