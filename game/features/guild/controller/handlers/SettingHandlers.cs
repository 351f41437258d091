/*
 * Hands what was typed or chosen in the guild's settings from the views to the controller that
 * checks and sends it.
 */
using Duzoru.View.Common;

namespace Duzoru.EventHandler.Guild;

public interface IGuildBaseSettingEventHandler
{
    /// <summary>
    /// The popup comes along so that the controller can close it after a success; a refused text
    /// leaves it open.
    /// </summary>
    void OnClickGuildBaseSetting(string guildName, string guildDescription, int[] gvgTimeTypeArray, PopupView? baseSettingPopup);
}

public interface IGuildNotificationSettingEventHandler
{
    void OnClickGuildNotification(string gvgPushCallComment, PopupView? notificationPopup);
}

public interface IGuildRoleSettingEventHandler
{
    void OnClickGuildRoleSetting(int guildRoleMstId);
}

public interface IGuildManagementTabChangeEventHandler
{
    void OnTabChange(int tabId);
}

public interface IGuildPersonalSettingFixEventHandler
{
    void OnSetPersonalSetting();
}

public interface IGuildTacticsSettingEventHandler
{
    void OnClickGuildTacticsSetting(string tacticsDescription);
}

public interface IBattlePlanEditEventHandler
{
    void OnClickBattlePlanEdit();
}
