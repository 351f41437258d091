using Duzoru.Controller.Common;
using Duzoru.Controller.GvgOutBattle;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>The time is up: no push is heard any more, and there is nothing left to play.</summary>
public abstract class GvgBattleEndingFsm : GvgBattleFsmBase
{
    public override void OnClickShowQuizButton() { }
    public override void OnClickChangeAiMode(bool? isAi) { }
    public override void OnClickEnoughSpMask() { }
}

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

/// <summary>She may stay and chat for a few minutes before she is led to the result.</summary>
public sealed class GvgBattleFinishFsm : GvgBattleEndingFsm
{
    const string battleResultScene = "GvgOutBattleResult";
    const int minSecondsAutoExit = 180, maxSecondsAutoExit = 240;

    public override void OnStateBegin()
    {
        Ui.ShowBattleExitButton();
        After(World.Dice.Next(minSecondsAutoExit, maxSecondsAutoExit), OnClickExitBattle);
    }

    public override void OnClickExitBattle()
    {
        var battle = CurrentBattle;
        reflectorRoom.Leave(null);
        Log.Warning("GvgResultへ遷移した際にエラーが出るバグの調査用\n"
            + $"userId => {OwnMember.UserId}\nmodel => exist\ngvgDataId => {battle.GvgDataId}\nbattleNum => {battle.BattleNum}\n");
        Controller.OnTransitionSceneStart<BaseController>(battleResultScene,
            new GvgOutBattleResultController.InitialData(battle.GvgDataId, battle.BattleNum), null, BaseController.TransitionTime);
    }
}
