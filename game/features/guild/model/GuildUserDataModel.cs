/*
 * Joins a member's row with the row of her role and answers questions about both. Most properties
 * pass a column through, with a null name turned into an empty string. The permission checks
 * compare the role row's id with GuildRoleMstEnum, and GetUserGvgTimeInfoList unpacks the slots
 * she has chosen, which are kept as bits of one number.
 */
using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.Data.Guild;
using Duzoru.Data.Mst;
using Zephan;

namespace Duzoru.Model.Guild;

/// <summary>A slot of the timetable: whether a member wants the rear guard in it, and whether her guild fights in it too.</summary>
public sealed record UserGvgTimeInfo(string strStartTime, bool isSettingGvgTime, bool isBookingGuildGvgTime);

/// <summary>A member of a guild. A plain member has no row among the roles.</summary>
public sealed class GuildUserDataModel(GuildUserDataUnionRecord guildMemberData, GuildRoleMstRecord? guildRoleMstRecord)
{
    public GuildUserDataUnionRecord guildMemberData { get; } = guildMemberData;
    public GuildRoleMstRecord? guildRoleMstRecord { get; } = guildRoleMstRecord;

    public int UserId => guildMemberData.userId;
    public string Name => guildMemberData.name ?? "";
    public int Level => guildMemberData.level;
    public int TotalPower => guildMemberData.totalPower;
    public int GuildRoleMstId => guildMemberData.guildRoleMstId;
    public string GuildRoleName => guildRoleMstRecord?.guildRoleName ?? "";
    public int FavoriteQiraMember1 => guildMemberData.favoriteQiraMember1;
    public int CurrentCostumeMstId => guildMemberData.currentCostumeMstId;
    public int LeaderCardMstId => guildMemberData.leaderCardMstId;
    public DateTime LastAccessTime => guildMemberData.lastAccessTime;
    public int RearguardGvgTimeType => guildMemberData.rearguardGvgTimeType;
    public bool IsInvitationSearch => guildMemberData.isInvitationSearch;
    public int InvitationGvgJoinType => guildMemberData.invitationGvgJoinType;
    public int InvitationActionType => guildMemberData.invitationActionType;
    public int InvitationGuildRankType => guildMemberData.invitationGuildRankType;
    public int GvgJobRoleType => guildMemberData.gvgJobRoleType;
    public float GvgEventCardBonus => guildMemberData.gvgEventCardBonus;

    [Spare] public bool IsPresenceGuildRoleMstRecord() => guildRoleMstRecord != null;
    /// <summary>
    /// Without a role row the left side is null, which equals no number, so a plain member gets
    /// false here and in the two checks below.
    /// </summary>
    public bool IsGuildMasterPermission() => guildRoleMstRecord?.guildRoleMstId == (int)GuildRoleMstEnum.Master;
    public bool IsGuildSubMasterPermission() => guildRoleMstRecord?.guildRoleMstId == (int)GuildRoleMstEnum.SubMaster;
    public bool IsSomePermission() => IsGuildMasterPermission() || IsGuildSubMasterPermission();

    /// <param name="gvgTimeType">The guild's slots.</param>
    /// <returns>Every slot of the timetable, or nothing for a member who has chosen none.</returns>
    public List<UserGvgTimeInfo>? GetUserGvgTimeInfoList(int gvgTimeType)
    {
        // Entry n of this list is the bit of slot n in the timetable, so both have to keep the
        // same order.
        var bits = DefaultContainer.Resolve<IGuildConfig>().GetGvgTimeTypeHexadecimalList();
        // Only known bits count: a number made up of other bits is treated as no choice at all.
        if (!Array.Exists(bits, bit => (RearguardGvgTimeType & bit) != 0)) return null;
        // With bits 1, 2, 4, a member's 5 and a guild's 4, slot 0 is hers alone, slot 1 is not
        // hers, and slot 2 is both hers and the guild's.
        return [.. LoadedConfig.Timetable.Select((slot, place) =>
        {
            // A slot beyond the end of the bit list gets bit 0 and so counts as not chosen.
            var hers = RearguardGvgTimeType & bits.ElementAtOrDefault(place);
            return new UserGvgTimeInfo(GuildConfig.TimeText(slot.battleStartTime), hers != 0, (hers & gvgTimeType) != 0);
        })];
    }
}

public sealed class GuildUserDataModelFactory : ZephanSingleton<GuildUserDataModelFactory>
{
    public GuildUserDataModel Create(GuildUserDataUnionRecord guildMemberData, GuildRoleMstRecord? guildRoleMstRecord) =>
        new(guildMemberData, guildRoleMstRecord);
}
