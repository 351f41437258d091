/*
 * Answers the calls that list, send and report chat messages, and those that come when a player
 * enters or leaves a relay room. The handlers that touch a chat first get its room from
 * Chats.Joined. Both ways of sending go through Post, which has Judge check the text, stores the
 * message with its verdict, and then may provoke the fellows' answers. A report on a message of
 * doubtful verdict appoints a TakeDown, which blanks that message a minute later.
 */
using System.Globalization;
using Duzoru.Data.Mst;
using Duzoru.View.Chat;
using Zephan.Chat;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Chat;

/// Reading, writing and reporting.
static class MessageCalls
{
    /// <summary>
    /// Complain's refusal spells out 4 and 100 in its text, so it must be reworded if these limits
    /// change.
    /// </summary>
    const int ShortestReason = ReportMessagePopup.ReportCharacterMin, LongestReason = ReportMessagePopup.ReportCharacterLimit;

    sealed record History(int RoomId, int LastMessageId);
    sealed record Text(int RoomId, string? Data, int MessageType);
    sealed record Report(int RoomId, int MessageId, string? Comment);

    /// <summary>
    /// With a last id of 40 and messages 39, 40 and 41 in the room, only 41 comes back, so a
    /// polling client gets just what is new to it.
    /// </summary>
    [Answers("/api/chat/get_message_list")]
    static object Messages(Call call, History asked) =>
        new { messages = new Chats(call).Joined(asked.RoomId).Messages.FindAll(message => message.messageId > asked.LastMessageId) };

    [Answers("/api/chat/send_text_message", Changes = true)]
    static object Send(Call call, Text text) => new { messages = new[] { Post(call, text) } };

    [Answers("/json/chat/send_text_message", Changes = true)]
    static void SendThroughRelay(Call call, Text text) => Post(call, text);

    [Answers("/api/chat/report_message", Changes = true)]
    static object Complain(Call call, Report report)
    {
        var room = new Chats(call).Joined(report.RoomId);
        // A message that was taken down keeps its place in the list, so its status has to be
        // checked for it to count as gone.
        var message = room.Messages.Find(message => message.messageId == report.MessageId && message.status != (int)Verdict.Forbidden)
            .OrRefuse("そのメッセージはもうありません");
        Require.That(message.userId != call.UserId, "自分のメッセージは通報できません");
        // a reason may well quote the words that it complains of
        var fault = call.FaultOf(report.Comment, LongestReason, ShortestReason, mayBreakLines: true);
        // Forbidden words pass; every other fault, a blank reason included, gets the same refusal
        // about length.
        Require.That(fault is TextFault.None or TextFault.Forbidden,
            "通報理由は4文字以上、100文字以内で記入してください", NOT_SET_BBS_AND_CHAT_REPORT_REASON_LENGTH);
        // Add returns false when this player has already reported this message, for example under
        // the key "57 1001". It comes after the other checks, so a refused report doesn't use up
        // the player's one try.
        Require.That(room.Reports.Add(FormattableString.Invariant($"{message.messageId} {call.UserId}")), "このメッセージは通報済みです",
            CHAT_ALREADY_REPORT_MESSAGE);
        message.reportedCount++;
        // Reports on messages of any other verdict are only counted.
        if (message.status == (int)Verdict.Doubtful) call.Appoint(TimeSpan.FromMinutes(1), new TakeDown(room.RoomId, message.messageId));
        return new { result = 1 };
    }

    [Answers("/json/lumo/join_room")]
    static void Enter(Call call)
    {
        var name = call.Room!.Id;
        Require.That(name.StartsWith(ChatRoomRow.RelayPrefix, StringComparison.Ordinal));
        // If the rest of the name is no number, roomId becomes 0 and Joined is asked for room 0.
        _ = int.TryParse(name.AsSpan(ChatRoomRow.RelayPrefix.Length), CultureInfo.InvariantCulture, out var roomId);
        // The room itself isn't needed; the lookup must succeed before the welcome is set.
        new Chats(call).Joined(roomId);
        call.Welcome = new();
    }

    /// There is nothing to settle when the player leaves the room of a chat or of a quest.
    [Answers("/json/lumo/leave_room")]
    [Answers("/json/quest_battle/leave_room")]
    static void Leave() { }

    /// <summary>
    /// All refusals come before room.Post, so a refused message leaves nothing in the room.
    /// </summary>
    static Message Post(Call call, Text text)
    {
        var (chats, type) = (new Chats(call), Require.Known((MessageType)text.MessageType));
        var room = chats.Joined(text.RoomId);
        Require.That(!call.IsPenalised, Chats.Barred, CHAT_SEND_TEXT_MESSAGE_PENALTY_FAILED);
        if (room.Kind == ChatRoomType.Direct) chats.RequireUnblocked(room.PartnerOf(call.UserId));
        var verdict = Judge(call, text.Data, type);
        var message = room.Post(call, call.User, text.Data!, (int)type, (int)verdict);
        if (!room.IsOfABattle) Answer.Provoke(call, room, message);
        call.Announce(Deed.Chatted, room.RoomId);
        return message;
    }

    /// <summary>
    /// A stamp must match a stamp row's replaceMessage exactly and skips the checks of length and
    /// words. Since it is always Good, reporting it never appoints a TakeDown. Typed text without a
    /// fault gets its verdict from call.Judge, and Post stores that verdict with it.
    /// </summary>
    static Verdict Judge(Call call, string? text, MessageType type)
    {
        if (type == MessageType.Stamp)
        {
            Require.That(call.Master.Rows<ChatStampMstRecord>().Any(stamp => stamp.replaceMessage == text), "スタンプが見つかりません");
            return Verdict.Good;
        }
        return call.FaultOf(text, ChatRooms.Limits.maxFreeMessageLength) switch
        {
            TextFault.None => call.Judge(text!),
            TextFault.Forbidden => throw new Refusal(CHAT_NGWORD, TypedText.Unfit),
            TextFault.TooLong => throw new Refusal(CHAT_OVER_WORDS, "メッセージが長すぎます"),
            TextFault.Blank => throw new Refusal(CHAT_NOT_TEXT, "空白だけのメッセージは送れません"),
            _ => throw new Refusal(CHAT_NOT_TEXT, "1行のメッセージを入力してください"),
        };
    }
}

/// A doubtful message that was reported. Its text is gone for good.
sealed record TakeDown(int RoomId, int MessageId) : Appointment
{
    /// <summary>
    /// The message is emptied rather than removed. The Forbidden status is what makes Complain
    /// treat it as gone.
    /// </summary>
    public override void Keep(Call call)
    {
        var message = call.World.Shared<ChatRooms>().Find(RoomId).Messages.Find(message => message.messageId == MessageId).OrRefuse();
        (message.status, message.data) = ((int)Verdict.Forbidden, "");
    }
}
