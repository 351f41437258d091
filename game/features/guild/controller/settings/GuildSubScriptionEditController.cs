/*
 * Lets the player edit how her guild recruits: whether it does, whether applicants are accepted
 * automatically, and whom it looks for. Begin loads the own guild and then has SettingView copy
 * its values into the form. Saving reads the form, passes the comment through the keyword filter,
 * asks for consent and sends everything in one request, after which the answer's message leads
 * back to guild management.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.Data.Guild;
using Duzoru.Net.Http.Guild;
using Duzoru.View.Guild;
using Engine;

namespace Duzoru.Controller.Guild;

/// <summary>Whether the guild recruits, and whom.</summary>
public sealed class GuildSubScriptionEditController : GuildSceneController
{
    [Authored] MemberSubscriptionSetting memberSubscriptionSetting = null!;

    public void SettingView()
    {
        // Needs a loaded guild, which is why Begin hands this method to WithOwnGuild instead of
        // calling it directly.
        var (view, guild) = (memberSubscriptionSetting, guildDataModel!);
        view.SetAutoApproval(guild.IsAutoAccept);
        view.SetRecruit(guild.IsRecruit);
        // Leaves out the first configured action, so the toggles start with the second entry.
        view.Actions.Show(LoadedConfig.SubscriptionActionType.Skip(1), GuildMasks.Actions(guild.SubscriptionActionType));
        view.GvgJoinDropdown.Offer(LoadedConfig.SubscriptionGvgJoinType, guild.SubscriptionGvgJoinType);
        view.PowerDropdown.Offer(LoadedConfig.SubscriptionPowerType.Select(GuildWords.Power), guild.SubscriptionPowerType);
        view.PlayStyleDropdown.Offer(LoadedConfig.SubscriptionStyleType, guild.SubscriptionStyleType);
        view.SetSubScriptionCommentPlaceholderText(guild.SubscriptionComment);
        view.SetGuildSubscriptionInputField(guild.SubscriptionComment);
    }

    public void OnClickSubScriptionSetting()
    {
        var view = memberSubscriptionSetting;
        // An empty field keeps the stored comment: with "A" stored and nothing typed, "A" is
        // filtered and sent again.
        var comment = view.Comment is { Length: > 0 } typed ? typed : guildDataModel!.SubscriptionComment;
        Dictionary<string, int> choices = new()
        {
            ["subscriptionPowerType"] = view.PowerDropdown.Value,
            ["subscriptionGvgJoinType"] = view.GvgJoinDropdown.Value,
            ["subscriptionStyleType"] = view.PlayStyleDropdown.Value,
        };
        Run(CheckKeywordFilter([comment], () => Ask("募集設定を変更しますか？", () => GuildSettingsApi.SetRecruitSettings(
            view.AutoApprovalSettingOnEnableButton.Active, view.MemberRecruitSettingOnEnableButton.Active, choices, comment,
            GuildMasks.ActionNumbers(view.Actions.Chosen), answer => OnShowEndPopup(answer.message), OnShowErrorPopup))));
    }

    public void OnShowEndPopup(string? message) => Say(message, () => ReturnToManagement(GuildManagementMenu.SubscriptionSetting));

    protected override IEnumerator Begin() => WithOwnGuild(SettingView);
}
