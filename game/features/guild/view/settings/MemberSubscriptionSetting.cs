/*
 * Runs the form with which a guild sets how it recruits. The two switches have no fields of their
 * own: whether the On node is active is the state, which a tap reads and reverses through
 * SetAutoApproval or SetRecruit. The comment field is prepared in OnCreated, and its limit
 * callbacks decide whether the settings can be confirmed. The dropdowns, Actions and Comment are
 * public, so that a caller can fill the form and read it when it is confirmed.
 */
using Duzoru.Config;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>The form of the recruiting settings.</summary>
public sealed partial class MemberSubscriptionSetting : Component
{
    [Authored] Node autoApprovalSettingOffEnableButton = null!, memberRecruitSettingOffEnableButton = null!;
    [Authored] Text autoApprovalSettingValueText = null!, autoApprovalSettingValueTextParts = null!;
    [Authored] FilteredInputField guildSubscriptionInputField = null!;
    [Authored] Button settingEnabledButton = null!;

    /// <summary>Keeps taps from the form.</summary>
    [Authored] Node maskImage = null!;

    /// <summary>Shown while its switch is on.</summary>
    [Authored] public Node AutoApprovalSettingOnEnableButton { get; set; } = null!;
    [Authored] public Node MemberRecruitSettingOnEnableButton { get; set; } = null!;
    [Authored] public DropDown PowerDropdown { get; set; } = null!;
    [Authored] public DropDown GvgJoinDropdown { get; set; } = null!;
    [Authored] public DropDown PlayStyleDropdown { get; set; } = null!;
    [Authored] public ChoiceChips Actions { get; private set; } = null!;
    [Authored] public Text SubScriptionCommentText { get; set; } = null!;

    /// <summary>
    /// A field without text reads as an empty comment, so callers needn't test for null.
    /// </summary>
    public string Comment => guildSubscriptionInputField.Text ?? "";
    [Spare] public List<Toggle> SubscriptionActionCheckList => Actions.Toggles;

    /// <summary>
    /// Sets the two nodes and both texts together. Changing the On node directly would leave the
    /// texts telling the former state.
    /// </summary>
    public void SetAutoApproval(bool setAutoApproval)
    {
        AutoApprovalSettingOnEnableButton.Active = setAutoApproval;
        autoApprovalSettingOffEnableButton.Active = !setAutoApproval;
        autoApprovalSettingValueText.Content = $"自動承認{(setAutoApproval ? "ON" : "OFF")}:";
        // On gives 承認なし, joining without approval; off gives 承認, joining with the approval of the
        // master or sub-master.
        autoApprovalSettingValueTextParts.Content = $"マスター(サブマスター)の{(setAutoApproval ? "承認なし" : "承認")}で加入できます";
    }

    /// <summary>
    /// Like SetAutoApproval, but there is no text to keep in step, only the pair of nodes.
    /// </summary>
    public void SetRecruit(bool setRecruit)
    {
        MemberRecruitSettingOnEnableButton.Active = setRecruit;
        memberRecruitSettingOffEnableButton.Active = !setRecruit;
    }

    /// <summary>
    /// If the On node is active, this passes false and the switch goes off; otherwise it goes on.
    /// The form must have been given its state before the first tap.
    /// </summary>
    public void OnSetAutoApprovalButton() => SetAutoApproval(!AutoApprovalSettingOnEnableButton.Active);
    public void OnSetAutoRecruitButton() => SetRecruit(!MemberRecruitSettingOnEnableButton.Active);

    public void SetSubScriptionCommentPlaceholderText(string? text) => guildSubscriptionInputField.SetPlaceholder(text);
    /// <summary>
    /// Fills the field only. The placeholder is set separately, by
    /// SetSubScriptionCommentPlaceholderText or at the end of an edit.
    /// </summary>
    public void SetGuildSubscriptionInputField(string? text) => guildSubscriptionInputField.Text = text;
    public void OnEndEditSubscriptionComment() => guildSubscriptionInputField.UpdatePlaceholder();
    /// <summary>
    /// In this form only the length of the comment switches the button; the switches, dropdowns and
    /// actions don't affect it.
    /// </summary>
    public void OnCommentInputFieldOverLimit() => settingEnabledButton.Interactable = false;
    public void OnCommentInputFieldUnderLimit() => settingEnabledButton.Interactable = true;

    protected override void OnCreated()
    {
        // The callback is passed by name because the one for each change, which comes before it,
        // is left out here.
        guildSubscriptionInputField.Prepare(LoadedConfig.MaxSubscriptionCommentLength, ended: OnEndEditSubscriptionComment);
        // The callback's argument is dropped, as going over the limit is all that matters here and
        // not by how much.
        guildSubscriptionInputField.onCharacterLimitOver.Add(_ => OnCommentInputFieldOverLimit());
        guildSubscriptionInputField.onCharacterLimitUnder.Add(_ => OnCommentInputFieldUnderLimit());
    }
}
