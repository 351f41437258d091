using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.Controller.Guild;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>Asks for a coach's id.</summary>
public sealed class UserNameSerchPopupParts : OneFieldSearchPopup
{
    protected override int Longest => 10;

    /// <summary>Digits may come from a Japanese input method, in full width. To the server, 0 would mean everybody.</summary>
    protected override bool Take(string word)
    {
        var digits = string.Concat(word.Select(TextInput.PlainDigit));
        searchButton.Get<GuildInvitationUserSearchButton>()!.SetKeyword(digits);
        return InvitationApprovalManagementController.IdIn(digits) > 0;
    }
}

/// <summary>Asks how often a coach should want to fight, and what she should be good at.</summary>
public sealed class UserConditionsSerchPopupParts : PopupView
{
    [Authored] GuildInvitationUserSearchButton guildInvitationUserSearchButton = null!;
    [Authored] ChoiceChips participation = null!, actions = null!;
    [Authored] Node notSpecifiedOnButton = null!, notSpecifiedOffButton = null!;

    public void ResetView()
    {
        participation.Chosen = [0];
        OnClickActionTypeResetButton();
    }

    public void OnClickActionTypeResetButton()
    {
        actions.Chosen = [];
        OnValueChangeActionTypeToggle(false);
    }

    /// <param name="isCheck">One was switched on.</param>
    public void OnValueChangeActionTypeToggle(bool isCheck)
    {
        var isNotSpecified = !isCheck && actions.Chosen is [];
        notSpecifiedOnButton.Active = isNotSpecified;
        notSpecifiedOffButton.Active = !isNotSpecified;
        guildInvitationUserSearchButton.SetActionType(GuildMasks.ActionNumbers(actions.Chosen));
    }

    public void OnValueChangeGvgJoinType()
    {
        if (participation.Chosen is [var first, ..]) guildInvitationUserSearchButton.SetGvgJoinType(first);
    }

    protected override void OnStarted()
    {
        participation.Show(LoadedConfig.InvitationGvgJoinType, []);
        actions.Show(LoadedConfig.InvitationActionType.Skip(1), []);
        participation.Changed += OnValueChangeGvgJoinType;
        foreach (var toggle in actions.Toggles) toggle.OnChange.Add(OnValueChangeActionTypeToggle);
        ResetView();
    }
}
