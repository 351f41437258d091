/*
 * Picks at most one chat line per tick for the player's guild. The arena's tick calls Comment
 * after the battle has been played up to now, and Hear answers when something is written in the
 * battle's room. Both choose among Talkers and end in Say, which appoints a Remark.
 */
using Duzoru.Data.GvgBattle;
using Server.Battles;
using Server.Chat;

namespace Server.GuildBattle;

/// What the fellows of the player's guild write into the battle's chat while she is there to read it. The silent only read.
sealed class ArenaTalk(Call call, Meeting meeting, Referee referee)
{
    const int BetweenLines = 25, LastMinute = Meeting.Seconds - 60;
    static readonly TimeSpan Typing = TimeSpan.FromSeconds(2);

    List<Member> Talkers =>
        referee.Home.Members.FindAll(member => member is { IsPresent: true, Entrant.Temper: not (null or Temper.Silent) });

    /// The battle's room, for the player's list, while the doors are open.
    public static IEnumerable<ChatRoomRow> OpenRooms(Call call) =>
        call.Player.Get<LatestMeeting>().Meeting is { } meeting && meeting.IsOpenAt(call.Now.DateTime)
        && call.World.Shared<ChatRooms>().ById.TryGetValue(meeting.ChatRoomId, out var room) ? [room] : [];

    /// <summary>
    /// Only the present second is tested, so a greeting or a 25-second line whose second was
    /// skipped is not made up for. A greeting goes before an art, and an art before the regular
    /// line.
    /// </summary>
    public void Comment()
    {
        var (second, talkers) = (referee.Second, Talkers);
        if (referee.IsOver || talkers.Count == 0) return;
        if (talkers.Find(member => member.Arrives == second && member.Entrant.Temper == Temper.Eager) is { } newcomer)
            Say(newcomer, "gvg.greeting");
        else if (referee.Home.Art is { Caller.IsFellow: true } art && art.Starts - art.Row.leadTime == second && art.Announced == null
                 && referee.Mode == GvgBattleSiegeMode.Field)
            Say(art.Caller, "gvg.art");
        else if (second % BetweenLines == 0) Say(Somebody(talkers), Occasion());
    }

    /// <summary>
    /// The order of the arms decides. Outside a siege, 75 gives ahead or behind (a tie counts as
    /// ahead), 100 a cheer, 550 and 575 the finale.
    /// </summary>
    string Occasion() => referee.Mode switch
    {
        _ when !referee.HasBegun => "gvg.waiting",
        GvgBattleSiegeMode.Siege or GvgBattleSiegeMode.TransitionOffensive =>
            referee.Siege!.Attacker == referee.Home ? "gvg.siege" : "gvg.besieged",
        _ when referee.Second >= LastMinute => "gvg.finale",
        _ when referee.Second % (2 * BetweenLines) == 0 => "gvg.cheer",
        _ => referee.Home.Points >= referee.Away.Points ? "gvg.ahead" : "gvg.behind",
    };

    /// <summary>
    /// Needs a filled list and a luck below 1: 0.5 among four talkers gives index 2.
    /// </summary>
    Member Somebody(List<Member> talkers) => talkers[(int)(call.Luck("gvg talk", meeting.Id, referee.Second) * talkers.Count)];

    void Say(Member fellow, string occasion) => call.Appoint(Typing, new Remark(meeting.ChatRoomId, fellow.Id, occasion));

    void Answer()
    {
        if (Talkers is { Count: > 0 } talkers) Say(Somebody(talkers), "gvg.answer");
    }

    public static void Hear(Call call, int roomId)
    {
        if (call.Player.Get<LatestMeeting>().Meeting is not { } meeting || meeting.ChatRoomId != roomId) return;
        // Making the Arena plays the battle up to now and may tick, so Comment can speak before
        // this answer.
        if (meeting.IsOpenAt(call.Now.DateTime)) new ArenaTalk(call, meeting, new Arena(call, meeting).Referee).Answer();
    }
}
