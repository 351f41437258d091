/*
 * Edits the player's own guild settings: her times for the rear guard, her wishes for invitations
 * and whether her row may change. Begin loads the guild and the stored settings, clears the
 * toggles and fills the form through SetRearguardGvgTimeToggle, which calls one method for each
 * group of controls. Saving sends the whole form at once. A player without a guild sees the same
 * form, reduced at the end.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.EventHandler.Guild;
using Duzoru.EventHandler.Help;
using Duzoru.Model.Guild;
using Duzoru.Model.Help;
using Duzoru.View.Common;
using Duzoru.View.Guild;
using Duzoru.View.Help;
using Engine;

namespace Duzoru.Controller.Guild;

/// <summary>When the player wants the rear guard, and which guilds may invite her. Without a guild only the latter.</summary>
public sealed class PersonalSettingController : GuildSceneController, IGuildPersonalSettingFixEventHandler, IHelpItemButtonEventHandler
{
    static readonly Popup<HelpItemPopupView.HelpItemPopupData> HelpPopup = new(HelpItemPopupView.TemplateName);

    /// <summary>
    /// Null until Begin has read it from the store. The methods that fill the form read it without
    /// a check, so they must not run earlier.
    /// </summary>
    GuildConfigDataModel guildConfigDataModel = null!;

    [Authored] PersonalSetting personalSettingParts = null!;

    /// <summary>Hands the two entries of the help to their buttons.</summary>
    public void Initialize()
    {
        // Entries with other ids are passed over, and an entry missing from the data leaves its
        // button without this setup.
        foreach (var entry in HelpMstModelRepository.Instance.GetSubCategoriesByMainCategoryId(GuildConfig.PersonalSettingHelpMainMstId))
        {
            if (entry.HelpMstId == GuildConfig.InvitationSettingHelpSubMstId) personalSettingParts.SettingInvitationHelpInit(entry);
            if (entry.HelpMstId == GuildConfig.BackHelpSubMstId) personalSettingParts.SettingBackHelpInit(entry);
        }
    }

    public void SetRearguardGvgTimeToggle()
    {
        personalSettingParts.IsInvitation = guildConfigDataModel.IsInvitationSearch;
        personalSettingParts.IsRowChange = userModel?.IsFrontRowChange == true;
        SettingGvgJoinType();
        SettingGvgRankDropDown();
        SettingActionTypeToggle();
        SettingGvgTimeToggle();
    }

    public void SettingGvgJoinType() =>
        personalSettingParts.GvgJoinTypeDropdown.Offer(LoadedConfig.InvitationGvgJoinType, guildConfigDataModel.MyInvitationGvgJoinType);

    public void SettingGvgRankDropDown() =>
        personalSettingParts.GuildRankDropdown.Offer(LoadedConfig.InvitationGuildRankType, guildConfigDataModel.MyInvitationGuildRankType);

    /// <summary>
    /// As the first configured action is skipped, the toggles begin with the second one; the stored
    /// mask is turned into actions to mark the chosen ones.
    /// </summary>
    public void SettingActionTypeToggle() => personalSettingParts.Actions.Show(
        LoadedConfig.InvitationActionType.Skip(1), GuildMasks.Actions(guildConfigDataModel.MyInvitationActionType));

    public void SettingGvgTimeToggle() =>
        personalSettingParts.Slots.Show(GuildWords.Slots("〜"), GuildMasks.Slots(guildConfigDataModel.RearguardGvgTimeType));

    public void OnHelpItemButtonClick(HelpMstModel helpMstModel) => Open(HelpPopup, new(helpMstModel));

    public void OnSetPersonalSetting() => Ask("設定を変更しますか？", () =>
    {
        // The form is read after the player has agreed, not when she taps the button, so the
        // request carries what the controls hold at that moment.
        var view = personalSettingParts;
        Run(Guilds.SetGuildUserConfig(view.Slots.Chosen, view.GvgJoinTypeDropdown.Value, view.GuildRankDropdown.Value,
            GuildMasks.ActionNumbers(view.Actions.Chosen), view.IsInvitation, view.IsRowChange, answer => Say(answer.message),
            OnShowErrorPopup));
    });

    protected override IEnumerator Begin()
    {
        yield return LoadOwnGuild();
        // This check must come before guildDataModel is used: a failed load ends here, so that
        // null further down can stand for a player without a guild.
        if (HasGivenUp) yield break;
        // If nothing is stored yet, a default record lets the form be filled in the same way.
        guildConfigDataModel = GuildConfigDataModelRepository.Instance.GetGuildUserConfigDataModelFromKvs() ?? new(new(), false);
        body.Active = true;
        personalSettingParts.AllToggleOff();
        SetRearguardGvgTimeToggle();
        Initialize();
        // Comes last, so that it adapts a form that is already filled.
        if (guildDataModel == null) personalSettingParts.SettingIndependentGuild();
    }
}
