/*
 * Shows a chosen coach or a free place, and passes presses about who may join to the scene's
 * handlers. Each panel is switched between its two states by SetBlankStatus and SetAliveStatus.
 * The buttons find their panel or popup by walking up from their own node and hand it over with
 * their authored type.
 */
using Duzoru.EventHandler.QuestMenu;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.View.QuestMenu;

/// <summary>One of the four places for a chosen coach.</summary>
public sealed class QuestMenuCoachInfoPanelParts : Component
{
    [Authored] Node joinPanelParts = null!;
    [Authored] Node optOutPanelParts = null!;
    [Authored] Image joinRoleIconImage = null!;
    [Authored] Text joinNameText = null!;
    [Authored] Text fightPowerNumText = null!;

    public void SetBlankStatus()
    {
        // Exactly one of the two nodes is active in either state. The name and role icon keep
        // their old values here, and SetAliveStatus writes both again.
        joinPanelParts.Active = false;
        optOutPanelParts.Active = true;
        fightPowerNumText.Content = "";
    }

    public void SetAliveStatus(string? name, Sprite? roleIcon, int power)
    {
        joinPanelParts.Active = true;
        optOutPanelParts.Active = false;
        fightPowerNumText.Content = power.Grouped();
        joinRoleIconImage.Sprite = roleIcon;
        joinNameText.SetLine(name);
    }
}

public sealed class QuestMenuJoinStruggleStatusButton : BaseButton<IQuestMenuJoinStruggleSettingButtonEventHandler>
{
    /// <summary>
    /// Null goes along as the second argument, as the button has nothing to add to the panel.
    /// </summary>
    public override void Execute(IQuestMenuJoinStruggleSettingButtonEventHandler controller) =>
        controller.OnJoinStruggleStatusButton(Node.FindUp<QuestMenuJoinStruggleStatusPanel>()!, null);
}

public sealed class QuestMenuJoinStruggleRestrictionTypeButton : BaseButton<IQuestMenuJoinStruggleSettingPopupViewEventHandler>
{
    /// <summary>
    /// Authored on each button, so this one class serves every restriction. The button must sit
    /// below the setting popup.
    /// </summary>
    [Authored] JoinCoachRestrictionType buttonType;

    public override void Execute(IQuestMenuJoinStruggleSettingPopupViewEventHandler controller) =>
        controller.OnSelectRestrictionTypeButton(Node.FindUp<QuestMenuJoinStruggleSettingPopupView>()!, buttonType);
}

public sealed class QuestMenuJoinStrugglePopupViewButton : BaseButton<IQuestMenuJoinStruggleSettingPopupViewEventHandler>
{
    /// <summary>
    /// Tells the handler which of the popup's buttons was pressed; the handler decides what
    /// follows.
    /// </summary>
    [Authored] QuestMenuJoinStruggleSettingPopupView.ButtonType buttonType;

    public override void Execute(IQuestMenuJoinStruggleSettingPopupViewEventHandler controller) =>
        controller.OnSelectJoinStrugglePopupViewButton(Node.FindUp<QuestMenuJoinStruggleSettingPopupView>()!, buttonType);
}
