using Duzoru.Net.Socket.GvgBattle.Response;
using Server.Battles;

namespace Server.GuildBattle;

/// What comes through the battle's room on the relay. The answers are pushes.
static class RoomCalls
{
    /// Ticks come just after the whole second, so that a timer which is a little early doesn't miss one.
    const double Leeway = 0.03;

    [Answers("/json/gvg/join_room", Changes = true)]
    static void Join(Call call)
    {
        var arena = Arena.Of(call);
        arena.Enter();
        call.Welcome = new(new GvgBattleJoinRoomMeRes { userId = call.UserId }, null);
        var next = arena.Meeting.TimeOf(arena.Meeting.SecondAt(call.Now.DateTime) + 1);
        Ticker.Start(call, Tick, WorldTime.Read(next).AddSeconds(Leeway));
    }

    /// The player may always leave, also the room of a battle that is long over.
    [Answers("/json/gvg/leave_room", Changes = true)]
    static void Leave(Call call)
    {
        if (!IsLatest(call)) return;
        var left = new GvgBattleExitRoomMeRes { isSuccess = true, userId = call.UserId };
        Arena.Of(call).Take(Move.Leave).Push("exit_room", WireText.Write(left));
    }

    [Answers("/json/gvg/attack_player", Changes = true)]
    static void Attack(Call call) => Arena.Of(call).Take(Move.Attack);

    [Answers("/json/gvg/skill_exec_player", Changes = true)]
    static void UseCard(Call call) => Arena.Of(call).Take(Move.Card, call.Number("cardDataId"));

    [Answers("/json/gvg/recovery_player", Changes = true)]
    static void GetUp(Call call) => Arena.Of(call).Take(Move.GetUp);

    [Answers("/json/gvg/change_party_sequence", Changes = true)]
    static void Swap(Call call) => Arena.Of(call).Take(Move.Swap, call.Number("targetUserId"));

    [Answers("/json/gvg/art_prepare_player", Changes = true)]
    static void CallArt(Call call) => Arena.Of(call).Take(Move.Art, call.Number("artId"));

    [Answers("/json/gvg/attack_siege", Changes = true)]
    static void Strike(Call call) => Arena.Of(call).Take(Move.Strike);

    [Answers("/json/gvg/recovery_siege_player", Changes = true)]
    static void Raise(Call call) => Arena.Of(call).Take(Move.Raise);

    [Answers("/json/gvg/get_system_schedule_info", Changes = true)]
    static void Situation(Call call)
    {
        var arena = Arena.Of(call);
        arena.Push("system_schedule_info", PackedPush.Write(arena.View.Tick(played: [])));
    }

    [Hears(Deed.Chatted)]
    static void Answer(Call call, Announcement news) => ArenaTalk.Hear(call, news.Subject);

    static void Tick(Call call)
    {
        if (IsLatest(call)) Arena.Of(call);
        // the machine has slept, and the guild's next battle is on
        else Arena.TellEnd(call.Room!);
    }

    static bool IsLatest(Call call) =>
        call.Player.Get<LatestMeeting>().Meeting is { HasPlayer: true } latest && latest.RoomId == call.Room?.Id;
}
