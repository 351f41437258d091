/*
 * Shows the guild's battle plan and lets those with an office rewrite it. Begin loads the own
 * guild and ViewSetting fills both the reading panel and the input field, then closes the editor.
 * A new text passes the keyword filter and a question before it is sent, and the panel changes
 * only after the server's answer. Leaving with the editor open needs the player's consent.
 */
using System.Collections;
using Duzoru.Config.Common;
using Duzoru.EventHandler.Guild;
using Duzoru.View.Guild;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Guild;

/// <summary>The guild's plan for its battles, which every member reads and its officers write.</summary>
public sealed class GuildTacticsDescriptionController : GuildSceneController, IGuildTacticsSettingEventHandler, IBattlePlanEditEventHandler
{
    const string SaveQuestion = "バトルプランを変更しますか？\n※不適切な内容と判断された場合は、予告無しに削除されることがあります";

    [Authored] GuildTacticsDescriptionParts guildTacticsDescriptionParts = null!;

    public void ViewSetting()
    {
        var plan = guildDataModel!.TacticsDescription;
        guildTacticsDescriptionParts.SetGuildTacticsDescription(plan);
        guildTacticsDescriptionParts.SetGuildTacticsInputFieldText(plan);
        ShowPlan(plan);
        // Without an own record the comparison gives false, so the edit button stays hidden.
        guildTacticsDescriptionParts.SetGuildTacticsEditButton(Me?.IsSomePermission() == true);
    }

    public void OnClickBattlePlanEdit() => guildTacticsDescriptionParts.ChangeTacticsSettingView(true);

    public void OnClickGuildTacticsSetting(string tacticsDescription) => Run(CheckKeywordFilter([tacticsDescription], () =>
        Ask(SaveQuestion, () => Run(Guilds.SettingGuildTactics(tacticsDescription, answer =>
        {
            // Shows the text just sent without loading the guild again, and leaves the editing
            // view before the message appears.
            ShowPlan(tacticsDescription);
            OnShowEndPopup(answer.message);
        }, OnShowErrorPopup)))));

    public void OnShowEndPopup(string? message) => Say(message, guildTacticsDescriptionParts.SetGuildTacticsDescriptionPanelScrollView);

    public override void OnTransitionSceneBackStart() => OnTransitionSceneStart(SceneType.GuildTop);

    /// <summary>The player stays: the tab of the guild's screens is the lit one.</summary>
    public void KeepFooterButtonState() => LightTab(FooterButtonType.MyPage);

    /// <summary>
    /// The scene change waits in leave. While editing, it runs if the player agrees to discard her
    /// text; if she refuses, she stays and the footer's tab is set back.
    /// </summary>
    protected override void BeforeLeaving(Action leave)
    {
        if (guildTacticsDescriptionParts.IsEdit) Ask(CommonMessageConfig.AskToDiscard, leave, KeepFooterButtonState);
        else leave();
    }

    protected override IEnumerator Begin() => WithOwnGuild(ViewSetting);

    void ShowPlan(string plan)
    {
        guildTacticsDescriptionParts.SetGuildTacticsDescriptionPanelText(plan);
        guildTacticsDescriptionParts.ChangeTacticsSettingView(false);
    }
}
