/*
 * Ends a lost battle: once the wait on Room is over, the player's favourite speaks the retirement
 * line and the HUD's game over sequence plays.
 */
using System.Collections;
using Duzoru.Manager.QuestBattle;
using Duzoru.Net.Http.QuestOutBattle;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>After a defeat, a time-out, or the player's retirement.</summary>
public sealed class QuestBattleGameOverTextDramaFsm : QuestBattleEndingFsm
{
    public override bool IsInevitable => true;

    public override void OnStateBegin()
    {
        base.OnStateBegin();
        // Only a time-out is reported from here, and the drama doesn't wait for the answer.
        if (Quest.IsOuttime) QuestOutBattleApi.UserQuestRetire(null, null);
    }

    public void PlayRetireVoice() => BattleSounds.Say(BattleSounds.Config.VoiceRetireStage, Own.FavoriteQiraMember1);

    protected override IEnumerator Play() => PlayGameOverDrama();

    IEnumerator PlayGameOverDrama()
    {
        yield return Room;
        PlayRetireVoice();
        yield return Ui.PlayGameOverStart();
    }
}
