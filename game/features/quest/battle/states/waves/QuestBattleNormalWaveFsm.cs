using Duzoru.Manager.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using LumoCommon.Manager.Sound;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>A wave before the boss. A loss counts before a win, and it clears up for the wave that follows.</summary>
public sealed class QuestBattleNormalWaveFsm : QuestBattleWaveFsm
{
    protected override SoundPlayData? Music => BattleSounds.StageMusic;

    public override void OnSystemScheduleInfo(QuestBattleSystemScheduleInfoRes res)
    {
        // the server has gone on without the player, so these shadows must have been beaten
        if (this.IsForceClear(Session.CurrentWaveMstId)) this.MakeEnemyModelDead();
        base.OnSystemScheduleInfo(res);
    }

    public override void OnStateEnd()
    {
        base.OnStateEnd();
        playForceEnemyDeadMotionCorutine = null;
        Controller.ActionBehaviour.DeleteEntryActionQueue();
        Ui.HideTeamBurstUi(0);
        // the next wave's shadows have never been stopped
        if (!IsTeamBurstExecute) Ui.IsPlayEnemyStopEffect = false;
    }

    protected override bool Decide()
    {
        if (IsLost) Lose();
        else if (IsWon) Win(wait: 0);
        else return false;
        return true;
    }
}
