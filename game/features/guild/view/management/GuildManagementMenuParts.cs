using Duzoru.Data.Guild;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>The four tabs of the management, in the order of <see cref="GuildManagementMenu"/>.</summary>
public sealed class GuildManagementMenuParts : GuildTabs
{
    const int Basics = 1, Recruiting = 2, Roles = 3, BattleCall = 4;

    public Node RoleSettingView => views[Roles - 1];

    public void SetButtonData() => Number<GuildManagementTabButton>(static (button, id) => button.SetData(id));
    public void GuildManagementMenuSetting(GuildManagementMenu menu) => Select((int)menu);

    public void SetBaseSettingEnableButton(bool isView) => EnableButton(Basics).Active = isView;
    public void SetBaseSettingDisableButton(bool isView) => DisableButton(Basics).Active = isView;
    public void SetSubscriptionSettingEnableButton(bool isView) => EnableButton(Recruiting).Active = isView;
    public void SetSubscriptionSettingDisableButton(bool isView) => DisableButton(Recruiting).Active = isView;
    public void SetRoleSettingEnablButton(bool isView) => EnableButton(Roles).Active = isView;
    public void SetRoleSettingDisableButton(bool isView) => DisableButton(Roles).Active = isView;
    public void SetNotificationSettingEnablButton(bool isView) => EnableButton(BattleCall).Active = isView;
    public void SetNotificationSettingDisableButton(bool isView) => DisableButton(BattleCall).Active = isView;
}
