/*
 * Keeps the values that the guild's management page and its popups give to a button, and hands
 * them to the event handler when the button is executed. SetData fills a button's fields, and
 * Execute reads them at that moment. SetData therefore has to run before the first tap and again
 * after each change, or the earlier values are sent.
 */
using Duzoru.EventHandler.Guild;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

public sealed class GuildManagementTabButton : BaseButton<IGuildManagementTabChangeEventHandler>
{
    int tabId;

    public void SetData(int tabId) => this.tabId = tabId;
    public override void Execute(IGuildManagementTabChangeEventHandler controller) => controller.OnTabChange(tabId);
}

public sealed class GuildRoleSettingButton : BaseButton<IGuildRoleSettingEventHandler>
{
    int guildRoleMstId;

    public void SetData(int guildRoleMstId) => this.guildRoleMstId = guildRoleMstId;
    public override void Execute(IGuildRoleSettingEventHandler controller) => controller.OnClickGuildRoleSetting(guildRoleMstId);
}

/// <summary>Hands its popup to the scene too, which closes it once the server has agreed.</summary>
public sealed class GuildBaseSettingButton : BaseButton<IGuildBaseSettingEventHandler>
{
    string guildName = "", guildDescription = "";
    int[] gvgTimeTypeArray = [];

    /// <summary>
    /// The array is kept by reference, not copied, so a caller that later changes its entries also
    /// changes what a tap sends.
    /// </summary>
    public void SetData(string name, string description, int[] slots) =>
        (guildName, guildDescription, gvgTimeTypeArray) = (name, description, slots);

    /// <summary>
    /// The popup is looked up when the button is executed, so SetData needs no reference to it.
    /// </summary>
    public override void Execute(IGuildBaseSettingEventHandler controller) =>
        controller.OnClickGuildBaseSetting(guildName, guildDescription, gvgTimeTypeArray, Node.FindUp<PopupView>());
}

public sealed class GuildNotificationSettingButton : BaseButton<IGuildNotificationSettingEventHandler>
{
    string gvgPushCallComment = "";

    public void SetData(string gvgPushCallComment) => this.gvgPushCallComment = gvgPushCallComment;

    public override void Execute(IGuildNotificationSettingEventHandler controller) =>
        controller.OnClickGuildNotification(gvgPushCallComment, Node.FindUp<PopupView>());
}
