/*
 * Holds one guild role; GuildRoleMstModelRepository looks rows up by guildRoleMstId, and
 * GuildUserDataModel shows guildRoleName as the member's role.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class GuildRoleMstRecord : CachedRecordBase
{
    public int guildRoleMstId { get; set; }
    public string? guildRoleName { get; set; }
    public string? guildRoleDetail { get; set; }
    public string? roleImage { get; set; }
    public int requireGuildLevel { get; set; }
    public int guildRoleType { get; set; }
    public int guildRoleNum { get; set; }
    public DateTime createdTime { get; set; }
}
