using Duzoru.Net.Socket.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using Server.Battles;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.GuildBattle;

/// The latest battle of the player's guild. It stays after its end, for a client that is still in its room.
sealed class LatestMeeting
{
    public Meeting? Meeting { get; set; }
}

/// How much of the latest battle the player's client has been told.
sealed class Heard
{
    /// If the player's line is lost or her game is ended, this is also when she left.
    public int Second { get; set; } = Member.LongAgo;
    public int Acts { get; set; }
}

/// Where the referee meets the world. Whoever makes one brings the battle up to now, and the room with it.
sealed class Arena
{
    readonly Call call;
    readonly Heard heard;
    readonly Room room;

    public Arena(Call call, Meeting meeting)
    {
        this.call = call;
        Meeting = meeting;
        heard = call.Player.Get<Heard>();
        room = call.Server.Relay.Room(meeting.RoomId);
        Referee = (meeting.Referee ??= new(meeting, call.Master)).PlayUntil(heard.Second);
        if (Referee.Player is { IsPresent: true } && !room.Members.Any()) Referee.Take(Move.Leave);
        var now = meeting.SecondAt(call.Now.DateTime);
        Referee.PlayUntil(now);
        DrawConsequences();
        if (room.Members.Any() && now > heard.Second) Tick(now);
    }

    public Meeting Meeting { get; }
    public Referee Referee { get; }
    public ArenaView View => new(Meeting, Referee, call.Master);

    /// The caller's; through the relay, only that of the room which the call is about.
    public static Arena Of(Call call)
    {
        var meeting = call.Player.Get<LatestMeeting>().Meeting;
        Require.That(meeting is { HasPlayer: true } && (call.Room == null || call.Room.Id == meeting.RoomId),
            "参加できるギルドバトルがありません", NO_GUILD_BATTLE);
        return new(call, meeting);
    }

    /// What the player does is pushed at once, before any tick shows its result.
    public Arena Take(Move move, int subject = 0, Kit? kit = null)
    {
        var known = Referee.History.Count;
        Referee.Take(move, subject, kit);
        DrawConsequences();
        if (Referee.History.Count > known) TellActs();
        return this;
    }

    /// The player's client gets all of the battle as it stands.
    public void MarkAsKnown() => heard.Acts = Referee.History.Count;

    /// The player's first tick is that of the next second.
    public void Enter()
    {
        Take(Move.Enter);
        heard.Second = Math.Max(heard.Second, Math.Min(Referee.Second, Meeting.Seconds - 1));
    }

    public void Push(string name, string payload) => room.Tell($"response:gvg_{name}", "", payload);

    void DrawConsequences()
    {
        if (!Meeting.IsAnnounced && Referee.Player is { HasActed: true })
        {
            Meeting.IsAnnounced = true;
            call.Announce(Deed.GuildBattleFought);
        }
        if (Meeting.IsSettled || !Referee.IsOver) return;
        Meeting.IsSettled = true;
        new Booking(call.At(Meeting.Fixture.End), Meeting, Report.Of(Meeting, Referee)).Book();
    }

    /// Only the present is pushed, however many seconds have passed.
    void Tick(int now)
    {
        if (heard.Second < Meeting.Seconds)
        {
            foreach (var fellow in Referee.Members.Where(member => member.Arrives == now))
                room.Introduce(fellow.Id, new GvgBattleJoinRoomMemberRes { userId = fellow.Id, showEffect = true });
            var played = TellActs();
            Push("system_schedule_info", PackedPush.Write(View.Tick(played)));
            new ArenaTalk(call, Meeting, Referee).Comment();
        }
        if (Referee.IsOver) TellEnd(room);
        heard.Second = now;
    }

    /// Every second: a client that is loading or in a drama doesn't listen.
    public static void TellEnd(Room room) => room.Tell("response:gvg_system_battle_outtime", "",
        WireText.Write(new { status = (int)GvgBattleSystemBattleOuttimeStatus.Close }));

    /// Pushes what travels alone, and returns what belongs into the tick. Swaps are told however old they are: no tick mends the rows.
    List<Act> TellActs()
    {
        List<Act> forTheTick = [];
        foreach (var act in Referee.History.Skip(heard.Acts))
        {
            if (act.Kind == ActKind.Swap) Push("sequence_change", WireText.Write(ArenaView.Swap(act)));
            else if (act.Second != Referee.Second) continue;
            else if (act.Kind == ActKind.ArtCall) Push("art_prepare", PackedPush.Write(View.ArtCall(act)));
            else if (act.IsByHand) Push("user_act", PackedPush.Write(View.Acts([act])));
            else forTheTick.Add(act);
        }
        MarkAsKnown();
        return forTheTick;
    }
}
