using Duzoru.Data.Mst;
using Duzoru.View.Chat;
using Zephan.Chat;

namespace Server.Chat;

/// One line of a fellow's. Its words are chosen when it is said.
/// <param name="Occasion">Of fellow_line.csv; null for a stamp.</param>
sealed record Saying(DateTime At, int FellowId, string? Occasion)
{
    /// No line comes twice within so many messages.
    const int Memory = 20;

    /// Where all that fits the occasion was said lately, the fellow sends a stamp instead.
    public Message Post(Call call, ChatRoomRow room)
    {
        var recent = room.Messages.TakeLast(Memory).Select(message => message.data!).ToArray();
        var lines = Occasion == null ? [] : call.Master.Lines(Occasion).Except(recent).ToArray();
        var (choice, type) = lines.Length > 0 ? (lines, MessageType.Message)
            : (call.Master.Rows<ChatStampMstRecord>().Select(stamp => stamp.replaceMessage!).Except(recent).ToArray(), MessageType.Stamp);
        var text = choice[(int)(call.Luck("chat.words", FellowId, At.Ticks) * choice.Length)];
        return room.Post(call, call.Coach(FellowId).User, text, (int)type, (int)Verdict.Good, At);
    }

    /// The fellows in a room who ever write anything.
    public static List<Fellow> Talkers(Call call, ChatRoomRow room) =>
        [.. room.People(call).Select(Town.Of(call.Master).Fellow).OfType<Fellow>().Where(Talks)];

    static bool Talks(Fellow fellow) => fellow.Temper != Temper.Silent && fellow.Row.AwayDays == 0;
}
