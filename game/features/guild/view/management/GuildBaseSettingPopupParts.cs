/*
 * Edits a guild's basic settings, for a member whose role id is above 0; for others OnStarted
 * hides the contents and stops. Otherwise it fills the form with the present values and keeps the
 * guild and its starting slots to compare with. Each later change of a field or chip ends in
 * UpdateButton, which decides whether the button can be pressed and hands it the current values.
 */
using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.Model.Guild;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>Edits the guild's name, comment and two slots.</summary>
public sealed class GuildBaseSettingPopupParts : PopupView
{
    const int SlotsOfAGuild = 2;

    GuildDataModel? guildDataModel;
    int[] beforeGvgTimeList = [];

    [Authored] Node allContents = null!;
    [Authored] FilteredInputField guildNameInputField = null!, guildDescriptionInputField = null!;
    [Authored] ChoiceChips slots = null!;
    [Authored] GuildBaseSettingButton guildBaseSettingEnableButton = null!;

    /// <summary>
    /// Looks for starting slots that are no longer chosen. Going from 1 and 3 to 1 and 4 counts, as
    /// 3 is gone; a slot that is merely added does not.
    /// </summary>
    public bool isChangeParamater() => beforeGvgTimeList.Except(slots.Chosen).Any();
    public bool isChangeGuildName() => guildNameInputField.Text != guildDataModel?.GuildName;
    public bool isChangeGuildComment() => guildDescriptionInputField.Text != guildDataModel?.GuildDescription;

    public void SetGuildNamePlaceholder(string? text) => guildNameInputField.SetPlaceholder(text);
    public void SetGuildCommentPlaceholder(string? text) => guildDescriptionInputField.SetPlaceholder(text);
    public void SetGuildNameInputField(string? text) => guildNameInputField.Text = text;
    public void SetGuildDescriptionInputField(string? text) => guildDescriptionInputField.Text = text;

    public void SettingGvgTimeToggle(GuildDataModel guildDataModel)
    {
        slots.Show(GuildWords.Slots(" 〜 "), GuildMasks.Slots(guildDataModel.GvgTimeType));
        // Read back from the chips, since Chosen leaves out places without a chip. Later
        // comparisons are then between like and like.
        beforeGvgTimeList = slots.Chosen;
    }

    public void OnValueChanged(bool isGuildName)
    {
        // Only the name has to be a single line; the description keeps its breaks.
        if (isGuildName) guildNameInputField.RemoveLineBreaks();
        UpdateButton();
    }

    public void OnEndEdit(bool isGuildName) => (isGuildName ? guildNameInputField : guildDescriptionInputField).UpdatePlaceholder();

    /// <summary>
    /// Needs exactly two slots, at least one difference from the start and both texts within their
    /// limits.
    /// </summary>
    public void switchingGeneralButton() => guildBaseSettingEnableButton.Get<Button>()!.Interactable =
        slots.Chosen.Length == SlotsOfAGuild && (isChangeParamater() || isChangeGuildName() || isChangeGuildComment())
        && guildNameInputField.IsWithinLimits && guildDescriptionInputField.IsWithinLimits;

    public void ButtonParamaterSetting(string guildName, string guildComment) =>
        guildBaseSettingEnableButton.SetData(guildName, guildComment, slots.Chosen);

    protected override void OnStarted()
    {
        guildDataModel = GuildDataModelRepository.Instance.GetGuildDataModelFromKvs();
        var me = GuildUserDataModelRepository.Instance.GetByUserId(UserModelRepository.Instance.GetOwn()?.UserId ?? 0);
        if (guildDataModel == null || me is not { GuildRoleMstId: > 0 })
        {
            allContents.Active = false;
            return;
        }
        guildNameInputField.Prepare(LoadedConfig.MaxGuildNameLength, () => OnValueChanged(true), () => OnEndEdit(true));
        guildDescriptionInputField.Prepare(LoadedConfig.MaxGuildDescriptionLength, () => OnValueChanged(false), () => OnEndEdit(false));
        SettingGvgTimeToggle(guildDataModel);
        // The present name serves as placeholder as well as text, so it can still be read once the
        // field is emptied.
        SetGuildNamePlaceholder(guildDataModel.GuildName);
        SetGuildCommentPlaceholder(guildDataModel.GuildDescription);
        SetGuildNameInputField(guildDataModel.GuildName);
        SetGuildDescriptionInputField(guildDataModel.GuildDescription);
        slots.Changed += UpdateButton;
        // Nothing has given the button its data for certain until this runs, so it comes last,
        // when the form is complete.
        UpdateButton();
    }

    /// <summary>
    /// The values are handed over even while the button is disabled, so they match the form as soon
    /// as it can be pressed.
    /// </summary>
    void UpdateButton()
    {
        switchingGeneralButton();
        ButtonParamaterSetting(guildNameInputField.Text ?? "", guildDescriptionInputField.Text ?? "");
    }
}
