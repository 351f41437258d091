using Duzoru.Model.Help;
using Duzoru.View.Help;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>The form of the personal settings: a block for the rear guard above one for invitations.</summary>
public sealed partial class PersonalSetting : Component
{
    [Authored] HelpItem backSettingHelp = null!, invitationSettingHelp = null!;
    [Authored] Node backSettingObject = null!;
    [Authored] Text titleText = null!;

    [Authored] public ChoiceChips Slots { get; private set; } = null!;
    [Authored] public ChoiceChips Actions { get; private set; } = null!;
    [Authored] public DropDown GuildRankDropdown { get; set; } = null!;
    [Authored] public DropDown GvgJoinTypeDropdown { get; set; } = null!;

    // the two looks of the two switches
    [Authored] public Node InviteYesDisableButton { get; set; } = null!;
    [Authored] public Node InviteNoDisableButton { get; set; } = null!;
    [Authored] public Node FrontRowChangeButton { get; set; } = null!;
    [Authored] public Node FrontRowNoChangeButton { get; set; } = null!;

    public bool IsInvitation
    {
        get => InviteNoDisableButton.Active;
        set => (InviteNoDisableButton.Active, InviteYesDisableButton.Active) = (value, !value);
    }

    public bool IsRowChange
    {
        get => FrontRowChangeButton.Active;
        set => (FrontRowChangeButton.Active, FrontRowNoChangeButton.Active) = (value, !value);
    }

    public void AllToggleOff()
    {
        Slots.Show([], []);
        Actions.Show([], []);
    }

    /// <summary>The hidden slots keep what they were loaded with, and the other block moves up.</summary>
    public void SettingIndependentGuild() => (titleText.Content, backSettingObject.Active) = ("勧誘設定", false);

    public void SettingBackHelpInit(HelpMstModel mst) => backSettingHelp.Init(mst);
    public void SettingInvitationHelpInit(HelpMstModel mst) => invitationSettingHelp.Init(mst);
    public void OnClickInvitationButton() => IsInvitation = !IsInvitation;
    public void OnClickRowChangeButton() => IsRowChange = !IsRowChange;
}
