/*
 * Holds the player's relation to a guild, and pairs it with that guild's data and a cache time.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Guild;

// What the guild on screen is to the player.
public class GuildOwnDataValue : StoredValueBase
{
    public bool isOwnGuild { get; set; }
    public bool isJoinRequest { get; set; }
    public bool isInvitationRequest { get; set; }
    public int guildRoleMstId { get; set; }
    public DateTime joinTime { get; set; }
    public bool isTodayFirstJoined { get; set; }
    public DateTime createdTime { get; set; }
}

/// <summary>
/// Either half may be null on its own, so check both before reading through them.
/// </summary>
public class OwnGuildDataValue : StoredValueBase
{
    public GuildDataValue? guildData { get; set; }
    public GuildOwnDataValue? guildOwnData { get; set; }
    public DateTime cachedTime { get; set; }
}
