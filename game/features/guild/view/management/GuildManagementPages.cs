/*
 * Writes a guild's data into the texts and nodes of the management tabs. The callers hand in the
 * values, and the components keep no copy beside what they display. The recruiting tab takes a
 * whole GuildDataModel, gets its terms written by what it inherits from GuildTerms, and adds the
 * pair of nodes for automatic acceptance.
 */
using Duzoru.Model.Guild;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>The first tab: name, comment and slots.</summary>
public sealed class GuildInfomationSettingParts : Component
{
    [Authored] Text guildNameValueText = null!, guildCommentValueText = null!, gvgTimeValueText = null!;

    public void SetGuildNameValueText(string? name) => guildNameValueText.Write(name);
    public void SetGuildCommentValueText(string? comment) => guildCommentValueText.WriteLines(comment);

    /// <summary>
    /// Hours can give null for the four times. The text is then assigned its own content, so what
    /// stood there before stays.
    /// </summary>
    public void SetGvgTimeTypeValueText(string? start1, string? end1, string? start2, string? end2) =>
        gvgTimeValueText.Content = GuildWords.Hours(start1, end1, start2, end2) ?? gvgTimeValueText.Content;
}

/// <summary>The second tab: how the guild recruits now.</summary>
public sealed class SubscriptionSetting : GuildTerms
{
    [Authored] Node settingOnButton = null!, settingOffButton = null!;

    /// <summary>
    /// The comment is passed beside the model, so ShowTerms writes the text given here.
    /// </summary>
    public void ViewSetting(GuildDataModel guildDataModel)
    {
        SettingButton(guildDataModel.IsAutoAccept);
        ShowTerms(guildDataModel, guildDataModel.SubscriptionComment);
    }

    /// <summary>
    /// Exactly one node of the pair is active: true shows settingOnButton and hides
    /// settingOffButton, false does the reverse.
    /// </summary>
    public void SettingButton(bool isSet)
    {
        settingOnButton.Active = isSet;
        settingOffButton.Active = !isSet;
    }

    [Spare] public void SetPowerValueText(int power) => SetGvgPowerValueText(power);
    [Spare] public void SetSubScriptionCommentValueText(string? comment) => SetGuildCommentValueText(comment);
}

/// <summary>The third tab, which holds a row for each office.</summary>
public sealed class RoleSettingParts : Component
{
    [Authored] Text roleSettingCountText = null!;

    [Authored] public Node Content { get; private set; } = null!;

    public void SetRoleSettingCountText(int count) => roleSettingCountText.Content = $"{count}";
}

/// <summary>The fourth tab: what members are told when a battle begins.</summary>
public sealed class NotificationSetting : Component
{
    [Authored] public Text NotificationCommentSettingValueText { get; set; } = null!;
}
