/*
 * Turns button presses in the chat into calls on a handler interface, which each class names as
 * its type argument. Execute passes on at most one value, which the scene or the owning view has
 * set beforehand. The buttons decide nothing themselves.
 */
using Duzoru.EventHandler.Chat;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Chat;

/// <summary>Leads from a room back to the list of its kind.</summary>
public sealed class ChatExitButtonView : BaseButton<IChatExitEventHandler>
{
    /// <summary>
    /// Set by the group and direct footers; the guild's room hides the exit button instead.
    /// </summary>
    ChatRoomType chatRoomType;

    public void SetChatRoomType(ChatRoomType type) => chatRoomType = type;
    public override void Execute(IChatExitEventHandler controller) => controller.OnExitChat(chatRoomType);
}

/// <summary>
/// One class serves renaming, adding members and listing them; only the authored popup name
/// differs.
/// </summary>
public sealed class ChatShowPopupButtonView : BaseButton<IChatShowPopupEventHandler>
{
    [Authored] string pagePopupName = "";

    public override void Execute(IChatShowPopupEventHandler controller) => controller.OnShowChatPopup(pagePopupName);
}

/// <summary>
/// Sends no room id, so the handler itself has to know which group is open.
/// </summary>
public sealed class ChatLeaveGroupButtonView : BaseButton<IChatLeaveGroupEventHandler>
{
    public override void Execute(IChatLeaveGroupEventHandler controller) => controller.OnLeaveGroupChat();
}

public sealed class ChatRemoveGroupButtonView : BaseButton<IChatRemoveGroupEventHandler>
{
    public override void Execute(IChatRemoveGroupEventHandler controller) => controller.OnRemoveGroupChat();
}

/// <summary>A button that is about one room.</summary>
public abstract class ChatRoomButton<T> : BaseButton<T> where T : class
{
    /// <summary>
    /// Stays 0 until SetRoomId is called, and is sent as it stands.
    /// </summary>
    protected int roomId;

    public void SetRoomId(int id) => roomId = id;
}

/// <summary>
/// Gets its id from SetFooterDirectChat whenever a direct room opens.
/// </summary>
public sealed class ChatRemoveDirectButtonView : ChatRoomButton<IChatRemoveDirectEventHandler>
{
    public override void Execute(IChatRemoveDirectEventHandler controller) => controller.OnRemoveDirectChat(roomId);
}

public sealed class ChatOpenGroupChatButtonView : ChatRoomButton<IChatOpenGroupChatEventHandler>
{
    public override void Execute(IChatOpenGroupChatEventHandler controller) => controller.OnOpenGroupChat(roomId);
}

public sealed class ChatOpenDirectChatButtonView : ChatRoomButton<IChatOpenDirectChatEventHandler>
{
    public override void Execute(IChatOpenDirectChatEventHandler controller) => controller.OnOpenDirectChat(roomId);
}
