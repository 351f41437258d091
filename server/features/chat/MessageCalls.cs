/*
 * Answers the calls that read, send and report chat messages, and decides who may enter a chat
 * room on the relay. Each looks its room up in the shared `ChatRooms` with the caller's id. Both
 * ways of sending meet in `Post`, which checks the length, has the room keep the message and tell
 * its listeners, and then announces the deed.
 */
using System.Globalization;
using Duzoru.Net.Common;
using Zephan.Chat;

namespace Server.Chat;

static class MessageCalls
{
    const string RelayPrefix = "chat_room_";

    sealed record History(int RoomId, int LastMessageId);
    sealed record Text(int RoomId, string? Data, int MessageType, int Status);
    sealed record Report(int RoomId, int MessageId, string? Comment);

    /// <summary>
    /// Ids only grow, so comparing them finds what is new to the client. Asking with 0 brings all
    /// that is kept, at most 200.
    /// </summary>
    [Answers("/api/chat/get_message_list")]
    static object Messages(Call call, History asked) => new
    {
        messages = Rooms(call).Find(asked.RoomId, call.UserId).Messages.Where(m => m.messageId > asked.LastMessageId),
    };

    [Answers("/api/chat/send_text_message", Changes = true)]
    static object Send(Call call, Text text) => new { messages = new[] { Post(call, text) } };

    /// <summary>
    /// The same as `Send` without an answer.
    /// </summary>
    [Answers("/json/chat/send_text_message", Changes = true)]
    static void SendThroughRelay(Call call, Text text) => Post(call, text);

    [Answers("/api/chat/report_message", Changes = true)]
    static object Complain(Call call, Report report)
    {
        var room = Rooms(call).Find(report.RoomId, call.UserId);
        var message = room.Messages.Find(m => m.messageId == report.MessageId);
        // Also the case for a message that has been pushed out by newer ones: a result of 0, not a
        // refusal.
        if (message == null) return new { result = 0 };
        // The key is message and user, as in "12 7". The space keeps it apart from "1 27", and
        // `Add` is false the second time.
        if (!room.Reports.Add(FormattableString.Invariant($"{message.messageId} {call.UserId}")))
        {
            throw new Refusal(NetErrorCode.CHAT_ALREADY_REPORT_MESSAGE, "このメッセージは通報済みです");
        }
        message.reportedCount++;
        return new { result = 1 };
    }

    /// Chat rooms are for their members; the other rooms of this address are open.
    [Answers("/json/lumo/join_room")]
    static void Enter(Call call)
    {
        if (!call.Room!.Id.StartsWith(RelayPrefix, StringComparison.Ordinal)) return;
        // What is no number leaves 0, which no room has, as ids start at 1.
        _ = int.TryParse(call.Room.Id.AsSpan(RelayPrefix.Length), CultureInfo.InvariantCulture, out var roomId);
        // Called for its refusal alone; the room isn't needed.
        Rooms(call).Find(roomId, call.UserId);
    }

    static Message Post(Call call, Text text)
    {
        // Null and empty text are refused like text over 100. `Length` counts UTF-16 units, so
        // many emoji count as two.
        if (text.Data is not { Length: > 0 } data || data.Length > ChatRooms.Limits.maxFreeMessageLength)
        {
            throw new Refusal(NetErrorCode.NOT_CHAT_MESSAGE_LENGTH, "メッセージの長さを確認してください");
        }
        var room = Rooms(call).Find(text.RoomId, call.UserId);
        var message = room.Post(call, call.User, data, text.MessageType, text.Status);
        call.Announce(Deed.Chatted, room.RoomId);
        return message;
    }

    static ChatRooms Rooms(Call call) => call.World.Shared<ChatRooms>();
}
