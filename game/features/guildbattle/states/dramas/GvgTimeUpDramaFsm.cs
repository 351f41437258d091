/*
 * Closes the battle once its time is up: it locks the controls, shows the time-up sign and asks
 * for the result. With a result the points are shown and a win, draw or lose drama follows;
 * without one the player gets a message and goes home.
 */
using System.Collections;
using Duzoru.Config.GvgBattle;
using Duzoru.Controller.Common;
using Duzoru.Model.GvgOutBattle;
using Duzoru.Util;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>Ends the play, and asks the server who has won.</summary>
public sealed class GvgTimeUpDramaFsm : GvgBattleEndingFsm
{
    const string NoResult = "バトルの結果を受け取れませんでした。\n結果は、あとから戦績で確認できます。";
    const int Tries = 3;

    [Authored] GvgBattleFsmBase onFinishToWinDrama = null!, onFinishToDrawDrama = null!, onFinishToLoseDrama = null!;

    public override bool IsInevitable => true;

    public override void OnStateBegin() => Run(Play());

    IEnumerator Play()
    {
        Ui.InitBeforeBattleUiActivate(false);
        Ui.SetFieldOpen(false);
        Ui.SetSupplyCardButtonInteractable(false);
        Ui.SetRecoveryOwnButtonInteractable(false);
        Ui.SetRecoveryMemberButtonInteractable(false);
        Ui.SetSiegeAttackButtonInteractable(false);
        Ui.AlertRecoverySpImageInteractable(false);
        Ui.ChangeAiMode(false);
        Ui.CloseCommands();
        Ui.QuizEnd();
        Ui.DisableSwipe();
        Ui.ShowTimeUp();
        Ui.SetTimerZero();
        // The other popups are closed, unless the common back-to-top popup lies on top; then they
        // are left alone.
        if (!Controller.IsTopOfPopup(BaseController.CommonBackToTopPopupName)) Controller.OnHidePopupAll(null);
        yield return Wait.Seconds(2);

        this.OnPlayQiraMemberVoice(VoiceComment.BattleEnd, OwnMember.FavoriteQiraMember);
        GvgOutBattleResultModel? result = null;
        // The result is stored before done is called, so it is there when the wait ends. Tries
        // limits the asking, so the code below can also be reached with no result.
        yield return Again.UntilAnswered((done, failed) =>
            GvgOutBattleResultModelRepository.Instance.GetGvgBattleResultModel(CurrentBattle.GvgDataId, told =>
            {
                result = told;
                done();
            }, failed), Tries);
        // Also catches an answer that came without totals. No transition follows; the popup's
        // button leads home.
        if (result?.gvgResult is not { } totals)
        {
            Controller.OnShowOkPopup(NoResult, static () => GvgBattleFsmBaseExt.GoHome(hasFailedToEnter: false), null);
            yield break;
        }
        Ui.ShowPoints(totals.selfTotalGuildPoint, totals.enemyTotalGuildPoint, isEnlarge: false);
        // A draw is asked first, then a win; whatever is neither counts as lost.
        Transition(result.IsDraw() ? onFinishToDrawDrama : result.IsWin() ? onFinishToWinDrama : onFinishToLoseDrama);
    }
}
