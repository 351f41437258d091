using Duzoru.Data.Chat;
using Duzoru.Net.Http.Chat;
using LumoCommon.Core.Local;
using Zephan.Chat;

namespace Duzoru.Controller.Chat;

/// <summary>How far the player has read. Marks are only appended, and the footer reads the same stored list.</summary>
sealed class SeenMarks
{
    readonly List<NewMessageList> openedMessageList = Kvs.Instance.GetDataSync<ChatNewMessageValue>()?.openedMessageList ?? [];

    /// <summary>By the message's id alone: the server counts them across all rooms.</summary>
    public bool IsUnread(NewMessageList newest) => openedMessageList.FindLast(mark => mark.lastMessageId == newest.lastMessageId) == null;

    public void Mark(ChatRoom room, int messageId)
    {
        if (openedMessageList.FindLast(mark => mark.roomId == room.roomId)?.lastMessageId == messageId) return;
        openedMessageList.Add(new() { roomId = room.roomId, roomType = room.roomType, lastMessageId = messageId });
        Kvs.Instance.SetData(new ChatNewMessageValue(openedMessageList));
    }
}
