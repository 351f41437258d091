namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>Leaves for the result, which asks the server how the battle ended.</summary>
public abstract class QuestBattleLeavingFsm : QuestBattleFsmBase
{
    public override void OnStateBegin()
    {
        Ui.AllActionButtonSetMask(true);
        Characters.Clear();
        QuestBattleFsmBaseExt.GoToResult();
    }

    public override void OnClickRetire() { }
}

public sealed class QuestBattleRetireStageFsm : QuestBattleLeavingFsm;

public sealed class QuestBattleFinishStageFsm : QuestBattleLeavingFsm
{
    public override void OnStateBegin()
    {
        FinishNotificationProcess();
        base.OnStateBegin();
    }

    /// <summary>Calls back a player who has left the battle to itself, if she asked for that.</summary>
    public void FinishNotificationProcess()
    {
        if (LocalConfig.isFinishNotificationEnable && Own.IsAuto) World.Device.Vibrate();
    }
}
