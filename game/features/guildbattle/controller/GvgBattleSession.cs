using Duzoru.Controller.GvgBattle.GvgBattleFsm;
using Duzoru.Net.Socket.GvgBattle;

namespace Duzoru.Controller.GvgBattle;

/// <summary>What the states of one battle share. It ends with the scene.</summary>
public sealed class GvgBattleSession
{
    public GvgBattleSocketClient? Socket { get; set; }
    public GvgBattleReflectorRoom? Room { get; set; }

    /// <summary>The states that hear the pushes.</summary>
    public List<GvgBattleFsmBase> Listeners { get; } = [];

    public bool IsInRoom => Room is { HasJoinedRoom: true };

    /// <summary>A request for the other mode is on its way.</summary>
    public bool isChangingAiMode { get; set; }

    /// <summary>The quiz's or the auto button has just been tapped.</summary>
    public bool isBlockImmediatelyClick { get; set; }
}
