using Duzoru.View.Chat;
using Zephan.Chat;

namespace Server.Chat;

/// A fellow's answer to the player. Only a player's message gets one, so fellows never answer each other.
/// <param name="Occasion">Null for a stamp.</param>
sealed record Answer(int RoomId, int FellowId, string? Occasion) : Appointment
{
    /// The first whose word is in a message tells what it is.
    static readonly (string Occasion, string[] Words)[] Kinds =
    [
        ("chat.answer.thanks", ["ありがと", "さんきゅ", "感謝", "助かり", "助かった", "thank"]),
        ("chat.answer.parting", ["おやすみ", "おつかれ", "お疲れ", "またね", "また明日"]),
        ("chat.answer.greeting", ["おはよ", "こんにち", "こんばん", "よろしく", "はじめまして", "やっほ", "ただいま", "hello"]),
        ("chat.answer.question", ["?", "ですか", "ますか", "かな", "教えて", "おしえて"]),
    ];

    /// Two of those who are here answer, the keenest among them. With nobody here, the first to come does.
    public static void Provoke(Call call, ChatRoomRow room, Message message)
    {
        var now = call.Now.DateTime;
        var talkers = Saying.Talkers(call, room).OrderBy(fellow => call.Luck("chat.answers", fellow.Id, message.messageId)).ToList();
        var here = talkers.FindAll(fellow => fellow.IsOnline(call));
        var answering = here.OrderBy(fellow => fellow.Temper).Take(1).Union(here).Take(2);
        if (here.Count == 0) answering = talkers.OrderBy(fellow => fellow.NextOnline(call) ?? DateTime.MaxValue).Take(1);

        foreach (var fellow in answering)
        {
            if (fellow.NextOnline(call) is not { } there) continue;
            // who finds a heap of messages answers the last
            call.Cancel<Answer>(owed => owed.RoomId == room.RoomId && owed.FellowId == fellow.Id);
            var (least, most) = fellow.Temper == Temper.Eager ? (3, 8) : (20, 60);
            var typing = least + (int)(call.Luck("chat.typing", fellow.Id, message.messageId) * (most - least + 1));
            call.Appoint(there.AddSeconds(typing), new Answer(room.RoomId, fellow.Id, OccasionOf(message)));
        }
    }

    public override void Keep(Call call)
    {
        var chats = new Chats(call);
        var room = chats.Joined(RoomId);
        if (!room.People(call).Contains(FellowId) || room.Kind == ChatRoomType.Direct && chats.IsBlocked(FellowId)) return;
        new Saying(call.Now.DateTime, FellowId, Occasion).Post(call, room);
    }

    static string? OccasionOf(Message message)
    {
        if (message.messageType == (int)MessageType.Stamp) return null;
        var text = TypedText.Fold(message.data!);
        return Kinds.FirstOrDefault(kind => kind.Words.Any(word => text.Contains(word, StringComparison.Ordinal)))
            .Occasion ?? "chat.answer";
    }
}
