/*
 * Holds the requests and answers of GuildSettingsApi. The answers to changes derive from
 * CommonRes, because GuildStore.Change reads success and message from them; GuildHistoryRes goes
 * through Post and derives from AppResBase. The data that an answer carries is what the store step
 * of its call keeps.
 */
using Duzoru.Data.Guild;
using Duzoru.Data.User;
using Duzoru.Model.Guild;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Guild;

public sealed class SetBasicGuildDataReq : AppReqBase
{
    public string? guildName { get; set; }
    public string? guildDescription { get; set; }
    /// <summary>
    /// Lists places in the timetable, unlike the single int with one bit for each slot that
    /// GuildConfig.GvgTimeSetting takes.
    /// </summary>
    public int[]? gvgTimeType { get; set; }
}

public sealed class SetBasicGuildDataRes : CommonRes
{
    public GuildDataValue? guildData { get; set; }
    /// <summary>
    /// If null, the stored membership stays as it was, but the player's own guild value is written
    /// anew without one.
    /// </summary>
    public GuildOwnDataValue? guildOwnData { get; set; }
}

public sealed class GuildMasterMigrationReq : AppReqBase
{
    public int migratedUserId { get; set; }
}

public sealed class GuildMasterMigrationRes : CommonRes
{
    public GuildDataValue? guildData { get; set; }
    public GuildMemberInfo[]? guildMemberList { get; set; }
}

public sealed class SetGuildTitleReq : AppReqBase
{
    public int guildTitleMstId { get; set; }
}

public sealed class SetGuildTitleRes : CommonRes;

public sealed class SetRecruitSettingsReq : AppReqBase
{
    public bool isAutoAccept { get; set; }
    public bool isRecruit { get; set; }
    /// <summary>
    /// Comes from the dictionary entry of the same name, as do the join type and the style type. If
    /// one of the three entries is missing, the lookup throws before anything is sent.
    /// </summary>
    public int subscriptionPowerType { get; set; }
    public int subscriptionGvgJoinType { get; set; }
    public int[]? subscriptionActionType { get; set; }
    public int subscriptionStyleType { get; set; }
    public string? subscriptionComment { get; set; }
}

public sealed class SetRecruitSettingsRes : CommonRes
{
    public GuildDataValue? guildData { get; set; }
}

public sealed class SetGvgPushCallReq : AppReqBase
{
    public string? gvgPushCallComment { get; set; }
}

public sealed class SetGvgPushCallRes : CommonRes
{
    public GuildDataValue? guildData { get; set; }
}

public sealed class SetGuildSubMasterReq : AppReqBase
{
    public int guildSubMasterUserId { get; set; }
    /// <summary>
    /// True appoints the user and false dismisses her, so one call serves both.
    /// </summary>
    public bool isSetting { get; set; }
}

public sealed class SetGuildSubMasterRes : CommonRes
{
    /// <summary>
    /// Carries the members without the guild, so only the member rows are stored.
    /// </summary>
    public GuildMemberInfo[]? guildMemberList { get; set; }
}

public sealed class SetGuildTacticsReq : AppReqBase
{
    public string? tacticsDescription { get; set; }
}

/// <summary>
/// Has no data beyond the outcome, which is why KeepPlan writes the sent text into the stored
/// guild.
/// </summary>
public sealed class SetGuildTacticsRes : CommonRes;

public sealed class SetGuildUserConfigReq : AppReqBase
{
    public int[]? rearguardGvgTimeType { get; set; }
    public int invitationGvgJoinType { get; set; }
    public int invitationGuildRankType { get; set; }
    public int[]? invitationActionType { get; set; }
    public bool isInvitationSearch { get; set; }
    public bool isFrontRowChange { get; set; }
}

public sealed class SetGuildUserConfigRes : CommonRes
{
    /// <summary>
    /// Null deletes the stored settings, whereas a null userData leaves the player's row alone.
    /// </summary>
    public GuildUserConfigValue? myGuildUserConfigData { get; set; }
    public UserDataRecord? userData { get; set; }
}

public sealed class SetFavoriteMemberReq : AppReqBase
{
    public int favoriteQiraMember { get; set; }
}

public sealed class SetFavoriteMemberRes : CommonRes
{
    /// <summary>
    /// Replaces the stored guild as a whole, so it has to be complete and not just hold the changed
    /// member.
    /// </summary>
    public GuildDataValue? guildData { get; set; }
}

public sealed class GuildHistoryReq : AppReqBase
{
    public int guildDataId { get; set; }
}

public sealed class GuildHistoryRes : AppResBase
{
    public GuildHistoryRecord[]? guildHistoryList { get; set; }
}
