/*
 * Ends the player's stay after the battle. Entering the state shows the exit button and starts a
 * timer, and both the button and the timer lead to OnClickExitBattle, which leaves the room and
 * opens the result scene.
 */
using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Controller.GvgOutBattle;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>The player may stay and chat for a few minutes before she is led to the result.</summary>
public sealed class GvgBattleFinishFsm : GvgBattleEndingFsm
{
    const string battleResultScene = "GvgOutBattleResult";
    const int minSecondsAutoExit = 180, maxSecondsAutoExit = 240;

    public override void OnStateBegin()
    {
        Ui.ShowBattleExitButton();
        Run(AutoExitAsync());
    }

    public override void OnClickExitBattle()
    {
        // Fetched before the room is left, because the result scene is told by its ids which
        // battle to show.
        var battle = CurrentBattle;
        reflectorRoom.Leave(null);
        Log.Warning("GvgResultへ遷移した際にエラーが出るバグの調査用\n"
            + $"userId => {OwnMember.UserId}\nmodel => exist\ngvgDataId => {battle.GvgDataId}\nbattleNum => {battle.BattleNum}\n");
        Controller.GoTo(battleResultScene, new GvgOutBattleResultController.InitialData(battle.GvgDataId, battle.BattleNum));
    }

    IEnumerator AutoExitAsync()
    {
        // A random wait of three to four minutes, so players who finish together don't all leave
        // at once.
        yield return Wait.Seconds(World.Dice.Next(minSecondsAutoExit, maxSecondsAutoExit));
        OnClickExitBattle();
    }
}
