using Zephan.Reflector;

namespace Zephan.Chat;

/// <summary>A room that the player knows, with what has been heard of it.</summary>
public sealed class RoomDetail(ChatRoom roomData)
{
    /// <summary>There while the room is entered, or being entered.</summary>
    public ReflectorRoom? ReflectorRoom { get; set; }

    public ChatRoom RoomData { get; set; } = roomData;
    public List<ChatUserInfo> MemberList { get; set; } = [];
    public List<Message> MessageList { get; } = [];

    /// <summary>Takes messages in the order of their arrival. One that comes again is passed over.</summary>
    public bool Add(IEnumerable<Message> messages)
    {
        var count = MessageList.Count;
        foreach (var message in messages)
            if (MessageList.TrueForAll(known => known.messageId != message.messageId)) MessageList.Add(message);
        return MessageList.Count > count;
    }
}
