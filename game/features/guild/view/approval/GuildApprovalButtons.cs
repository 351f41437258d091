/*
 * Connects the buttons of the invitation and join request screens with their event handlers. Each
 * button is first given its data through a setter, keeps it in fields, and passes it to its
 * handler when executed. The handlers do the actual work; the buttons neither check nor change
 * what they hold.
 */
using Duzoru.Data.Guild;
using Duzoru.EventHandler.Guild;
using Duzoru.View.Common;

namespace Duzoru.View.Guild;

/// <summary>The three tabs, in the order of <see cref="GuildJoinManagementMenuType"/>.</summary>
public sealed class SubMenuButtonGroupParts : GuildTabs
{
    /// <summary>
    /// Has to run before a tab is pressed, since a button without a number reports 0, which is
    /// None.
    /// </summary>
    public void SetTabId() => Number<GuildSubMenuButton>(static (button, id) => button.Set(id));
    public void OnSetSubMenuButton(int tabId) => Select(tabId);
}

public sealed class GuildSubMenuButton : BaseButton<IGuildSubMenuEventHandler>
{
    int tabId;

    public void Set(int tabId) => this.tabId = tabId;
    public override void Execute(IGuildSubMenuEventHandler controller) => controller.OnClickTab(tabId);
}

public sealed class GuildInvitationActionButton : BaseButton<IGuildInvitationActionEventHandler>
{
    int userId;
    string userName = "";
    GuildInvitationActionType actionType;
    /// <summary>
    /// The row the button belongs to, passed on with the click; it may be null.
    /// </summary>
    GuildJoinRequestUserParts? parts;

    /// <summary>
    /// Replaces all four values at once, so a reused button keeps nothing of the previous player.
    /// Until the first call it would report user 0 with the action None.
    /// </summary>
    public void SetData(int userId, string userName, GuildInvitationActionType actionType, GuildJoinRequestUserParts? parts)
    {
        this.userId = userId;
        this.userName = userName;
        this.actionType = actionType;
        this.parts = parts;
    }

    public override void Execute(IGuildInvitationActionEventHandler controller) =>
        controller.OnClickButton(userId, userName, actionType, parts);
}

/// <summary>Searches by conditions as long as it has no keyword.</summary>
public sealed class GuildInvitationUserSearchButton : SearchingButton<IGuildInvitationUserSearchEventHandler>
{
    string? keyword;
    int gvgJoinType;
    /// <summary>
    /// Keeps the caller's array and not a copy, so later changes to that array show up in the
    /// search.
    /// </summary>
    int[]? actionType;

    public void SetKeyword(string? keyword) => this.keyword = keyword;
    public void SetGvgJoinType(int gvgJoinType) => this.gvgJoinType = gvgJoinType;
    public void SetActionType(int[]? actionType) => this.actionType = actionType;

    /// <summary>
    /// Sends keyword and conditions together; a keyword does not clear the conditions held here.
    /// </summary>
    protected override void Search(IGuildInvitationUserSearchEventHandler controller) =>
        controller.OnClickGuildUserSearch(keyword, gvgJoinType, actionType);
}

/// <summary>
/// Carries no data, so the handler has to know itself what to reset.
/// </summary>
public sealed class GuildInvitationSearchResetButton : BaseButton<IGuildInvitationSearchResetEventHandler>
{
    public override void Execute(IGuildInvitationSearchResetEventHandler controller) => controller.OnClickReset();
}

public sealed class InvitationViewChangeButton : BaseButton<IGuildInvitationViewChangeEventHandler>
{
    GuildJoinRequestUserGroupParts? targetParts;

    /// <summary>
    /// The list calls this with itself as soon as it is created.
    /// </summary>
    public void SetData(GuildJoinRequestUserGroupParts targetParts) => this.targetParts = targetParts;

    public override void Execute(IGuildInvitationViewChangeEventHandler controller)
    {
        // A press before a list is set does nothing.
        if (targetParts != null) controller.OnClickViewChange(targetParts);
    }
}
