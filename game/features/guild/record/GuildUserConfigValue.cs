/*
 * Holds a player's guild preferences, which member rows and search rows copy through
 * GuildPlayerColumns.Settings.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Guild;

public class GuildUserConfigValue : StoredValueBase
{
    public int rearguardGvgTimeType { get; set; }
    public int invitationGvgJoinType { get; set; }
    public int invitationGuildRankType { get; set; }
    public int invitationActionType { get; set; }
    public bool isInvitationSearch { get; set; }
}
