/*
 * Provides the views of a guild's role settings: a member's row, a vacant place, and the group
 * that makes the rows. The group only copies templates, so its rows carry no data until a caller
 * finds each GuildMemberParts and fills it through the setters. Those setters are independent of
 * one another and keep nothing but what they put on screen.
 */
using Engine;

namespace Duzoru.View.Guild;

/// <summary>A member's row whose every word and picture is handed in.</summary>
public sealed class GuildMemberParts : Component
{
    [Authored] Node settingIcon = null!, releaseButton = null!, appointmentButton = null!;
    [Authored] Image favoriteQiraMemberCardImage = null!, joinUserActionTypeIconImage = null!, joinUserRoleTypeIconImage = null!;
    [Authored] Text joinUserNameValueText = null!, joinUserRoleValueText = null!;
    [Authored] Text joinUserPowerValueText = null!, joinUserLoginDaysValueText = null!;

    public void SetRoleSettingIcon(bool isView) => settingIcon.Active = isView;
    public void SetFavoriteQiraMemberCardImage(string? name) => favoriteQiraMemberCardImage.ShowSample(name);
    public void SetJoinUserActionTypeIconImage(string? name) => joinUserActionTypeIconImage.ShowBuiltIn(name);
    public void SetJoinUserRoleTypeIconImage(string? name) => joinUserRoleTypeIconImage.ShowBuiltIn(name);
    /// <summary>
    /// A null name is passed on as null, not as a level without a name. "のりたま" and "42" give "のりたま
    /// Lv.42".
    /// </summary>
    public void SetJoinUserNameValueText(string? name, string? level) =>
        joinUserNameValueText.Write(name == null ? null : $"{name} Lv.{level}");
    public void SetJoinUserRoleValueText(string? text) => joinUserRoleValueText.Write(text);
    public void SetJoinUserPowerValueText(string? text) => joinUserPowerValueText.Write(text);
    /// <summary>
    /// Null stays null, so that a missing count doesn't turn into a bare suffix; "3" gives "3日前".
    /// </summary>
    public void SetJoinUserLoginDaysValueText(string? days) => joinUserLoginDaysValueText.Write(days == null ? null : days + "日前");

    public void SetRoleTypeSetButton(bool isSetting)
    {
        // The two are always set to opposite values, so a row offers either release or
        // appointment, never both.
        releaseButton.Active = isSetting;
        appointmentButton.Active = !isSetting;
    }
}

/// <summary>Stands where a guild has a place free.</summary>
public sealed class MemberAbsence : Component
{
    [Authored] Image mobCharaImage = null!;
    [Authored] Text mobCharaValueText = null!;

    public void SetMobCharaImage(string? name) => mobCharaImage.ShowSample(name);
    public void SetMobCharaValueValueText(string? text) => mobCharaValueText.Write(text);
}

/// <summary>Empty rows of offices and of members, below one another.</summary>
public sealed class RoleSettingContentGroup : Component
{
    [Authored] Node setGuildRoleInstance = null!, guildRoleParts = null!, guildMemberParts = null!;

    /// <summary>
    /// Offices and members are copied to the same node, so the order in which the two methods are
    /// called is the order in which their rows are added.
    /// </summary>
    public void SetGuildRoleSelect(int guildRoleListValue) => Add(guildRoleParts, guildRoleListValue);
    public void SetGuildMemberSelect(int guildMemberListValue) => Add(guildMemberParts, guildMemberListValue);

    void Add(Node template, int count)
    {
        // Nothing is cleared first: asking for 2 and then for 3 leaves five copies. Zero or less
        // adds none.
        for (var i = 0; i < count; i++) template.Copy(setGuildRoleInstance);
    }
}
