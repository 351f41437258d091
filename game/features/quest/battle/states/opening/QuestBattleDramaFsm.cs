using System.Collections;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Util;
using Engine;
using static Duzoru.View.QuestBattle.QuestBattleActionBehaviour;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>A state that masks the cards, plays something to its end, and goes on.</summary>
public abstract class QuestBattleDramaFsm : QuestBattleFsmBase
{
    [Authored] QuestBattleFsmBase onFinish = null!;

    public override void OnStateBegin()
    {
        Ui.AllActionButtonSetMask(true);
        RunWhileCurrent(Steps());

        IEnumerator Steps()
        {
            yield return Play();
            Transition(Next);
        }
    }

    protected virtual QuestBattleFsmBase? Next => onFinish;

    protected abstract IEnumerator Play();

    protected static IWait Room => Wait.Until(static () => Session.IsReadySocket);
}

public sealed class QuestBattleNormalWaveStartTextDramaFsm : QuestBattleDramaFsm
{
    protected override IEnumerator Play()
    {
        yield return Ui.PlayWaveStart();
        yield return Wait.Seconds(1);
        yield return Room;
    }
}

/// <summary>For a battle that is entered at its boss. On the way from the wave before, that drama warns by itself.</summary>
public sealed class QuestBattleBossWarningDramaFsm : QuestBattleDramaFsm
{
    protected override IEnumerator Play()
    {
        yield return Ui.PlayWarning();
        BattleSounds.Play(sounds => sounds.BgmBoss);
        this.SetRandomTargetEnemySide();
        yield return Room;
    }
}

public sealed class QuestBattleBossPopDramaFsm : QuestBattleDramaFsm
{
    /// <summary>Without a boss the callback comes at once.</summary>
    public void EnemyBossAppear(Action callback)
    {
        if (Characters.GetBossCharacter() is not { } boss) callback();
        else Controller.ActionBehaviour.Enqueue(QuestActionType.ActionEnemyBossAppear, SideType.Rhs, boss.UserId, callback: callback);
    }

    protected override IEnumerator Play() => Together.Await(EnemyBossAppear);
}
