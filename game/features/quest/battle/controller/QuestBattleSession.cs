using Duzoru.Config.Battle;
using Duzoru.Controller.QuestBattle.QuestBattleFsm;
using Duzoru.Net.Socket.QuestBattle;
using Engine;

namespace Duzoru.Controller.QuestBattle;

/// <summary>
/// What the states of one battle share. It belongs to the scene's controller, so a reloaded battle begins with a new one.
/// </summary>
public sealed class QuestBattleSession
{
    public QuestBattleSocketClient? Socket { get; set; }
    public QuestBattleReflectorRoom? Room { get; set; }

    /// <summary>The room has been joined for the first time.</summary>
    public bool IsReadySocket { get; set; }

    /// <summary>What is sent now will arrive, as far as can be told from here.</summary>
    public bool IsInRoom => Room is { HasJoinedRoom: true } && Room.Connection.IsOpen();

    /// <summary>The states that hear the pushes.</summary>
    public List<QuestBattleFsmBase> Listeners { get; } = [];

    /// <summary>The wave on the stage. The snapshot may name the next one already.</summary>
    public int CurrentWaveMstId { get; set; }

    /// <summary>Seconds for which the buttons rest after an act.</summary>
    public float DefaultActionDelay { get; set; } = BattleConfig.DefaultActionDelayTime;

    public bool IsWaitingQuestContinue { get; set; }
    public bool IsTeamBurstExecute { get; set; }

    /// <summary>The player came in during the others' burst, and waits behind a cover until it is over.</summary>
    public bool IsQuestStartTeamBurstPlaying { get; set; }

    /// <summary>The coaches are being fetched anew.</summary>
    public bool IsInReInit { get; set; }

    // who has joined the room, and who of them has been greeted on the stage
    public List<int> JoinNewMemberList { get; } = [];
    public List<int> ExecuteJoinInWaveMemberList { get; } = [];

    public Routine? TimerUpdateRoutine { get; set; }
    public Routine? SendWaveStartRoutine { get; set; }
    public Routine? ReloadCardsRoutine { get; set; }

    /// <summary>Lets go of the line and of all who heard it.</summary>
    public void Reset()
    {
        Socket = null;
        Room = null;
        TimerUpdateRoutine = null;
        (CurrentWaveMstId, IsQuestStartTeamBurstPlaying) = (0, false);
        Listeners.Clear();
        JoinNewMemberList.Clear();
        ExecuteJoinInWaveMemberList.Clear();
    }
}
