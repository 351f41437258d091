using System.Collections;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Battle;
using Duzoru.View.Chat;
using Engine;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>The player's entrance: her favourite says her line and appears on the stage, and the camera draws back.</summary>
public abstract class QuestBattleJoinDramaFsm : QuestBattleFsmBase
{
    const float WarpTime = 0.2f, CameraBackTime = 0.3f;

    [Authored] QuestBattleFsmBase onFinish = null!, onFinishInBossWave = null!;

    /// <summary>How long the camera stays on the player's figure.</summary>
    [Authored] float cameraFocusDuration;

    bool isJoinInBossWave;

    /// <summary>Who else appears, once the camera has drawn back.</summary>
    protected abstract List<QuestBattleMemberModel> Companions { get; }

    protected abstract AutoWordMessage Greeting { get; }

    public void SetTransitionState(bool isJoinInBossWave) => this.isJoinInBossWave = isJoinInBossWave;

    public override void OnStateBegin()
    {
        Ui.AllActionButtonSetMask(true);
        QuestBattleStageDirectionManager.Instance!.PlayJoinMe();
    }

    public override void OnEndJoinMeGlow() => Run(Enter());

    public override void OnStateEnd()
    {
        foreach (var coach in Companions.Prepend(Own)) CharacterChatPartsListView.Instance?.ShowAutoWord(coach.UserId, Greeting);
    }

    IEnumerator Enter()
    {
        yield return Appear([Own]);
        yield return Wait.Seconds(cameraFocusDuration);
        QuestBattleStageCameraManager.Instance!.ResetCamerawork(CameraBackTime);
        yield return Appear(Companions);
        while (!Session.IsReadySocket) yield return null;
        Transition(isJoinInBossWave ? onFinishInBossWave : onFinish);
    }

    IEnumerator Appear(List<QuestBattleMemberModel> coaches)
    {
        foreach (var coach in coaches) this.ShowLhsCharacterWarp(SideType.Lhs, coach.UserId);
        yield return Wait.Seconds(WarpTime);
        Characters.ShowLhsCharacter(coaches.Select(coach => coach.UserId));
    }
}

/// <summary>In a battle of the player's own, all the others come with her.</summary>
public sealed class QuestBattleJoinMeDramaFsm : QuestBattleJoinDramaFsm
{
    protected override List<QuestBattleMemberModel> Companions => Coaches.FindAll(coach => !coach.IsOwn());
    protected override AutoWordMessage Greeting => AutoWordMessage.QuestStart;
}

/// <summary>In somebody else's, they are there already.</summary>
public sealed class QuestBattleJoinStruggleMeDramaFsm : QuestBattleJoinDramaFsm
{
    protected override List<QuestBattleMemberModel> Companions => [];
    protected override AutoWordMessage Greeting => AutoWordMessage.JoinQuest;
}
