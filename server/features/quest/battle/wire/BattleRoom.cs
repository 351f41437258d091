/*
 * Connects calls to the player's latest battle. Reads go through View and Info, which change
 * nothing, while Run lets a Referee act on the battle, then sends its news to the battle's relay
 * room in order and settles the battle if it has just ended. Of finds the battle for all of them
 * and refuses a call that belongs to another one.
 */
using Duzoru.Data.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Duzoru.View.Chat;
using Server.Battles;
using Server.Chat;
using Server.QuestResults;

namespace Server.QuestBattle;

/// The player's latest battle. It stays after its end, for the calls that are still on their way.
sealed class LatestBattle
{
    public int LastId { get; set; }
    public Battle? Battle { get; set; }

    public Battle? Open => Battle is { HasEnded: false } ? Battle : null;
}

/// Where the referee meets the world: every call and tick of a battle goes through `Run`, which tells the room and settles an end.
static class BattleRoom
{
    const int NoBattle = 13016;

    /// <summary>
    /// A call without a room is let through, since a battle can also be given up from home. One
    /// that comes from a room must match the battle's RoomId. An ended battle is still found here,
    /// unlike through Open.
    /// </summary>
    public static Battle Of(Call call)
    {
        var battle = call.Player.Get<LatestBattle>().Battle;
        Require.That(battle != null && (call.Room == null || call.Room.Id == battle.RoomId), "そのクエストは終わっています", NoBattle);
        return battle;
    }

    /// <summary>
    /// The view gets the battle's own clock, which leaves out the time it stood still, just as the
    /// referee does in Run.
    /// </summary>
    public static BattleView View(Call call) => new(Of(call), call.Master, Of(call).ClockAt(call.Now));

    public static object Info(Call call) => View(call).Info(Of(call).Party.SelectMany(singer => Phrases(call, singer)));

    /// <summary>
    /// If the rules refuse by throwing, nothing is told and nothing settled. The clock is read
    /// once, so everything the rules do in one run happens at the same moment.
    /// </summary>
    public static Battle Run(Call call, Action<Referee> rules)
    {
        var battle = Of(call);
        var referee = new Referee(battle, call.Master, battle.ClockAt(call.Now));
        rules(referee);
        foreach (var news in referee.News) Tell(call, battle, news);
        if (battle is not { HasEnded: true, IsSettled: false }) return battle;
        // Marked before settling, so that later calls on the ended battle return above and its
        // result is settled only once.
        battle.IsSettled = true;
        new Settlement(call, battle).Settle();
        return battle;
    }

    /// Somebody's words for each occasion: the player's as she has them in her options, a fellow's by her temper.
    static QuestBattleAutoWordRecord[] Phrases(Call call, Singer singer)
    {
        if (singer.Id == call.UserId) return [.. new Phrases(call).Automatic.Select(own => Phrase(own.autoWordType, own.message))];
        // A singer who is neither the player nor a known fellow has no phrases, and the client
        // simply gets none for her.
        if (Town.Of(call.Master).Fellow(singer.Id) is not { } fellow) return [];
        var moments = Enum.GetValues<AutoWordMessage>().Where(moment => moment != AutoWordMessage.None);
        return [.. moments.Select(moment => Phrase((int)moment, fellow.Line(call, $"quest.{moment}")))];

        QuestBattleAutoWordRecord Phrase(int moment, string? words) => new() { userId = singer.Id, autoWordType = moment, message = words };
    }

    static void Tell(Call call, Battle battle, object news)
    {
        var room = call.Server.Relay.Room(battle.RoomId);
        switch (news)
        {
            case QuestBattleSystemScheduleInfoRes schedule: Push("system_schedule_info", PackedPush.Write(schedule)); break;
            case QuestBattleUserActRes act: Push("user_act", PackedPush.Write(act)); break;
            case QuestBattlePrepareTeamBurstRes: Push("prepare_team_burst", WireText.Write(news)); break;
            case QuestBattleUserRetireRes: Push("user_retire", WireText.Write(news)); break;
            case QuestBattleQuestContinueRes: Push("continue", WireText.Write(news)); break;
            case QuestBattleSystemBattleOuttimeRes: Push("system_battle_outtime", WireText.Write(news)); break;
            case Cheer(var guest): BattleTalk.Cheer(call, battle, guest); break;
            // The guest is introduced first, because her greeting is only appointed for some
            // seconds later and needs her on the stage.
            case Arrival(var guest):
                room.Introduce(guest.Id, new { showEffect = true, member = BattleView.Joining(guest), autoWord = Phrases(call, guest) });
                BattleTalk.Greet(call, battle, guest);
                break;
        }

        void Push(string name, string payload) => room.Tell($"response:quest_{name}", "", payload);
    }
}
