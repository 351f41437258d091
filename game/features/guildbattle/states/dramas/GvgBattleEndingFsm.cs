using Engine;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>The time is up: no push is heard any more, and there is nothing left to play.</summary>
public abstract class GvgBattleEndingFsm : GvgBattleFsmBase
{
    public override void OnClickShowQuizButton() { }
    public override void OnClickChangeAiMode(bool? isAi) { }
    public override void OnClickEnoughSpMask() { }
}

/// <summary>Tells how the battle has ended, and lets that stand for a moment.</summary>
public abstract class GvgBattleResultDramaFsm(Action showResult) : GvgBattleEndingFsm
{
    [Authored] GvgBattleFsmBase onFinish = null!;

    public override void OnStateBegin()
    {
        showResult();
        After(gvgBattleFinishDelay, () => Transition(onFinish));
    }
}

public sealed class GvgBattleWinDramaFsm() : GvgBattleResultDramaFsm(static () => Ui.ShowResultGvgWin());

public sealed class GvgBattleLoseDramaFsm() : GvgBattleResultDramaFsm(static () => Ui.ShowResultGvgLose());

public sealed class GvgBattleDrawDramaFsm() : GvgBattleResultDramaFsm(static () => Ui.ShowResultGvgDraw());
