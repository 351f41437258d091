/*
 * Gives views empty handlers for the results of InGameChat, so that each overrides only what it
 * needs. InGameChat calls Load when a listener is added, then calls the handlers of those still
 * alive.
 */
using Engine;
using HarkinGameLib.KeywordFilter;

namespace Zephan.Chat;

/// <summary>A view that a chat tells of its results.</summary>
public abstract class BaseListener : Component
{
    InGameChat? chatInstance;

    public void Load(InGameChat chat) => chatInstance = chat;
    [Spare] public InGameChat? GetChat() => chatInstance;
}

public abstract class BaseMessageListener : BaseListener
{
    /// <summary>
    /// This is the room's own list, which InGameChat goes on filling: copy it to keep a state.
    /// </summary>
    public virtual void OnGetMessageList(int roomId, List<Message> messageList) { }
    public virtual void OnReportMessage(bool result) { }
    public virtual void OnMessageFilterResult(Result result) { }
}

public abstract class BaseRoomListener : BaseListener
{
    public virtual void OnGetRoomList(List<ChatRoom> roomList) { }
    public virtual void OnGetRoomInfo(ChatRoom? room) { }
    public virtual void OnCreateRoom(ChatRoom? room) { }
    public virtual void OnRemoveRoom(ChatRoom? room) { }
    public virtual void OnJoinRoom(ChatRoom? room) { }
    public virtual void OnLeaveRoom(ChatRoom? room) { }
    public virtual void OnEnterRoom(ChatRoom? room) { }
    /// <summary>
    /// Null when there was no joined room to leave.
    /// </summary>
    public virtual void OnExitRoom(ChatRoom? room) { }
    public virtual void OnGetRoomMemberList(int roomId, List<ChatUserInfo> memberList) { }
}
