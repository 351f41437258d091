using Duzoru.Config;
using Duzoru.Controller.Battle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Net.Socket.GvgBattle;
using Engine;
using Zephan;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>Names of states in GvgBattleController.xml. The battle itself goes by the links, which also reach the dramas.</summary>
public enum GvgBattleState { Initialize = 0, BeforeStart, ReadyStart, StartDrama, Battle, Recovery, Siege, Result, Finish }

/// <summary>A state of the guild battle: what it can reach, and whether it hears the server.</summary>
public abstract partial class GvgBattleFsmBase : BattleState
{
    /// <summary>Seconds.</summary>
    public const float defaultActionDelay = 3, gvgBattleFinishDelay = 2.5f, buttonActiveDelayTime = 2;

    /// <summary>With so little SP the quiz's button flashes.</summary>
    public const int recoverySpAlertValue = 20;

    /// <summary>No state waits longer for an animation to tell of its end.</summary>
    protected const float Patience = 10;

    public static GvgBattleController Controller => GvgBattleController.Instance!;

    /// <summary>False once the scene is being left: whatever answers after that finds neither stage nor HUD.</summary>
    public bool IsBattleOn => this.IsAlive() && Machine.Enabled;

    public GvgBattleFsmBase? CurrentBehaviour => IsBattleOn ? Machine.Current as GvgBattleFsmBase : null;

    internal static GvgBattleSession Session => Controller.Session;
    internal static GvgBattleUiManager Ui => GvgBattleUiManager.Instance!;
    internal static GvgBattlePlayManager Stage => GvgBattlePlayManager.Instance!;
    internal static GvgBattleMonitorContentsManager Monitor => GvgBattleMonitorContentsManager.Instance!;
    internal static UserActionTimer Timer => UserActionTimer.Instance!;

    protected static IGvgBattleSoundConfig soundConfig => GvgSounds.Config;
    protected static GvgBattleSocketClient socket => Session.Socket!;
    protected static GvgBattleReflectorRoom reflectorRoom => Session.Room!;

    public GvgBattleFsmBase? GetState(GvgBattleState state) => Machine.Find(state.ToString()) as GvgBattleFsmBase;

    public void TransitionDirect(GvgBattleState state) => Transition(GetState(state));

    public override void OnStateEnd() => TeardownSocketEvent();

    /// <summary>From here on this state hears the pushes. In a state that doesn't, they only keep the holder up to date.</summary>
    public void SetupSocketEvent() => Session.Listeners.Add(this);

    public void TeardownSocketEvent() => Session.Listeners.Remove(this);

    public static void ClearSocketEvent()
    {
        Session.Listeners.Clear();
        Session.Room?.Dispose();
    }

    /// <summary>Once a battle, when the room has been joined.</summary>
    protected static void HandPushesToListeners()
    {
        var (listeners, room) = (Session.Listeners, reflectorRoom);
        room.OnJoin += json => Tell(state => state.OnJoin(json));
        room.OnLeave += json => Tell(state => state.OnLeave(json));
        socket.OnSystemBattleOuttime += res => Tell(state => state.OnSystemBattleOuttime(res));
        socket.OnSystemScheduleInfo += res => TellOfNow(state => state.OnSystemScheduleInfo(res));
        socket.OnUserAct += res => TellOfNow(state => state.OnUserAct(res));
        socket.OnArtPrepare += res => TellOfNow(state => state.OnReceivePrepareArt(res));
        socket.OnSequenceChange += res => TellOfNow(state => state.OnSequenceChangeAct(res));
        room.Connection.OnUnexpectedExeption += json => Tell(state => state.OnCauseError(json));
        room.Connection.OnLogicalExeption += error => Tell(state => state.OnCauseAppError(error));

        void Tell(Action<GvgBattleFsmBase> news) => listeners.ToList().ForEach(news);

        void TellOfNow(Action<GvgBattleFsmBase> news)
        {
            if (!Controller.IsCatchingUp) Tell(news);
        }
    }
}
