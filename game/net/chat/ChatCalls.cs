/*
 * Gives each call a request class for its arguments and a response class for its answer, plain
 * data without behaviour. Answers that carry a single room share IRoomRes, so the same code can
 * read the room out of each of them. Rooms, lists and texts are nullable, so a reader has to allow
 * for an answer without them.
 */
namespace Zephan.Chat;

// What the ten calls about chat rooms send and receive.

public class GetRoomListReq;
public class GetRoomListRes { public ChatRoom[]? rooms { get; set; } }

public class GetRoomInfoReq { public int roomId { get; set; } }
public class GetRoomInfoRes : IRoomRes { public ChatRoom? room { get; set; } }

public class CreateRoomReq { public int roomType { get; set; } public string? roomName { get; set; } }
public class CreateRoomRes : IRoomRes { public ChatRoom? room { get; set; } }

public class RemoveRoomReq { public int roomId { get; set; } }
public class RemoveRoomRes : IRoomRes { public ChatRoom? room { get; set; } }

public class JoinRoomReq { public int roomId { get; set; } }
public class JoinRoomRes : IRoomRes { public ChatRoom? room { get; set; } }

/// <summary>User 0 stands for whoever asks.</summary>
public class LeaveRoomReq { public int roomId { get; set; } public int userId { get; set; } }
public class LeaveRoomRes : IRoomRes { public ChatRoom? room { get; set; } }

public class GetRoomMemberListReq { public int roomId { get; set; } }
public class GetRoomMemberListRes { public ChatUserInfo[]? members { get; set; } }

/// <summary>
/// InGameChat.GetMessageList passes the highest message id it holds for the room as lastMessageId,
/// or 0 when it holds none: with 40 and 42 in hand it asks with 42.
/// </summary>
public class GetMessageListReq { public int roomId { get; set; } public int lastMessageId { get; set; } }
public class GetMessageListRes { public Message[]? messages { get; set; } }

public class SendTextMessageReq { public int roomId { get; set; } public string? data { get; set; } public int messageType { get; set; } }
public class SendTextMessageRes { public Message[]? messages { get; set; } }

public class ReportMessageReq { public int roomId { get; set; } public int messageId { get; set; } public string? comment { get; set; } }
public class ReportMessageRes { public int result { get; set; } }

public interface IRoomRes
{
    ChatRoom? room { get; }
}
