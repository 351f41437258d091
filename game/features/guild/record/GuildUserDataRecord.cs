/*
 * Holds a player's place in a guild; GuildUserDataUnionRecord takes guild, points and role from
 * it.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Guild;

public class GuildUserDataRecord : RecordBase
{
    public int userId { get; set; }
    public int guildDataId { get; set; }
    public int guildPoint { get; set; }
    public int guildRoleMstId { get; set; } // GuildRoleMstEnum
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
