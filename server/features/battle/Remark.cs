using Duzoru.Data.Mst;
using Server.Chat;

namespace Server.Battles;

/// What a fellow writes into a battle's chat, a moment after she had reason to. Without an occasion it is a stamp.
sealed record Remark(int RoomId, int FellowId, string? Occasion) : Appointment
{
    const int FreeText = 0, Stamp = 2;

    public override void Keep(Call call)
    {
        var room = call.World.Shared<ChatRooms>().Find(RoomId);
        var coach = call.Coach(FellowId);
        var stamps = call.Master.Rows<ChatStampMstRecord>();
        var text = Occasion != null
            ? coach.Fellow!.Line(call, Occasion, call.Now.Ticks)
            : stamps[(int)(call.Luck("stamp", FellowId, call.Now.Ticks) * stamps.Count)].replaceMessage!;
        room.Post(call, coach.User, text, Occasion != null ? FreeText : Stamp, (int)Verdict.Good);
    }
}
