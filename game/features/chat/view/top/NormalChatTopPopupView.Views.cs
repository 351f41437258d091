/*
 * Gives the controller its calls for filling the main area of the chat popup. Each opening method
 * first switches the area through ChangeMainView, which also covers it against touches for a
 * moment, and then fills the part that is now shown. The calls for messages, names and badges go
 * straight to their part and don't switch anything, so the right view must already be open.
 */
using Zephan.Chat;

namespace Duzoru.View.Chat;

/// <summary>What the main area can show: a room, a list of rooms, or a notice that there is none.</summary>
public sealed partial class NormalChatTopPopupView
{
    public void SetGuildRoom(ChatRoom? room, bool isPenalty)
    {
        if (room == null) ChangeMainView(MainViewType.GuildChatUnusable);
        else
        {
            OpenRoom(room.roomName, isPenalty, isGuild: true);
            // Needed because the footer buttons of a group or direct room opened earlier would
            // otherwise stay.
            chatRoomParts.DisableButtons();
        }
    }

    public void OpenGroupChat(string? name, bool isMaster, bool isPenalty)
    {
        OpenRoom(name, isPenalty, isGuild: false);
        // OpenRoom leaves the footer alone, so each kind of room must set its own afterwards.
        chatRoomParts.SetFooterGroupChat(isMaster);
    }

    public void OpenDirectChat(int roomId, string? name, bool isPenalty)
    {
        OpenRoom(name, isPenalty, isGuild: false);
        chatRoomParts.SetFooterDirectChat(roomId);
    }

    public void SetChatRoomMessageList(IEnumerable<Message> messages, int selfUserId) => chatRoomParts.SetMessageList(messages, selfUserId);
    public void ClearChatRoomMessageList() => chatRoomParts.ClearMessageList();
    public void SetChatRoomName(string? roomName) => chatRoomParts.SetChatRoomName(roomName);

    public void SetGroupRoomList(List<GroupChatTopPartsView.ItemData> list, int joinRoomNum, int maxChatJoinRoomNum, int createRoomNum,
        int maxChatCreateRoomNum, bool isPenalty)
    {
        ChangeMainView(list.Count == 0 ? MainViewType.GroupChatUnusable : MainViewType.GroupChatTop);
        // An empty list shows only the limits in the notice. The list view also gets how many
        // rooms are joined and created, to set against them.
        if (list.Count == 0) groupChatUnusableParts.SetView(maxChatJoinRoomNum, maxChatCreateRoomNum, isPenalty);
        else groupChatTopParts.SetView(list, joinRoomNum, maxChatJoinRoomNum, createRoomNum, maxChatCreateRoomNum, isPenalty: false);
    }

    /// <returns>Whether there is a list to show.</returns>
    public bool SetDirectRoomList(List<DirectChatTopPartsView.ItemData> list)
    {
        ChangeMainView(list.Count == 0 ? MainViewType.DirectChatUnusable : MainViewType.DirectChatTop);
        // With no rooms, the list view isn't touched and keeps its former rows until the next list
        // that has any.
        if (list.Count > 0) directChatTopParts.SetView(list);
        return list.Count > 0;
    }

    public void SetGroupRoomListLatestMessage(int roomId, string message) => groupChatTopParts.SetLatestMessage(roomId, message);
    public void SetGroupRoomListNewMessageBadge(int roomId) => groupChatTopParts.SetNewMessageBadge(roomId);

    /// <summary>
    /// The time comes as finished text, so the caller chooses its format.
    /// </summary>
    public void SetDirectRoomListLatestMessage(int roomId, string message, string createdTimeString) =>
        directChatTopParts.SetLatestMessage(roomId, message, createdTimeString);

    public void SetDirectRoomListNewMessageBadge(int roomId) => directChatTopParts.SetNewMessageBadge(roomId);
    public void DirectChatUpdateView() => directChatTopParts.DirectChatUpdateView();

    void OpenRoom(string? name, bool isPenalty, bool isGuild)
    {
        // Leaves the messages alone. The ids of the room before stay remembered until
        // ClearChatRoomMessageList, and without that call the new room's history would be added as
        // live messages.
        ChangeMainView(MainViewType.ChatRoom, isPenalty);
        chatRoomParts.SetChatRoomName(name);
        chatRoomParts.SetChatRoomScrollControllByIsGuild(isGuild);
    }
}
