/*
 * Passes what is typed into the name and description fields on to the create button, which holds
 * both texts until it is pressed, and enables that button only while both lengths are allowed.
 * OnStarted ties the fields to the change and end-edit handlers here, and each handler ends in
 * UpdateGuildCreateButtonEnabled. That check measures the button's copies and not the fields, so a
 * text has to be stored on the button before the check runs.
 */
using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>Asks for a new guild's name and comment. Its favourite will be the founder's.</summary>
public sealed class GuildCreatingPopupParts : PopupView
{
    const string Default = GuildConfig.DefaultGuildDescription;

    [Authored] FilteredInputField guildNameInputField = null!, guildDescriptionInputField = null!;
    [Authored] GuildCreateButton guildCreateButton = null!;
    [Authored] FavoriteQiraMemberSettingParts favorite = null!;

    [Spare] public void SetFavoriteQiraMemberNameValueText(string? name) => favorite.SetfavoriteQiraMemberNameValueText(name);
    public void SetGuildFavoriteMemberSprite(Sprite? sprite) => favorite.SetFavoriteMemberSprite(sprite);
    public void SetGuildNamePlaceholderValueText(string? text) => guildNameInputField.SetPlaceholder(text);

    /// <summary>An empty field stands for the greeting that its placeholder shows, and counts as long as that.</summary>
    public void SetGuildDescriptionDefault()
    {
        // The field itself stays empty, so the text to submit and the count on show have to be set
        // separately.
        guildCreateButton.SetGuildDescription(Default);
        guildDescriptionInputField.ShowCount(Default.Length);
    }

    public void OnValueChangeGuildNameText()
    {
        // Goes before Text is read, so that the button receives the name as it stands after the
        // removal.
        guildNameInputField.RemoveLineBreaks();
        guildCreateButton.SetGuildName(guildNameInputField.Text ?? "");
        UpdateGuildCreateButtonEnabled();
    }

    public void OnEndEditGuildNameText()
    {
        guildNameInputField.UpdatePlaceholder();
        UpdateGuildCreateButtonEnabled();
    }

    public void OnValueChangeGuildDescriptionText()
    {
        // Clearing the field stores an empty description for the moment; the greeting returns only
        // when editing ends.
        guildCreateButton.SetGuildDescription(guildDescriptionInputField.Text ?? "");
        UpdateGuildCreateButtonEnabled();
    }

    public void OnEndEditGuildDescriptionText()
    {
        if (guildDescriptionInputField.Text == "") SetGuildDescriptionDefault();
        UpdateGuildCreateButtonEnabled();
    }

    public void UpdateGuildCreateButtonEnabled() => guildCreateButton.Get<Button>()!.Interactable =
        guildNameInputField.IsWithin(guildCreateButton.GetGuildName())
        && guildDescriptionInputField.IsWithin(guildCreateButton.GetGuildDescription());

    protected override void OnStarted()
    {
        guildNameInputField.Prepare(LoadedConfig.MaxGuildNameLength, OnValueChangeGuildNameText, OnEndEditGuildNameText);
        guildDescriptionInputField.Prepare(LoadedConfig.MaxGuildDescriptionLength, OnValueChangeGuildDescriptionText,
            OnEndEditGuildDescriptionText);
        SetGuildNamePlaceholderValueText($"{GuildConfig.ShortestName}文字以上{LoadedConfig.MaxGuildNameLength}文字以内");
        guildDescriptionInputField.SetPlaceholder(Default);
        UserModelRepository.Instance.GetUserDataFromCacheOrDownload(user =>
        {
            // The user data may arrive after the popup has gone, and then there is nothing left to
            // show it on.
            if (this.IsAlive()) favorite.Show(user.FavoriteQiraMember1);
        }, null);
        // after the field has counted itself
        After(0, OnEndEditGuildDescriptionText);
    }
}
